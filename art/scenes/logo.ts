import { BLUE, type Colour, GOLD, INK, line, OAT, PLUM, TEAL } from '../base/colours.ts';
import { cord, felt, stitch } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';
import { METAL, RED } from './materials.ts';

const LETTERS: [path: string, colour: Colour][] = [
  ['M2 22H60M31 22V100', RED],
  ['M86 78H132C132 50 86 46 86 78C86 106 120 108 131 92', GOLD],
  ['M200 62C190 48 163 50 164 64C165 79 201 74 201 89C201 106 169 106 162 93', TEAL],
  ['M234 12V100M272 54L236 80L274 100', PLUM],
  ['M306 54V80C306 106 348 106 348 80V54M348 80V100', BLUE],
];
const ALL = LETTERS.map(([path]) => path).join('');
const LOOSE_THREAD = 'M348 100C354 128 390 120 388 96C386 76 364 84 372 102C380 122 410 116 422 96';

const letter = ([path, colour]: (typeof LETTERS)[number]): Svg =>
  cord(path, colour, 24, 29) +
  `<g opacity=".22" transform="translate(-5 -6)">${rule(path, '#FFFFFF', 4)}</g>` +
  stitch(path, OAT, 3.6, '9 7.5');

/** The name of the land, sewn on felt, with the needle still on the thread. It fills 490 x 146. */
export const logo: Svg =
  `<g transform="translate(21 20)"><g opacity=".16" transform="translate(4 8)">${rule(ALL, INK, 42)}</g>` +
  rule(ALL, OAT, 43) +
  LETTERS.map(letter).join('') +
  rule(LOOSE_THREAD, RED, 4) +
  rule('M418 104L456 36', line(METAL), 9) +
  rule('M418 104L456 36', '#DFE3EE', 5) +
  rule('M448 50L452 43', INK, 2.6) +
  '</g>';

/** The first letter on a patch of its own, for the browser's tab; it fills 64 x 64. */
export const emblem: Svg =
  felt('M18 3H48Q61 3 61 17V47Q61 61 46 61H17Q3 61 3 46V18Q3 3 18 3Z', TEAL, { outline: 3, shade: 5 }) +
  rule('M19 22H45M32 22V47', OAT, 18) +
  rule('M19 22H45M32 22V47', RED, 11);

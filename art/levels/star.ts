import { GOLD, INK, PLUM } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

const STAR =
  'M100 12C112 12 122 46 132 62C150 68 186 66 192 78C198 90 166 114 158 130C158 150 176 182 164 190C152 198 122 174 100 166C78 174 48 198 36 190C24 182 42 150 42 130C34 114 2 90 8 78C14 66 50 68 68 62C78 46 88 12 100 12Z';

/** The star of the celebration, which waits to be pressed. 200 wide. */
export const happyStar: Svg =
  at(4, 10, 1, `<g opacity=".3">${fill(STAR, INK)}</g>`) +
  felt(STAR, GOLD, { shade: 13, outline: 5 }) +
  at(13, 14, 0.87, stitch(STAR, '#FFF3C8', 4.6, '13 10')) +
  fill(ellipse(72, 96, 7.5) + ellipse(128, 96, 7.5), INK) +
  rule('M78 116Q100 142 122 116', INK, 7) +
  rule('M52 110l6 8M62 108l5 7M148 110l-6 8M138 108l-5 7', '#E4704A', 4.5);

/** The star beside a pet, 160 wide. The avatar's painter writes the pet's level on it in white, a little above its middle. */
export const petStar: Svg =
  at(9, 13, 0.71, `<g opacity=".25">${fill(STAR, INK)}</g>`) +
  at(9, 4, 0.71, felt(STAR, PLUM, { shade: 13, outline: 8 }));

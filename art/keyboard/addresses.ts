import { GOLD, INK, LINEN, line, TEAL } from '../base/colours.ts';
import { fill, rule, type Svg } from '../base/svg.ts';
import { piece, RED } from '../icons/felts.ts';
import type { Pictures } from '../picture.ts';

/** The upper edge of the cloth, cut with pinking shears: one tooth, to be repeated. */
const edge: Svg = fill('M0 6L5 1.5L10 6V8H0Z', LINEN) + rule('M0 6L5 1.5L10 6', line(LINEN), 2);

/** For places and travel. */
const house: Svg =
  piece('M13 28H51V58H13Z', GOLD) +
  piece('M32 5L60 31L54 36H10L4 31Z', RED) +
  piece('M26 58V44Q32 37 38 44V58Z', TEAL, { outline: 2.4, shade: 2 });

const backspace = rule('M22 14H54Q58 14 58 18V46Q58 50 54 50H22L6 32ZM30 25L44 39M44 25L30 39', INK, 6);

export const keyboardPictures: Pictures = {
  'img/keyboard/edge.svg': { width: 10, height: 8, draw: () => edge },
  'img/keyboard/house.png': { width: 64, height: 64, density: 2.5, draw: () => house },
  'img/keyboard/backspace.svg': { width: 64, height: 64, draw: () => backspace },
};

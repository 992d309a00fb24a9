import { type Colour, INK } from '../../base/colours.ts';
import { ellipse, fill, rule, type Svg } from '../../base/svg.ts';
import { CREAM, piece } from '../felts.ts';

/** A face from the front. */
export const HEAD = 'M32 10C50 10 57 24 57 37C57 51 47 59 32 59C17 59 7 51 7 37C7 24 14 10 32 10Z';
const SNOUT = 'M32 34C42 34 47 40 46 47C45 54 39 57 32 57C25 57 19 54 18 47C17 40 22 34 32 34Z';

/** The same on both sides. */
export const pair = (art: Svg): Svg => `${art}<g transform="translate(64 0) scale(-1 1)">${art}</g>`;

export const eyes = (y = 31, x = 21): Svg =>
  fill(ellipse(x, y, 3.8, 4.6) + ellipse(64 - x, y, 3.8, 4.6), INK) +
  fill(ellipse(x - 1.3, y - 1.6, 1.4) + ellipse(62.7 - x, y - 1.6, 1.4), '#FFFFFF');

const nose = fill('M27.5 40H36.5L32 46Z', INK) + rule('M32 45V48M26 47Q29 51 32 48Q35 51 38 47', INK, 2.3);

/** An animal with a pale muzzle, its ears behind its head. */
export const beast = (fur: Colour, ears: Svg, markings: Svg = '', muzzle: Colour = CREAM): Svg =>
  ears +
  piece(HEAD, fur, { shade: 6, inside: markings }) +
  piece(SNOUT, muzzle, { shade: 0, outline: 0 }) +
  eyes() +
  nose;

/** Ears that end in a point. */
export const pointed = (fur: Colour, inner: Colour): Svg =>
  pair(piece('M8 30L7 6Q8 3 12 5L30 15Z', fur, { shade: 3 }) + fill('M13 20L12.5 11L21 16Z', inner));

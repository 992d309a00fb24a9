/*
 * Draws an envelope back to front: body, fold lines, the flap over them, and a shrunken heart as
 * the seal at the flap's tip.
 */
import { line, OAT } from '../base/colours.ts';
import { at, rule } from '../base/svg.ts';
import { piece } from './felts.ts';
import { heart } from './heart.ts';

export const letter =
  piece('M5 13H59V53H5Z', OAT) +
  rule('M7 51L26 34M57 51L38 34', line(OAT), 2.4) +
  piece('M5 13H59L35 37Q32 40 29 37Z', OAT, { shade: 3 }) +
  at(23, 27, 0.28, heart);

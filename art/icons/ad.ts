/*
 * A felt badge with real text, so its look depends on the font Baloo 2.
 */
import { GOLD, INK } from '../base/colours.ts';
import { piece } from './felts.ts';

export const ad =
  piece('M6 14H58V50H6Z', GOLD, { shade: 4 }) +
  `<text x="32" y="43" text-anchor="middle" font-family="Baloo 2" font-weight="800" font-size="30" fill="${INK}">Ad</text>`;

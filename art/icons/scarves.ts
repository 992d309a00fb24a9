import { GOLD, light } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { RED, piece, seam } from './felts.ts';

export const scarves =
  piece('M18 22L10 58H26L30 26Z', RED, { inside: rule('M0 48H40', GOLD, 5) }) +
  piece('M8 14C14 4 50 4 56 14C60 28 46 36 32 36C18 36 4 28 8 14Z', light(RED, 0.1)) +
  seam('M13 20C22 28 42 28 51 20');

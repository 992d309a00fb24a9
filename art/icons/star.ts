import { GOLD } from '../base/colours.ts';
import { piece, seam } from './felts.ts';

/** The star that carries a player's level; the number goes over it. */
export const level = piece(
  'M32 5C35 5 37 14 40 20C46 22 57 21 59 25C60 29 51 35 48 40C48 46 53 56 49 59C45 61 38 54 32 52C26 54 19 61 15 59C11 56 16 46 16 40C13 35 4 29 5 25C7 21 18 22 24 20C27 14 29 5 32 5Z',
  GOLD,
);

export const star = level + seam('M32 14L37 25L49 27L41 36L43 48L32 43L21 48L23 36L15 27L27 25Z', 2);

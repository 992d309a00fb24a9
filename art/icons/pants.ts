/*
 * Draws denim trousers and a seam near the hems, broken between the legs.
 */
import { DENIM, piece, seam } from './felts.ts';

export const pants = piece('M16 6H48L53 58H37L32 26L27 58H11Z', DENIM) + seam('M12 52H27M37 52H52');

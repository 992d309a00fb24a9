/*
 * Paints a bed in order of depth: headboard and side rail, pillow, then the blanket over both, and
 * the footboard last so that it covers the blanket's end.
 */
import { OAT } from '../../base/colours.ts';
import { DENIM, piece, seam, WOOD } from '../felts.ts';

const [frame, pillow] = [{ shade: 3 }, { shade: 3 }];

export const beds =
  piece('M3 12Q7 8 11 12V58H3Z', WOOD, frame) +
  piece('M10 40H58V52H10Z', WOOD, frame) +
  piece('M12 29H27Q31 29 31 34V41H12Z', OAT, pillow) +
  piece('M25 31H54Q60 31 60 38V47H25Z', DENIM, { shade: 4 }) +
  seam('M31 36V46M31 38H55', 2) +
  piece('M54 36Q58 33 62 36V58H54Z', WOOD, frame);

/*
 * Paints the legs first, so that the tabletop, which reaches y 32, hides their upper ends at 30.
 */
import { line } from '../../base/colours.ts';
import { piece, seam, strap, WOOD } from '../felts.ts';

export const tables =
  strap('M14 30L12 56M50 30L52 56', WOOD, line(WOOD), 4.5) +
  piece('M7 18H57Q62 18 62 23V28Q62 32 57 32H7Q2 32 2 28V23Q2 18 7 18Z', WOOD) +
  seam('M9 25H55');

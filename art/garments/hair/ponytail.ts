/*
 * Draws a tail with its band behind the nape hair and a fringe lock around the face. The tail goes
 * to back as its third argument, which puts it in the same sprite but paints it first, so the nape
 * hair covers it where they overlap.
 */
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { NAPE } from './combed.ts';
import { back, band, locks, strandOf } from './locks.ts';

/**
 * The root lies between (-40, -214) and (-50, -180), and the band crosses the tail just beside it;
 * move both together.
 */
const TAIL =
  'M-40 -214C-90 -250 -156 -214 -160 -130C-162 -70 -142 -40 -156 10C-126 0 -108 -30 -108 -70C-108 -120 -96 -150 -50 -180Z';
const FRONT =
  'M-90 -30C-108 -36 -117 -76 -113 -100C-116 -182 -60 -218 6 -218C82 -218 123 -174 116 -84C112 -102 108 -116 102 -126C70 -118 40 -121 22 -128C-10 -118 -50 -117 -78 -122C-92 -90 -86 -60 -90 -30Z';
const STRANDS =
  'M22 -130C26 -146 20 -160 6 -176M-20 -122C-16 -142 -24 -156 -40 -170M62 -121C66 -130 62 -150 50 -168M-104 -92C-100 -130 -84 -164 -56 -188';

/** A high tail that swings out behind, and a fringe. */
export const ponytail: Design = (_cut, { main, second }) => {
  // Follows the outer curve of the tail down to its tip.
  const strands = rule('M-62 -212C-110 -216 -136 -180 -136 -120C-136 -80 -128 -50 -140 -14', strandOf(main), 3);
  const tail = felt(TAIL, main, { outline: 3.4, shade: 10, inside: strands });
  return [back(NAPE, main, tail + band('M-84 -206L-58 -178', second, 17)), sprite(100, locks(FRONT, main, STRANDS))];
};

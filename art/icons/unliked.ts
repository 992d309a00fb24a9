/*
 * Draws the shared heart shape in pale oat, with a poppy outline in place of a red filling.
 */
import { line, OAT, POPPY } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { piece } from './felts.ts';
import { HEART, HEART_SEAM } from './heart.ts';

/**
 * The appended curve ends at (32, 49), where HEART_SEAM starts, so the seam becomes a closed loop.
 */
export const unliked =
  piece(HEART, OAT, { outline: 4, shade: 4, outlineColour: line(POPPY) }) +
  stitch(`${HEART_SEAM}C52 31 46 39 32 49Z`, '#E0A090', 2.6);

/*
 * Draws a head-and-shoulders portrait in a felt frame of any colour. Face, shoulders and hair are
 * passed in that order as the inside of the inner piece, so the hair lies over the face.
 */
import { type Colour, DAWN, TEAL } from '../base/colours.ts';
import { ellipse, fill, type Svg } from '../base/svg.ts';
import { RED, SKIN, piece } from './felts.ts';

/**
 * The default of framed, so a caller that gives only a frame colour gets this one.
 */
const SHORT_HAIR = fill('M22 28C20 14 44 14 42 28C38 22 30 24 22 28Z', '#4A2E23');
const LONG_HAIR = fill(
  'M20 46C18 34 18 14 32 15C46 14 46 34 44 46L38 46C42 36 41 27 38 24C32 26 27 25 26 24C23 27 22 36 26 46Z',
  '#4A2E23',
);

/** A portrait in its frame. */
export const framed = (frame: Colour, hair = SHORT_HAIR): Svg =>
  piece('M8 10C24 7 40 7 56 10C58 26 58 40 56 56C40 59 24 59 8 56C6 40 6 26 8 10Z', frame) +
  piece('M15 17H49V49H15Z', DAWN, {
    outline: 2.4,
    shade: 3,
    inside: fill(ellipse(32, 30, 9), SKIN) + fill('M14 52C16 40 48 40 50 52Z', TEAL) + hair,
  });

export const me = framed(RED);
export const megirl = framed(RED, LONG_HAIR);

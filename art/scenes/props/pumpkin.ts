/*
 * Draws a pumpkin with a face and two pins as one SVG string. Later pieces cover earlier ones, so
 * the pins come before the cushion, which then overlaps their feet, and the face comes last.
 */
import { type Colour, dark, INK } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { ellipse, rule, type Svg } from '../../base/svg.ts';
import { METAL, THREAD } from '../materials.ts';

const CUSHION = 'M0 -50C16 -60 50 -50 50 -24C50 -2 22 4 0 2C-22 4 -50 -2 -50 -24C-50 -50 -16 -60 0 -50Z';

/**
 * The foot is at half the head's x and 26 lower, so pins lean outwards: a head at -26, -76 has its
 * foot at -13, -50.
 */
const pin = (x: number, y: number, head: Colour): Svg =>
  cord(`M${x * 0.5} ${y + 26}L${x} ${y}`, METAL, 2.6, 5) + felt(ellipse(x, y, 7.5), head, { shade: 2, outline: 2.2 });

/** A pumpkin that serves as a pincushion. It stands on 0, 0; with its pins it is 88 high. */
export const pumpkin = (colour: Colour): Svg =>
  `<ellipse cx="4" cy="1" rx="50" ry="8" fill="${INK}" opacity=".17"/>` +
  pin(-26, -76, '#7FD6C8') +
  pin(24, -80, THREAD) +
  felt(CUSHION, colour) +
  stitch('M0 -50C-26 -40 -26 -6 -10 2M0 -50C26 -40 26 -6 10 2', dark(colour, 0.3), 2.6, '7 5') +
  felt('M-5 -48C-6 -58 -2 -66 8 -66L10 -58C5 -57 6 -52 6 -47Z', '#5B8C4A', { shade: 2, outline: 2.4 }) +
  rule('M-20 -30v6M20 -30v6', INK, 6) +
  rule('M-12 -16Q0 -6 12 -16', INK, 3.4);

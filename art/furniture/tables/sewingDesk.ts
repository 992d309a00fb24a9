/*
 * Draws a desk with a cabinet on the left, two legs on the right and a sewing machine on top. The
 * machine is a flat drawing about its own origin, which the design then stands on the desk.
 */
import { type Colour, dark, INK, light } from '../../base/colours.ts';
import { ellipse, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { piece, seam, stroke } from '../joinery/felt.ts';
import { button, panel } from '../joinery/fronts.ts';
import { stand } from '../joinery/space.ts';

/**
 * The origin is at the foot, with y negative upwards. The base comes first and the body over it;
 * the needle, wheel, spool and seam follow because they lie on the body or stick out from it.
 */
const machine = (colour: Colour, wheel: Colour, label: Colour): Svg =>
  piece('M-44 2V-10H42V2Z', dark(colour, 0.15), { shade: 3 }) +
  piece('M-40 -52C-40 -60 -34 -64 -26 -64H30C40 -64 43 -58 43 -50V-10H19V-34H-21V-26H-40Z', colour) +
  stroke('M-31 -26V-12', INK, 2) +
  piece(ellipse(45, -42, 9), wheel, { shade: 2 }) +
  stroke('M3 -64V-76', INK, 2) +
  piece('M-5 -88H11V-74H-5Z', label, { shade: 1 }) +
  seam('M-12 -51H22');

/** Here everything in this land was made. */
export const sewingDesk: Furnishing = {
  cells: [3, 2],
  // The cabinet is 0.95 cells or 38 px wide, so its middle is 19, and both panels (4 + 30 / 2) and
  // buttons are centred there. The plank starts at 1.14 and hides the cabinet's top at 1.2.
  draw: ({ main, second, thread }) =>
    shadow(0.05, 0.1, 2.9, 1.75) +
    block(0.1, 0.2, 0.95, 1.5, 0.06, 1.2, main, {
      radius: 8,
      thread: false,
      front:
        panel(4, 7, 30, 17, light(main, 0.25)) +
        panel(4, 28, 30, 20, light(main, 0.25)) +
        button(19, 16, thread, 3.6) +
        button(19, 38, thread, 3.6),
    }) +
    leg(2.8, 0.3, 1.2, dark(main, 0.12), 10) +
    leg(2.8, 1.68, 1.2, dark(main, 0.12), 10) +
    plank(0.03, 0.05, 2.94, 1.8, 1.14, 1.3) +
    stand(1.75, 0.9, 1.32, machine(second, thread, main)),
};

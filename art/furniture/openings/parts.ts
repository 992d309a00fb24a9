/*
 * Holds the shapes and the sky colour that the windows and doors share. Apart from the bare
 * outline made by arch, the helpers return finished SVG, which a design joins into its own string
 * or hands to the glass.
 */
import { type Colour, line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import { GOLD, piece, stroke } from '../joinery/felt.ts';
import { around, dot } from '../joinery/flat.ts';

export const SKY = '#A5D6DA';

/**
 * Both control points lie 0.33 of rise above y. A cubic curve climbs three quarters of the way
 * towards them, so the crown comes out at y + 0.0025 * rise, practically y itself, and y and
 * height give the true extent.
 */
export const arch = (x: number, y: number, width: number, height: number, rise = width / 2) =>
  `M${x} ${y + height}V${y + rise}C${x} ${y - rise * 0.33} ${x + width} ${y - rise * 0.33} ${x + width} ${y + rise}V${y + height}Z`;

/** Hills, sun and a cloud as one sees them through glass, w wide, foot at y. */
export const land = (width: number, y: number) =>
  dot(width * 0.72, y - 78, 13, '#FFE2A0') +
  fill(`M${width * 0.1} ${y - 70}q2 -12 13 -8q9 -8 15 2q10 0 8 8Z`, '#F4FAF6') +
  fill(
    `M0 ${y}V${y - 34}Q${width * 0.28} ${y - 62} ${width * 0.62} ${y - 30}T${width * 1.1} ${y - 34}V${y}Z`,
    '#8DB56E',
  ) +
  fill(`M0 ${y}V${y - 14}Q${width * 0.5} ${y - 40} ${width * 1.1} ${y - 12}V${y}Z`, '#6BA55F');

/**
 * The same path is stroked twice: the lower line, 7 wide, shows 1.7 on each side of the upper one,
 * 3.6 wide.
 */
export const bars = (path: string, colour: Colour) => stroke(path, line(colour), 7) + stroke(path, colour, 3.6);

/**
 * The petals almost touch the centre, 4.5 - 4.4 = 0.1 away, and the heart is added last to cover
 * the place where they meet.
 */
export const flower = (x: number, y: number, colour: Colour) =>
  at(
    x,
    y,
    1,
    around(5, `<ellipse cy="-4.5" rx="3.4" ry="4.4" fill="${colour}" stroke="${line(colour)}" stroke-width=".8"/>`) +
      dot(0, 0, 2.6, GOLD),
  );

export const handle = (x: number, y: number, colour = GOLD) =>
  piece(ellipse(x, y, 5), colour, { shade: 2, outline: 1.6 });

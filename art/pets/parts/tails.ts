/*
 * Holds the tails that a pet can pick by name, as functions from colours to art. The caller passes
 * the tail's colour and then a second one, and paints the result before the body, which hides the
 * root. What the second colour is for depends on the tail, and some tails don't take it.
 */
import type { Colour } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';
import { wool } from './pieces.ts';

/** Tails, from their colour and that of their tip, tuft or seam. */
export const TAILS = {
  none: (): Svg => '',
  // The tip is a patch with a zigzag lower edge, handed over as `inside` and not painted on top.
  fluff: (colour: Colour, tip: Colour): Svg =>
    felt('M-40 -16C-96 0 -140 -40 -128 -100C-122 -128 -96 -140 -90 -118C-92 -80 -66 -62 -40 -60Z', colour, {
      inside: `<path d="M-140 -96L-122 -104L-114 -90L-100 -102L-84 -94V-150H-140Z" fill="${tip}"/>`,
    }),
  curl: (colour: Colour): Svg => cord('M-44 -20C-100 -10 -118 -60 -88 -82C-70 -90 -60 -70 -76 -64', colour, 16, 22),
  up: (colour: Colour): Svg => cord('M-44 -18C-92 -12 -112 -52 -98 -92C-92 -116 -108 -130 -120 -118', colour, 17, 23),
  // Takes the second colour and ignores the first. Only the tuft of radius 20 gets a curl, as
  // wool() draws them for radii above 15.
  puff: (_colour: Colour, tip: Colour): Svg =>
    wool(tip, [-74, -34, 20], [-64, -50, 14], [-88, -42, 12], [-66, -20, 14]),
  // The tuft follows the cord so that it covers the cord's end at -104, -84.
  tuft: (colour: Colour, tip: Colour): Svg =>
    cord('M-44 -16C-96 -8 -116 -44 -104 -84', colour, 9, 15) +
    felt('M-104 -76C-126 -92 -122 -120 -98 -130C-84 -112 -84 -88 -104 -76Z', tip, { shade: 5 }),
  // Here the second colour is that of the seam; sitting() passes the belly's colour if the look
  // has no `tip`.
  bushy: (colour: Colour, thread: Colour): Svg =>
    felt(
      'M-40 -8C-118 14 -156 -50 -142 -128C-132 -190 -70 -202 -58 -164C-52 -136 -80 -128 -82 -108C-84 -82 -60 -66 -36 -60Z',
      colour,
      { shade: 11 },
    ) + stitch('M-56 -22C-112 -14 -132 -64 -122 -122C-114 -160 -86 -172 -76 -156', thread, 3.4, '9 7'),
  hair: (colour: Colour, thread: Colour): Svg =>
    felt(
      'M-48 -58C-104 -84 -128 -40 -120 -2C-108 -6 -104 -12 -100 -20C-100 -10 -98 -4 -92 -2C-78 -14 -74 -34 -46 -34Z',
      colour,
      { shade: 8 },
    ) + stitch('M-58 -52C-92 -62 -110 -40 -110 -18', thread, 3, '8 6'),
  screw: (colour: Colour): Svg =>
    cord('M-60 -44C-84 -48 -92 -68 -78 -72C-64 -74 -66 -52 -84 -54C-96 -56 -102 -66 -98 -76', colour, 7, 13),
  // The blade is painted over the end of the cord, so the join doesn't show.
  spade: (colour: Colour, tip: Colour): Svg =>
    cord('M-44 -18C-104 -4 -124 -44 -110 -84', colour, 15, 21) +
    felt('M-112 -76L-136 -94L-106 -134L-84 -88Z', tip, { shade: 5 }),
  // Three slanting strokes, 13 wide, make the rings.
  ring: (colour: Colour, rings: Colour): Svg =>
    felt('M-40 -14C-96 2 -142 -40 -132 -104C-126 -136 -94 -142 -88 -116C-88 -80 -66 -62 -40 -60Z', colour, {
      inside: rule('M-142 -64L-84 -86M-140 -104L-84 -110M-116 -14L-72 -58', rings, 13),
    }),
};

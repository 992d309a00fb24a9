/*
 * Draws three parcels, two of them stacked, each tied with a ribbon and a bow. One helper builds a
 * parcel from its place, size and paper, and the three colours change roles from one to the next.
 */
import type { Cloth } from '../../base/cloths.ts';
import { type Colour, light } from '../../base/colours.ts';
import { ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { piece } from '../joinery/felt.ts';
import { stand } from '../joinery/space.ts';

const bow = (x: number, y: number, colour: Colour) =>
  piece(
    `M${x} ${y}C${x - 18} ${y - 14} ${x - 22} ${y + 4} ${x} ${y}C${x + 18} ${y - 14} ${x + 22} ${y + 4} ${x} ${y}Z`,
    colour,
    { shade: 2 },
  ) + piece(ellipse(x, y, 3.5), colour, { shade: 1 });

/** Nobody has shaken them yet. */
export const parcels: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    const parcel = (
      x: number,
      y: number,
      width: number,
      depth: number,
      low: number,
      high: number,
      paper: Cloth,
      ribbon: Colour,
    ) => {
      // A face has 45 units per step of height and 40 per cell of width.
      const upright = (high - low) * 45;
      // Half of 40 puts the band in the middle: on a face one cell wide it runs from 16 to 24.
      const band = (across: number, height = upright) => fill(`M${across * 20 - 4} 0h8v${height}h-8Z`, ribbon);
      return (
        block(x, y, width, depth, low, high, paper, {
          radius: 5,
          thread: false,
          front: band(width),
          side: band(depth),
          top: band(width, depth * 40) + fill(`M0 ${depth * 20 - 4}h${width * 40}v8h${-width * 40}Z`, ribbon),
        }) + stand(x + width / 2, y + depth / 2, high, bow(0, -3, ribbon))
      );
    };
    // The second parcel starts at 0.95, where the first ends, and must be painted after it; both
    // are centred on (0.58, 0.5).
    return (
      shadow(0.04, 0.04, 1.92, 0.92) +
      parcel(0.08, 0.08, 1, 0.84, 0, 0.95, { main, weave: 'dots', second: light(main, 0.4) }, second) +
      parcel(0.28, 0.24, 0.6, 0.52, 0.95, 1.45, { main: thread }, main) +
      parcel(1.2, 0.22, 0.68, 0.66, 0, 0.6, { main: second, weave: 'stripe', second: light(second, 0.5) }, thread)
    );
  },
};

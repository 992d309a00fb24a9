/*
 * Describes an axolotl as options for the shared sitting pose. Gills are built from one frill
 * shape, placed three times for one side and then put on both, behind the head. Nothing is scaled
 * here by age: the tail, spots and height are the same for each, and the age is just passed on.
 */
import { TEAL } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import type { Kind } from '../kind.ts';
import { kerchief } from '../parts/neckwear.ts';
import { onBothSides, spots } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Rhubarb. */
export const axolotl: Kind = {
  id: 44,
  voice: 'rodent',
  draw(age) {
    const colour = '#F9C2CC';
    const gills = '#E8708E';
    // The frill's root is near its origin, so a turn swings the tip and leaves the root about
    // where x and y put it.
    const frill = (x: number, y: number, turn: number) =>
      at(
        x,
        y,
        1,
        felt(
          'M0 10C-18 6 -30 10 -46 2C-38 -2 -36 -6 -40 -12C-30 -10 -26 -14 -28 -22C-18 -16 -12 -18 -10 -26C0 -16 6 -6 0 10Z',
          gills,
          { shade: 4 },
        ),
        turn,
      );
    // Turns of 34, 6 and -22 spread the three evenly, 28 degrees apart.
    const side = frill(-54, -196, 34) + frill(-70, -168, 6) + frill(-64, -142, -22);
    return sitting(age, {
      colour,
      belly: '#FFE9E6',
      paw: '#F3A3B4',
      head: 'wide',
      ears: 'none',
      muzzle: 'plain',
      iris: '#C9586E',
      top: 246,
      tall: 385,
      behind: onBothSides(side),
      back:
        felt('M-40 -10C-86 6 -126 -20 -124 -76C-118 -100 -98 -96 -94 -80C-88 -60 -66 -50 -40 -56Z', colour, {
          shade: 8,
        }) + stitch('M-56 -20C-88 -12 -110 -36 -110 -74', gills, 3, '8 6'),
      mask: spots('#F3A3B4', [-52, -208, 6], [-38, -220, 5], [80, -214, 6]),
      wear: kerchief(TEAL),
    });
  },
};

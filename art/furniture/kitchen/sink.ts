/*
 * Draws a sink cabinet with a basin, a tap, bubbles and a rack of plates. The front is made in
 * flat coordinates and given to the block, while the things on the worktop are placed through spot
 * and stand. Painting runs from the cabinet up to the worktop, then basin, water, bubbles, tap and
 * rack.
 */
import { dark, line } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, plank, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, rod, STEEL, stroke, WOOD } from '../joinery/felt.ts';
import { each, times } from '../joinery/flat.ts';
import { spot, stand } from '../joinery/space.ts';
import { vessel } from '../joinery/turnery.ts';

/** No doors but a gathered curtain; the washing-up is nearly done. */
export const sink: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    const folds = times(8, (i) =>
      stroke(`M${12 + i * 8} 24Q${9 + i * 8} 56 ${12 + i * 8} 86`, dark(second, 0.22), 1.5),
    );
    // The hem walks back from 72 in eight scallops of 8.25, which is 66, and so lands on the left
    // edge at 6. Change the count and the step together, or the closing line will slant.
    const curtain = piece(
      `M6 20H72V88${'q-4 6 -8.25 0'.repeat(8)}Z`,
      { main: second, weave: 'sprig', second: main, thread },
      { shade: 4, outline: 1.6, inside: folds },
    );
    const bubbles = each(
      [
        [-16, 2, 6],
        [-6, 6, 8],
        [6, 3, 7],
        [15, 5, 5],
        [2, -4, 5],
      ],
      ([x, y, r]) => piece(ellipse(x, y, r), '#FFFFFF', { shade: 1.5, outline: 1.2, outlineColour: '#8FB8C8' }),
    );
    // Plates step 0.2 cells along the rack. Their centres are lifted 15 while they reach 17 down,
    // so they dip just below the rack's surface.
    const plates = times(4, (i) => {
      const [x, y] = spot(0.3 + i * 0.2, 0.38, 2.42);
      return piece(ellipse(x, y - 15, 10, 17), i % 2 ? CREAM : thread, { shade: 2, outline: 1.5 });
    });
    // The tap is drawn in page coordinates from this point, since its curve cannot be given in
    // cells.
    const [x, y] = spot(1.3, 0.35, 2.34);
    // The basin's two outlines and the water share the centre 1.12, 1.175: 0.42 + 1.4 / 2 and 0.48
    // + 1.28 / 2 both give 1.12. Keep that when resizing, or the rim turns uneven. The rack's rail
    // follows the plates so that it crosses in front of them.
    return (
      shadow(0, 0, 2, 2) +
      block(0.05, 0.05, 1.9, 1.9, 0.05, 2.15, main, {
        radius: 7,
        thread: false,
        front: fill('M5 16H73V92H5Z', dark(main, 0.4)) + curtain + rod('M4 19H74', thread, 3),
      }) +
      plank(0, 0, 2, 2, 2.12, 2.32, WOOD, { top: '' }) +
      vessel(
        [
          [0.42, 0.6, 1.4, 1.15, 2.3, 16],
          [0.36, 0.54, 1.52, 1.27, 2.42, 18],
        ],
        '#FFFFFF',
        { outlineColour: line('#8FB8C8') },
      ) +
      vessel([[0.48, 0.66, 1.28, 1.03, 2.42, 14]], '#A9D9E6', { shade: 4, outline: 1.6 }) +
      stand(1.15, 1.2, 2.42, bubbles) +
      rod(`M${x} ${y}V${y - 40}C${x} ${y - 56} ${x - 22} ${y - 52} ${x - 21} ${y - 36}`, STEEL, 5) +
      stand(1.3, 0.35, 2.4, piece(ellipse(-11, -4, 5) + ellipse(11, 4, 5), thread, { shade: 1, outline: 1.5 })) +
      at(-6, 0, 1, plates + rod(`M${spot(0.15, 0.5, 2.5).join(' ')}L${spot(1, 0.5, 2.5).join(' ')}`, WOOD, 3))
    );
  },
};

/*
 * Draws a low table with dough, a bowl and a tray of biscuits on it. `draw` joins SVG strings, and
 * later ones paint over earlier ones, so it goes from shadow and legs up to the board and then its
 * load. Everything on the board takes its height from `z`.
 */
import { light } from '../../base/colours.ts';
import { at } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, leg, plank, shadow } from '../joinery/boxes.ts';
import { piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { HEART, times } from '../joinery/flat.ts';
import { button } from '../joinery/fronts.ts';
import { spot, stand, top } from '../joinery/space.ts';
import { disc, vessel } from '../joinery/turnery.ts';

/**
 * The three marks start 3 px left of the middle and 1 up; the relative moves then lead to 3 right
 * and to 3 up.
 */
const biscuit = (x: number, y: number, z: number) =>
  piece(disc(x, y, 0.13, z), '#D99A52', { shade: 1, outline: 1.4 }) +
  stroke(
    `M${spot(x, y, z)
      .map((n, i) => n - 3 + i * 2)
      .join(' ')}h.01m6 1h.01m-3 -3h.01`,
    '#7A4A2C',
    2,
  );

/** Low table for small bakers. */
export const bakingTable: Furnishing = {
  cells: [3, 2],
  draw: ({ main, second, thread }) => {
    const z = 1.42;
    // Gives 2, -9.4. Both rods drawn from here fall 1 px for every 2 across (68 by 34, 46 by 23),
    // so they run along the room's x axis.
    const [x, y] = spot(1.5, 1.45, z + 0.1);
    const star = 'M0 -10L3 -3.4L10 -2.7L4.7 2L6.2 9L0 5.4L-6.2 9L-4.7 2L-10 -2.7L-3 -3.4Z';
    const dough = top(
      0,
      0,
      z,
      piece('M42 22C56 12 84 16 88 30C92 48 80 62 62 60C44 62 32 38 42 22Z', '#F6DDB0', { shade: 3, outline: 1.6 }) +
        at(56, 34, 1, piece(star, WOOD, { shade: 0, outline: 1.2 })) +
        at(74, 44, 0.8, piece(HEART, WOOD, { shade: 0, outline: 1.2 })),
    );
    // The dough reaches 88 px, or 2.2 cells, and the tray starts at 2.15, so the tray must come
    // later.
    return (
      shadow(0.05, 0.05, 2.9, 1.9) +
      leg(0.3, 1.7, 1.2, main, 10) +
      leg(2.7, 1.7, 1.2, main, 10) +
      leg(2.7, 0.3, 1.2, main, 10) +
      block(0.2, 0.2, 2.6, 1.6, 0.95, 1.25, main, { radius: 4, front: button(52, 8, thread, 4) }) +
      plank(0.02, 0.02, 2.96, 1.96, 1.22, z, WOOD, { radius: 10 }) +
      dough +
      vessel(
        [
          [0.35, 0.25, 0.4, 0.4, z, 14],
          [0.15, 0.05, 0.8, 0.8, z + 0.5, 26],
        ],
        second,
      ) +
      piece(disc(0.55, 0.45, 0.33, z + 0.5), '#F6DDB0', { shade: 2, outline: 1.5 }) +
      stand(0.55, 0.45, z + 0.5, rod('M-2 0L-18 -28', WOOD, 3.6)) +
      plank(2.15, 0.2, 0.75, 1.5, z, z + 0.08, '#8A8FA8', { radius: 4, top: '' }) +
      times(6, (i) => biscuit(2.35 + (i % 2) * 0.34, 0.45 + Math.floor(i / 2) * 0.46, z + 0.13)) +
      rod(`M${x - 42} ${y - 12}L${x + 26} ${y + 22}`, second, 4) +
      rod(`M${x - 31} ${y - 6}L${x + 15} ${y + 17}`, light(WOOD, 0.35), 11)
    );
  },
};

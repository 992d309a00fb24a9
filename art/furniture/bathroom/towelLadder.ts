/*
 * Projects a leaning ladder into drawing coordinates and hangs towels on its rungs. Rails and
 * rungs go through one slope function, while the towels repeat the same slope slightly further
 * forward.
 */
import type { Cloth } from '../../base/cloths.ts';
import { dark, light } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { shadow } from '../joinery/boxes.ts';
import { piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { each, times } from '../joinery/flat.ts';
import { front, spot } from '../joinery/space.ts';

/** Leans where a wall is; every rung has its towel. */
export const towelLadder: Furnishing = {
  cells: [2, 1],
  draw: ({ main, second, thread }) => {
    // The higher a point, the further back it lies: y is about 0.89 at the foot and 0.12 at height
    // 4.6.
    const on = (u: number, z: number) => spot(u, 0.9 - z * 0.17, z);
    const rail = (u: number) => rod(`M${on(u, 0.05).join(' ')}L${on(u, 4.6).join(' ')}`, WOOD, 6);
    const rung = (z: number) => rod(`M${on(0.15, z).join(' ')}L${on(1.85, z).join(' ')}`, WOOD, 4);
    // Uses 0.94 where the ladder has 0.9, so the cloth hangs in front; keep the 0.17 equal in
    // both. The type insists on a thread because the hem needs one. A width of 48 gives six
    // tassels, 7 apart.
    const towel = (
      u: number,
      z: number,
      width: number,
      height: number,
      cloth: Required<Pick<Cloth, 'main' | 'thread'>> & Cloth,
    ) =>
      front(
        u,
        0.94 - z * 0.17,
        z,
        piece(`M0 -3H${width}V${height}H0Z`, cloth, { shade: 4 }) +
          seam(`M3 ${height - 7}H${width - 3}`, cloth.thread) +
          stroke(
            times(Math.floor(width / 7), (i) => `M${4 + i * 7} ${height + 1}v4`),
            dark(cloth.main, 0.2),
            1.8,
          ),
      );
    // Towel heights repeat rung heights; moving a rung means moving its towel.
    return (
      shadow(0, 0.1, 2, 0.85) +
      rail(0.15) +
      rail(1.85) +
      each([0.7, 1.6, 2.5, 3.4, 4.3], rung) +
      towel(0.35, 4.3, 48, 54, { main, thread }) +
      towel(0.85, 2.5, 34, 44, { main: second, weave: 'breton', second: main, thread }) +
      towel(0.27, 1.6, 25, 36, { main: thread, weave: 'gingham', second: light(thread, 0.5), thread: main })
    );
  },
};

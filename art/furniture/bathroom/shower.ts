/*
 * Draws a round tray with water, then a curtain wrapped around it in arcs. The curtain is split
 * into a far half and two near parts, and the pipe, shower head and duck are painted between them.
 * Points on the arcs come from sampled angles around a shared centre.
 */
import type { Cloth } from '../../base/cloths.ts';
import { dark, light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { shadow } from '../joinery/boxes.ts';
import { piece, rod, seam, STEEL, stroke } from '../joinery/felt.ts';
import { each, times } from '../joinery/flat.ts';
import { closed, type Point, spot } from '../joinery/space.ts';
import { vessel } from '../joinery/turnery.ts';
import { duck, WATER, WHITE } from './parts.ts';

/** Nine steps from one angle to another. */
const steps = (from: number, to: number): number[] => Array.from({ length: 9 }, (_, i) => from + ((to - from) * i) / 8);

/** A round curtain, drawn back on one side. */
export const shower: Furnishing = {
  cells: [2, 2],
  draw: ({ main, second, thread }) => {
    // Centre of the two-by-two floor, from which the curtain, pipe, duck and rail are measured.
    const [cx, cy] = spot(1, 1);
    // Traces a circle flattened to 50 by 25, lifted 45 units for each step of height. Since y
    // grows downwards, angles with a positive sine lie on the near side.
    const arc = (from: number, to: number, z: number) =>
      steps(from, to).map((t): Point => [cx + 50 * Math.cos(t), cy + 25 * Math.sin(t) - z * 45]);
    // The lower edge runs backwards so that the outline closes without crossing itself. Nine
    // sampled angles lose both ends, leaving seven folds.
    const curtain = (from: number, to: number, cloth: Cloth) =>
      piece(closed([...arc(from, to, 4.9), ...arc(to, from, 0.5)]), cloth, { shade: 6 }) +
      each(steps(from, to).slice(1, -1), (t) =>
        stroke(`M${cx + 50 * Math.cos(t)} ${cy + 25 * Math.sin(t) - 212}v178`, dark(cloth.main, 0.2), 1.4),
      );
    const dotted: Cloth = { main, weave: 'dots', second: light(main, 0.45) };
    // Three rows of three, odd drops 9 lower and the last row shifted by 5. Drop 7 lands at x -16
    // + 14 + 5 = 3 and y 14 + 56 + 9 = 79.
    const drops = times(9, (i) =>
      stroke(`M${-16 + (i % 3) * 14 + (i > 5 ? 5 : 0)} ${14 + Math.floor(i / 3) * 28 + (i % 2) * 9}v8`, '#7FC0D6', 3),
    );
    // The near side stays open between the angles 0.75 and 1.95, from about 18 left of the centre
    // to 37 right of it. The duck and pipe stand in that gap.
    return (
      shadow(0, 0, 2, 2) +
      vessel(
        [
          [0.06, 0.06, 1.88, 1.88, 0.02, 24],
          [0.06, 0.06, 1.88, 1.88, 0.38, 24],
        ],
        WHITE,
        { shade: 3 },
      ) +
      vessel([[0.2, 0.2, 1.6, 1.6, 0.38, 18]], WATER, { shade: 4, outline: 1.6 }) +
      curtain(-Math.PI, 0, { main: dark(main, 0.2) }) +
      rod(`M${cx + 24} ${cy - 24}V${cy - 200}q0 -14 -16 -8`, STEEL, 4.5) +
      at(cx + 7, cy - 186, 1, piece('M-17 6Q0 -18 17 6Q0 14 -17 6Z', STEEL, { shade: 3 }) + drops) +
      duck(cx + 4, cy - 8, 1.1) +
      curtain(Math.PI, 1.95, dotted) +
      curtain(0.75, 0, dotted) +
      seam(`M${cx - 47} ${cy - 38}Q${cx - 40} ${cy - 20} ${cx - 20} ${cy - 8}`, thread) +
      piece(
        `M${cx - 51} ${cy - 100}Q${cx - 40} ${cy - 82} ${cx - 18} ${cy - 76}v9Q${cx - 42} ${cy - 72} ${cx - 51} ${cy - 91}Z`,
        second,
        { shade: 1, outline: 1.6 },
      ) +
      rod(ellipse(cx, cy - 222, 51, 25.5), thread, 3)
    );
  },
};

/*
 * Draws a hammock on a wooden stand by projecting points in the room with `pin` and joining them
 * into SVG paths. The cloth is made of two pieces, the lying surface and the darker near side that
 * hangs below its rim, with the cushion painted between them.
 */
import { dark } from '../../base/colours.ts';
import type { Furnishing } from '../furnishing.ts';
import { shadow } from '../joinery/boxes.ts';
import { cushion } from '../joinery/cushions.ts';
import { piece, rod, seam, stroke, WOOD } from '../joinery/felt.ts';
import { each } from '../joinery/flat.ts';
import { pin } from '../joinery/space.ts';

/** Indoors it is always Sunday. */
export const hammock: Furnishing = {
  cells: [5, 2],
  draw: ({ main, second, thread }) => {
    // Gives only the two control points of a cubic curve, so a start must stand before it and an
    // end point after it. It runs from x 1.9 to 3.1; the way back along the near rim therefore
    // writes its points out in reverse.
    const edge = (y: number, z: number) => `C${pin(1.9, y, z)} ${pin(3.1, y, z)} `;
    // Cords are tied at z 3.2, where the leaning posts, going from x 0.9 to 0.12, have come to
    // about 0.15.
    const ends: [post: number, edge: number][] = [
      [0.15, 0.9],
      [4.85, 4.1],
    ];
    const cord = each(ends, ([post, x]) =>
      each([0.1, 0.55, 1, 1.45, 1.9], (y) => `M${pin(post, 1, 3.2)}L${pin(x, y, 2.2)}`),
    );
    // With ends at z 2.2 and control points at 1, the rim sinks to 0.25 * 2.2 + 0.75 * 1 = 1.3 in
    // the middle. The seam has the same drop but starts at 1.86, so it stays below the rim.
    return (
      shadow(0.3, 0.2, 4.4, 1.6) +
      rod(
        `M${pin(0.5, 0.2, 0.1)}L${pin(0.5, 1.8, 0.1)}M${pin(4.5, 0.2, 0.1)}L${pin(4.5, 1.8, 0.1)}M${pin(0.5, 1, 0.14)}L${pin(4.5, 1, 0.14)}M${pin(0.9, 1, 0.14)}L${pin(0.12, 1, 3.3)}M${pin(4.1, 1, 0.14)}L${pin(4.88, 1, 3.3)}`,
        WOOD,
        7,
      ) +
      stroke(cord, '#B98F66', 1.8) +
      piece(
        `M${pin(0.9, 0.1, 2.2)}${edge(0.1, 1)}${pin(4.1, 0.1, 2.2)}L${pin(4.1, 1.9, 2.2)}C${pin(3.1, 1.9, 1)} ${pin(1.9, 1.9, 1)} ${pin(0.9, 1.9, 2.2)}Z`,
        { main, weave: 'upright', second },
        { shade: 7 },
      ) +
      cushion(1.5, 0.8, 2, thread, { turn: -10, size: 1.1 }) +
      piece(
        `M${pin(0.9, 1.9, 2.2)}${edge(1.9, 1)}${pin(4.1, 1.9, 2.2)}C${pin(3.2, 1.7, 0.35)} ${pin(1.8, 1.7, 0.35)} ${pin(0.9, 1.9, 2.2)}Z`,
        { main: dark(main, 0.12), weave: 'upright', second: dark(second, 0.12) },
        { shade: 4, rim: 0 },
      ) +
      seam(`M${pin(1.15, 1.9, 1.86)}${edge(1.9, 0.86)}${pin(3.85, 1.9, 1.86)}`, thread)
    );
  },
};

/*
 * Draws a chair with a flower for its back, whose petals are computed as a single closed outline.
 */
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { cut } from '../joinery/boards.ts';
import { leg, shadow } from '../joinery/boxes.ts';
import { GREEN, mark, piece, rod } from '../joinery/felt.ts';
import { pin } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';
import { drum } from '../joinery/turnery.ts';

/** Its back smiles even at those who turn theirs. */
export const flowerChair: Furnishing = {
  cells: [1, 1],
  draw: ({ main, second, thread }) => {
    let petals = '';
    for (let i = 0; i < 9; i++) {
      // Nine petals stand 2π / 9, about 0.698, apart. Each spans 0.35 to either side, 0.70 in
      // total, so neighbours just meet.
      const t = (i * Math.PI * 2) / 9;
      // Gives a point around the flower's middle at 18, -34: for the first petal, radius 17 and
      // aside -0.35 make "34.0 -39.8".
      const point = (radius: number, aside: number) =>
        `${(18 + radius * Math.cos(t + aside)).toFixed(1)} ${(-34 + radius * Math.sin(t + aside)).toFixed(1)}`;
      petals += `${i ? 'L' : 'M'}${point(17, -0.35)}C${point(33, -0.42)} ${point(33, 0.42)} ${point(17, 0.35)}`;
    }
    // The seat comes last and covers the lower end of the stem.
    return (
      shadow(0.02, 0.02, 0.96, 0.96) +
      leg(0.86, 0.2, 1, GREEN, 7) +
      leg(0.14, 0.84, 1, GREEN, 7) +
      leg(0.84, 0.84, 1, GREEN, 7) +
      rod(`M${pin(0.5, 0.15, 0.9)}L${pin(0.5, 0.15, 1.6)}`, GREEN, 6) +
      cut(-0.03, 0.2, 1.3, petals + 'Z', 0.12, main, {
        art:
          piece(ellipse(18, -34, 14), second, { shade: 3, outline: 1.6 }) +
          toyFace(18, -36, 5, { colour: mark(second) }),
      }) +
      drum(0.5, 0.55, 0.54, 0.9, 1.14, GREEN, { lid: second, thread })
    );
  },
};

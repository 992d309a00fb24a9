/*
 * Makes eight rows of boards, 20 px high, on a 160 px tile. Each row holds a board of 88 and one
 * of 72 px, which add up to 160, and begins at its own joint. Grain and shade come from a single
 * run of random numbers, while joints and nails are worked out from the same list of offsets.
 */
import { type Colour, dark } from '../../base/colours.ts';
import { dice } from '../../base/dice.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { dot, each, rectangle } from '../joinery/flat.ts';
import { loop } from '../joinery/tiles.ts';
import { stain } from './parts.ts';

/**
 * Takes three numbers from random for the grain. With numbers from 0 to 1 both marks end at 85% of
 * the width at the latest, so they stay on their board.
 */
const board = (x: number, y: number, width: number, height: number, colour: Colour, random: () => number) =>
  rectangle(x, y, width, height, colour) +
  stroke(
    `M${x + width * (0.1 + random() * 0.3)} ${y + height * 0.35}h${width * (0.2 + random() * 0.25)}M${x + width * (0.4 + random() * 0.2)} ${y + height * 0.68}h${width * 0.25}`,
    dark(colour, 0.12),
    1.2,
  );

/** Boards of stained oak, with their nails. */
export const planks: Furnishing = {
  cells: [4, 4],
  suits: [0, 1, 3, 7, 10, 11, 13],
  draw: ({ main }) => {
    const wood = stain(main, 0.24);
    const random = dice(5);
    const joints = [0, 88, 40, 120, 64, 8, 104, 48];
    // A row with joint 88 covers 88 to 248, so it loops sideways; the height needs none, as 8 * 20
    // = 160. Its second joint is at (88 + 88) % 160 = 16, less 0.5 for the line, with nails 5 px
    // further on at 20.5. A joint of 0 is drawn at 159.5, inside the tile.
    return (
      rectangle(0, 0, 160, 160, wood) +
      each(joints, (joint, i) =>
        loop(
          160,
          0,
          board(joint, i * 20, 88, 20, dark(wood, random() * 0.07), random) +
            board(joint + 88, i * 20, 72, 20, dark(wood, random() * 0.07), random),
        ),
      ) +
      stroke(
        each(
          joints,
          (joint, i) =>
            `M-2 ${i * 20 + 19.5}H162M${(joint || 160) - 0.5} ${i * 20}v19M${((joint + 88) % 160) - 0.5} ${i * 20}v19`,
        ),
        dark(wood, 0.24),
        1.3,
      ) +
      each(
        joints,
        (joint, i) =>
          dot(((joint + 92) % 160) + 0.5, i * 20 + 5, 1, dark(wood, 0.35)) +
          dot(((joint + 92) % 160) + 0.5, i * 20 + 14, 1, dark(wood, 0.35)),
      )
    );
  },
};

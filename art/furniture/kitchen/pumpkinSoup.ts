/*
 * Draws a pumpkin used as a soup pot, standing on a cloth-covered drum. The pumpkin is built
 * around its own foot at 0, 0, then stand lifts the finished group into place. Within the group
 * the order is skin, face, soup, spoon, herbs and steam, each lying over the one before.
 */
import { dark } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, piece, rod, stroke, WOOD } from '../joinery/felt.ts';
import { stand } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';
import { drum, roundShadow } from '../joinery/turnery.ts';
import { steam } from './parts.ts';

/** Autumn: soup in its own pot. */
export const pumpkinSoup: Furnishing = {
  cells: [1, 1],
  draw: ({ main, second, thread }) => {
    const o = '#E8833A';
    // The ribs start at -34, level with the soup's centre, so the soup ellipse hides their upper
    // ends.
    const body =
      piece('M-33 -26C-36 -4 -20 6 0 6C20 6 36 -4 33 -26C30 -42 -30 -42 -33 -26Z', o, { shade: 6 }) +
      stroke('M-18 -34C-26 -20 -22 -4 -13 3M18 -34C26 -20 22 -4 13 3', dark(o, 0.22), 2);
    return (
      roundShadow(0.5, 0.5, 0.48) +
      drum(0.5, 0.5, 0.44, 0.02, 0.9, { main, weave: 'sprig', second, thread }, { thread }) +
      stand(
        0.5,
        0.5,
        1.05,
        body +
          toyFace(0, -15, 10) +
          piece(ellipse(0, -34, 24, 8), '#F6B04A', { shade: 2 }) +
          rod('M8 -34L22 -60', WOOD, 4) +
          piece('M-12 -35q4 -5 8 0q-4 4 -8 0M2 -32q4 -5 8 0q-4 4 -8 0', GREEN, { shade: 0, outline: 1 }) +
          steam(-4, -46),
      )
    );
  },
};

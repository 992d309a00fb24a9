/*
 * Describes a white dog with dark spots as settings for the shared sitting figure.
 */
import { POPPY } from '../../base/colours.ts';
import type { Kind } from '../kind.ts';
import { collar } from '../parts/neckwear.ts';
import { spots } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';

/** Domino. */
export const dalmatian: Kind = {
  id: 54,
  voice: 'dog',
  // Each spot is a centre and two radii, or one radius if it is round. The first, 27 by 31 around
  // 80, -182, makes the large patch on one side of the face.
  draw: (age) =>
    sitting(age, {
      colour: '#FBF4E6',
      belly: '#FFFDF6',
      ears: 'flop',
      earColour: '#4A4058',
      tail: 'up',
      tongue: true,
      wear: collar(POPPY),
      mask: spots(
        '#4A4058',
        [80, -182, 27, 31],
        [4, -226, 12, 9],
        [-50, -202, 9, 11],
        [46, -232, 7],
        [-44, -128, 9, 7],
      ),
      coat: spots('#4A4058', [-44, -96, 11, 13], [-14, -70, 8], [54, -92, 9, 12], [20, -84, 6]),
      thigh: spots('#4A4058', [-50, -38, 9, 8], [-30, -22, 6]),
    }),
};

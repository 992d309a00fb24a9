/*
 * Draws a potted sunflower from the stem outwards, with leaves, head, pot and rim each painted
 * over the part before.
 */
import { light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GREEN, mark, piece, rod } from '../joinery/felt.ts';
import { around } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';
import { roundShadow } from '../joinery/turnery.ts';
import { leaf } from './parts.ts';

/** Turns to whoever comes in. */
export const sunflower: Furnishing = {
  cells: [1, 1],
  suits: [0, 1, 4, 6, 7, 10, 12],
  // The overlaps hide the joins. The stem ends at -150, and the disc of radius 25 around -166
  // reaches down to -141, so it covers that end. The petals begin 20 from the centre, under the
  // same disc. The pot starts at -40, above the foot of the stem at -30.
  draw: ({ main, second, thread }) =>
    roundShadow(0.5, 0.5, 0.46) +
    stand(
      0.5,
      0.5,
      0,
      rod('M0 -30C-8 -70 8 -110 0 -150', GREEN, 5) +
        leaf('M-2 -70C-34 -62 -40 -92 -36 -98C-18 -100 -4 -88 -2 -70Z') +
        leaf('M3 -94C32 -88 38 -112 34 -118C18 -120 6 -110 3 -94Z') +
        at(
          0,
          -166,
          1,
          around(12, piece('M0 -20C-10 -26 -8 -42 0 -44C8 -42 10 -26 0 -20Z', main, { shade: 3, outline: 1.7 })) +
            piece(ellipse(0, 0, 25), { main: '#8A5535', weave: 'cross', second: '#A87448' }) +
            toyFace(0, -3, 9, { colour: mark('#8A5535') }),
        ) +
        piece('M-26 -40H26L22 -4Q0 8 -22 -4Z', { main: second, weave: 'stripe', second: light(second, 0.4) }) +
        piece('M-29 -45Q0 -35 29 -45V-34Q0 -23 -29 -34Z', thread, { shade: 2 }),
    ),
};

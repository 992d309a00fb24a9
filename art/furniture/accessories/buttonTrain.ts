/*
 * Draws a toy train three cells long: two loaded wagons and an engine, in the buyer's colours.
 * Helpers for wheels and wagons place their parts by cell and height, and the pieces are joined
 * from the shadow up, since whatever comes later is painted on top.
 */
import { type Colour, dark, INK, light } from '../../base/colours.ts';
import { ellipse, fill, type Svg } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { block, shadow } from '../joinery/boxes.ts';
import { CREAM, piece, stroke, WOOD } from '../joinery/felt.ts';
import { front, stand } from '../joinery/space.ts';
import { toyFace } from '../joinery/toys.ts';
import { drum } from '../joinery/turnery.ts';
import { woolBall } from './parts.ts';

/** It runs on buttons, with wool and a hare on board. */
export const buttonTrain: Furnishing = {
  cells: [3, 1],
  // Places along x and y are in cells and heights are separate, so a part must begin where the one
  // below it ends.
  draw: ({ main, second, thread }) => {
    // The wheels are at depth 0.86, just in front of the wagons, whose sides end at 0.16 + 0.68 =
    // 0.84.
    const wheel = (x: number, colour: Colour) =>
      front(
        x,
        0.86,
        0.2,
        piece(ellipse(0, 0, 9), colour, { shade: 2 }) +
          fill(ellipse(-2.6, 0, 1.5) + ellipse(2.6, 0, 1.5), INK) +
          stroke(ellipse(0, 0, 5.8), light(colour, 0.5), 1),
      );
    // The load stands at 0.72, the top of the box, and halfway along its length of 0.8.
    const wagon = (x: number, colour: Colour, load: Svg) =>
      block(x, 0.16, 0.8, 0.68, 0.24, 0.72, colour, { radius: 5 }) +
      stand(x + 0.4, 0.5, 0.72, load) +
      wheel(x + 0.2, thread) +
      wheel(x + 0.62, thread);
    // The string comes before the wagons so that they cover it. On the engine, the cab reaches
    // from 0.5 to 1.4 and its roof starts there; the chimney rises from the boiler's top at 0.98.
    return (
      shadow(0.05, 0.1, 2.9, 0.8) +
      stroke('M-10 12L82 60', INK, 2) +
      wagon(
        0.08,
        second,
        woolBall(-12, -7, 11, main) + woolBall(11, -8, 11, thread) + woolBall(0, -1, 11, light(main, 0.35)),
      ) +
      wagon(
        1.04,
        main,
        piece(
          'M-4 -30C-12 -46 -6 -52 -2 -50C2 -46 2 -38 2 -32ZM8 -32C12 -48 20 -50 22 -44C20 -36 16 -32 12 -28Z',
          CREAM,
          { shade: 2 },
        ) +
          piece(ellipse(5, -18, 16, 15), CREAM) +
          toyFace(4, -19, 7) +
          piece('M-18 -2Q4 -10 24 -2Q4 10 -18 -2Z', second, { shade: 2 }),
      ) +
      block(2, 0.16, 0.92, 0.68, 0.24, 0.5, dark(main, 0.1), { radius: 4 }) +
      block(2.02, 0.2, 0.4, 0.6, 0.5, 1.4, main, {
        radius: 5,
        front: piece('M3 10H13V24H3Z', '#BFE3E0', { shade: 2, outline: 1.5 }),
      }) +
      block(1.96, 0.12, 0.52, 0.76, 1.4, 1.52, second, { radius: 4, thread: false }) +
      block(2.42, 0.28, 0.46, 0.44, 0.5, 0.98, second, { radius: 8 }) +
      drum(2.7, 0.5, 0.09, 0.98, 1.32, thread, { thread: false }) +
      drum(2.7, 0.5, 0.13, 1.32, 1.42, WOOD, { thread: false }) +
      wheel(2.2, thread) +
      wheel(2.66, thread)
    );
  },
};

/*
 * Draws a knitted fir tree with three tiers, felt baubles and a star. One helper makes a tier and
 * another a handful of baubles, and the drawing alternates between them from the bottom up. Shadow
 * and trunk come first, so the lowest tier hides the top of the trunk.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { GOLD, piece } from '../joinery/felt.ts';
import { each, inTurn, STAR } from '../joinery/flat.ts';
import { stand } from '../joinery/space.ts';
import { drum, roundShadow } from '../joinery/turnery.ts';

const PINE = '#2F7A5C';

/** For the winter, with baubles of felt. */
export const knittedFir: Furnishing = {
  cells: [2, 2],
  suits: [0, 1, 2, 4, 6],
  draw: ({ main, second, thread }) => {
    // Here y is the height of the outer tips and width is half the full width. tier(-46, 70, 96)
    // has its point at -142 and its tips at x -70 and 70, and the hem between them swings below y
    // in scallops.
    const tier = (y: number, width: number, height: number, colour: Colour) =>
      piece(
        `M0 ${y - height}C${width * 0.3} ${y - height * 0.5} ${width * 0.7} ${y - height * 0.2} ${width} ${y}Q${width * 0.8} ${y + 16} ${width * 0.6} ${y + 8}Q${width * 0.4} ${y + 24} ${width * 0.2} ${y + 13}Q0 ${y + 28} ${-width * 0.2} ${y + 13}Q${-width * 0.4} ${y + 24} ${-width * 0.6} ${y + 8}Q${-width * 0.8} ${y + 16} ${-width} ${y}C${-width * 0.7} ${y - height * 0.2} ${-width * 0.3} ${y - height * 0.5} 0 ${y - height}Z`,
        { main: colour, weave: 'knit', second: light(colour, 0.4) },
        { shade: 8 },
      );
    // Colours are counted afresh in each call, so the first bauble of every tier takes main, the
    // next second and the third thread.
    const balls = (places: readonly (readonly [x: number, y: number])[]) =>
      each(places, ([x, y], i) =>
        piece(ellipse(x, y, 6.5), inTurn([main, second, thread], i), { shade: 2, outline: 1.6 }),
      );
    // Each tier must follow the one below, whose point it covers: the lowest ends at -142, well
    // above the next one's tips at -104. Baubles come straight after their own tier so that they
    // lie on it. The top tier ends at -158 - 72 = -230, and the star is centred just above, at
    // -234.
    return (
      roundShadow(1, 1, 0.85) +
      drum(1, 1, 0.17, 0, 0.9, '#8A5535', { thread: false }) +
      stand(
        1,
        1,
        0,
        tier(-46, 70, 96, dark(PINE, 0.08)) +
          balls([
            [-44, -40],
            [-10, -30],
            [32, -36],
          ]) +
          tier(-104, 56, 84, PINE) +
          balls([
            [-26, -92],
            [10, -88],
            [36, -98],
          ]) +
          tier(-158, 40, 72, light(PINE, 0.1)) +
          balls([
            [-14, -150],
            [12, -146],
          ]) +
          at(0, -234, 1.5, piece(STAR, GOLD, { shade: 3 })),
        1.13,
      )
    );
  },
};

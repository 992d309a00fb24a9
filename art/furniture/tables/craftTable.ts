/*
 * Draws a work table from the floor up: shadow, two trestles, the top with a sheet of paper on it,
 * then loose pencils and a pot. Later strings cover earlier ones, so the order of the sum is also
 * the order of depth.
 */
import { type Colour, dark } from '../../base/colours.ts';
import { at, ellipse } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { plank, shadow } from '../joinery/boxes.ts';
import { GREEN, piece, rod } from '../joinery/felt.ts';
import { pin, spot } from '../joinery/space.ts';
import { drum } from '../joinery/turnery.ts';

/**
 * Lays a pencil on the table top at height 1.3. The shape is drawn about its own origin, so it
 * turns in place before spot puts it at x, y.
 */
const pencil = (x: number, y: number, turn: number, colour: Colour) =>
  at(...spot(x, y, 1.3), 1, piece('M-12 -2H8L14 0L8 2H-12Z', colour, { shade: 0, rim: 0, outline: 1.4 }), turn);

/** On trestles, with something half finished. */
export const craftTable: Furnishing = {
  cells: [3, 2],
  draw: ({ main, second, thread }) => {
    // Two slanting legs and a crossbar in one path. The bar's ends must lie on the legs: the first
    // leg goes from y 0.3 to 0.75 over a height of 1.1, so at 0.5 it has reached about 0.5, close
    // to the bar's 0.52.
    const trestle = (x: number) =>
      rod(
        `M${pin(x, 0.3)}L${pin(x, 0.75, 1.1)}M${pin(x, 1.75)}L${pin(x, 1.25, 1.1)}M${pin(x, 0.52, 0.5)}L${pin(x, 1.54, 0.5)}`,
        main,
        6,
      );
    // The three upright rods start at 1.6, below the pot's upper edge at 1.68, and are painted
    // before the pot so that it covers their lower ends.
    return (
      shadow(0.1, 0.1, 2.8, 1.8) +
      trestle(0.45) +
      trestle(2.6) +
      plank(0.03, 0.03, 2.94, 1.94, 1.14, 1.3, '#E2B67C', {
        top: at(
          42,
          22,
          1,
          piece('M0 0H44V34H0Z', '#FFFBF0', { outline: 1.2, shade: 2 }) +
            piece(ellipse(31, 10, 5), thread, { outline: 0, shade: 0 }) +
            piece('M6 28L17 11L28 28Z', main, { outline: 0, shade: 0 }) +
            piece('M20 28L28 17L37 28Z', second, { outline: 1, shade: 0 }),
          8,
        ),
      }) +
      pencil(0.75, 1.5, 10, thread) +
      pencil(2.55, 1.35, -32, main) +
      rod(`M${pin(0.55, 0.5, 1.6)}l-5 -14`, thread, 2.4) +
      rod(`M${pin(0.55, 0.5, 1.6)}l1 -18`, main, 2.4) +
      rod(`M${pin(0.55, 0.5, 1.6)}l7 -13`, GREEN, 2.4) +
      drum(0.55, 0.5, 0.19, 1.3, 1.68, second, { thread: false, lid: dark(second, 0.5) })
    );
  },
};

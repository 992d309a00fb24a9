/*
 * Small fillings shared by the shelves, drawn in flat coordinates and returned as SVG to be set
 * into a front.
 */
import { type Colour, light } from '../../base/colours.ts';
import { ellipse } from '../../base/svg.ts';
import { CREAM, piece, stroke } from '../joinery/felt.ts';
import { inTurn, times } from '../joinery/flat.ts';
import { rounded } from '../joinery/fronts.ts';

/** Books on a shelf: so many spines from x, standing on y, in turn in the given colours. */
export const books = (x: number, y: number, count: number, colours: Colour[], seed = 0) =>
  times(count, (i) => {
    // Heights repeat every four books: with seed 0 they are 24, 27, 30 and 33, with seed 1 they
    // start at 33, 24. The same seed gives the same row each time.
    const tall = 24 + ((i * 5 + seed * 3) % 4) * 3;
    const colour = inTurn(colours, i + seed);
    // A step of 8 with spines 7.4 wide leaves a gap of 0.6.
    const left = x + i * 8;
    return (
      piece(`M${left} ${y - tall}l5 -5h7l-5 5Z`, CREAM, { shade: 0, outline: 1 }) +
      piece(rounded(left, y - tall, 7.4, tall, 1), colour, { shade: 1.5, outline: 1.3 }) +
      stroke(`M${left + 2} ${y - tall + 6}h3.4`, light(colour, 0.6), 1.4)
    );
  });

/** A ball of wool. */
export const wool = (x: number, y: number, radius: number, colour: Colour) =>
  piece(ellipse(x, y, radius), colour, { shade: 3, outline: 1.8 }) +
  stroke(
    `M${x - radius * 0.8} ${y - radius * 0.2}Q${x} ${y - radius} ${x + radius * 0.7} ${y - radius * 0.4}M${x - radius * 0.8} ${y + radius * 0.3}Q${x} ${y - radius * 0.5} ${x + radius * 0.85} ${y + radius * 0.2}M${x - radius * 0.4} ${y + radius * 0.8}Q${x + radius * 0.2} ${y} ${x + radius * 0.7} ${y + radius * 0.6}`,
    light(colour, 0.5),
    1.5,
  );

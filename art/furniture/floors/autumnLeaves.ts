/*
 * Lays out a floor tile of 160 by 160 px, four cells of 40 px each way, from plain ground up to
 * the small creatures. Faint brown leaves come first and coloured ones over them, which gives
 * depth without shadows. Both layers pass through loop, since leaves reach over the edge of the
 * tile and the pattern has to carry on in the next one.
 */
import { type Colour, dark, light, line, mix } from '../../base/colours.ts';
import { at, ellipse, fill } from '../../base/svg.ts';
import type { Furnishing } from '../furnishing.ts';
import { stroke } from '../joinery/felt.ts';
import { dot, each, LEAF, rectangle } from '../joinery/flat.ts';
import { calm, loop } from '../joinery/tiles.ts';

/** A wood in autumn: leaves, an acorn, a small beetle under way. */
export const autumnLeaves: Furnishing = {
  cells: [4, 4],
  suits: [0, 1, 5, 7, 11],
  draw: ({ main, second, thread }) => {
    // Every other colour here is mixed with or derived from this ground, apart from the red that
    // goes into the beetle.
    const earth = mix('#D3AC80', calm(main, 0.4), 0.12);
    // Draws a palette colour towards the ground so that the leaves don't shout on a floor.
    const tone = (colour: Colour) => mix(earth, colour, 0.55);
    // The stalk runs from y 3 up to -15, so a leaf is drawn upright about 0, 0 and can be turned
    // freely by at.
    const vein = (colour: Colour) => stroke('M0 3V-15M0 -5l3 -3M0 -9l-3 -3', dark(colour, 0.2), 1);
    const leaf = (colour: Colour) => fill(LEAF, colour) + vein(colour);
    const maple = (colour: Colour) =>
      fill(
        'M0 2L-3 -3L-11 -1L-8 -6L-14 -12L-7 -12L-6 -16L-3 -13L0 -22L3 -13L6 -16L7 -12L14 -12L8 -6L11 -1L3 -3Z',
        colour,
      ) + stroke('M0 6V-14M0 -4L-7 -9M0 -4L7 -9', dark(colour, 0.2), 1);
    // The cap is filled after the nut and hides its upper edge.
    const acorn =
      fill('M-4 0H4C5 6 2 9 0 11C-2 9 -5 6 -4 0Z', light(earth, 0.3)) +
      fill('M-5.5 1C-6 -5 6 -5 5.5 1Z', dark(earth, 0.3)) +
      stroke('M0 -4V-7', dark(earth, 0.3), 1.6);
    const beetle =
      fill(ellipse(0, 0, 4.5, 5.5), tone('#C9402B')) +
      dot(0, -5.5, 2.4, line(earth)) +
      stroke('M0 -5V5', line(earth), 1) +
      dot(-2, 0, 0.9, line(earth)) +
      dot(2, 1, 0.9, line(earth));
    // The brown leaves cycle through three strengths, 0.25, 0.35 and 0.45, by i % 3. In the second
    // list even places become maple leaves and odd ones plain leaves, so inserting an entry
    // changes the shape of all after it. The acorn and beetle lie well inside the tile and need no
    // loop.
    return (
      rectangle(0, 0, 160, 160, earth) +
      loop(
        160,
        160,
        each(
          [
            [18, 40, 20],
            [66, 30, 140],
            [112, 14, 250],
            [146, 64, 80],
            [92, 74, 200],
            [38, 96, 300],
            [80, 136, 40],
            [136, 120, 170],
            [10, 146, 100],
          ],
          ([x, y, r], i) => at(x, y, 1.2, leaf(mix(earth, '#A8713F', 0.25 + (i % 3) * 0.1)), r),
        ),
      ) +
      loop(
        160,
        160,
        each(
          [
            [40, 58, 30, second],
            [122, 46, 210, thread],
            [70, 108, 100, main],
            [128, 148, 320, second],
            [20, 120, 190, thread],
          ],
          ([x, y, r, k], i) => at(x, y, 1.05, (i % 2 ? leaf : maple)(tone(k)), r),
        ),
      ) +
      at(92, 40, 0.9, acorn, -50) +
      at(60, 78, 0.9, beetle, 60)
    );
  },
};

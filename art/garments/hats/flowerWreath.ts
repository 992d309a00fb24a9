/*
 * Strings leaves and five flowers along a green stem in one front sprite. Leaf and flower are
 * drawn around the origin and then placed, and the flowers come last so that they cover stem and
 * leaves.
 */
import { type Colour, GOLD, LEAF, light, line } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';

const GREEN = light(LEAF, 0.1);
const STEM = 'M-106 -130C-60 -172 70 -174 112 -128';
/**
 * Position on the stem, then the turn in degrees.
 */
const LEAVES = [
  [-96, -136, -66],
  [-66, -150, 20],
  [-34, -160, -20],
  [34, -164, 24],
  [66, -156, -14],
  [100, -142, 60],
  [104, -132, 108],
] as const;

function flower(x: number, y: number, scale: number, colour: Colour): string {
  // Circles 11 above the origin, turned in steps of 72 degrees, make five petals.
  const petals = (radius: number) =>
    [0, 72, 144, 216, 288].map((turn) => `<circle cy="-11" r="${radius}" transform="rotate(${turn})"/>`).join('');
  // The larger petals below leave a rim of 2.7. The smaller ones overlap, so no rim shows between
  // them.
  const art = `<g fill="${line(colour)}">${petals(11.5)}</g><g fill="${colour}">${petals(8.8)}</g>${knob(0, 0, 6, GOLD)}`;
  return at(x, y, scale, art);
}

/** A wreath of felt flowers and leaves. */
export const flowerWreath: Design = (_cut, { main, second, thread }) => {
  // The stalk end is at the origin, so a leaf turns about the point where it joins the stem.
  const leaf = felt('M0 0C-12 -10 -12 -26 0 -34C12 -26 12 -10 0 0Z', GREEN, { outline: 2.6, shade: 4 });
  return [
    sprite(
      100,
      cord(STEM, GREEN, 6, 11) +
        LEAVES.map(([x, y, turn]) => at(x, y, 1, leaf, turn)).join('') +
        flower(-88, -150, 1.1, main) +
        flower(-48, -164, 0.9, second) +
        flower(2, -170, 1.35, main) +
        flower(52, -166, 0.95, thread) +
        flower(92, -150, 1.1, second),
    ),
  ];
};

/*
 * Draws far places for the look book, each a function that joins layers from back to front. Most
 * begin with a plain backdrop or a sky, set their things upon it and end with the ground, which so
 * covers what reaches down into it. The jungle hands its colours and leaves to `land` instead.
 * Small things are drawn around a point of their own and then placed, scaled and turned.
 */
import { type Colour, dark, GOLD, INK, light, PLUM } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, type Svg } from '../base/svg.ts';
import { THREAD } from '../scenes/materials.ts';
import { sky } from '../scenes/sky.ts';
import { backdrop, ground, height, land, star, width } from './ground.ts';

/**
 * Looks to the left; the body comes after the tail and covers its root.
 */
const fish = (colour: Colour): Svg =>
  felt('M24 0L44 -18V18Z', colour, { shade: 2 }) +
  felt('M-30 0C-18 -24 18 -24 30 0C18 24 -18 24 -30 0Z', colour, { shade: 4 }) +
  fill(ellipse(-14, -4, 4), INK);

/**
 * Its foot is at 0, 0, so it is placed by where it grows: from 560 at double size it reaches up to
 * 352.
 */
const WEED = 'M-9 0C-20 -40 8 -60 -6 -104C14 -66 14 -40 9 0Z';
const weed = felt(WEED, '#4A7A3A', { shade: 3 });

/**
 * The stalk is at 0, 0, and turning swings the tip around it.
 */
const LEAF = 'M0 0C-26 -30 -26 -80 0 -110C26 -80 26 -30 0 0Z';
const leaf = felt(LEAF, '#4A8A4A', { shade: 6 }) + stitch('M0 -6V-96', light('#4A8A4A', 0.5), 2.4);
/**
 * Stalks sit near the sides and the turns point inwards. At double size the tips end near 207 on
 * the left and 374 on the right, which leaves the middle to the figure.
 */
const LEAVES: [x: number, y: number, turn: number][] = [
  [-20, 40, 80],
  [0, 240, 110],
  [620, 60, -80],
  [600, 260, -110],
  [40, 500, 60],
  [564, 500, -60],
];

/** A house of the city, with lamps behind some windows. */
function tower(x: number, across: number, tall: number, colour: Colour): Svg {
  // One row for each full 68 of height: 224 gives three, 392 gives five.
  const windows = Array.from({ length: Math.floor(tall / 68) }, (_, row) =>
    [0.2, 0.6].map((share, column) => {
      // Dark where row and column add up to a multiple of three, as at the upper left; the others
      // are lit.
      const lamp = (row + column) % 3 ? '#FFE2A0' : dark(colour, 0.4);
      // The first row lies 26 below the roof. For a height of 224 the roof is at 356 and the rows
      // at 382, 446 and 510.
      const place = `x="${x + across * share}" y="${606 - tall + row * 64}"`;
      return `<rect ${place} width="${across * 0.2}" height="28" rx="5" fill="${lamp}"/>`;
    }),
  );
  return felt(`M${x} 580V${580 - tall}h${across}V580Z`, colour, { shade: 10 }) + windows.flat().join('');
}

/**
 * Painted whole over the planet, so it passes in front on both sides.
 */
const RING = '<ellipse rx="50" ry="12" transform="rotate(-18)" fill="none" stroke="#F7D08A" stroke-width="6"/>';
const planet = felt(ellipse(0, 0, 30), '#E98A5B', { shade: 8 }) + RING;

/** Places that children dream of. */
export const faraway = {
  // The lighter water hangs down to 140 at the sides and 200 in the middle.
  seaBed: () =>
    backdrop('#4E9FB8') +
    fill(`M0 0H${width}V140Q300 260 0 140Z`, '#7CC4D2') +
    at(112, 180, 2, fish(GOLD)) +
    at(496, 280, 1.6, fish('#E98A5B')) +
    at(88, 380, 1.2, fish('#F2A7B5')) +
    at(48, 560, 2, weed) +
    at(540, 560, 2.4, weed) +
    ground(['#F3D9A0', '#EBCB88', '#F7E3B8'], 2, 14),
  space: () =>
    backdrop('#3A3568') +
    (
      [
        [60, 80, 18],
        [184, 180, 12],
        [540, 92, 16],
        [428, 200, 12],
        [48, 340, 14],
        [564, 400, 12],
      ] as const
    )
      .map(([x, y, size]) => star(x, y, size, '#FFE9B0'))
      .join('') +
    at(488, 236, 2, planet) +
    felt(ellipse(108, 252, 36), '#7FD6C8', { shade: 9 }) +
    ground(['#8A83B8', '#9A92C6', '#7C75AA'], 10, 10),
  stars: () =>
    backdrop('#2E5E8C') +
    Array.from({ length: 15 }, (_, i) => {
      const [column, row] = [i % 5, Math.floor(i / 5)];
      // Star 7 is column 2 of row 1 and lands at 336, 216. Without `as const` this would be a
      // plain array, which cannot be spread into fixed parameters.
      const place = [48 + column * 126 + (row % 2) * 36, 72 + row * 144] as const;
      return star(...place, i % 2 ? 20 : 28, i % 3 ? '#F7D08A' : THREAD);
    }).join('') +
    ground(['#2E6E8C', '#3A7C9A', '#286080'], 13, 10),
  jungle: () =>
    land(
      ['#8FCDB0', '#C4DFB4', '#EAF0B8'],
      ['#3F8478', '#4E8F6E', '#2E6E6A'],
      LEAVES.map(([x, y, turn]) => at(x, y, 2, leaf, turn)).join(''),
      14,
    ),
  // The outer towers come later, as each overlaps its inner neighbour by 8. Between 200 and 408
  // the sky stays free.
  city: () =>
    sky(width, height, ['#3A4A86', '#94819A', '#F2B79A']) +
    tower(108, 92, 224, PLUM) +
    tower(408, 104, 260, '#3F78B0') +
    tower(-16, 132, 340, '#5D6CA6') +
    tower(504, 120, 392, '#6A5698') +
    ground(['#6B6F92', '#7C80A2', '#5E6286'], 15, 20),
};

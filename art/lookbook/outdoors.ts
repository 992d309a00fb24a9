/*
 * Draws the open-air scenes for behind a look, each built as SVG text when its function is called.
 * Most go through `land`, which paints the sky, then the things passed to it, then the patchwork
 * ground over their feet. Flowers are added after `land`, so they stand on the ground in front.
 * The beach puts its layers together itself, because the sea has to lie between sky and sand and
 * the parasol in front of both.
 */
import { type Colour, GOLD, PLUM } from '../base/colours.ts';
import { cord, felt, stitch } from '../base/felt.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { BARK, RED, THREAD } from '../scenes/materials.ts';
import { kite } from '../scenes/props/kite.ts';
import { spoolHouse } from '../scenes/props/spool-house.ts';
import { sun } from '../scenes/props/sun.ts';
import { tree } from '../scenes/props/tree.ts';
import { sky } from '../scenes/sky.ts';
import { flower, GREEN, ground, height, land, PALE_GREEN, width, wool } from './ground.ts';

type Flower = [x: number, y: number, colour: Colour];

const bed = (flowers: Flower[]): Svg => flowers.map((one) => flower(...one)).join('');

const FLOWERS: Flower[] = [
  [68, 532, '#F2A7B5'],
  [516, 524, '#F2A7B5'],
  [140, 592, '#FFF3DC'],
  [452, 596, '#C9A9DC'],
];
/**
 * The rows give only places, and the `map` adds the same red to each. The zeros are there for the
 * type checker, as both numbers are given in each row.
 */
const POPPIES: Flower[] = [
  [60, 516],
  [132, 568],
  [500, 524],
  [552, 592],
  [444, 600],
  [72, 620],
].map(([x = 0, y = 0]) => [x, y, RED]);

const SEA = '#4E9FC4';
/**
 * One wave is 80 wide, and the second row starts at -40, half a wave earlier, so the crests
 * alternate. Nine waves make 720, so even that row reaches x 680, past the right edge at 600.
 */
const waves = [420, 472]
  .map((y, row) => `M${row * -40} ${y}${Array.from({ length: 9 }, () => 'q40 -36 80 0').join('')}`)
  .join('');
const SHADE = 'M-80 -100C-60 -170 60 -170 80 -100Q60 -112 40 -100Q20 -112 0 -100Q-20 -112 -40 -100Q-60 -112 -80 -100Z';
/**
 * 0, 0 is the foot of the pole, so `at` plants the parasol where it is to stand.
 */
const parasol = cord('M0 0V-120', BARK, 6, 9) + felt(SHADE, { main: RED, second: THREAD, weave: 'upright' });

const RAINBOW = [RED, GOLD, '#7DB35A', '#3F9BA6', PLUM];
/**
 * Each band starts 30 further in and has a radius smaller by 30, so start + radius stays 300, the
 * middle of the picture, and the arcs are half circles around one centre. The last band goes from
 * 60 to 540 with radius 240. A stroke of 30 equals the step, so the bands touch without a gap.
 * Their ends at y 580 are hidden by the ground, which `land` paints later.
 */
const rainbow = RAINBOW.map((colour, i) => {
  const [start, radius] = [-60 + i * 30, 360 - i * 30];
  const arc = `M${start} 580A${radius} ${radius} 0 0 1 ${width - start} 580`;
  return `<path d="${arc}" fill="none" stroke="${colour}" stroke-width="30"/>${stitch(arc, THREAD, 3, '12 10')}`;
}).join('');

/** Under the open sky. */
export const outdoors = {
  plain: () =>
    land(['#A9D9D2', '#D3E6D6', '#FDE9C6'], PALE_GREEN, at(486, 122, 0.8, sun('#FFE9B0')) + wool(30, 90, 1.1), 11),
  meadow: () =>
    land(['#8FD0CB', '#D3E6D6', '#FDE9C6'], PALE_GREEN, wool(24, 76, 1.3) + wool(440, 150, 0.8), 4) + bed(FLOWERS),
  poppies: () => land(['#8FD0CB', '#D3E6D6', '#FDE9C6'], PALE_GREEN, wool(380, 90, 1), 9) + bed(POPPIES),
  kiteHill: () =>
    land(
      ['#7FBFD6', '#C5DEDA', '#FBE3B8'],
      GREEN,
      at(104, 150, 1.5, kite(GOLD, RED), -14) + at(502, 122, 1.15, kite(PLUM, THREAD), 14),
      7,
    ),
  // The sea reaches down to y 560, while the lowest point given for the sand is 534 + 14 = 548, so
  // no sky shows between them.
  beach: () =>
    sky(width, height, ['#6FC3DA', '#BFE3DE', '#FFF1C4']) +
    felt(`M-20 380H${width + 20}V560H-20Z`, SEA, { shade: 0, inside: rule(waves, '#BFE6F0', 7) }) +
    ground(['#F7DFA6', '#F3D28C', '#FAE8BE'], 5, 14) +
    at(502, 556, 1.35, parasol),
  wood: () => {
    // Painted in this order, so the two small trees come first and the big ones at the sides stand
    // in front. Without a colour, `tree` chooses its own.
    const trees: [x: number, y: number, size: number, colour?: Colour][] = [
      [188, 516, 2],
      [424, 520, 1.8, '#5B8C4A'],
      [72, 540, 3],
      [530, 536, 3.2, '#3F8478'],
    ];
    const all = trees.map(([x, y, size, colour]) => at(x, y, size, tree(colour))).join('');
    return land(['#A3D3B8', '#CFE2C0', '#F3E8C0'], GREEN, all, 3);
  },
  spoolTown: () =>
    land(
      ['#8CCBC6', '#CFE2D2', '#FBE3B8'],
      GREEN,
      at(212, 510, 1.05, spoolHouse(GOLD)) +
        at(92, 528, 1.85, spoolHouse(RED)) +
        at(514, 524, 2, spoolHouse('#3F78B0')),
      8,
    ),
  rainbow: () => land(['#A9D9E8', '#D6E8E4', '#FDF0D8'], PALE_GREEN, rainbow, 12),
  // The sun ends at 428 + 116 = 544, a little below the hill line, so it seems to be setting.
  sunset: () =>
    land(
      ['#7B4FA0', '#C07A94', '#F3A77C'],
      ['#8A5A8E', PLUM, '#A0628A'],
      felt(ellipse(300, 428, 116), '#FFD98A', { shade: 0, outline: 0 }) +
        stitch(ellipse(300, 428, 98), GOLD, 4, '14 11'),
      6,
    ),
};

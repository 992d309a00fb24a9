/*
 * Builds backgrounds as layers of SVG text: sky, then things in the air, then a patchwork hill
 * over their lower parts. The table holds functions, so nothing is composed until a number is
 * looked up and called. Flowers are added after the land, as they stand in front of the hill.
 */
import { cloud } from '../base/cloud.ts';
import { type Colour, GOLD, PLUM } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { at, ellipse, rule, type Svg } from '../base/svg.ts';
import { hill } from '../scenes/hill.ts';
import { kite } from '../scenes/props/kite.ts';
import { sun } from '../scenes/props/sun.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky, type SkyColours } from '../scenes/sky.ts';

/** Behind a look: a quiet middle for the figure, things at the sides, and firm ground for its feet. */
export const BACKGROUND = { width: 600, height: 700 };
const { width, height } = BACKGROUND;

const RED = '#E4573D';
const GREEN = ['#4E8F6E', '#5B9C6A', '#3F8478', '#6BA55F'];
const PALE_GREEN = ['#8DB56E', '#A3C27A', '#7AA66A'];

/**
 * Starts and ends 20 outside the picture, so that the ends of the edge are not seen. The ground
 * begins between about 508 and 534 of 700.
 */
const ground = ridge([-20, 526], [150, 508], [400, 534], [620, 510]);

/**
 * Whatever is passed as things lies behind the hill; what should stand on it must be added to the
 * result.
 */
const land = (colours: SkyColours, cloths: Colour[], things: Svg, seed: number): Svg =>
  sky(width, height, colours) +
  things +
  hill(ground, cloths, { left: -10, right: width + 10, bottom: height, patch: [132, 84], seed });

/**
 * The place given is the middle of the blossom, not the foot: the stem ends 68 below it.
 */
function flower(x: number, y: number, colour: Colour): Svg {
  const petals = Array.from({ length: 5 }, (_, i) => {
    // Steps of 72 degrees, the first petal pointing right. Neighbours lie about 21 apart with a
    // radius of 16, so they overlap and leave no gap.
    const angle = (i * 2 * Math.PI) / 5;
    return felt(ellipse(18 * Math.cos(angle), 18 * Math.sin(angle), 16), colour, { outline: 3, shade: 2 });
  });
  // The stem comes first and the heart last, to cover where the petals meet.
  return at(x, y, 1, rule('M0 0V68', '#3C6B3A', 7) + petals.join('') + felt(ellipse(0, 0, 12), GOLD, { outline: 3 }));
}

/**
 * Two at each side; the blossoms leave the middle free from 174 to 418.
 */
const FLOWERS: [x: number, y: number, colour: Colour][] = [
  [68, 532, '#F2A7B5'],
  [516, 524, '#F2A7B5'],
  [140, 592, '#FFF3DC'],
  [452, 596, '#C9A9DC'],
];

const wool = (x: number, y: number, size: number): Svg =>
  at(
    x,
    y,
    size,
    cloud([
      [30, 40, 30],
      [72, 24, 38],
      [118, 36, 32],
    ]),
  );

/** By the number in their address. */
export const BACKGROUNDS: Record<number, () => Svg> = {
  /** For pictures of somebody who has chosen no look. */
  0: () =>
    land(['#A9D9D2', '#D3E6D6', '#FDE9C6'], PALE_GREEN, at(486, 122, 0.8, sun('#FFE9B0')) + wool(30, 90, 1.1), 11),
  /** Girls' own: a meadow. */
  1: () =>
    land(['#8FD0CB', '#D3E6D6', '#FDE9C6'], PALE_GREEN, wool(24, 76, 1.3) + wool(440, 150, 0.8), 4) +
    FLOWERS.map((one) => flower(...one)).join(''),
  /** Boys' own: a hill for kites. */
  2: () =>
    land(
      ['#7FBFD6', '#C5DEDA', '#FBE3B8'],
      GREEN,
      at(104, 150, 1.5, kite(GOLD, RED), -14) + at(502, 122, 1.15, kite(PLUM, '#FFF3DC'), 14),
      7,
    ),
};

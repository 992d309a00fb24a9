/*
 * Draws the backgrounds that belong to a time of the year. Christmas, Halloween and snow share one
 * `FRAME`, which says where hills, trees and clouds go, and differ only in the season passed with
 * it. New Year uses the simpler `land` of the lookbook instead, with fireworks as its things. Both
 * functions are called `land` where they come from, hence the name `wholeLand` here.
 */
import { type Colour, GOLD } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import type { Frame } from '../scenes/frames/frame.ts';
import { land as wholeLand } from '../scenes/land.ts';
import { THREAD } from '../scenes/materials.ts';
import { ridge } from '../scenes/ridge.ts';
import { halloween } from '../scenes/seasons/halloween.ts';
import type { Season } from '../scenes/seasons/season.ts';
import { winter } from '../scenes/seasons/winter.ts';
import { xmas } from '../scenes/seasons/xmas.ts';
import { BACKGROUND, land } from './ground.ts';

/** The patchwork land with nobody and nothing in its middle. */
const FRAME: Frame = {
  ...BACKGROUND,
  unit: 1,
  density: 1,
  back: ridge([-20, 440], [150, 410], [330, 446], [480, 416], [620, 430]),
  far: ridge([-20, 478], [130, 448], [330, 480], [620, 452]),
  near: ridge([-20, 534], [150, 516], [400, 540], [620, 518]),
  light: [486, 112, 0.85],
  moon: [486, 112, 0.85],
  clouds: [
    [70, 250, 0.9],
    [540, 300, 0.7],
  ],
  houses: [],
  trees: [
    [54, 1.1],
    [140, 0.8],
    [470, 0.8],
    [556, 1.1],
  ],
  road: { far: [], near: [] },
  gaps: {
    far: [],
    near: [
      [66, 596, 1.1],
      [536, 590, 1.2],
      [470, 646, 0.9],
    ],
  },
  hung: [
    [60, 130, 1],
    [150, 220, 0.8],
    [250, 80, 0.7],
    [400, 180, 0.8],
    [556, 250, 0.9],
  ],
  lines: [],
  bed: [300, 600, 1],
};

/**
 * Returns a function, so a scene is drawn only when somebody calls it, like the others in the
 * lookbook.
 */
const inSeason = (season: Season) => (): Svg => wholeLand(FRAME, season);

/** Fireworks are seams, too. */
function burst(x: number, y: number, size: number, colour: Colour): Svg {
  // Twelve rays, 30 degrees apart, run from 0.4 of the size to the full size. With size 92 the
  // first goes from 36.8 to 92 on the x axis, and the middle stays empty.
  const rays = Array.from({ length: 12 }, (_, i) => {
    const [across, down] = [Math.cos((i * Math.PI) / 6), Math.sin((i * Math.PI) / 6)];
    return `M${(across * size * 0.4).toFixed(1)} ${(down * size * 0.4).toFixed(1)}L${(across * size).toFixed(1)} ${(down * size).toFixed(1)}`;
  });
  // One path holds all the rays. The dashes start afresh at each `M`, so the rays look alike.
  const seam = `<path d="${rays.join('')}" fill="none" stroke="${colour}" stroke-width="9" stroke-dasharray="18 16" stroke-linecap="round"/>`;
  // The size is already in the coordinates. Scaling here instead would make the seams of small
  // bursts thinner.
  return at(x, y, 1, seam);
}

/** Players find these only at their time of the year. */
export const seasonal = {
  christmas: inSeason(xmas),
  halloween: inSeason(halloween),
  /** This one stays. */
  snow: inSeason(winter),
  // The bursts are behind the hill but end well above it: the lowest reaches y 352 + 48 = 400.
  newYear: () =>
    land(
      ['#2B2440', '#4F3F72', '#7A5A9E'],
      ['#43467C', '#4B4A86', '#3B4474'],
      burst(124, 140, 92, GOLD) +
        burst(472, 112, 76, '#F2A7B5') +
        burst(524, 328, 56, '#7FD6C8') +
        burst(68, 352, 48, THREAD),
      1,
    ),
};

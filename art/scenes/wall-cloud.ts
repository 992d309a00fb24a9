import { cloud, type Tuft } from '../base/cloud.ts';
import { mix, OAT } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import type { Season } from './seasons/season.ts';

export const WALL_CLOUD = { width: 170, height: 96 };

const TUFTS: Tuft[] = [
  [26, 54, 24],
  [58, 44, 32],
  [98, 44, 33],
  [134, 54, 26],
  [78, 60, 28],
];
const mirrored = TUFTS.map(([x, y, radius]): Tuft => [162 - x, y, radius]);

/** The clouds on which the authors of wall posts stand; every second one carries the season's keepsake. */
export const wallCloud = ({ wool = OAT }: Season): Svg => cloud(TUFTS, { colour: wool });
export const secondWallCloud = ({ wool = OAT, keepsake = '' }: Season): Svg =>
  at(136, 37, 0.42, keepsake) + cloud(mirrored, { colour: wool });
/** For posts that somebody paid for. */
export const sponsoredWallCloud = ({ wool = OAT }: Season): Svg => cloud(TUFTS, { colour: mix(wool, '#F7D08A', 0.6) });

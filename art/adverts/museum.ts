/*
 * Paints the museum at the end of a path, reusing the house and visitors of the films. The nearer
 * land comes after the house, so the house stands behind its ridge, and the path is laid over that
 * land. Visitors and buttons come last, in front of everything.
 */
import { museumHouse } from '../ads/museumHouse.ts';
import { visitor } from '../ads/museumScene.ts';
import { BLUE, type Colour, GOLD, LEAF, PLUM, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, type Svg } from '../base/svg.ts';
import { RED } from '../scenes/materials.ts';
import { moon } from '../scenes/props/moon.ts';
import { tree } from '../scenes/props/tree.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky } from '../scenes/sky.ts';
import { GREEN, land, MEADOW, PAINTING, wool } from './painting.ts';

const { width, height } = PAINTING;

/**
 * The radius is divided by 60 to get the scale of the drawing, so 30 gives 0.5 and 24 gives 0.4.
 */
const BUTTONS: [x: number, y: number, radius: number, colour: Colour][] = [
  [80, 1220, 30, RED],
  [700, 1240, 34, BLUE],
  [210, 1300, 24, GOLD],
  [560, 1310, 26, PLUM],
  [384, 1260, 40, TEAL],
];

/** The way to the Button Museum, with a few that have rolled out. */
export const museum = (): Svg =>
  sky(width, height, ['#8CCBC6', '#C3D3BF', '#FBE3B8']) +
  wool(-40, 260, 1.3) +
  wool(570, 330, 1.1) +
  land(ridge([-20, 900], [210, 874], [540, 922], [800, 888]), MEADOW, 6) +
  at(54, 936, 1.5, tree(LEAF)) +
  at(716, 930, 1.6, tree('#3F8478')) +
  at(384, 956, 0.78, museumHouse()) +
  land(ridge([-20, 1000], [210, 994], [540, 1006], [800, 996]), GREEN, 8) +
  felt('M318 1000H450L640 1400H128Z', '#F0DDB4', { shade: 8 }) +
  stitch('M334 1010L160 1390M434 1010L608 1390', '#C9A66E', 3.4, '12 10') +
  visitor('girl', 196, 1100, 0.72) +
  visitor('boy', 580, 1104, 0.72) +
  BUTTONS.map(([x, y, radius, colour]) => at(x, y, radius / 60, moon(colour))).join('');

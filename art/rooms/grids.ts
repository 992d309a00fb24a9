import { OAT } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import type { Svg } from '../base/svg.ts';

/** Thread between the cells of the floor: a tile with the corner of a cell in the middle of its left edge. */
export const floorGrid: Svg = stitch('M0 20L40 0L80 20L40 40Z', OAT, 2.4, '6 5.18');

/** Between those of the right wall. Its lines lean, so they begin anew only after nine cells. */
export const WALL_GRID = { width: 360, height: 45 };

const steep = Array.from({ length: 9 }, (_, i) => `M${40 * i} 0V45`).join('');
const leaning = Array.from({ length: 5 }, (_, i) => `M${90 * i - 90} 0L${90 * i} 45`).join('');
export const wallGrid: Svg = stitch(steep, OAT, 3.2, '8 7') + stitch(leaning, OAT, 3.2, '7 5.58');

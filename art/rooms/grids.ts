import { OAT } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import type { Svg } from '../base/svg.ts';

type Thread = (path: string, width: number, dash: string) => Svg;

/** Seen on every wallpaper and floor: it has a shadow of its own. */
export const inRoom: Thread = (path, width, dash) =>
  `<g opacity=".45">${stitch(path, '#5A3340', width + 2, dash)}</g>` + stitch(path, OAT, width, dash);

/** Behind a thing that is shown alone. */
export const onPlainCloth: Thread = (path, width, dash) => stitch(path, OAT, width, dash);

/** Thread between the cells of the floor: a tile with the corner of a cell in the middle of its left edge. */
export const floorGrid = (thread: Thread): Svg => thread('M0 20L40 0L80 20L40 40Z', 2.4, '6 5.18');

/** Between those of the right wall. Its lines lean, so they begin anew only after nine cells. */
export const WALL_GRID = { width: 360, height: 45 };

const steep = Array.from({ length: 9 }, (_, i) => `M${40 * i} 0V45`).join('');
const leaning = Array.from({ length: 5 }, (_, i) => `M${90 * i - 90} 0L${90 * i} 45`).join('');
export const wallGrid = (thread: Thread): Svg => thread(steep, 2.6, '8 7') + thread(leaning, 2.6, '7 5.58');

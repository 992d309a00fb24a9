/*
 * Composes a small fixed landscape, drawn once when the module loads.
 */
import { GOLD, LEAF } from '../base/colours.ts';
import { at, type Svg } from '../base/svg.ts';
import { hill } from './hill.ts';
import { spoolHouse } from './props/spool-house.ts';
import { tree } from './props/tree.ts';
import { ridge } from './ridge.ts';

export const REPORT_HILLS = { width: 320, height: 260 };

/**
 * The line runs from -10 to 330, past both sides of the 320 wide picture. House and trees have
 * positions of their own and don't follow it: at x = 70 the ground is near 104, the tree's foot at
 * 124.
 */
const ground = ridge([-10, 130], [80, 104], [200, 146], [330, 112]);

/** A calm place at the foot of the phones' report form. */
export const reportHills: Svg =
  hill(ground, ['#2C8480', '#26716F', '#3E9690'], {
    left: -10,
    right: 330,
    bottom: REPORT_HILLS.height + 10,
    seed: 5,
    patch: [84, 54],
  }) +
  at(236, 146, 0.56, spoolHouse(GOLD)) +
  at(70, 124, 0.62, tree(LEAF)) +
  at(108, 126, 0.44, tree('#6E8F4E'));

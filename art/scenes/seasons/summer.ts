/*
 * Holds a season's colours and props, among them flags in the air that are drawn only when a frame
 * is given.
 */
import { GOLD, LEAF } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { ellipse } from '../../base/svg.ts';
import { METAL, RED } from '../materials.ts';
import { bunting } from '../props/bunting.ts';
import { sun } from '../props/sun.ts';
import { tree } from '../props/tree.ts';
import type { Season } from './season.ts';

/** A pennant on a pin. */
const flag =
  cord('M-16 4V-74', METAL, 4, 8) +
  felt('M-14 -70L38 -50L-14 -30Z', { main: RED, weave: 'dots' }, { shade: 5 }) +
  felt(ellipse(-16, -76, 8), GOLD, { shade: 2 });

/**
 * Everything but air is drawn once, when the module loads, and shared by all who use it.
 */
export const summer: Season = {
  sky: ['#6FC3DA', '#C9E9DC', '#FFF1C4'],
  far: ['#F7C84B', '#F3B63A', '#FAD978', '#E9A84A'],
  near: ['#5FA35C', '#7DB35A', '#4E9468', '#93BE62'],
  light: sun('#FFF0B8'),
  trees: [tree(LEAF), tree('#447F59')],
  // One bunting for each line of the frame, awake or asleep; a frame without lines gives an empty
  // string.
  air: ({ lines }) => lines.map(bunting).join(''),
  keepsake: flag,
  friends: '#D99A2B',
  cafe: '#2E93A6',
};

import { GOLD, LEAF } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse } from '../../base/svg.ts';
import { RED } from '../materials.ts';
import { bunting } from '../props/bunting.ts';
import { sun } from '../props/sun.ts';
import { tree } from '../props/tree.ts';
import type { Season } from './season.ts';

export const summer: Season = {
  sky: ['#6FC3DA', '#C9E9DC', '#FFF1C4'],
  far: ['#F7C84B', '#F3B63A', '#FAD978', '#E9A84A'],
  near: ['#5FA35C', '#7DB35A', '#4E9468', '#93BE62'],
  light: sun('#FFF0B8'),
  trees: [tree(LEAF), tree('#447F59')],
  air: ({ lines }) => lines.map(bunting).join(''),
  keepsake: felt('M-30 -40H26L-2 22Z', { main: RED, weave: 'dots' }) + felt(ellipse(-30, -40, 5), GOLD, { shade: 0 }),
  friends: '#D99A2B',
  cafe: '#2E93A6',
};

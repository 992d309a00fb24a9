/*
 * Holds the colours and ready-drawn props of one season, all built when the module loads. It sets
 * no wool, so the wall clouds fall back to oat.
 */
import type { Cloth } from '../../base/cloths.ts';
import { LEAF } from '../../base/colours.ts';
import { RED, THREAD } from '../materials.ts';
import { egg } from '../props/egg.ts';
import { sun } from '../props/sun.ts';
import { tree } from '../props/tree.ts';
import type { Season } from './season.ts';

/**
 * The order here is the order of the standing eggs. The first and the last share a main colour and
 * differ in weave.
 */
const SHELLS: Cloth[] = [
  { main: '#F2A7B5', second: THREAD, weave: 'dots' },
  { main: '#F7D08A', second: RED, weave: 'zigzag' },
  { main: '#9CCFE0', second: THREAD, weave: 'stripe' },
  { main: '#C9A9DC', second: THREAD, weave: 'sprig' },
  { main: '#8FCDB0', second: THREAD, weave: 'gingham' },
  { main: '#F4B98A', second: THREAD, weave: 'dots' },
  { main: '#F2A7B5', second: THREAD, weave: 'zigzag' },
];

/**
 * The keepsake repeats the cloth of the second shell as a copy, so a change to that shell has to
 * be made here too.
 */
export const easter: Season = {
  sky: ['#A9CFE8', '#DCE9EC', '#FDE6E3'],
  far: ['#C6DC8A', '#B4D08C', '#E6E29A', '#A5C98F'],
  near: ['#7DB77A', '#92C57C', '#6AAB84', '#A9CE86'],
  light: sun('#FFF3C4'),
  trees: [tree(LEAF), tree('#447F59')],
  standing: SHELLS.map(egg),
  keepsake: egg({ main: '#F7D08A', second: RED, weave: 'zigzag' }),
  friends: '#7FA65A',
  cafe: '#C98FB0',
};

/*
 * Holds a snowy season's palette, whose trees, standing props and keepsake all reuse three knitted
 * trees.
 */
import { at } from '../../base/svg.ts';
import { knittedTree } from '../props/knitted-tree.ts';
import { sun } from '../props/sun.ts';
import type { Season } from './season.ts';

/**
 * The cast states that three colours give three trees; it must change along with the list.
 */
const [blue, red, green] = ['#5E9BB5', '#E0705A', '#4F8F86'].map(knittedTree) as [string, string, string];

export const winter: Season = {
  sky: ['#94C4E2', '#CFE1EA', '#F7F1E6'],
  far: ['#F2F3F0', '#DCE8F0', '#CADEEB', '#F8F1E4'],
  near: ['#C6DBE9', '#DDE8EF', '#B4CFE2', '#ECEFF0'],
  light: sun('#FFF6DA'),
  trees: [blue, green],
  standing: [red, green, blue],
  keepsake: at(0, 0, 0.57, red),
  friends: '#5A8FB0',
  cafe: '#A8705A',
};

/*
 * Describes a season without standing props or keepsake, so its second wall cloud stays empty;
 * THEMES doesn't list it, so no realm can name it.
 */
import { LEAF } from '../../base/colours.ts';
import { sun } from '../props/sun.ts';
import { tree } from '../props/tree.ts';
import type { Season } from './season.ts';

export const plain: Season = {
  sky: ['#8FD0CB', '#D3E6D6', '#FDE9C6'],
  far: ['#8DB56E', '#A3C27A', '#7AA66A', '#C9C97A'],
  near: ['#4E8F6E', '#5B9C6A', '#3F8478', '#6BA55F'],
  light: sun('#FFE9B0'),
  trees: [tree(LEAF), tree('#447F59')],
  friends: '#2C8480',
  cafe: '#E98A5B',
};

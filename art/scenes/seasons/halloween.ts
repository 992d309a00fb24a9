/*
 * Holds the colours and props of a dusky season, with a moon for its light and its own wool colour
 * for the clouds.
 */
import { moon } from '../props/moon.ts';
import { pumpkin } from '../props/pumpkin.ts';
import { tree } from '../props/tree.ts';
import type { Season } from './season.ts';

/**
 * Array map also passes an index, which pumpkin ignores; a second parameter there would receive
 * it.
 */
export const halloween: Season = {
  sky: ['#43306E', '#94518A', '#F2A066'],
  far: ['#8A5A8E', '#7B4FA0', '#A0628A', '#6A4A8C'],
  near: ['#4A3A70', '#56407C', '#3D3466', '#63498A'],
  light: moon('#FFE2A0'),
  wool: '#CDB8DC',
  trees: [tree('#E07B3A'), tree('#8F7F5A')],
  standing: ['#EE8A3C', '#E9A23C', '#EE8A3C'].map(pumpkin),
  keepsake: pumpkin('#EE8A3C'),
  friends: '#5E4590',
  cafe: '#D9743A',
};

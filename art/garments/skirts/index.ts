/*
 * Gathers the seven skirt designs into one category whose flags combine the girl and boy pants
 * bits; `satisfies` checks the shape yet keeps the exact design keys.
 */
import { pleats } from './pleats.ts';
import { tiers } from './tiers.ts';
import { tutu } from './tutu.ts';
import { buttonDenim } from './buttonDenim.ts';
import { maxi } from './maxi.ts';
import { wrap } from './wrap.ts';
import { bubble } from './bubble.ts';
import { type Category, COVERS_BOY_PANTS, COVERS_GIRL_PANTS } from '../category.ts';

export const skirts = {
  name: 'SKIRTS',
  flags: COVERS_GIRL_PANTS | COVERS_BOY_PANTS,
  designs: { pleats, tiers, tutu, buttonDenim, maxi, wrap, bubble },
} satisfies Category;

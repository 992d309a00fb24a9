import type { Category } from './category.ts';
import { dresses } from './dresses/index.ts';
import { jackets } from './jackets/index.ts';
import { pants } from './pants/index.ts';
import { shoes } from './shoes/index.ts';
import { skirts } from './skirts/index.ts';
import { tops } from './tops/index.ts';

/** Every shelf, by the name of its folder. */
export const WARDROBE: Record<string, Category> = { tops, pants, skirts, dresses, jackets, shoes };

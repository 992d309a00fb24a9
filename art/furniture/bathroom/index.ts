/*
 * Gathers the bathroom designs into one category object.
 */
import type { Category } from '../category.ts';
import { tub } from './tub.ts';
import { washstand } from './washstand.ts';
import { toilet } from './toilet.ts';
import { shower } from './shower.ts';
import { washer } from './washer.ts';
import { towelLadder } from './towelLadder.ts';
import { duckBasket } from './duckBasket.ts';
import { mirror } from './mirror.ts';

/**
 * `satisfies` checks the shape but keeps the exact design keys in the type. The shorthand makes
 * each variable name a key.
 */
export const bathroom = {
  name: 'BATHROOM',
  flags: 0,
  designs: { tub, washstand, toilet, shower, washer, towelLadder, duckBasket, mirror },
} satisfies Category;

/*
 * Collects the brow and ear studs into one category; its flags are 0, so no cover bit is set.
 */
import type { Category } from '../category.ts';
import { browStud } from './browStud.ts';
import { earPearl } from './earPearl.ts';
import { earRow } from './earRow.ts';
import { earStar } from './earStar.ts';

export const studs = {
  name: 'PIERCING',
  flags: 0,
  designs: { browStud, earPearl, earRow, earStar },
} satisfies Category;

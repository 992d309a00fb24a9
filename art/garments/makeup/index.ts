/*
 * Collects the eye make-up; each design here goes through lids(), which needs art for open and
 * closed eyes.
 */
import type { Category } from '../category.ts';
import { lashes } from './lashes.ts';
import { shimmer } from './shimmer.ts';
import { threadWing } from './threadWing.ts';
import { petals } from './petals.ts';

export const makeup = {
  name: 'EYE_MAKEUP',
  flags: 0,
  designs: { lashes, shimmer, threadWing, petals },
} satisfies Category;

/*
 * Gathers the six eye designs into one category; its flags are 0, so no category bit is set.
 */
import type { Category } from '../category.ts';
import { chestnut } from './chestnut.ts';
import { night } from './night.ts';
import { moss } from './moss.ts';
import { lake } from './lake.ts';
import { rain } from './rain.ts';
import { honey } from './honey.ts';

export const eyes = {
  name: 'EYES',
  flags: 0,
  designs: { chestnut, night, moss, lake, rain, honey },
} satisfies Category;

import type { Svg } from '../base/svg.ts';
import { circus } from './circus.ts';
import { museum } from './museum.ts';
import { night } from './night.ts';
import { rain } from './rain.ts';
import { seaside } from './seaside.ts';

/** The pictures with which collections greet. */
export const ADVERTS = {
  puddles: rain,
  circus,
  seaside,
  wayToMuseum: museum,
  bedtime: night,
} satisfies Record<string, () => Svg>;

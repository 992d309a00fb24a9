import type { Svg } from '../../base/svg.ts';
import { fish } from '../../rewards/fish.ts';
import { hamster } from '../../rewards/hamster.ts';
import { cats } from './cats.ts';
import { dogs } from './dogs.ts';
import { exotic } from './exotic.ts';
import { farm } from './farm.ts';
import { forest } from './forest.ts';
import { imaginary } from './imaginary.ts';

/** Categories of Fenbys. */
export const FENBYS: Record<string, Svg> = {
  imaginary,
  exotic,
  dogs,
  cats,
  pets: hamster,
  farm,
  marine: fish,
  forest,
};

/*
 * Gathers the glasses designs into one category with the `HEAD_OUTER` flag. `satisfies` checks it
 * against `Category` and keeps the exact design names.
 */
import { type Category, HEAD_OUTER } from '../category.ts';
import { round } from './round.ts';
import { chunky } from './chunky.ts';
import { catEye } from './catEye.ts';
import { hearts } from './hearts.ts';
import { sunnies } from './sunnies.ts';
import { goggles } from './goggles.ts';
import { cinema } from './cinema.ts';
import { starPatch } from './starPatch.ts';

export const glasses = {
  name: 'GLASSES',
  flags: HEAD_OUTER,
  designs: { round, chunky, catEye, hearts, sunnies, goggles, cinema, starPatch },
} satisfies Category;

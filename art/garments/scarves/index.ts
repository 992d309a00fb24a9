/*
 * Gathers the designs for neck, waist and shoulders into one category; `satisfies` keeps their
 * exact names in the type.
 */
import type { Category } from '../category.ts';
import { scarf } from './scarf.ts';
import { neckerchief } from './neckerchief.ts';
import { belt } from './belt.ts';
import { sash } from './sash.ts';
import { braces } from './braces.ts';
import { snood } from './snood.ts';

export const scarves = {
  name: 'BELTS_SCARFS',
  flags: 0,
  designs: { scarf, neckerchief, belt, sash, braces, snood },
} satisfies Category;

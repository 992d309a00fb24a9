/*
 * Gathers the shoe designs into one category that has no flags of its own.
 */
import { trainers } from './trainers.ts';
import { highTops } from './highTops.ts';
import { wellies } from './wellies.ts';
import { maryJanes } from './maryJanes.ts';
import { sandals } from './sandals.ts';
import { snowBoots } from './snowBoots.ts';
import { skates } from './skates.ts';
import { hareSlippers } from './hareSlippers.ts';
import { juttis } from './juttis.ts';
import { wedges } from './wedges.ts';
import { type Category, HIGH_HEELS } from '../category.ts';

/**
 * `flagsOf` goes by design name: wedges alone carry HIGH_HEELS, in step with the `heels: true`
 * that they pass to `pair`.
 */
export const shoes = {
  name: 'SHOES',
  flags: 0,
  designs: { trainers, highTops, wellies, maryJanes, sandals, snowBoots, skates, hareSlippers, juttis, wedges },
  flagsOf: { wedges: HIGH_HEELS },
} satisfies Category;

/*
 * Collects the eight bags under the name of their category, keyed by import name.
 */
import type { Category } from '../category.ts';
import { messenger } from './messenger.ts';
import { backpack } from './backpack.ts';
import { tote } from './tote.ts';
import { bumBag } from './bumBag.ts';
import { drawstring } from './drawstring.ts';
import { melon } from './melon.ts';
import { frogPack } from './frogPack.ts';
import { satchel } from './satchel.ts';

/**
 * With `flags` at 0 and no `flagsOf`, no bag carries a layering flag.
 */
export const bags = {
  name: 'BAGS',
  flags: 0,
  designs: { messenger, backpack, tote, bumBag, drawstring, melon, frogPack, satchel },
} satisfies Category;

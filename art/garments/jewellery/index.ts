/*
 * Collects the jewellery into one category without flags. Its `name` is spelt 'JEWELRY', unlike
 * the constant, so a search for one misses the other.
 */
import type { Category } from '../category.ts';
import { beads } from './beads.ts';
import { pendant } from './pendant.ts';
import { bands } from './bands.ts';
import { watch } from './watch.ts';
import { ring } from './ring.ts';
import { drops } from './drops.ts';
import { hearingAid } from './hearingAid.ts';
import { medal } from './medal.ts';

export const jewellery = {
  name: 'JEWELRY',
  flags: 0,
  designs: { beads, pendant, bands, watch, ring, drops, hearingAid, medal },
} satisfies Category;

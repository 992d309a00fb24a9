import type { Category } from '../category.ts';
import { bob } from './bob.ts';
import { long } from './long.ts';
import { waves } from './waves.ts';
import { sideBraid } from './sideBraid.ts';
import { plaits } from './plaits.ts';
import { boxBraids } from './boxBraids.ts';
import { afro } from './afro.ts';
import { puffs } from './puffs.ts';
import { buns } from './buns.ts';
import { ponytail } from './ponytail.ts';
import { topKnot } from './topKnot.ts';
import { pixie } from './pixie.ts';
import { crop } from './crop.ts';
import { quiff } from './quiff.ts';
import { curtains } from './curtains.ts';
import { coilTop } from './coilTop.ts';
import { twists } from './twists.ts';
import { locs } from './locs.ts';
import { fauxHawk } from './fauxHawk.ts';
import { buzz } from './buzz.ts';
import { ringlets } from './ringlets.ts';
import { shag } from './shag.ts';
import { hijab } from './hijab.ts';
import { turban } from './turban.ts';

/** The main colour is the hair's own, bands and beads take the others; the covered styles take a whole cloth. */
export const hair = {
  name: 'HAIR',
  flags: 0,
  designs: {
    bob,
    long,
    waves,
    sideBraid,
    plaits,
    boxBraids,
    afro,
    puffs,
    buns,
    ponytail,
    topKnot,
    pixie,
    crop,
    quiff,
    curtains,
    coilTop,
    twists,
    locs,
    fauxHawk,
    buzz,
    ringlets,
    shag,
    hijab,
    turban,
  },
} satisfies Category;

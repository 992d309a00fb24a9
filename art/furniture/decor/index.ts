/*
 * Gathers the wall designs into one category object, keyed by the names of their constants. A new
 * design needs both an import and an entry to be part of it.
 */
import { type Category, WALL } from '../category.ts';
import { embroidery } from './embroidery.ts';
import { foxPortrait } from './foxPortrait.ts';
import { cuckooClock } from './cuckooClock.ts';
import { buttonClock } from './buttonClock.ts';
import { spoolShelf } from './spoolShelf.ts';
import { bookLedge } from './bookLedge.ts';
import { bunting } from './bunting.ts';
import { photoString } from './photoString.ts';
import { sunMirror } from './sunMirror.ts';
import { treasureMap } from './treasureMap.ts';
import { dragonHead } from './dragonHead.ts';
import { pegs } from './pegs.ts';
import { giraffeRule } from './giraffeRule.ts';
import { winterWreath } from './winterWreath.ts';

/**
 * The WALL flag sets this category apart from the couches, which pass 0. With satisfies the object
 * is checked against Category, yet its type keeps the exact design keys.
 */
export const decor = {
  name: 'WALL_DECORATION',
  flags: WALL,
  designs: {
    embroidery,
    foxPortrait,
    cuckooClock,
    buttonClock,
    spoolShelf,
    bookLedge,
    bunting,
    photoString,
    sunMirror,
    treasureMap,
    dragonHead,
    pegs,
    giraffeRule,
    winterWreath,
  },
} satisfies Category;

/*
 * Maps each badge number to its picture, grouped by the kind whose pin shape it gets. Most
 * pictures come ready from other modules; the biscuit with its heart, the tailorbird and the
 * family are put together here with at(). Everything is plain SVG text built once on loading.
 * art/badges/addresses.ts turns each number into a file name without the kind, so a number used
 * under two kinds would leave just the later badge.
 */
import { at, type Svg } from '../base/svg.ts';
import { tailorbird } from '../creatures/tailorbird.ts';
import { bell } from '../icons/bell.ts';
import { gift } from '../icons/gift.ts';
import { heart } from '../icons/heart.ts';
import { me } from '../icons/me.ts';
import { pals } from '../icons/pals.ts';
import { ball } from '../rewards/ball.ts';
import { biscuit } from '../rewards/biscuit.ts';
import { rosette } from '../rewards/rosette.ts';
import { closet } from './closet.ts';
import { dream } from './dream.ts';
import { cat, dog, hare } from './face.ts';
import { house } from './house.ts';
import type { KindName } from './kinds.ts';
import { looks } from './looks.ts';
import { lounge } from './lounge.ts';
import { mop } from './mop.ts';
import { party } from './party.ts';
import { phoenix } from './phoenix.ts';
import { pocket } from './pocket.ts';
import { post } from './post.ts';
import { scholar } from './scholar.ts';
import { scroll } from './scroll.ts';
import { shell } from './shell.ts';
import { shield } from './shield.ts';
import { suitcase } from './suitcase.ts';
import { toes } from './toes.ts';

/**
 * The hare comes first, so the two heads below overlap it. At 0.66 a 64 grid head is about 42
 * wide.
 */
const family = at(11, -4, 0.66, hare) + at(-8, 22, 0.66, dog) + at(30, 22, 0.66, cat);

/** What every badge shows, by the badge's number. */
export const BADGES: Record<KindName, Record<number, Svg>> = {
  hidden: { 1: phoenix, 2: mop, 3: toes, 4: looks, 5: party, 6: dog, 7: cat, 8: dream },
  tutorial: { 31: pals, 32: bell, 33: me, 34: house, 35: suitcase, 36: scroll, 37: pocket, 38: shield },
  play: {
    61: post,
    62: gift,
    63: at(32, 34, 1.05, biscuit, -24) + at(21, 23, 0.36, heart),
    64: scholar,
    65: shell,
    66: at(27, 62, 0.262, tailorbird),
    67: ball,
    68: rosette,
  },
  collect: { 91: closet, 92: lounge, 93: family },
};

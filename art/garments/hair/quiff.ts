/*
 * Layers a front lock with a high hairline over a shaded back, both in the main colour.
 */
import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';

const BEHIND = 'M-102 -56C-116 -96 -112 -150 -80 -184C-40 -216 60 -216 92 -184C114 -152 112 -100 100 -64Z';
/**
 * The hairline stays between y -150 and -122, which leaves the forehead free, while the top bulges
 * out to x 104 on the right.
 */
const FRONT =
  'M-90 -58C-104 -64 -110 -92 -106 -116C-106 -146 -98 -168 -82 -184C-84 -202 -60 -220 -24 -222C0 -230 34 -230 56 -221C88 -216 110 -192 104 -170C114 -150 112 -118 106 -96C102 -112 98 -126 90 -138C66 -150 20 -150 -8 -140C-40 -130 -66 -126 -82 -122C-90 -104 -92 -80 -90 -58Z';
const STRANDS = 'M-68 -168C-42 -196 0 -208 44 -210M-42 -152C-12 -182 30 -194 84 -192M0 -146C24 -166 60 -176 98 -170';

/** Combed up and over to one side. */
export const quiff: Design = (_cut, { main }) => [back(BEHIND, main), sprite(100, locks(FRONT, main, STRANDS))];

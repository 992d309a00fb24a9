/*
 * Combines a short shaded back with a front lock that carries the fringe, both in the main colour.
 */
import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';

const BEHIND = 'M-104 -50C-122 -96 -116 -160 -84 -192C-40 -228 60 -228 98 -186C124 -152 120 -100 104 -60Z';
/**
 * From (88, -130) the fringe sweeps left to its tip at (-40, -116); a notch at (-22, -128) parts
 * it from the lock beside it.
 */
const FRONT =
  'M-84 -30C-88 -20 -98 -14 -108 -14C-112 -34 -120 -64 -114 -100C-116 -170 -70 -222 8 -222C84 -222 126 -170 116 -76C108 -62 104 -56 98 -50C102 -80 98 -110 88 -130C50 -108 -6 -106 -40 -116C-32 -120 -26 -123 -22 -128C-50 -120 -72 -118 -84 -120C-94 -84 -78 -58 -84 -30Z';
const STRANDS =
  'M90 -132C90 -160 60 -192 16 -204M40 -108C56 -136 40 -176 4 -196M-18 -116C0 -140 -8 -170 -30 -188M-104 -96C-100 -70 -98 -50 -100 -28';

/** A pixie cut with a long swept fringe. */
export const pixie: Design = (_cut, { main }) => [back(BEHIND, main), sprite(100, locks(FRONT, main, STRANDS))];

/*
 * Layers a front lock over a shaded back shape, both taken from the main colour.
 */
import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';

const BEHIND =
  'M-110 -56C-128 -96 -120 -160 -86 -194C-40 -232 60 -232 100 -188C128 -152 126 -90 112 -44C96 -30 90 -34 84 -40L-76 -30C-96 -24 -108 -36 -110 -56Z';
/**
 * The lower edge rises to (56, -152) and (-2, -150) above the forehead and drops to y -38 on the
 * right and -22 on the left, which makes the two curtains.
 */
const FRONT =
  'M-88 -22C-114 -16 -126 -44 -114 -66C-128 -84 -122 -112 -112 -122C-112 -170 -70 -226 10 -224C84 -222 130 -176 118 -80C124 -60 116 -44 104 -38C106 -62 104 -96 88 -128C64 -118 52 -132 56 -152C36 -128 8 -124 -2 -150C-14 -130 -52 -119 -80 -122C-96 -90 -74 -60 -88 -22Z';
const STRANDS =
  'M-90 -176C-70 -200 -30 -210 6 -206M56 -154C54 -174 62 -190 76 -198M-4 -152C-6 -172 2 -188 12 -196M-106 -104C-98 -92 -100 -78 -108 -70';

/** Short waves that fall to both sides of the forehead. */
export const curtains: Design = (_cut, { main }) => [back(BEHIND, main), sprite(100, locks(FRONT, main, STRANDS))];

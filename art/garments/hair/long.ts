/*
 * Sets a front lock, open over the face, before a back shape that reaches below the shoulders,
 * both in the main colour.
 */
import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';

const BEHIND =
  'M-112 -96C-124 -190 -62 -226 6 -226C86 -226 134 -176 122 -92C120 -40 140 6 126 66C118 104 92 118 74 100C56 118 20 110 4 96C-18 112 -54 116 -70 98C-94 116 -122 98 -124 58C-128 10 -108 -40 -112 -96Z';
/**
 * The inner edge peaks at the parting near (44, -168); the left side falls to about y 40, the
 * right to 10.
 */
const FRONT =
  'M-94 40C-114 46 -126 14 -118 -30C-126 -60 -120 -80 -118 -96C-122 -184 -62 -224 6 -224C86 -224 130 -178 121 -84C126 -50 122 -14 112 10C104 -20 108 -60 102 -92C96 -120 74 -148 44 -168C20 -144 -30 -122 -78 -116C-92 -80 -94 -50 -92 -24C-90 0 -88 20 -94 40Z';
/**
 * The first two strands leave the parting in opposite directions, so they have to follow it when
 * it moves.
 */
const STRANDS =
  'M40 -170C10 -196 -40 -196 -76 -164M44 -172C70 -186 92 -170 108 -136M-106 -70C-110 -40 -106 -10 -104 16M-30 -150C-50 -134 -70 -126 -92 -120';

/** Long smooth hair over the shoulders. */
export const long: Design = (_cut, { main }) => [back(BEHIND, main), sprite(100, locks(FRONT, main, STRANDS))];

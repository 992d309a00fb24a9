/*
 * Paints the style from two sprites in the main colour: a shaded silhouette at -100 and the fringe
 * lock at 100.
 */
import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';

const BEHIND = 'M-106 -60C-122 -96 -118 -160 -84 -192C-40 -232 60 -232 98 -186C124 -152 122 -100 106 -64Z';
/**
 * The fringe runs from right to left; its teeth point down at x 64, -8 and -80, and the notches
 * rise to y -138 between them.
 */
const FRONT =
  'M-92 -52C-110 -60 -116 -84 -114 -108C-116 -150 -96 -186 -62 -204C-58 -214 -46 -222 -34 -220C-10 -238 20 -234 30 -226C54 -236 80 -222 90 -204C118 -184 126 -140 112 -92C106 -108 104 -120 98 -132C88 -122 76 -118 64 -118C66 -126 66 -132 64 -138C44 -118 16 -112 -8 -116C-4 -124 -2 -130 -2 -138C-24 -118 -56 -110 -80 -114C-90 -96 -94 -72 -92 -52Z';
const STRANDS =
  'M-44 -196C-64 -184 -84 -164 -92 -138M4 -208C-16 -196 -34 -176 -44 -152M52 -206C38 -194 28 -178 22 -158M84 -186C94 -172 100 -158 102 -146';

/** Short and thick, with a jagged fringe. */
export const crop: Design = (_cut, { main }) => [back(BEHIND, main), sprite(100, locks(FRONT, main, STRANDS))];

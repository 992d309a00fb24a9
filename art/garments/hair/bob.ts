/*
 * Draws the hair from fixed paths in two layers: `back` takes the mass behind the head, and sprite
 * 100 the fringe with its strands.
 */
import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';

const BEHIND =
  'M-118 -96C-126 -190 -62 -224 6 -224C86 -224 132 -176 124 -92C121 -50 128 -14 114 16C104 34 84 26 72 16L-66 16C-84 30 -108 30 -114 8C-122 -20 -116 -54 -118 -96Z';
/**
 * Both outlines pass through (-118, -96); move that point in one only and the layers part at the
 * side.
 */
const FRONT =
  'M-92 8C-112 22 -122 -8 -119 -40C-126 -60 -120 -80 -118 -96C-122 -184 -62 -223 6 -223C86 -223 130 -176 121 -86C116 -104 108 -126 98 -144C74 -128 44 -122 20 -125C28 -131 36 -138 40 -146C10 -127 -34 -117 -66 -121C-82 -98 -92 -76 -91 -50C-90 -28 -88 -8 -92 8Z';
const STRANDS =
  'M-60 -196C-84 -176 -98 -146 -100 -110M-8 -206C-36 -190 -58 -164 -64 -136M48 -206C78 -192 98 -168 106 -136M-104 -60C-106 -40 -106 -22 -102 -4';

/** A smooth bob with a fringe to one side. */
export const bob: Design = (_cut, { main }) => [back(BEHIND, main), sprite(100, locks(FRONT, main, STRANDS))];

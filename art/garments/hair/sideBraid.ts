/*
 * Layers a shaded back, a swept front lock and, last in the front sprite, a plait tied in the
 * second colour.
 */
import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';
import { plait } from './plait.ts';

const BEHIND =
  'M-112 -96C-122 -190 -60 -222 6 -222C84 -222 128 -176 118 -92C116 -60 108 -40 92 -24L-80 -14C-104 -40 -110 -60 -112 -96Z';
/**
 * The left side reaches down to y -8, where the first link, centred at y 4, overlaps it.
 * Shortening this side would leave the braid hanging free.
 */
const FRONT =
  'M-90 -8C-116 -14 -122 -66 -116 -100C-118 -184 -60 -220 6 -220C84 -220 128 -176 118 -84C112 -108 104 -126 90 -146C40 -112 -30 -114 -62 -134C-84 -104 -92 -60 -90 -8Z';
const STRANDS =
  'M88 -148C60 -186 0 -204 -50 -186M-64 -130C-50 -158 -20 -180 10 -188M-104 -90C-106 -66 -104 -40 -100 -20';

/** Swept to one side into a single braid. */
export const sideBraid: Design = (_cut, { main, second }) => [
  back(BEHIND, main),
  sprite(
    100,
    locks(FRONT, main, STRANDS) +
      plait(
        [
          [-98, 4, 19],
          [-102, 34, 18],
          [-100, 62, 16],
          [-94, 88, 14],
        ],
        main,
        second,
      ),
  ),
];

/*
 * Draws shell, tube, earpiece and a small star at one ear, at a fixed place whatever the cut.
 */
import { cord, felt } from '../../base/felt.ts';
import { at } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

const SHELL =
  'M-106 -84C-118 -84 -122 -66 -118 -50C-114 -42 -107 -44 -108 -52C-110 -62 -109 -70 -102 -74C-98 -80 -100 -84 -106 -84Z';
/**
 * Starts on the shell and ends at -93 -62, where the knob, drawn later, covers the end.
 */
const TUBE = 'M-103 -78C-90 -82 -86 -70 -93 -62';

/** A hearing aid behind the ear, in the wearer's favourite colour. */
export const hearingAid: Design = (_cut, { main, second, thread }) => [
  sprite(
    100,
    felt(SHELL, main, { outline: 2.8, shade: 3 }) +
      cord(TUBE, second, 2.8, 5.5) +
      knob(-94, -58, 5.4, second) +
      at(-113, -64, 0.3, MOTIFS.star(thread)),
  ),
];

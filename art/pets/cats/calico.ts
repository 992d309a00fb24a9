/*
 * Describes a cream cat with orange and dark patches as settings for the shared sitting figure,
 * which does the drawing.
 */
import { TEAL } from '../../base/colours.ts';
import type { Kind } from '../kind.ts';
import { collar } from '../parts/neckwear.ts';
import { sewnOn } from '../parts/pieces.ts';
import { sitting } from '../parts/sitting.ts';
import { whiskers } from './markings.ts';

/** Marble. */
export const calico: Kind = {
  id: 41,
  voice: 'cat',
  // The fur colour stands twice, in colour and in whiskers; change both together, since the
  // whiskers derive their line from it. Patches are given separately for head, body and thigh,
  // with one seam colour for all of them.
  draw: (age) =>
    sitting(age, {
      colour: '#FFF6E6',
      belly: '#FFFDF6',
      ears: 'point',
      tail: 'curl',
      tailColour: '#E98B3E',
      nose: '#D9707A',
      iris: '#E0A030',
      wear: collar(TEAL),
      over: whiskers('#FFF6E6'),
      mask:
        sewnOn('M-90 -250H4C8 -214 -12 -196 -34 -192C-50 -186 -70 -190 -90 -180Z', '#E98B3E', '#B98A6A') +
        sewnOn('M44 -250H120V-160C92 -150 64 -160 58 -186C54 -206 40 -220 44 -250Z', '#5A4A5E', '#B98A6A'),
      coat: sewnOn('M-90 -90C-60 -100 -30 -90 -28 -60C-40 -40 -70 -50 -90 -50Z', '#5A4A5E', '#B98A6A'),
      thigh: sewnOn('M-84 -20C-70 -36 -50 -30 -40 -10L-50 6H-84Z', '#E98B3E', '#B98A6A'),
    }),
};

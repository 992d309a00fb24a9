/*
 * Paints the straps, the shell with its vents and stripe, and a motif, in that order, into one
 * front sprite. The shell thus covers the upper ends of the straps.
 */
import { dark, line } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

const SHELL =
  'M-126 -116C-140 -192 -70 -237 10 -237C92 -237 140 -192 130 -122C128 -112 118 -112 108 -116C50 -145 -50 -143 -104 -110C-114 -104 -124 -106 -126 -116Z';
const VENTS =
  'M-84 -156C-72 -188 -50 -205 -34 -210L-30 -188C-50 -181 -62 -167 -70 -149ZM-10 -219H30L26 -174H-4ZM52 -212C76 -203 94 -185 102 -160L86 -151C78 -170 64 -183 48 -188Z';
/**
 * Both straps end at (20, 20), the buckle point under the chin; change the two ends together.
 */
const STRAPS = 'M-96 -124L-84 -20Q-20 22 20 20M112 -120L101 -52Q66 14 20 20';

/** A bicycle helmet, buckled under the chin. */
export const bikeHelmet: Design = (_cut, { main, second, thread, motif = 'bolt' }) => {
  const vents = fill(VENTS, dark(main, 0.55)) + rule(VENTS, line(main), 2);
  // The lower curve is the upper one moved down by 18, so the stripe keeps its height across the
  // shell. The motif at (12, -148) sits on it.
  const stripe = fill('M-140 -136Q0 -184 140 -136V-118Q0 -166 -140 -118Z', second);
  return [
    sprite(
      100,
      cord(STRAPS, second, 5, 9) +
        felt(SHELL, main, { shade: 12, inside: vents + stripe }) +
        at(12, -148, 0.8, MOTIFS[motif](thread)),
    ),
  ];
};

import { dark, line } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

const SHELL =
  'M-126 -116C-140 -200 -70 -250 10 -250C92 -250 140 -200 130 -122C128 -112 118 -112 108 -116C50 -148 -50 -146 -104 -110C-114 -104 -124 -106 -126 -116Z';
const VENTS =
  'M-84 -160C-72 -196 -50 -214 -34 -220L-30 -196C-50 -188 -62 -172 -70 -152ZM-10 -230H30L26 -180H-4ZM52 -222C76 -212 94 -192 102 -164L86 -154C78 -176 64 -190 48 -196Z';
const STRAPS = 'M-96 -124L-84 -20Q-20 22 20 20M112 -120L101 -52Q66 14 20 20';

/** A bicycle helmet, buckled under the chin. */
export const bikeHelmet: Design = (_cut, { main, second, thread, motif = 'bolt' }) => {
  const vents = fill(VENTS, dark(main, 0.55)) + rule(VENTS, line(main), 2);
  const stripe = fill('M-140 -136Q0 -184 140 -136V-118Q0 -166 -140 -118Z', second);
  return [
    sprite(
      100,
      rule(STRAPS, line(second), 9) +
        rule(STRAPS, second, 5) +
        felt(SHELL, main, { shade: 12, inside: vents + stripe }) +
        at(12, -148, 0.8, MOTIFS[motif](thread)),
    ),
  ];
};

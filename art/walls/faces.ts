import { INK, dark } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { ellipse, rule, type Svg } from '../base/svg.ts';
import { piece } from '../icons/felts.ts';

/** From the saddest to the happiest: the cloth, and how far the ends of the mouth lie above its middle. */
const MOODS: readonly [cloth: string, smile: number][] = [
  ['#A9B8DC', -9],
  ['#BFD3E6', -4.5],
  ['#F3E0B0', 0],
  ['#F7D08A', 6],
  ['#F2B138', 12],
];

/** The faces with which players answer how they like something. */
export const faces: Svg[] = MOODS.map(
  ([cloth, smile]) =>
    piece(ellipse(32, 32, 27), cloth) +
    `<circle cx="32" cy="32" r="22" fill="none" stroke="${dark(cloth, 0.15)}" stroke-width="2"/>` +
    rule('M24 21v8M40 21v8', INK, 5.5) +
    stitch(`M20 ${42 - smile / 2}Q32 ${42 + smile} 44 ${42 - smile / 2}`, INK, 4, '6 5'),
);

/*
 * Hangs a medallion on a chain and puts the cloth's motif on it, or 'moon' if it names none.
 */
import { GOLD } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at, ellipse } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/** A felt medallion on a golden chain. */
export const pendant: Design = (cut, { main, thread, motif = 'moon' }) => {
  const top = -cut.trunk;
  // Both halves meet at `top + 46`, where the medallion, drawn later, covers the joint.
  const chain = `M-15 ${top + 3}Q-8 ${top + 36} 3 ${top + 46}Q13 ${top + 36} 18 ${top + 3}`;
  return [
    sprite(
      70,
      cord(chain, GOLD, 2.2, 4.6) +
        felt(ellipse(3, top + 60, 17), main, { outline: 2.6, shade: 3 }) +
        at(3, top + 60, 0.7, MOTIFS[motif](thread)),
    ),
  ];
};

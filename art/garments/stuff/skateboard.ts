/*
 * Puts a board on sprite -70, tilted by 8 degrees, and the strap that carries it on sprite 70. The
 * board has a fixed size; only the strap follows the measures.
 */
import { SOFT } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import { baldric } from '../bags/straps.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/** A skateboard on the back. */
export const skateboard: Design = (cut, { main, second, thread }) => {
  // Drawn before the deck, which hides the axle's middle and the inner part of the wheels: they
  // reach in to x 21, the deck's sides lie at 26.
  const wheels = (y: number) => knob(-30, y, 9, thread) + knob(30, y, 9, thread) + rule(`M-26 ${y}H26`, SOFT, 7);
  const stripes = fill('M-40 -30L40 -60V-40L-40 -10ZM-40 10L40 -20V0L-40 30Z', second);
  const board =
    wheels(-64) +
    wheels(58) +
    felt('M-26 -76C-26 -108 26 -108 26 -76V70C26 102 -26 102 -26 70Z', main, { inside: stripes }) +
    at(0, -74, 0.9, MOTIFS.bolt(thread)) +
    at(0, 66, 0.9, MOTIFS.star(thread));
  return [sprite(-70, at(-80, -40, 1, board, 8)), sprite(70, baldric(cut, 'near', second))];
};

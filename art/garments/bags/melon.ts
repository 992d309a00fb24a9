/*
 * Draws a melon slice as a bag and lets `slung` hang it; only the cord takes the wearer's colour,
 * while the fruit keeps fixed ones.
 */
import { GOLD, INK, LEAF, OAT, POPPY } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { slung } from './straps.ts';

/** A slice of melon on a cord. */
export const melon: Design = (cut, { main }) => {
  // The red is 3 narrower at both sides, which leaves a pale rim.
  const slice =
    fill('M-28 -14H28C28 8 16 21 0 21C-16 21 -28 8 -28 -14Z', OAT) +
    fill('M-25 -14H25C25 6 14 17 0 17C-14 17 -25 6 -25 -14Z', POPPY) +
    rule('M-12 -3v4M0 4v4M12 -3v4M-4 -8v3M6 -8v3', INK, 3);
  const bag =
    felt('M-36 -12H36C36 14 20 30 0 30C-20 30 -36 14 -36 -12Z', LEAF, { shade: 5, inside: slice }) +
    rule('M-32 -12H32', GOLD, 4);
  return [slung(cut, bag, main)];
};

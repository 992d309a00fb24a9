import { dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { packStraps } from './straps.ts';

/** A gym bag that hangs from its own strings. */
export const drawstring: Design = (cut, cloth) => {
  const top = -cut.trunk;
  const gathers = rule(
    `M-50 ${top + 8}q-8 12 -8 26M-40 ${top + 8}q-4 12 -2 28M-60 ${top + 14}q-10 10 -12 22`,
    dark(cloth.main, 0.4),
  );
  const bag = `M6 ${top + 6}H-48C-62 ${top + 8} -78 ${top + 22} -84 ${top + 50}C-88 -40 -90 -16 -84 0C-60 12 -30 12 6 4Z`;
  return [sprite(-70, felt(bag, cloth, { shade: 8, inside: gathers })), packStraps(cut, cloth.second, 5)];
};

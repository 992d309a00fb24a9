/*
 * Returns two sprites, the bow on -70 and the band with its knob on 70.
 */
import { felt } from '../../base/felt.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';

/** A broad sash with a bow behind the back. */
export const sash: Design = (cut, cloth) => {
  const { second, thread } = cloth;
  // Half widths of the band at top and bottom: a waist of 50 gives 55 and 59, so it widens
  // downward.
  const [upper, lower] = [cut.waist + 5, cut.waist + 9];
  // The band keeps the cloth's own weave and falls back to zigzag where none is set.
  return [
    sprite(
      -70,
      felt('M-34 -44C-60 -76 -84 -60 -74 -40C-86 -22 -60 -8 -34 -30Z', second, { shade: 6 }) +
        felt('M-40 -34L-66 16L-50 14L-44 26L-30 -28Z', second, { shade: 4 }),
    ),
    sprite(
      70,
      felt(
        `M${-upper} -58Q0 -52 ${upper - 1} -58C${upper - 1} -44 ${upper} -34 ${lower} -22Q0 -14 ${-lower} -22C${-upper} -34 ${-upper} -44 ${-upper} -58Z`,
        { ...cloth, weave: cloth.weave ?? 'zigzag' },
        { shade: 6, inside: rule('M-60 -40Q0 -33 60 -40', thread, 5.5) },
      ) + knob(3, -36, 6, thread),
    ),
  ];
};

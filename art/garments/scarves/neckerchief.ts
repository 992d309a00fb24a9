/*
 * Layers the hanging point, the roll and the knot in one sprite, all measured from the top of the
 * trunk.
 */
import { felt } from '../../base/felt.ts';
import { type Design, sprite } from '../garment.ts';

/** A neckerchief, knotted at the side. */
export const neckerchief: Design = (cut, cloth) => {
  // Negative because y grows downward: for a trunk of 100, `top + 52` is -48.
  const top = -cut.trunk;
  // Roll and knot are plain, so the pattern stays on the point.
  const { main } = cloth;
  return [
    sprite(
      70,
      felt(
        `M-36 ${top + 6}L2 ${top + 52}L38 ${top + 5}Q2 ${top + 24} -36 ${top + 6}Z`,
        { ...cloth, weave: cloth.weave ?? 'dots' },
        { shade: 5 },
      ) +
        felt(`M-37 ${top + 3}Q2 ${top + 32} 38 ${top + 2}L36 ${top - 8}H-34Z`, main, { shade: 4 }) +
        felt(
          `M-32 ${top + 14}C-48 ${top + 14} -52 ${top + 30} -44 ${top + 36}L-34 ${top + 24}L-30 ${top + 40}L-24 ${top + 18}Z`,
          main,
          { outline: 2.6, shade: 3 },
        ),
    ),
  ];
};

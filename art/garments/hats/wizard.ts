/*
 * Draws a pointed hat in two sprites, with the back of the brim apart from the front. In the front
 * sprite the order of the pieces matters: the brim covers the foot of the cone, the ribbon covers
 * the joint between them, and the buckle sits on the ribbon. The cut is not used.
 */
import { dark, GOLD, line } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { at, fill, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { MOTIFS } from '../motifs.ts';

/**
 * Ends at the same points as BRIM, -160 -124 and 170 -120, so the two halves close into one oval.
 */
const BEHIND = 'M-160 -124C-150 -170 -60 -184 6 -184C76 -184 160 -168 170 -120C120 -100 -110 -100 -160 -124Z';
/** Its tip just fits into a whole picture of a boy. */
const CONE =
  'M-98 -148C-84 -202 -56 -247 -30 -277C-10 -300 36 -310 68 -286C52 -284 44 -277 46 -265C58 -228 92 -194 108 -150C60 -170 -50 -170 -98 -148Z';
const BRIM =
  'M-160 -124C-130 -150 -60 -166 6 -166C76 -166 140 -148 170 -120C166 -106 150 -104 136 -108C90 -126 -80 -126 -130 -106C-146 -104 -158 -110 -160 -124Z';
const RIBBON = 'M-100 -154Q6 -182 112 -154';

/** A wizard's hat, bent by the wind. */
export const wizard: Design = (_cut, cloth) => {
  // `second` colours both the ribbon and the patch in the middle of the buckle, which makes the
  // gold square look like an open frame.
  const { main, second, thread } = cloth;
  const creases = rule('M-30 -247Q4 -238 44 -252M-50 -216Q-20 -212 4 -220', dark(main, 0.45), 3);
  return [
    sprite(-100, felt(BEHIND, dark(main, 0.28), { shade: 0, outlineColour: line(main) })),
    sprite(
      100,
      felt(CONE, cloth, { shade: 12, inside: creases }) +
        at(-18, -202, 1.3, MOTIFS.star(thread)) +
        at(40, -208, 1, MOTIFS.moon(thread)) +
        at(8, -250, 0.7, MOTIFS.star(thread)) +
        felt(BRIM, main, { shade: 7 }) +
        cord(RIBBON, second, 10, 15) +
        felt('M-2 -184H20V-162H-2Z', GOLD, { outline: 2.6, shade: 3 }) +
        fill('M5 -178H13V-168H5Z', second),
    ),
  ];
};

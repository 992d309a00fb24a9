import { type Colour, INK } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { patch } from '../base/patch.ts';
import { at, type Svg } from '../base/svg.ts';

/** The patch on which a reward is shown, 114 x 114 with its shadow; the reward is drawn on a grid of 64. */
export const onGround = (colour: Colour, reward: Svg = ''): Svg =>
  at(
    1,
    0,
    0.96,
    `<path d="${patch(114, 114, 20, 1)}" fill="${INK}" opacity=".18" transform="translate(2 5)"/>` +
      felt(patch(114, 114, 20, 1.5), colour, { shade: 7 }) +
      stitch(patch(114, 114, 18, 8), '#FFFBE8', 2, '7 5') +
      at(19, 19, 1.19, reward),
  );

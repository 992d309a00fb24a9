/*
 * Gives `frame` a dark tint at strength 0.86 instead of its default 0.16, then draws the sky's
 * reflections afterwards, since under such a tint they would hardly show.
 */
import { INK, light, SKY } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { frame } from './frame.ts';

const NEAR = 'M-74 -92Q-32 -102 8 -92C8 -56 -6 -36 -32 -36C-58 -36 -74 -56 -74 -92Z';
const FAR = 'M30 -92Q68 -102 104 -92C104 -56 92 -36 66 -36C42 -36 30 -56 30 -92Z';

/** Sunglasses with the sky on their lenses. */
export const sunnies: Design = (_cut, { main }) => [
  sprite(
    100,
    frame([NEAR, FAR], main, { colour: light(INK, 0.08), strength: 0.86 }) +
      rule('M-62 -70L-40 -88M-52 -58L-28 -84M42 -70L62 -88M52 -58L74 -84', SKY, 4),
  ),
];

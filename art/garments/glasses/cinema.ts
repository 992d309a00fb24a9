/*
 * Ignores measures and cloth, so these glasses look the same in any colour. The lenses are painted
 * over the paper, not cut out of it, and are slightly see-through; their outlines follow at full
 * strength.
 */
import { BLUE, line, OAT, POPPY } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { fill, rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';
import { pane } from './frame.ts';

const [NEAR, FAR] = [pane(-68, -92, 66, 50, 5), pane(36, -92, 62, 50, 5)];

/** Paper glasses from the cinema. */
export const cinema: Design = () => [
  sprite(
    100,
    cord('M-78 -78L-100 -82', OAT, 9, 14) +
      felt('M-82 -104H112L108 -30H38L22 -56H14L2 -30H-78Z', OAT, { shade: 5 }) +
      `<g opacity=".86">${fill(NEAR, POPPY)}${fill(FAR, BLUE)}</g>` +
      rule(NEAR + FAR, line(OAT), 2.6) +
      rule('M-54 -76l12 -9M50 -76l12 -9', OAT, 4.6),
  ),
];

/*
 * Builds one wing, adds its mirror image and the body, then shrinks and tilts the whole insect
 * into a single sprite.
 */
import { felt } from '../../base/felt.ts';
import { at, mirrored, rule } from '../../base/svg.ts';
import { LASH } from '../../figure/lashes.ts';
import { type Design, knob, sprite } from '../garment.ts';

/** A butterfly on the cheek. */
export const butterfly: Design = (_cut, { main, second, thread }) => {
  const wing = felt('M0 0C-6 -26 -38 -30 -36 -10C-36 0 -24 4 -16 4C-28 10 -24 26 -12 22C-4 18 0 8 0 0Z', main, {
    outline: 2.4,
    shade: 3,
    inside: knob(-22, -10, 4, second) + knob(-12, 12, 3, thread),
  });
  // Joined after both wings, so that body and feelers are painted over them.
  const body = rule('M0 -8V16M0 -8l-5 -9M0 -8l5 -9', LASH, 3);
  return [sprite(100, at(-52, -24, 0.56, wing + mirrored(wing) + body, -16))];
};

/*
 * Draws the ears that a head can pick by name, as felt shapes in the same units as the head, split
 * into what is painted before the head's felt and what after it. Each entry of the table pairs
 * `top`, the height of the whole drawing with those ears on, with `sew`, which builds the art from
 * the colours. head() calls `sew` and places both layers, while sitting() reads `top` to work out
 * the scale. An edit that moves the highest point of a shape therefore has to move `top` as well.
 */
import type { Colour } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { ellipse, fill, type Svg } from '../../base/svg.ts';
import { spots } from './pieces.ts';

/** Ears are sewn on behind the head or in front of it. */
export interface Ears {
  /**
   * Painted before the head's felt, which then covers the roots of the ears.
   */
  behind?: Svg;
  /**
   * Painted over the head's felt and its markings, but before the eyes.
   */
  front?: Svg;
}

/** How high a head reaches with its ears, and the ears from their colour and the one inside them. */
export const EARS = {
  none: { top: 246, sew: (): Ears => ({}) },
  flop: {
    top: 246,
    // These hang from below the crown, so `top` stays that of a bare head.
    sew: (colour: Colour): Ears => ({
      behind:
        felt('M-40 -224C-74 -240 -100 -206 -98 -160C-96 -132 -74 -124 -62 -142C-54 -160 -50 -190 -40 -224Z', colour, {
          shade: 8,
        }) +
        felt('M74 -226C104 -240 126 -206 122 -164C118 -136 100 -132 92 -150C88 -176 88 -200 74 -226Z', colour, {
          shade: 8,
        }),
    }),
  },
  point: {
    top: 272,
    // Each inner patch has to follow the felt of its own ear, or the felt would hide it.
    sew: (colour: Colour, inner: Colour): Ears => ({
      front:
        felt('M-60 -200C-66 -236 -62 -264 -52 -270C-34 -262 -14 -246 -4 -234Z', colour, { shade: 6 }) +
        fill('M-50 -212C-52 -234 -50 -246 -46 -252C-36 -246 -26 -238 -20 -232Z', inner) +
        felt('M90 -200C98 -236 96 -264 86 -270C68 -262 46 -246 38 -234Z', colour, { shade: 6 }) +
        fill('M80 -212C84 -234 84 -246 80 -252C70 -246 60 -238 54 -232Z', inner),
    }),
  },
  tall: {
    top: 292,
    sew: (colour: Colour, inner: Colour): Ears => ({
      front:
        felt('M-66 -190C-88 -232 -86 -282 -72 -290C-44 -284 -16 -258 -4 -230Z', colour, { shade: 7 }) +
        fill('M-58 -206C-72 -236 -70 -262 -64 -270C-46 -264 -28 -246 -20 -230Z', inner) +
        felt('M96 -190C120 -232 120 -282 106 -290C78 -284 50 -258 38 -230Z', colour, { shade: 7 }) +
        fill('M90 -206C104 -236 104 -262 98 -270C80 -264 62 -246 54 -230Z', inner),
    }),
  },
  long: {
    top: 344,
    // The two differ on purpose of shape: the left one stands up to y = -342 and sets `top`, the
    // right one leans outwards and stays lower.
    sew: (colour: Colour, inner: Colour): Ears => ({
      behind:
        felt('M-34 -220C-62 -268 -62 -330 -40 -342C-14 -342 0 -280 2 -228Z', colour, { shade: 8 }) +
        fill('M-26 -230C-44 -268 -46 -310 -36 -322C-20 -316 -10 -272 -10 -234Z', inner) +
        felt('M40 -226C44 -276 66 -320 96 -312C112 -292 96 -244 70 -214Z', colour, { shade: 8 }) +
        fill('M52 -230C58 -268 74 -298 90 -296C98 -282 84 -248 66 -224Z', inner),
    }),
  },
  round: {
    top: 254,
    // The left disc is the higher one: 226 + 27 = 253, just under `top`.
    sew: (colour: Colour, inner: Colour): Ears => ({
      behind:
        felt(ellipse(-48, -226, 27), colour, { shade: 7 }) +
        felt(ellipse(82, -226, 26), colour, { shade: 7 }) +
        spots(inner, [-48, -224, 14], [80, -224, 13]),
    }),
  },
  horse: {
    top: 286,
    // The right ear mirrors the left about x = 16, so paired x values add up to 32, as -56 and 88
    // do.
    sew: (colour: Colour, inner: Colour): Ears => ({
      front:
        felt('M-56 -208C-76 -244 -70 -276 -58 -284C-36 -272 -22 -252 -20 -232Z', colour, { shade: 6 }) +
        fill('M-50 -216C-62 -242 -60 -260 -54 -268C-42 -258 -34 -246 -32 -232Z', inner) +
        felt('M88 -208C108 -244 102 -276 90 -284C68 -272 54 -252 52 -232Z', colour, { shade: 6 }) +
        fill('M82 -216C94 -242 92 -260 86 -268C74 -258 66 -246 64 -232Z', inner),
    }),
  },
  leaf: {
    top: 246,
    // Mirrored about x = 17: paired x values add up to 34, as -50 and 84 do.
    sew: (colour: Colour, inner: Colour): Ears => ({
      behind:
        felt('M-50 -214C-84 -236 -122 -222 -120 -200C-106 -182 -78 -180 -56 -190Z', colour, { shade: 6 }) +
        fill('M-62 -206C-84 -218 -104 -210 -106 -200C-94 -190 -78 -190 -62 -196Z', inner) +
        felt('M84 -214C118 -236 156 -222 154 -200C140 -182 112 -180 90 -190Z', colour, { shade: 6 }) +
        fill('M96 -206C118 -218 138 -210 140 -200C128 -190 112 -190 96 -196Z', inner),
    }),
  },
};

/*
 * Draws the picture shown in place of a video that can't be played: a blue patch on linen with a
 * play sign whose third side is missing.
 */
import { BLUE, light, LINEN, OAT } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { patch } from '../base/patch.ts';
import { at, fill, rule, type Svg } from '../base/svg.ts';
import { METAL, RED } from '../scenes/materials.ts';

export const UNPLAYABLE = { width: 320, height: 240 };

const SIGN = 'M-26 -40C-10 -34 34 -10 42 0';
/**
 * Starts at 42 0, where `SIGN` ends, so the thread seems to come out of the sign. It ends at 84
 * 84, close to the eye of the needle placed at 80 86.
 */
const LOOSE = 'M42 0C30 10 2 24 -8 30C-24 38 -40 44 -34 62C-28 78 6 66 30 74C52 82 62 96 84 84';

const needle: Svg =
  `<path d="M-3 0C-2 -5 10 -6 18 -4L60 0L18 4C10 6 -2 5 -3 0Z" fill="${METAL}" stroke="#6E7590" stroke-width="2" stroke-linejoin="round"/>` +
  rule('M3 0H11', '#6E7590', 2.4);

/** A video that can't be played: the seam of its sign has come undone. */
export const unplayable: Svg =
  fill(`M0 0H${UNPLAYABLE.width}V${UNPLAYABLE.height}H0Z`, LINEN) +
  at(
    56,
    42,
    1,
    felt(patch(208, 148, 20), BLUE, { shade: 12 }) + stitch(patch(208, 148, 18, 10), light(BLUE, 0.55), 2.2, '8 6'),
  ) +
  at(
    152,
    112,
    1,
    rule('M-26 -40V38', OAT, 8) +
      rule(SIGN, OAT, 8) +
      stitch('M-26 -36V34M-22 -38C-8 -32 32 -10 38 0', RED, 2.4, '6 5') +
      rule(LOOSE, RED, 3.4) +
      at(80, 86, 1, needle, -24),
  );

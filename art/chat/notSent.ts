import { light, LINEN, OAT, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, fill, rule, type Svg } from '../base/svg.ts';
import { RED } from '../scenes/materials.ts';

export const NOT_SENT = { width: 320, height: 180 };

/** The halves of a photograph, torn from top to bottom. */
const LEFT = 'M8 4L92 0L84 22L98 42L80 64L94 88L86 108L4 112C0 112 0 108 0 104L2 12C2 8 4 4 8 4Z';
const RIGHT = 'M0 2L78 -2C84 -2 86 2 86 6L90 100C90 106 88 108 84 108L-8 110L2 88L-12 66L8 44L-8 24Z';

const hill = 'M10 90C30 56 56 56 78 74L86 104L10 106Z';
const sun = 'M52 26A13 13 0 1 1 26 26A13 13 0 1 1 52 26Z';

/** A picture that has not arrived: a torn photograph, whose thread has come undone. */
export const notSent: Svg =
  fill(`M0 0H${NOT_SENT.width}V${NOT_SENT.height}H0Z`, LINEN) +
  at(58, 36, 1, felt(LEFT, OAT, { shade: 8 }) + fill(hill, light(TEAL, 0.3)) + stitch(LEFT, TEAL, 2, '7 6'), -5) +
  at(176, 30, 1, felt(RIGHT, OAT, { shade: 8 }) + fill(sun, '#F2B138') + stitch(RIGHT, TEAL, 2, '7 6'), 6) +
  rule('M150 60C160 50 168 72 176 62C186 50 178 92 160 98C142 106 170 124 196 146C214 160 236 146 252 154', RED, 3.2);

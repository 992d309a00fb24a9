import { dark, GOLD, line } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { ellipse, rule, type Svg } from '../base/svg.ts';
import { eyes, feet } from './parts.ts';

/** A coat button that laughs. */
export const toggle: Svg =
  feet(38, '#C8473A') +
  felt(ellipse(0, -2, 38), GOLD, { shade: 8 }) +
  rule(ellipse(0, -2, 28), dark(GOLD, 0.22), 3) +
  eyes(0, -8, 20, 7) +
  `<path d="M-9 7Q0 21 9 7Z" fill="#7E2338" stroke="${line(GOLD)}" stroke-width="2.6" stroke-linejoin="round"/>`;

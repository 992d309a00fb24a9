/*
 * Draws the loose strip first and the roll over it. Twenty marks stand 18 degrees apart around the
 * roll, running inwards from 38.5 to 33 or 35 in turn; the first is "M32.5 0.0L27.0 0.0".
 */
import { dark, GOLD, INK } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { ellipse, rule, type Svg } from '../base/svg.ts';
import { eyes, smile } from './parts.ts';

/**
 * Long and short marks alternate, 10 apart. The roll covers the first three.
 */
const MARKS = 'M-6 24v9M4 24v6M14 24v9M24 24v6M34 24v9';

/** A rolled-up measuring tape that knows how tall everybody is. */
export const tape: Svg =
  felt('M-8 22H47V40H-8Z', GOLD, { shade: 4, inside: rule(MARKS, INK, 2.4) }) +
  felt('M45 19H50V43H45Z', '#C9CFDD', { shade: 0, outline: 2.2 }) +
  felt(ellipse(-6, 0, 40), GOLD) +
  rule(ellipse(-6, 0, 31), dark(GOLD, 0.25), 2.4) +
  `<g opacity=".8">${rule(
    Array.from({ length: 20 }, (_, i) => {
      const [turn, reach] = [(i * Math.PI) / 10, i % 2 ? 35 : 33];
      return `M${(Math.cos(turn) * 38.5 - 6).toFixed(1)} ${(Math.sin(turn) * 38.5).toFixed(1)}L${(Math.cos(turn) * reach - 6).toFixed(1)} ${(Math.sin(turn) * reach).toFixed(1)}`;
    }).join(''),
    INK,
    2,
  )}</g>` +
  eyes(-6, -5, 25) +
  smile(-6, 9, GOLD);

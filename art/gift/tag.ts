import { type Colour, INK, line, OAT, POPPY } from '../base/colours.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

/** A tag hangs from a thread, which begins so far above it and on its left. */
export const TAG = { thread: 22, side: 8, height: 62 };

/** What a gift costs stands on it; its hole lies on the left. */
export function tag(width: number, colour: Colour): Svg {
  const edge = `M16 2H${width - 8}Q${width - 1} 2 ${width - 1} 9V27Q${width - 1} 34 ${width - 8} 34H16L3 22Q1 18 3 14Z`;
  return at(
    TAG.side,
    TAG.thread,
    1,
    rule('M12 18C-6 10 -8 -8 4 -20', POPPY, 2.6) +
      at(1, 4, 1, fill(edge, INK, 0.2)) +
      fill(edge, colour) +
      rule(edge, line(colour), 2.2) +
      fill(ellipse(12, 18, 3.4), OAT) +
      rule(ellipse(12, 18, 3.4), line(colour), 2),
  );
}

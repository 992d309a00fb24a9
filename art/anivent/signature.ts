import { BLUE } from '../base/colours.ts';
import { rule, type Svg } from '../base/svg.ts';

export const SIGNATURE = { width: 500, height: 130 };

/** A name as somebody writes it below a card: it leans, and ends in a stroke. */
export function signature(name: string): Svg {
  const size = Math.min(74, 820 / name.length);
  return (
    `<text x="40" y="86" font-family="Baloo 2" font-weight="700" font-size="${size}" fill="${BLUE}" transform="rotate(-3) skewX(-14)">${name}</text>` +
    rule(`M14 110C120 92 260 118 ${60 + name.length * size * 0.44} 88`, BLUE, 5)
  );
}

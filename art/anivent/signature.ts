import { BLUE } from '../base/colours.ts';
import { rule, type Svg } from '../base/svg.ts';

export const SIGNATURE = { width: 500, height: 130 };

/** A name as somebody writes it below a card: it leans, and ends in a stroke. */
export const signature = (name: string): Svg =>
  `<text x="26" y="84" font-family="Baloo 2" font-weight="700" font-size="74" fill="${BLUE}" transform="rotate(-3) skewX(-14) translate(14 6)">${name}</text>` +
  rule(`M14 110C120 92 260 118 ${60 + name.length * 32} 88`, BLUE, 5);

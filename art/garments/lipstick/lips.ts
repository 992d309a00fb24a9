import { type Colour, line } from '../../base/colours.ts';
import { cord, felt } from '../../base/felt.ts';
import { fill, rule, type Svg } from '../../base/svg.ts';
import { type Mouth, mouth, MOUTH_NAMES, MOUTHS } from '../../figure/mouths.ts';
import { type Sprite, sprite } from '../garment.ts';

/** Outlines of painted lips for the closed mouths, and the seam between them. */
const CLOSED: Partial<Record<Mouth, [lips: string, seam: string]>> = {
  smile: ['M-5 -18C3 -21 11 -20 17 -15C24 -20 32 -22 39 -19C33 -5 25 2 16 2C8 2 0 -7 -5 -18Z', 'M-2 -17Q16 -4 36 -18'],
  soft: ['M0 -15C6 -20 12 -19 17 -15C23 -19 29 -20 35 -16C30 -6 24 -1 17 -1C10 -1 4 -7 0 -15Z', 'M4 -14Q17 -8 31 -15'],
  grin: ['M-2 -16C6 -20 13 -19 18 -15C26 -20 34 -26 42 -25C38 -9 28 1 18 1C10 1 2 -7 -2 -16Z', 'M2 -16Q20 -6 38 -22'],
  pout: ['M5 -12C8 -21 14 -20 18 -17C22 -20 28 -21 31 -12C28 -3 23 0 18 0C13 0 8 -3 5 -12Z', 'M8 -12Q18 -16 28 -12'],
};

export interface LipLook {
  /** Colour of the lower lip, where it has its own. */
  lower?: Colour;
  /** Drawn on closed lips. */
  inside?: Svg;
}

/** All seven mouths with painted lips. */
export const lips = (colour: Colour, { lower, inside = '' }: LipLook = {}): Sprite[] =>
  MOUTH_NAMES.map((name, i) => {
    const closed = CLOSED[name];
    if (closed) {
      const [outline, seam] = closed;
      const half = lower ? fill(`${seam}V12H-10V-12Z`, lower) : '';
      const painted = felt(outline, colour, { outline: 2.6, shade: 0, inside: half + inside });
      return sprite(102 + i, painted + rule(seam, line(colour), 2.6));
    }
    const { hole } = MOUTHS[name] as { hole: string };
    return sprite(102 + i, cord(hole, colour, 5.5, 9) + mouth(name, colour));
  });

/** A gleam on the lower lip. */
export const GLOSS: Svg = rule('M10 -5q6 3 12 0', '#FFFFFF', 3);

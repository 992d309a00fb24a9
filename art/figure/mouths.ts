import type { Colour } from '../base/colours.ts';
import { ellipse, fill, rule, type Svg } from '../base/svg.ts';

/** Closed lips are a line with a shorter one below; an open mouth is a hole that may show teeth and tongue. */
interface Shape {
  line?: string;
  chin?: string;
  hole?: string;
  teeth?: string;
  tongue?: string;
}

/** The seven mouths, in the order of their sprites 102 to 108. */
export const MOUTHS = {
  smile: { line: 'M-2 -17Q16 -4 36 -18', chin: 'M9 -4q7 3 13 0' },
  soft: { line: 'M4 -14Q17 -8 31 -15' },
  open: {
    hole: 'M-4 -20Q17 -14 38 -21C38 -6 28 3 17 3C6 3 -3 -6 -4 -20Z',
    teeth: 'M1 -18Q17 -13 33 -18L31 -13Q17 -9 3 -13Z',
    tongue: 'M7 -2Q17 -9 27 -2Q17 6 7 -2Z',
  },
  round: { hole: ellipse(18, -12, 9, 10) },
  grin: { line: 'M2 -16Q20 -6 38 -22M36 -26q5 3 5 8' },
  surprised: { hole: 'M6 -18C6 -28 30 -28 30 -18V-6C30 6 6 6 6 -6Z', tongue: 'M9 -2Q18 -8 27 -2Q18 6 9 -2Z' },
  pout: { line: 'M8 -12Q18 -17 28 -12', chin: 'M13 -4q5 2 10 0' },
} as const satisfies Record<string, Shape>;

export type Mouth = keyof typeof MOUTHS;

export const MOUTH_NAMES = Object.keys(MOUTHS) as Mouth[];

/** A bare mouth, drawn in the colour of the lips. */
export function mouth(name: Mouth, lips: Colour): Svg {
  const { line: closed = '', chin = '', hole = '', teeth = '', tongue = '' }: Shape = MOUTHS[name];
  if (!hole) return rule(closed, lips, 4) + (chin && `<g opacity=".45">${rule(chin, lips, 2.4)}</g>`);
  return fill(hole, '#7E2338') + fill(teeth, '#FFFFFF') + fill(tongue, '#E8707A') + rule(hole, lips, 3.1);
}

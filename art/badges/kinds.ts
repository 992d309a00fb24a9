import { type Colour, PLUM, POPPY, TEAL } from '../base/colours.ts';
import { patch } from '../base/patch.ts';
import { ellipse } from '../base/svg.ts';

/** Waves around a middle: `count` of them, `depth` deep. */
function scallops(count: number, radius: number, depth: number): string {
  const point = (turn: number, reach: number) =>
    `${(reach * Math.cos(turn)).toFixed(1)} ${(reach * Math.sin(turn)).toFixed(1)}`;
  const step = (2 * Math.PI) / count;
  const waves = Array.from({ length: count }, (_, i) => {
    const turn = (i - 0.5) * step - Math.PI / 2;
    return `Q${point(turn + step / 2, radius + depth)} ${point(turn + step, radius)}`;
  });
  return `M${point(-step / 2 - Math.PI / 2, radius)}${waves.join('')}Z`;
}

export interface Kind {
  /** Of the rim, and of the ground behind the picture. */
  cloth: Colour;
  pale: Colour;
  rim: string;
  /** Where the rim's upper left corner lies, if it isn't drawn around the middle. */
  corner: number;
}

/** The pins of one kind have one shape and cloth, so that nobody needs colours to tell them apart. */
export const KINDS = {
  tutorial: { cloth: TEAL, pale: '#D3EADF', rim: ellipse(0, 0, 34), corner: 0 },
  play: { cloth: POPPY, pale: '#FBDCCB', rim: scallops(10, 31.5, 7), corner: 0 },
  collect: { cloth: PLUM, pale: '#E6D8EF', rim: patch(66, 66, 17), corner: -33 },
  hidden: {
    cloth: '#3F4A80',
    pale: '#D2DAF0',
    rim: 'M-7 -33Q0 -37 7 -33L26 -22Q33 -18 33 -11V11Q33 18 26 22L7 33Q0 37 -7 33L-26 22Q-33 18 -33 11V-11Q-33 -18 -26 -22Z',
    corner: 0,
  },
} satisfies Record<string, Kind>;
export type KindName = keyof typeof KINDS;

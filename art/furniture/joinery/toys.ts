import { type Colour, INK, light } from '../../base/colours.ts';
import { at, ellipse, fill, type Svg } from '../../base/svg.ts';
import { piece, stroke } from './felt.ts';

const EARS = {
  bear: ellipse(-14, -12, 7) + ellipse(14, -12, 7),
  hare: 'M-13 -10C-22 -46 -5 -48 -3 -14ZM13 -10C22 -46 5 -48 3 -14Z',
  cat: 'M-19 -4L-17 -25L-2 -14ZM19 -4L17 -25L2 -14Z',
};

const CHEEK = '#E0484F';

/** The head of a plush toy, 40 px wide, its middle at x, y. With a body it sits, 40 px further down. */
export function plush(
  x: number,
  y: number,
  size: number,
  colour: Colour,
  ears: keyof typeof EARS = 'bear',
  hasBody = false,
): Svg {
  const body =
    piece('M-13 10C-22 26 -18 40 0 40C18 40 22 26 13 10Z', colour, { shade: 4 }) +
    piece(ellipse(-13, 36, 7, 5) + ellipse(13, 36, 7, 5), light(colour, 0.3), { shade: 1 });
  return at(
    x,
    y,
    size,
    (hasBody ? body : '') +
      piece(EARS[ears], colour, { shade: 2 }) +
      piece(ellipse(0, 0, 20, 17), colour, { shade: 3 }) +
      fill(ellipse(0, 6, 8, 6), light(colour, 0.65)) +
      stroke('M-8 -2h.01M8 -2h.01', INK, 5) +
      stroke('M-2 3h4M0 4v3M-4 8q4 3 8 0', INK, 1.6),
  );
}

export interface ToyFaceLook {
  /** Of the thread. `mark` finds one that shows on a cloth. */
  colour?: Colour;
  isAsleep?: boolean;
}

/** The face of a toy: eyes, each `apart` px from the middle, a smile, and a stitch on each cheek. */
export function toyFace(x: number, y: number, apart = 9, { colour = INK, isAsleep = false }: ToyFaceLook = {}): Svg {
  const awake =
    fill(ellipse(x - apart, y, 2.5, 3) + ellipse(x + apart, y, 2.5, 3), colour) +
    fill(ellipse(x - apart - 0.8, y - 1, 0.9) + ellipse(x + apart - 0.8, y - 1, 0.9), '#FFFFFF');
  return (
    (isAsleep ? stroke(`M${x - apart - 4} ${y}q4 4 8 0M${x + apart - 4} ${y}q4 4 8 0`, colour, 1.8) : awake) +
    stroke(`M${x - 4} ${y + 5}q4 4 8 0`, colour, 1.8) +
    stroke(`M${x - apart - 6} ${y + 8}l2 -4M${x + apart + 4} ${y + 8}l2 -4`, CHEEK, 1.5)
  );
}

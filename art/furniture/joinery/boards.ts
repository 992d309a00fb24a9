import { type Colour, dark, line } from '../../base/colours.ts';
import type { FeltLook } from '../../base/felt.ts';
import { fill, type Svg } from '../../base/svg.ts';
import { OUTLINE, piece } from './felt.ts';
import { front, type Laid, side } from './space.ts';

export interface BoardLook extends FeltLook {
  /** Colour of the sawn edge. */
  edge?: Colour;
  /** Flat art on the board. */
  art?: Svg;
}

/** So many slices fill a cell of thickness without a gap. */
const SLICES = 32;

/** Boards that are sawn or padded after a flat path and `thick` cells deep. */
const board =
  (lay: Laid, [dx, dy]: [dx: number, dy: number]) =>
  (x: number, y: number, z: number, path: string, thick: number, colour: Colour, look: BoardLook = {}): Svg => {
    const { edge = dark(colour, 0.2), art = '', ...rest } = look;
    const slices = Math.ceil(thick * SLICES);
    const through = (slice: Svg) =>
      Array.from({ length: slices + 1 }, (_, i) => {
        const deep = thick * (1 - i / slices);
        return lay(x - dx * deep, y - dy * deep, z, slice);
      }).join('');
    const outline = line(colour);
    return (
      through(
        `<path d="${path}" fill="${outline}" stroke="${outline}" stroke-width="${OUTLINE * 2}" stroke-linejoin="round"/>`,
      ) +
      through(fill(path, edge)) +
      lay(x, y, z, piece(path, colour, { shade: 4, outline: 1.2, ...rest }) + art)
    );
  };

/** A board that faces down to the left. */
export const cut = board(front, [0, 1]);
/** A board that faces down to the right. */
export const gable = board(side, [1, 0]);

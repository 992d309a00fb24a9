import type { Cloth } from '../../base/cloths.ts';
import { type Colour, dark, light, line } from '../../base/colours.ts';
import { at, fill, type Svg } from '../../base/svg.ts';
import { type BoardLook } from './boards.ts';
import { colourOf, OUTLINE, piece, stroke } from './felt.ts';
import { times } from './flat.ts';
import { front } from './space.ts';

// What hangs on a wall is drawn flat, from the top of its first column; what stands out from it reaches down to the left.

export const hang = (art: Svg): Svg => front(0, 0, 0, art);

/** A box that stands out by `deep` px; x, y is its lower left corner at the wall. Art lies on its front. */
export function ledge(
  x: number,
  y: number,
  width: number,
  height: number,
  deep: number,
  colour: Colour,
  art: Svg = '',
): Svg {
  const [left, right, foot, head] = [x - deep, x + width - deep, y + deep, y + deep - height];
  const [wallHead, wallRight] = [y - height, x + width];
  return (
    fill(`M${left} ${head}L${x} ${wallHead}H${wallRight}L${right} ${head}Z`, light(colour, 0.25)) +
    fill(`M${right} ${head}L${wallRight} ${wallHead}V${y}L${right} ${foot}Z`, dark(colour, 0.32)) +
    fill(`M${left} ${head}H${right}V${foot}H${left}Z`, colour) +
    art +
    stroke(`M${left} ${head}H${right}V${foot}M${right} ${head}L${wallRight} ${wallHead}`, light(colour, 0.5), 1.4) +
    stroke(`M${left} ${head}L${x} ${wallHead}H${wallRight}V${y}L${right} ${foot}H${left}Z`, line(colour))
  );
}

/** A board that is sawn after a path and stands out by `deep` px. */
export function raised(path: string, deep: number, material: Cloth | Colour, look: BoardLook = {}): Svg {
  const colour = colourOf(material);
  const { edge = dark(colour, 0.28), art = '', ...rest } = look;
  const slices = times(deep, (i) => at(-i, i, 1, fill(path, edge)));
  return stroke(path, line(colour), OUTLINE) + slices + at(-deep, deep, 1, piece(path, material, rest) + art);
}

/** Glass with a view; its frame throws a shadow on it. */
export const glass = (path: string, colour: Colour, view: Svg = ''): Svg =>
  piece(path, colour, { shade: 0, outline: 1.6, inside: view + at(2, 2, 1, stroke(path, 'rgba(43,36,64,.16)', 6)) });

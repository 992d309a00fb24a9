import type { Cloth } from '../../base/cloths.ts';
import { type Colour, dark, line } from '../../base/colours.ts';
import type { FeltLook } from '../../base/felt.ts';
import { ellipse, fill, idOf, type Svg } from '../../base/svg.ts';
import { CREAM, GOLD, piece, seam, stroke } from './felt.ts';
import { spot } from './space.ts';

// What is drawn flat for the faces of furniture.

/** A rectangle with round corners. */
export const rounded = (x: number, y: number, width: number, height: number, radius = 5): string =>
  `M${x + radius} ${y}h${width - 2 * radius}q${radius} 0 ${radius} ${radius}v${height - 2 * radius}q0 ${radius} ${-radius} ${radius}` +
  `h${2 * radius - width}q${-radius} 0 ${-radius} ${-radius}v${2 * radius - height}q0 ${-radius} ${radius} ${-radius}Z`;

export interface PanelLook extends FeltLook {
  radius?: number;
  /** Of the running stitch; false leaves it out. */
  thread?: Colour | false;
}

/** A door, drawer or pocket. */
export function panel(
  x: number,
  y: number,
  width: number,
  height: number,
  material: Cloth | Colour,
  look: PanelLook = {},
): Svg {
  const { radius = 5, thread = CREAM, ...rest } = look;
  return (
    piece(rounded(x, y, width, height, radius), material, { shade: 3, outline: 1.6, ...rest }) +
    (thread ? seam(rounded(x + 4, y + 4, width - 8, height - 8, radius), thread) : '')
  );
}

/** A sewn-on button with two holes. */
export const button = (x: number, y: number, colour: Colour = GOLD, radius = 5): Svg =>
  piece(ellipse(x, y, radius), colour, { shade: 1.5, outline: 1.4 }) +
  stroke(`M${x - 1.6} ${y}h.01M${x + 1.6} ${y}h.01`, line(colour), 1.8);

/** A round handle on a point of the room. */
export const knob = (x: number, y: number, z: number, colour: Colour = GOLD, radius = 5): Svg =>
  piece(ellipse(...spot(x, y, z), radius), colour, { shade: 2, outline: 1.6 });

/** An open compartment, `deep` px deep: things in it stand that much above its lower edge, or less. */
export function niche(
  x: number,
  y: number,
  width: number,
  height: number,
  colour: Colour,
  art: Svg = '',
  deep = 12,
): Svg {
  const [right, foot] = [x + width, y + height];
  const path = rounded(x, y, width, height, 3);
  const clip = idOf(path + art);
  return (
    `<clipPath id="${clip}"><path d="${path}"/></clipPath><g clip-path="url(#${clip})">` +
    fill(path, dark(colour, 0.45)) +
    fill(`M${x} ${y}l${deep} ${-deep}V${foot - deep}L${x} ${foot}Z`, dark(colour, 0.3)) +
    fill(`M${x} ${foot}l${deep} ${-deep}H${right}V${foot}Z`, dark(colour, 0.1)) +
    `${art}</g>${stroke(path, line(colour), 1.6)}`
  );
}

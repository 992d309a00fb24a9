/*
 * Draws a cloud by repeating the same circles at different sizes, so that overlapping tufts merge
 * into one shape without working out its outline.
 */
import { type Colour, INK, mix, OAT } from './colours.ts';
import { idOf, rule, type Svg } from './svg.ts';

export type Tuft = [x: number, y: number, radius: number];

export interface CloudLook {
  colour?: Colour;
  outline?: Colour;
  thread?: Colour;
  shadow?: boolean;
}

/** A wool cloud: 3 to 8 tufts sewn together, with a curl in each large one. */
export function cloud(tufts: Tuft[], look: CloudLook = {}): Svg {
  // Outline and thread follow from the main colour, so a caller can give that alone.
  const { colour = OAT, outline = mix(colour, INK, 0.42), thread = mix(colour, '#B98A6A', 0.5), shadow = true } = look;
  // A radius below 1 is raised to 1, as shrinking a small tuft by 9 could make it negative.
  const circles = (grow: number) =>
    tufts.map(([x, y, radius]) => `<circle cx="${x}" cy="${y}" r="${Math.max(1, radius + grow)}"/>`).join('');
  const shades = tufts
    .map(
      ([x, y, radius]) =>
        `<circle cx="${x + radius * 0.14}" cy="${y + radius * 0.16}" r="${radius * 0.98}" fill="none" stroke="${mix(colour, '#B98A6A', 0.35)}" stroke-width="${radius * 0.2}" opacity=".22"/>`,
    )
    .join('');
  const curls = tufts
    .filter(([, , radius]) => radius > 16)
    .map(
      ([x, y, radius]) =>
        `M${x - radius * 0.34} ${y + radius * 0.1}a${radius * 0.3} ${radius * 0.3} 0 1 1 ${radius * 0.5} ${radius * 0.16}`,
    );
  const clip = idOf(circles(0));
  // The order matters: each layer hides part of the one before. For a radius of 20, the outline
  // reaches 22.6, the seam runs at 12, and the fill at 10.6 then wipes out seams that cross a
  // neighbouring tuft.
  return (
    (shadow ? `<g fill="${INK}" opacity=".12" transform="translate(4 8)">${circles(1)}</g>` : '') +
    `<g fill="${outline}">${circles(2.6)}</g><clipPath id="${clip}">${circles(0)}</clipPath><g fill="${colour}">${circles(0)}</g>` +
    `<g clip-path="url(#${clip})">${shades}<g fill="${colour}">${circles(-9)}</g></g>` +
    `<g fill="none" stroke="${thread}" stroke-width="1.8" stroke-dasharray="7 6" stroke-linecap="round">${circles(-8)}</g>` +
    `<g fill="${colour}">${circles(-9.4)}</g>` +
    `<g opacity=".5">${rule(curls.join(''), mix(colour, '#B98A6A', 0.4), 2.2)}</g>`
  );
}

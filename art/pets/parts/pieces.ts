import { type Colour, dark, line, mix } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { ellipse, fill, idOf, rule, type Svg } from '../../base/svg.ts';

/** The colour of nearly all seams. */
export const THREAD = '#FFF7DD';

export type Tuft = [x: number, y: number, radius: number];

export const spots = (colour: Colour, ...list: [x: number, y: number, rx: number, ry?: number][]): Svg =>
  fill(list.map(([x, y, rx, ry]) => ellipse(x, y, rx, ry)).join(''), colour);

/** A flat patch with its seam. */
export const sewnOn = (path: string, colour: Colour, thread: Colour): Svg =>
  felt(path, colour, { shade: 0, outline: 0 }) + stitch(path, thread, 2.6, '7 6');

/** Lines that the ground shines through. */
export const faint = (path: string, colour: Colour, width: number, strength: number): Svg =>
  `<g opacity="${strength}">${rule(path, colour, width)}</g>`;

/** Heads are even around x = 18: what is drawn for one side, for the other one. */
export const otherSide = (art: Svg): Svg => `<g transform="translate(36 0) scale(-1 1)">${art}</g>`;

export const onBothSides = (art: Svg): Svg => art + otherSide(art);

/** Curly wool. */
export function wool(colour: Colour, ...tufts: Tuft[]): Svg {
  const circles = (grow: number) => tufts.map(([x, y, r]) => `<circle cx="${x}" cy="${y}" r="${r + grow}"/>`).join('');
  const curls = tufts
    .filter(([, , r]) => r > 15)
    .map(([x, y, r]) => `M${x - r * 0.4} ${y + r * 0.1}a${r * 0.3} ${r * 0.3} 0 1 1 ${r * 0.52} ${r * 0.16}`);
  const whole = circles(0);
  const clip = idOf(whole);
  return (
    `<clipPath id="${clip}">${circles(-1.5)}</clipPath><g fill="${line(colour)}">${circles(1.5)}</g>` +
    `<g clip-path="url(#${clip})"><g fill="${mix(colour, '#5A3A50', 0.2)}">${whole}</g>` +
    `<g fill="${colour}" transform="translate(-6 -7)">${whole}</g></g>` +
    faint(curls.join(''), dark(colour, 0.35), 2.6, 0.4)
  );
}

import { type Cloth, weave } from '../base/cloths.ts';
import { dark, INK, line } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

export const HOOP = { width: 128, height: 140 };

const WOOD = '#DDAE76';
const METAL = '#C9CFDD';

/** A thing of felt on a grid of 64, in an embroidery hoop. Its cloth is tight; the thing may look out over the wood. */
export function hoop(cloth: Cloth, thing: Svg): Svg {
  const { defs, fill: ground } = weave(cloth);
  const ring = (radius: number, colour: string, width: number) =>
    `<circle cx="64" cy="78" r="${radius}" fill="none" stroke="${colour}" stroke-width="${width}"/>`;
  return (
    `${defs}<g opacity=".16">${fill(ellipse(67, 84, 55), INK)}</g>` +
    felt('M50 4H78Q82 4 82 8V18H46V8Q46 4 50 4Z', WOOD, { shade: 3, outline: 2.4 }) +
    rule('M40 11H88', line(METAL), 8) +
    rule('M41 11H87', '#D5DAE6', 4) +
    `<circle cx="64" cy="78" r="54" fill="${ground}"/>` +
    ring(54, line(WOOD), 14) +
    ring(54, WOOD, 9.5) +
    ring(56.5, '#F0CDA0', 2.2) +
    `<g opacity=".16">${rule('M19 95A48 48 0 0 0 102 107', dark(cloth.main, 0.5), 5)}</g>` +
    stitch(ellipse(64, 78, 43), '#FFFBF0', 1.8, '6 5') +
    at(25, 39, 1.22, thing)
  );
}

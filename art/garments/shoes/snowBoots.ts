/*
 * Draws a boot with a coloured foot, sole and laces, and paints the fur last so that it covers the
 * top edge.
 */
import { dark, line } from '../../base/colours.ts';
import { fill, rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { CREAM, pale } from '../tailor/cloth.ts';
import { pair, sole, soleEdge } from './pair.ts';

const TUFTS = [-14, -5, 5, 14].map((x) => `<circle cx="${x}" cy="-28" r="8"/>`).join('');
/**
 * The circles are painted twice: the plain ones on top hide the strokes where neighbours overlap,
 * and one outline remains around the whole row.
 */
const FUR = `<g fill="${CREAM}" stroke="${line(CREAM)}" stroke-width="4">${TUFTS}</g><g fill="${CREAM}">${TUFTS}</g>`;

/** Thick boots with a fur edge. */
export const snowBoots: Design = ({ ankle }, cloth) => {
  const path = `M-17 -28H17L17 2C26 6 37 10 37 22V${ankle - 4}H-17C-21 16 -17 0 -17 -28Z`;
  return pair(path, cloth, {
    sole: soleEdge(ankle, 10),
    inside: fill(`M-40 10Q0 4 50 14V${ankle}H-40Z`, cloth.second) + rule('M-40 10Q0 4 50 14', line(cloth.second), 2),
    over: sole(ankle, dark(cloth.second, 0.3), 9) + rule('M-4 -12l15 5M-4 -4l15 -4', pale(cloth), 3.2) + FUR,
  });
};

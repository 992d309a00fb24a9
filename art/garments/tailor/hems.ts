import { type Colour, line } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { fill, rule, type Svg } from '../../base/svg.ts';
import { seam } from './cloth.ts';
import { ribs } from './ribs.ts';

/** How a sleeve or trouser leg ends: knitted, turned up, or (with neither) stitched. */
export interface End {
  rib?: Colour;
  turnUp?: Colour;
}

export function end(length: number, colour: Colour, { rib, turnUp }: End): Svg {
  const close = rule(`M-60 ${length}H60`, line(colour), 5);
  if (rib) return ribs(length - 11, 10, rib, 40) + close;
  if (turnUp)
    return (
      fill(`M-60 ${length - 13}H60V${length + 9}H-60Z`, turnUp) +
      rule(`M-60 ${length - 13}H60`, line(turnUp), 2) +
      close
    );
  return stitch(`M-45 ${length - 7}H45`, seam(colour), 2, '4.5 3.5') + close;
}

export type Edge = 'smooth' | 'scallop' | 'zigzag' | 'pleat';

/** Lower edge of a skirt, drawn from right to left in `count` parts that hang `deep` units down. */
export function hemEdge(width: number, y: number, edge: Edge = 'smooth', count = 6, deep = 11): string {
  if (edge === 'smooth') return `Q${width * 0.5} ${y + 11} 0 ${y + 8}Q${-width * 0.5} ${y + 11} ${-width} ${y}`;
  const low = (x: number) => y + 8 * (1 - (x / width) ** 2);
  const part = (x: number, middle: number) => {
    if (edge === 'scallop') return `Q${middle} ${low(middle) + deep * 1.6} ${x} ${low(x)}`;
    if (edge === 'zigzag') return `L${middle} ${low(middle) + deep}L${x} ${low(x)}`;
    return `L${x + 3} ${low(x) + 5}L${x} ${low(x)}`;
  };
  return Array.from({ length: count }, (_, i) => {
    const x = width - (2 * width * (i + 1)) / count;
    return part(x, x + width / count);
  }).join('');
}

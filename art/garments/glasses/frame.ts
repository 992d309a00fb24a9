import { type Colour, OAT } from '../../base/colours.ts';
import { cord } from '../../base/felt.ts';
import { ellipse, fill, rule, type Svg } from '../../base/svg.ts';

/** Round lenses before the near and the far eye. */
export const ROUND: [near: string, far: string] = [ellipse(-32, -66, 40, 35), ellipse(66, -66, 36, 35)];

/** Path of a lens with rounded corners. */
export const pane = (x: number, y: number, width: number, height: number, r: number): string =>
  `M${x + r} ${y}h${width - 2 * r}q${r} 0 ${r} ${r}v${height - 2 * r}q0 ${r} ${-r} ${r}h${2 * r - width}q${-r} 0 ${-r} ${-r}v${2 * r - height}q0 ${-r} ${r} ${-r}Z`;

export interface Lens {
  colour?: Colour;
  strength?: number;
}

/** Glasses: two lenses, a bridge and the arm that runs to the near ear. */
export function frame(lenses: [near: string, far: string], colour: Colour, lens: Lens = {}, width = 10.5): Svg {
  const glass = lenses.join('');
  const wire = `${glass}M8 -70Q19 -78 30 -70`;
  const arm = 'M-76 -76L-96 -80';
  return (
    cord(arm, colour, width - 5, width) +
    `<g opacity="${lens.strength ?? 0.16}">${fill(glass, lens.colour ?? '#FFFFFF')}</g>` +
    cord(wire, colour, width - 5, width) +
    rule('M-56 -80l12 -9M48 -80l12 -9', OAT, 4.6)
  );
}

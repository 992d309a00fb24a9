import { type Colour, dark } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { rule, type Svg } from '../../base/svg.ts';
import { THREAD } from '../materials.ts';

const corner = (turn: number, reach: number) =>
  `${(Math.sin(turn) * reach).toFixed(1)} ${(-Math.cos(turn) * reach).toFixed(1)}`;

/** A folded paper star on a thread that is `thread` long; 0, 0 is the star's middle, its radius 34. */
export function paperStar(colour: Colour, corners: number, thread: number): Svg {
  const step = Math.PI / corners;
  const outline = Array.from({ length: corners * 2 }, (_, i) => corner(i * step, i % 2 ? 16 : 34));
  const folds = Array.from({ length: corners }, (_, i) => `M0 0L${corner(i * 2 * step, 31)}`);
  return (
    `<g opacity=".8">${rule(`M0 -32V${-thread}`, THREAD, 2)}</g>` +
    felt(`M${outline.join('L')}Z`, colour, { shade: 5 }) +
    rule(folds.join(''), dark(colour, 0.24), 2)
  );
}

import { type Colour, line, OAT, POPPY } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';

type Corner = readonly [x: number, y: number];

/** A patch between four corners, which are cut a little round. */
function quad(corners: readonly Corner[], round: number): string {
  const near = ([x, y]: Corner, [goalX, goalY]: Corner) => {
    const share = round / Math.hypot(goalX - x, goalY - y);
    return `${(x + (goalX - x) * share).toFixed(1)} ${(y + (goalY - y) * share).toFixed(1)}`;
  };
  const parts = corners.map((corner, i) => {
    const [before, after] = [corners.at(i - 1)!, corners[(i + 1) % corners.length]!];
    return `${i ? 'L' : 'M'}${near(corner, before)}Q${corner.join(' ')} ${near(corner, after)}`;
  });
  return `${parts.join('')}Z`;
}

/** What can be said of a cell below the held thing. A taken one carries a cross, so that colour never speaks alone. */
const LOOKS: Record<'free' | 'taken' | 'origin', Colour> = { free: '#6FBF4F', taken: POPPY, origin: OAT };
export type CellLook = keyof typeof LOOKS;

function cell(look: CellLook, outer: readonly Corner[], inner: readonly Corner[], cross: string): Svg {
  const colour = LOOKS[look];
  const patch = `<path d="${quad(outer, 7)}" fill="${colour}" stroke="${line(colour)}" stroke-width="2"/>`;
  return patch + (look === 'taken' ? rule(cross, '#FFF', 5) : stitch(quad(inner, 5), '#FFF', 1.8, '5 4'));
}

/** A diamond of 80 x 40. */
export const floorCell = (look: CellLook): Svg => {
  const diamond = (inset: number): Corner[] => [
    [40, inset],
    [80 - 2 * inset, 20],
    [40, 40 - inset],
    [2 * inset, 20],
  ];
  return cell(look, diamond(2.4), diamond(8), 'M27 13.5L53 26.5M53 13.5L27 26.5');
};

/** On the right wall, which falls by 20 px along a cell of 40 x 45. */
export const wallCell = (look: CellLook): Svg => {
  const leaning = (x: number, y: number): Corner[] => [
    [x, y + x / 2],
    [40 - x, y + 20 - x / 2],
    [40 - x, 65 - y - x / 2],
    [x, 45 - y + x / 2],
  ];
  return cell(look, leaning(2.8, 3.1), leaning(8.8, 9.9), 'M11 19L29 46M29 28L11 37');
};

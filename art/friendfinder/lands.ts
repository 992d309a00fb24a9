import { line } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at, type Svg } from '../base/svg.ts';
import { tree } from '../scenes/props/tree.ts';
import { school } from './school.ts';

const GRASS = '#A3C27A';
const DARK_LEAF = '#3F8478';

/** A hill as wide as a dialog. What stands on it is drawn from the hill's own height up. */
const hill = (top: number, height: number, upon: Svg): Svg => {
  const brow = (y: number) => `M-6 ${y}Q80 ${y - 24} 170 ${y - 8}T330 ${y - 16}`;
  return (
    `<path d="${brow(top)}V${height + 6}H-6Z" fill="${GRASS}" stroke="${line(GRASS)}" stroke-width="2.4"/>` +
    stitch(brow(top + 10), '#E3F0C8', 2, '8 7') +
    upon
  );
};

/** Large, behind the buttons of the first page. */
export const WELCOME = { width: 320, height: 250 };
export const welcome = hill(
  130,
  WELCOME.height,
  at(104, 30, 1.76, school) + at(52, 132, 0.8, tree()) + at(270, 124, 1, tree()),
);

/** Below a form. */
export const FOOT = { width: 320, height: 112 };
const foot = (upon: Svg): Svg => hill(80, FOOT.height, upon);

export const here = foot(at(126, 8, 1.14, school) + at(66, 76, 0.44, tree()) + at(262, 72, 0.5, tree(DARK_LEAF)));

/** Another year, another tree. */
export const years = foot(
  at(38, 14, 1.1, school) + at(160, 82, 0.56, tree()) + at(222, 80, 0.62, tree()) + at(284, 72, 0.56, tree(DARK_LEAF)),
);

/** A school that nobody has found yet. */
export const missing = foot(
  `<g opacity=".45">${at(122, 4, 1.2, school)}</g>` + at(44, 78, 0.58, tree()) + at(280, 70, 0.54, tree(DARK_LEAF)),
);

export const reported = foot(at(40, 78, 0.6, tree()) + at(286, 72, 0.54, tree(DARK_LEAF)));

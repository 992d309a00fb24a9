import { GOLD, INK, OAT, SEAM } from '../../base/colours.ts';
import { cord, felt, stitch } from '../../base/felt.ts';
import { at, fill, type Svg } from '../../base/svg.ts';

/** Room around the pillow for its tassels and its shadow. */
const MARGIN = 17;

const TASSEL = 'M0 0L14 -9M0 0L17 0M0 0L14 9';
const tassel = cord(TASSEL, GOLD, 3, 6);

/** Outline of a pillow, whose sides are drawn in a little. */
const outline = (left: number, top: number, right: number, bottom: number): string => {
  const [x, y] = [(left + right) / 2, (top + bottom) / 2];
  return `M${left} ${top}Q${x} ${top + 16} ${right} ${top}Q${right - 14} ${y} ${right} ${bottom}Q${x} ${bottom - 16} ${left} ${bottom}Q${left + 14} ${y} ${left} ${top}Z`;
};

/** The pillow on which the message of the closed hours lies; with its margin it fills width x height. */
export function pillow(width: number, height: number): Svg {
  const [left, top, right, bottom] = [MARGIN, MARGIN, width - MARGIN, height - MARGIN];
  const shape = outline(left, top, right, bottom);
  return (
    `<g opacity=".3">${at(3, 8, 1, fill(shape, INK))}</g>` +
    at(left + 1, top + 1, 1, tassel, 215) +
    at(right - 1, top + 1, 1, tassel, -35) +
    at(left + 1, bottom - 1, 1, tassel, 145) +
    at(right - 1, bottom - 1, 1, tassel, 35) +
    felt(shape, OAT, { shade: 12 }) +
    stitch(outline(left + 14, top + 11, right - 14, bottom - 11), SEAM, 2, '7 6')
  );
}

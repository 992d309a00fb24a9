import { type Colour, INK, line } from '../base/colours.ts';
import { cord, felt } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

const WOOD = '#D9A871';
const RIM = '#E9C79A';

/** The thread spool that rolls while something loads, seen from its end, 64 x 68. Its light does not turn with it. */
export const spool = (thread: Colour): Svg =>
  `<g opacity=".16">${fill(ellipse(36, 63, 24, 4), INK)}</g>` +
  felt(ellipse(32, 32, 28), WOOD, { shade: 5 }) +
  felt(ellipse(32, 32, 24), thread, { shade: 4, outline: 2 }) +
  felt(ellipse(32, 32, 13.5), RIM, { shade: 3, outline: 2.4 });

const winding = (radius: number, length: number, dash: string): Svg =>
  `<circle r="${radius}" fill="none" stroke="${INK}" stroke-opacity=".28" stroke-width="1.8" pathLength="${length}" stroke-dasharray="${dash}"/>`;

/** What turns on it: windings, spokes and the hole. */
export const spoolTurning: Svg = at(
  32,
  32,
  1,
  winding(21.5, 126, '9 5') +
    winding(17.5, 108, '12 6') +
    [0, 120, 240].map((turn) => at(0, 0, 1, rule('M0 0V-15', line(WOOD), 4), turn)).join('') +
    fill(ellipse(0, 0, 4), INK),
);

/** The thread it leaves behind, 72 x 12. */
export const spoolThread = (thread: Colour): Svg => {
  const path = 'M68 5C48 7 38 5 28 8C16 11 12 3 3 6';
  return cord(path, thread, 2.8, 5);
};

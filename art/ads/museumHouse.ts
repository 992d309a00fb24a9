import { BLUE, type Colour, dark, GOLD, LEAF, PLUM, TEAL } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, rule, type Svg } from '../base/svg.ts';
import { BARK, RED } from '../scenes/materials.ts';
import { moon } from '../scenes/props/moon.ts';

const STONE: Colour = '#F6E3BE';
const STEP: Colour = '#DCC49A';

/** Where its round window is, seen from the middle of the doorstep. */
export const WINDOW = { y: -424, size: 1.1 };

/** A column of wound thread. */
const column = (colour: Colour): Svg => {
  const windings = Array.from({ length: 26 }, (_, i) => `M-40 ${i * 11 - 296}L40 ${i * 11 - 290}`).join('');
  return (
    felt('M-34 -300H34V-10H-34Z', colour, { inside: rule(windings, dark(colour, 0.22), 2.6) }) +
    felt('M-48 -322H48V-296H-48ZM-48 -14H48V8H-48Z', '#E0B184', { shade: 4 })
  );
};

const COLUMNS: [x: number, colour: Colour][] = [
  [-236, RED],
  [-124, TEAL],
  [124, BLUE],
  [236, LEAF],
];

/** The Button Museum, 760 wide and 600 high. Its window is a button, which may be missing. */
export const museumHouse = (isWhole = true): Svg =>
  felt('M-300 -340H300V0H-300Z', STONE, { shade: 12, outline: 3.6 }) +
  felt('M-42 0V-170C-42 -228 42 -228 42 -170V0Z', BARK, { shade: 7 }) +
  stitch('M-28 -6V-166C-28 -206 28 -206 28 -166V-6', '#E9C79A', 3, '10 8') +
  felt('M-340 -336L0 -548L340 -336Z', PLUM, { shade: 14, outline: 3.6 }) +
  stitch('M-292 -354L0 -532L292 -354Z', '#E3CDEF', 3.4, '12 10') +
  (isWhole
    ? at(0, WINDOW.y, WINDOW.size, moon(GOLD))
    : felt('M-62 -424a62 62 0 1 0 124 0a62 62 0 1 0 -124 0Z', dark(PLUM, 0.5), { shade: 6 })) +
  COLUMNS.map(([x, colour]) => at(x, 0, 1, column(colour))).join('') +
  felt('M-350 0H350V26H-350ZM-380 26H380V54H-380Z', STEP, { shade: 5 });

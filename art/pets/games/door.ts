import { type Colour, dark, GOLD, INK, line, mix, OAT, PLUM } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../../base/svg.ts';

/** A doorway is 105 x 144, its sill at the bottom; the hinge is on the left. */
export const DOORWAY = 'M0 144V40C0 12 22 0 52 0C82 0 105 12 105 40V144Z';
/** Room for an open leaf beside the doorway, and around it. */
export const LEAF = { width: 140, height: 172, left: 32, top: 16 };

export const LEAVES: Colour[] = ['#E4573D', GOLD, '#3F9BA6', PLUM];

/** From shut to wide open: how wide the leaf is seen, and how far its outer edge sinks. */
const SWING: [width: number, slope: number][] = [
  [1, 0],
  [0.64, 0.1],
  [0.22, 0.14],
  [-0.24, 0.07],
];

const front = (colour: Colour, isShut: boolean): Svg =>
  felt(DOORWAY, colour, { shade: 7 }) +
  stitch('M9 138V42C9 20 26 9 52 9C78 9 96 20 96 42V138', '#FFF7DD', 2.2, '7 5') +
  felt('M26 48C26 34 36 30 52 30C68 30 78 34 78 48V66H26Z', mix(colour, '#FFF3DC', 0.62), { shade: 3, outline: 2.6 }) +
  rule('M52 30V66', line(colour), 2.6) +
  felt(ellipse(84, 92, 7.5), isShut ? OAT : GOLD, { shade: 2, outline: 2.4 }) +
  fill(ellipse(82, 92, 1.3) + ellipse(86, 92, 1.3), INK);

const back = (colour: Colour): Svg =>
  felt(DOORWAY, dark(colour, 0.16), { shade: 7, outline: 4, rim: 0 }) +
  stitch('M20 134V44C20 28 34 18 52 18C70 18 84 28 84 44V134', '#FFF7DD', 5, '9 8');

/** The leaf alone, in its doorway at 0, 0. */
export const leaf = (colour: Colour, frame: number): Svg => {
  const [width, slope] = SWING[frame]!;
  const art = width < 0 ? back(colour) : front(colour, frame === 0);
  return `<g transform="matrix(${width} ${slope} 0 1 0 0)">${art}</g>`;
};

/** The four frames side by side. */
export const leafSheet = (colour: Colour): Svg =>
  SWING.map((_frame, i) => at(i * LEAF.width + LEAF.left, LEAF.top, 1, leaf(colour, i))).join('');

/** The frame around a doorway; whoever stands in it is drawn by the page. */
export const doorFrame: Svg =
  `<path d="${DOORWAY}" fill="${line('#C98F56')}" stroke="${line('#C98F56')}" stroke-width="17" stroke-linejoin="round"/>` +
  `<path d="${DOORWAY}" fill="#E9C79A" stroke="#E9C79A" stroke-width="11" stroke-linejoin="round"/>` +
  felt(DOORWAY, '#FBE9C8', {
    shade: 0,
    outline: 2.6,
    outlineColour: line('#C98F56'),
    inside: fill('M0 122H105V144H0Z', '#E5C490'),
  });

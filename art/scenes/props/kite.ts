import { type Colour, INK, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { fill, type Svg } from '../../base/svg.ts';
import { THREAD } from '../materials.ts';

/** A bow on the kite's tail. */
const bow = (x: number, y: number, colour: Colour): Svg =>
  `<path d="M${x} ${y}l-10 -6v12ZM${x} ${y}l10 -6v12Z" fill="${colour}" stroke="${line(colour)}" stroke-width="2" stroke-linejoin="round"/>`;

/** A kite of two cloths with three bows on its tail; 0, 0 is where its sticks cross, 8 below its middle. */
export const kite = (colour: Colour, second: Colour): Svg =>
  `<path d="M0 54C-14 78 18 96 0 124C-14 146 10 160 2 178" fill="none" stroke="${INK}" stroke-width="2.4" opacity=".7"/>` +
  bow(6, 84, second) +
  bow(-4, 116, second) +
  bow(6, 150, second) +
  felt('M0 -50L38 -8L0 54L-38 -8Z', colour, {
    shade: 6,
    inside: fill('M0 -60L50 -8H0ZM0 60L-50 -8H0Z', second),
  }) +
  stitch('M0 -50V54M-38 -8H38', THREAD, 2.4);

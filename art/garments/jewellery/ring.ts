import { type Colour, GOLD } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import { type Design, knob, sprite } from '../garment.ts';

const band = (stone: Colour) => rule('M-4 19.5Q-1.5 21 1 19.5', GOLD, 5) + knob(-1.5, 20, 5, stone);

/** A ring with a button for a stone, one on each hand. */
export const ring: Design = (_cut, { main, second }) => [sprite(160, band(main)), sprite(30, band(second))];

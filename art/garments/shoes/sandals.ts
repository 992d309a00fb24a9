/*
 * Makes its sprites without `pair`, since there is no closed upper: the outline shape goes round
 * the sole alone, and the foot shows between the straps.
 */
import { type Colour, line } from '../../base/colours.ts';
import { cord } from '../../base/felt.ts';
import { type Design, knob, sprite } from '../garment.ts';
import { BRASS } from '../tailor/cloth.ts';
import { sole, soleEdge } from './pair.ts';

/** Straps over bare feet. */
export const sandals: Design = ({ ankle }, { main, second, thread }) => {
  // Keeps the cord's two widths 4.5 apart: 5 goes with 9.5.
  const strap = (path: string, width: number, colour: Colour) => cord(path, colour, width, width + 4.5);
  const edge = line(second);
  const outline = `<path d="${soleEdge(ankle, 7)}" fill="${edge}" stroke="${edge}" stroke-width="6" stroke-linejoin="round"/>`;
  const straps =
    strap('M-12 8Q2 12 13 4', 5, main) +
    strap(`M12 5Q19 12 20 ${ankle - 7}`, 6, main) +
    strap(`M4 ${ankle - 6}Q12 8 29 ${ankle - 7}`, 6, thread) +
    strap(`M-13 8V${ankle - 7}`, 5, main) +
    knob(-4, 10, 3, BRASS) +
    sole(ankle, second, 7);
  // As in `pair`, the outline takes the negative id and the drawing the positive one.
  return [40, 110].flatMap((id) => [sprite(-id, outline), sprite(id, straps)]);
};

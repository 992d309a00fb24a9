import { type Colour, dark, INK, line } from '../base/colours.ts';
import { dice } from '../base/dice.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';

const COLOURS = ['#E4573D', '#F2B138', '#7FD6C8', '#FFF3DC', '#C9A0DC', '#8FBF6A'];

/** A small button, and an end of thread. */
export const button = (colour: Colour): Svg =>
  fill(ellipse(0, 0, 10.5), line(colour)) +
  fill(ellipse(0, 0, 9), colour) +
  rule(ellipse(0, 0, 6.5), dark(colour, 0.22), 1.6) +
  fill(ellipse(-2.4, 0, 1.5) + ellipse(2.4, 0, 1.5), INK);

export const snippet = (colour: Colour): Svg => rule('M-10 0Q-4 -10 0 0T10 0', colour, 4.2);

/** Buttons and ends of thread that rain on a celebration: one in each cell, none cut by an edge, so the picture may repeat. */
export function confetti(columns: number, rows: number, cell: number): Svg {
  const roll = dice(11);
  const within = (index: number) => Math.round((index + 0.5 + (roll() - 0.5) * 0.7) * cell);
  return Array.from({ length: columns * rows }, (_, i) => {
    const piece = (i % 3 ? snippet : button)(COLOURS[Math.floor(roll() * COLOURS.length)]!);
    const size = +(0.7 + roll() * 0.5).toFixed(2);
    return at(within(i % columns), within(Math.floor(i / columns)), size, piece, Math.round(roll() * 360));
  }).join('');
}

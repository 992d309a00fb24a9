import { rule } from '../../base/svg.ts';
import { type Design, sprite } from '../garment.ts';

/** Stripes in the colours of a team on both cheeks. */
export const fanStripes: Design = (_cut, { main, second, thread }) => {
  const stripe = (i: number) =>
    `M${-70 + i * 4} ${-34 + i * 7}L-42 ${-27 + i * 7}M56 ${-27 + i * 7}L${84 - i * 4} ${-34 + i * 7}`;
  return [sprite(100, [main, second, thread].map((colour, i) => rule(stripe(i), colour, 6.6)).join(''))];
};

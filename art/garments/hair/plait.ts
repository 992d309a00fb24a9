/*
 * Turns a list of links into one piece of SVG for the hairstyles that wear a plait. The tuft comes
 * first, then the links from last to first, so that an upper link overlaps the one below, and the
 * band last.
 */
import { type Colour } from '../../base/colours.ts';
import { felt } from '../../base/felt.ts';
import { type Svg } from '../../base/svg.ts';
import { band } from './locks.ts';

type Link = [x: number, y: number, halfWidth: number];

const link = ([x, y, half]: Link, colour: Colour) =>
  felt(
    `M${x - half} ${y - 10}C${x - half - 4} ${y + 12} ${x - 4} ${y + 20} ${x} ${y + 20}C${x + 6} ${y + 18} ${x + half + 4} ${y + 10} ${x + half} ${y - 10}C${x + 8} ${y - 20} ${x - 8} ${y - 20} ${x - half} ${y - 10}Z`,
    colour,
    { shade: 6 },
  );

/** A plait of plump links from top to bottom, with a band and a tuft at its end. */
export function plait(links: Link[], colour: Colour, tie: Colour): Svg {
  // Tuft and band hang from the last link, so the list must run from top to bottom. An empty list
  // puts them at the origin.
  const [x, y, half] = links.at(-1) ?? [0, 0, 0];
  const tuft = felt(
    `M${x - half * 0.6} ${y + 20}C${x - half} ${y + 36} ${x - 4} ${y + 44} ${x} ${y + 48}C${x + 5} ${y + 42} ${x + half} ${y + 34} ${x + half * 0.6} ${y + 20}Z`,
    colour,
    { shade: 5 },
  );
  // Covers the seam at y + 20 where link and tuft meet.
  const knot = band(`M${x - half * 0.7} ${y + 19}H${x + half * 0.7}`, tie, 13);
  return (
    tuft +
    links
      .map((one) => link(one, colour))
      .toReversed()
      .join('') +
    knot
  );
}

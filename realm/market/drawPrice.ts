import { RNG } from '../../contract/RNG.ts';
import type { Price } from '../accounts/purse.ts';

/** Of so many designs one is paid in sapphires. */
const SAPPHIRES_EVERY = 9;
const MOST_SAPPHIRES = 4;

/** The price of a design, always the same: between these diamonds, in fives, or some sapphires. */
export function drawPrice(design: number, [least, most]: readonly [least: number, most: number]): Required<Price> {
  const draws = new RNG(design);
  draws.nextInt(); // neighbouring seeds begin with neighbouring numbers
  draws.nextInt();
  if (draws.nextRange(0, SAPPHIRES_EVERY) === 0) {
    return { diamonds: 0, sapphires: draws.nextRange(1, MOST_SAPPHIRES + 1) };
  }
  return { diamonds: 5 * draws.nextRange(least / 5, most / 5 + 1), sapphires: 0 };
}

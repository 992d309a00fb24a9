/*
 * Draws small tableware that the table designs place on their tops.
 */
import type { Colour } from '../../base/colours.ts';
import { rod } from '../joinery/felt.ts';
import { spot } from '../joinery/space.ts';
import { drum } from '../joinery/turnery.ts';

/** Small things that stand on tables. */
export const cup = (x: number, y: number, z: number, colour: Colour) => {
  // z is the height of the surface below the cup. The handle is painted first, so the drum hides
  // where it joins.
  const [a, b] = spot(x, y, z);
  return (
    rod(`M${a + 7} ${b - 9}q8 0 0 7`, colour, 1.5) +
    drum(x, y, 0.13, z, z + 0.26, colour, { thread: false, lid: '#8A5535', shade: 3 })
  );
};

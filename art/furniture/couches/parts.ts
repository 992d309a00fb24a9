/*
 * Sets three legs 0.2 in from the corners, with none at the far left.
 */
import { leg } from '../joinery/boxes.ts';

export const feet = (width: number, depth: number) =>
  leg(width - 0.2, 0.2, 0.3) + leg(0.2, depth - 0.2, 0.3) + leg(width - 0.2, depth - 0.2, 0.3);

/*
 * Prints slanting stripes; the corner triangle and the band continue each other across the tile's
 * edges.
 */
import { fill } from '../base/svg.ts';
import { pale, printed } from './pattern.ts';

const PEACH = '#F3C0A8';

export const stripes = printed(PEACH, 23, 23, fill('M0 0H11.5L0 11.5ZM23 0V11.5L11.5 23H0Z', pale(PEACH)));

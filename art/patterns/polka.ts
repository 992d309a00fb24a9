/*
 * Prints two dots at a quarter and three quarters of both sides, which keeps their spacing even
 * across the edges.
 */
import { ellipse, fill } from '../base/svg.ts';
import { pale, printed } from './pattern.ts';

const LAGOON = '#8CCBC6';

export const polka = printed(LAGOON, 14, 14, fill(ellipse(3.5, 3.5, 2.4) + ellipse(10.5, 10.5, 2.4), pale(LAGOON)));

/*
 * Scatters the shared star path at 0.8 of its size.
 */
import { fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';
import { STAR } from './star.ts';

export const stars = scattered('#8E9FD6', 50, fill(STAR, '#F5DE9C'), 0.8);

/*
 * Scatters a crescent with a star, shrunk to 0.32, set into its open side.
 */
import { at, fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';
import { STAR } from './star.ts';

const moon = fill('M4 -10C-8 -9 -11 5 -2 10C3 12 8 9 9 6C0 7 -4 -4 4 -10Z', '#F2D38A');

export const moons = scattered('#6F6AA8', 50, moon + at(7, -2, 0.32, fill(STAR, '#FFF3DC')));

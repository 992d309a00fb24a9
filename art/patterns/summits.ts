/*
 * Scatters two joined peaks; the snow starts at the tip of the higher one, -4 -8.
 */
import { fill } from '../base/svg.ts';
import { pale, scattered } from './pattern.ts';

const SPRUCE = '#5FA9A2';
const summit = fill('M-13 9L-4 -8L1 1L5 -4L13 9Z', pale(SPRUCE)) + fill('M-4 -8L-7 -2L-4 -3L-1 -2Z', '#FFF3DC');

export const summits = scattered(SPRUCE, 50, summit, 0.78);

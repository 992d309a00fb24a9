/*
 * Repeats one flash of lightning in straight rows.
 */
import { fill } from '../base/svg.ts';
import { inRows } from './pattern.ts';

export const thunder = inRows('#7F93C9', 24, fill('M3 -12L-8 2H-1L-4 12L8 -3H1Z', '#F7D27E'), 0.78);

/*
 * Scatters a pencil that is drawn upright, tip down, and then turned; one dark path colours both
 * its upper end and its lead.
 */
import { dark } from '../base/colours.ts';
import { at, fill } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const FERN = '#CBE0C0';
const pencil =
  fill('M-3.5 -12H3.5V5H-3.5Z', '#E08A50') +
  fill('M-3.5 5H3.5L0 12Z', '#FBE3B8') +
  fill('M-3.5 -12H3.5V-8.5H-3.5ZM-1 10H1L0 12Z', dark(FERN, 0.42));

export const pencils = scattered(FERN, 50, at(0, 0, 1, pencil, 40));

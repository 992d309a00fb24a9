/*
 * Scatters two joined notes; stems and heads share one cream, so they read as one piece.
 */
import { ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const CREAM = '#FFF0DC';
const notes =
  rule('M-4 7V-7L7 -10V4', CREAM, 2.4) + fill(ellipse(-6.5, 7.5, 3.8, 3) + ellipse(4.5, 4.5, 3.8, 3), CREAM);

export const music = scattered('#F0A78E', 50, notes, 0.84);

import { line, TEAL } from '../base/colours.ts';
import { rule } from '../base/svg.ts';

const ARROWS = 'M52 26A22 22 0 0 0 12 24M12 38A22 22 0 0 0 52 40M53 12V27H38M11 52V37H26';

/** Something goes, and something else comes. */
export const swap = rule(ARROWS, line(TEAL), 12) + rule(ARROWS, TEAL, 6.5);

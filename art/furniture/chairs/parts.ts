/**
 * A closed heart as SVG path data, symmetrical about x 0.
 */
export const HEART_HOLE = 'M0 9C-16 -2 -11 -13 -5 -12Q-1 -11 0 -7Q1 -11 5 -12C11 -13 16 -2 0 9Z';

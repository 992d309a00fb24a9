/*
 * Draws feet, a dented dome, a rim over its lower edge, and the face.
 */
import { felt } from '../base/felt.ts';
import { ellipse, fill, type Svg } from '../base/svg.ts';
import { eyes, feet, smile } from './parts.ts';

const SILVER = '#B9C2D8';
const DOME = 'M-31 26C-30 -14 -24 -44 0 -44C24 -44 30 -14 31 26Z';
/**
 * Rows as a height and its x values. They are flattened into 3 + 4 = 7 circles in one path, above
 * the eyes at y -7.
 */
const DENTS = [
  [-34, [-9, 0, 9]],
  [-25, [-14, -5, 5, 14]],
] as const;

/** A thimble who guards the others' fingers. */
export const thimble: Svg =
  feet(39, '#C8473A') +
  felt(DOME, SILVER, {
    inside: fill(DENTS.flatMap(([y, row]) => row.map((x) => ellipse(x, y, 2.4))).join(''), '#7F89A6'),
  }) +
  felt('M-34 20H34C40 20 40 34 34 34H-34C-40 34 -40 20 -34 20Z', SILVER, { shade: 4 }) +
  eyes(0, -7, 24) +
  smile(0, 7, SILVER);

/*
 * Crosses upright and level bands that let the ground through, so the squares where they overlap
 * come out darker.
 */
import { fill } from '../base/svg.ts';
import { tile } from './pattern.ts';

const threads = (path: string) => `<g opacity=".42">${fill(path, '#DE7F7C')}</g>`;

export const gingham = tile(
  '#FBE4DC',
  50,
  50,
  threads('M0 0H12.5V50H0ZM25 0H37.5V50H25Z') + threads('M0 0H50V12.5H0ZM0 25H50V37.5H0Z'),
);

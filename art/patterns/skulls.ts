/*
 * Scatters a skull with a bow sewn on its upper right, drawn last so that it lies over the bone.
 */
import { dark } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const LILAC = '#B9B4DC';
const shade = dark(LILAC, 0.42);
const skull =
  fill('M0 -14C10 -14 15 -7 14 0C14 5 10 6 9 8V13H-9V8C-10 6 -14 5 -14 0C-15 -7 -10 -14 0 -14Z', '#F3EFFA') +
  fill(ellipse(-5.5, -1, 3.6) + ellipse(5.5, -1, 3.6), shade) +
  rule('M-4 7Q0 10 4 7', shade, 1.8);
/**
 * The knot's ellipse is part of the same path as the two loops, so one fill colours all three.
 */
const bow = fill(`M7 -15L16 -20V-9ZM7 -15L-1 -20V-10Z${ellipse(7, -15, 2.6)}`, '#E88A9A');

export const skulls = scattered(LILAC, 95, skull + bow, 1.12);

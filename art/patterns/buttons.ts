/*
 * Scatters a round button: the disc first, then a ring inside its edge, then four holes joined
 * into one path and filled at once.
 */
import { dark } from '../base/colours.ts';
import { ellipse, fill, rule } from '../base/svg.ts';
import { scattered } from './pattern.ts';

const RAIN = '#BFD0EA';
const shade = dark(RAIN, 0.42);
const holes = ellipse(-2.5, -2.5, 1.3) + ellipse(2.5, -2.5, 1.3) + ellipse(-2.5, 2.5, 1.3) + ellipse(2.5, 2.5, 1.3);
const button = fill(ellipse(0, 0, 10), '#F7EFE0') + rule(ellipse(0, 0, 7.2), shade, 1.2) + fill(holes, shade);

export const buttons = scattered(RAIN, 50, button, 0.78);

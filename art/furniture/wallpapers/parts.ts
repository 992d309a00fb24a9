/*
 * Draws the skirting shared by several wallpapers.
 */
import { type Colour, dark, light } from '../../base/colours.ts';
import { seam, stroke } from '../joinery/felt.ts';
import { rectangle } from '../joinery/flat.ts';

/**
 * `y` is the floor line; the board takes up the 13 units above it.
 */
export const skirting = (width: number, y: number, colour: Colour) =>
  rectangle(0, y - 13, width, 13, colour) +
  stroke(`M-2 ${y - 13}H${width + 2}`, dark(colour, 0.22), 1.6) +
  seam(`M0 ${y - 7}H${width}`, light(colour, 0.6));

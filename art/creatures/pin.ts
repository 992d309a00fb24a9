/*
 * Stacks feet, needles, body, seams, leaves and face in that order, so that the body hides where
 * the feet and needles begin.
 */
import { type Colour, dark, GOLD } from '../base/colours.ts';
import { cord, felt, stitch } from '../base/felt.ts';
import { ellipse, type Svg } from '../base/svg.ts';
import { eyes, feet, smile } from './parts.ts';

const CLOTH = '#C8473A';
const TOMATO = 'M-40 6C-42 -20 -22 -30 0 -26C22 -30 42 -20 40 6C38 28 20 36 0 36C-20 36 -38 28 -40 6Z';
/**
 * Drawn after the two seams, which both start at 0, -26, so the leaves cover the place where they
 * part.
 */
const LEAVES = 'M0 -24C-8 -34 -24 -30 -24 -20C-12 -22 -8 -14 0 -14C8 -14 12 -22 24 -20C24 -30 8 -34 0 -24Z';

/**
 * The shaft runs from x, y to the head at toX, toY. The first point must lie inside the body, or
 * its bare end would show.
 */
const needle = (x: number, y: number, toX: number, toY: number, head: Colour): Svg =>
  cord(`M${x} ${y}L${toX} ${toY}`, '#C9CFDD', 2.4, 5) + felt(ellipse(toX, toY, 6.5), head, { shade: 2, outline: 2 });

/** A tomato pincushion with two pins for feelers. */
export const pin: Svg =
  feet(38, '#8D4A2C') +
  needle(-20, -22, -31, -44, GOLD) +
  needle(22, -22, 34, -42, '#3F9BA6') +
  felt(TOMATO, CLOTH) +
  stitch('M0 -26C-14 -8 -16 18 -8 36M0 -26C14 -8 16 18 8 36', dark(CLOTH, 0.35), 2.4, '5 4') +
  felt(LEAVES, '#5B8C4A', { shade: 3, outline: 2.4 }) +
  eyes(0, 4, 27) +
  smile(0, 17, CLOTH);

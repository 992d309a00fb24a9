/*
 * Draws the thread block between two wooden discs, with feet and loose end behind it.
 */
import { dark } from '../base/colours.ts';
import { cord, felt } from '../base/felt.ts';
import { rule, type Svg } from '../base/svg.ts';
import { eyes, feet, smile } from './parts.ts';

const THREAD = '#3F9BA6';
const WOOD = '#D9A871';
/**
 * y is the upper edge of a disc 16 high. The discs cover -36 to -20 and 24 to 40, so the block
 * from -22 to 26 tucks 2 under both.
 */
const disc = (y: number) => `M-32 ${y}H32C38 ${y} 38 ${y + 16} 32 ${y + 16}H-32C-38 ${y + 16} -38 ${y} -32 ${y}Z`;
/**
 * Starts at 22, 12 inside the block, which hides that end.
 */
const LOOSE_END = 'M22 12C44 8 38 -12 50 -16';

/** A thread spool that waves with its loose end. */
export const spool: Svg =
  feet(42, WOOD) +
  cord(LOOSE_END, THREAD, 3, 6) +
  felt('M-24 -22H24V26H-24Z', THREAD, {
    shade: 6,
    inside: rule('M-30 -16L30 -12M-30 -8L30 -4M-30 0L30 4M-30 8L30 12M-30 16L30 20', dark(THREAD, 0.3), 2.2),
  }) +
  felt(disc(-36), WOOD, { shade: 4 }) +
  felt(disc(24), WOOD, { shade: 4 }) +
  eyes(0, -4, 21) +
  smile(0, 9, THREAD);

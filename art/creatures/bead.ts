/*
 * Draws the bead in layers, of which later ones cover earlier ones: string, small beads, large
 * bead, then the face.
 */
import { light, PLUM } from '../base/colours.ts';
import { felt } from '../base/felt.ts';
import { ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { eyes, smile } from './parts.ts';

const GLASS = '#3FA7A0';
/**
 * Two separate pieces. Their inner ends at x -30 and 30 lie within the large bead, which is 34
 * wide to each side and hides them.
 */
const STRING = 'M-50 -6C-44 -18 -38 -10 -30 -6M30 -6C38 -2 44 -14 50 -22';

/** A glass bead on its string, with a small bead on either side. */
export const bead: Svg =
  rule(STRING, '#8D4A2C', 3.4) +
  felt(ellipse(-39, -10, 8.5), PLUM, { shade: 3, outline: 2.4 }) +
  felt(ellipse(40, -11, 8.5), '#F2B138', { shade: 3, outline: 2.4 }) +
  felt(ellipse(0, 2, 34, 36), GLASS, {
    inside:
      fill('M-40 20C-20 30 20 30 40 20V27C20 37 -20 37 -40 27Z', '#FFF3DC') +
      rule('M-24 -10C-21 -20 -14 -26 -6 -28', light(GLASS, 0.75), 5),
  }) +
  eyes(1, -3, 24) +
  smile(1, 11, GLASS);

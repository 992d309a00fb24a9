/*
 * Draws a round rug seen at a slant, from flat ellipses laid over each other.
 */
import { GOLD, INK } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { ellipse, fill, type Svg } from '../base/svg.ts';
import { THREAD } from '../scenes/materials.ts';

/** The round rug on which somebody new stands. */
export const PAD = { width: 300, height: 78 };

/**
 * The shadow comes first and is centred 11 lower than the rug, so it shows below the front edge.
 * The seam runs on the gold, outside the red ring.
 */
export const pad: Svg =
  `<g opacity=".18">${fill(ellipse(150, 45, 149, 30), INK)}</g>` +
  felt(ellipse(150, 34, 147, 30), GOLD, { shade: 6 }) +
  fill(ellipse(150, 33, 114, 21.6), '#E4573D') +
  fill(ellipse(150, 33, 78, 15), '#FFF3DC') +
  stitch(ellipse(150, 33.6, 133, 26), THREAD, 2.4, '8 6');

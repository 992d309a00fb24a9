/*
 * Draws three lands as one path inside the sea; the left one reaches x 0, beyond the sea's edge at
 * 5, so that it meets the rim. The seam curves across them as an equator.
 */
import { piece, seam } from './felts.ts';
import { line } from '../base/colours.ts';
import { ellipse } from '../base/svg.ts';

const LAND = '#7DB35A';

export const globe =
  piece(ellipse(32, 32, 27), '#4E9FC4', {
    shade: 6,
    inside: `<path d="M8 20C18 8 30 10 30 20C30 28 20 26 20 34C20 42 8 42 0 34ZM36 34C44 28 56 32 60 40C54 54 44 58 38 52C32 46 30 40 36 34ZM42 8C50 8 56 14 58 22C50 24 42 18 42 8Z" fill="${LAND}" stroke="${line(LAND)}" stroke-width="2"/>`,
  }) + seam('M10 32Q32 42 54 32');

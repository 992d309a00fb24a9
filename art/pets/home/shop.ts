/*
 * Paints the inside of a shop as one SVG string, built once when the module loads. Pieces are
 * joined in paint order, so the wall comes before its stripes, the floor before its boards, and
 * the hoop comes last, in front of both. The hoop is also exported as a function of its cloth
 * colour, for use elsewhere.
 */
import { type Colour, INK, light, line } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../../base/svg.ts';
import { bunting } from '../../scenes/props/bunting.ts';
import { THREAD } from '../parts/pieces.ts';
import { HOME } from './garden.ts';

const WALL = '#F6CDB2';
const FLOOR = '#D9A06A';
const SKIRTING = '#FFF3DC';

/**
 * The box the hoop is drawn in: its rim runs from 10 to 350 across and from 30 to 370 down.
 */
export const RING = { width: 360, height: 380 };

/** An embroidery hoop, before which a baby waits to be taken home. */
export const ring = (cloth: Colour): Svg =>
  `<circle cx="184" cy="209" r="172" fill="${INK}" opacity=".16"/>` +
  felt('M166 6H194V36H166Z', '#C9CFDD', { shade: 3 }) +
  felt(ellipse(180, 200, 170), '#D9A871', { shade: 8, outline: 4 }) +
  felt(ellipse(180, 200, 152), { main: cloth, second: light(cloth, 0.4), weave: 'dots' }, { shade: 10 }) +
  stitch(ellipse(180, 200, 140), THREAD, 3, '9 7');

/**
 * Stripes 31.4 wide repeat at twice that width: the second runs from 62.8 to 94.2, and ten repeats
 * fill 628.
 */
const stripes = Array.from({ length: 10 }, (_stripe, i) => `M${i * 62.8} 0h31.4V500H${i * 62.8}Z`).join('');

/** A shop with striped walls, and a hoop as high as all babies need. */
export const shop: Svg =
  fill(`M0 0H${HOME.width}V${HOME.height}H0Z`, WALL) +
  fill(stripes, '#F9DAC4') +
  bunting([-8, 84, 636, 84]) +
  fill(`M0 500H${HOME.width}V${HOME.height}H0Z`, FLOOR) +
  `<g opacity=".4">${rule('M0 546H628M0 590H628', line(FLOOR), 1.6)}</g>` +
  fill(`M0 486H${HOME.width}V500H0Z`, SKIRTING) +
  rule('M0 500H628', line(FLOOR), 4) +
  at(134, 208, 1, ring('#BFE3D8'));

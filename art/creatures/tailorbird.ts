/*
 * Draws the bird upwards from 0, 0 between its feet, so most y values are negative. Tail, crest,
 * body, beak, eye and scarf form the flying bird. The standing one wraps that same drawing, with
 * shadow and legs behind it and the wing in front, so a change to the shared part shows in both.
 */
import { dark, GOLD, INK, line, OAT } from '../base/colours.ts';
import { cord, felt, stitch } from '../base/felt.ts';
import { ellipse, fill, rule, type Svg } from '../base/svg.ts';

const FEATHERS = '#2E8C8A';
const CAP = '#E4573D';
const METAL = '#C9CFDD';
const BODY = 'M-66 -70C-74 -150 -40 -204 14 -204C66 -204 84 -160 76 -110C70 -50 44 -12 4 -12C-36 -12 -62 -34 -66 -70Z';
const WING = 'M-62 -96C-30 -120 4 -96 2 -62C-10 -38 -52 -36 -74 -44C-74 -64 -70 -84 -62 -96Z';
/**
 * The legs start at y -18, above the body's lower edge near -12. They are drawn before the body,
 * which hides their tops.
 */
const FEET = 'M-14 -18L-18 0M-18 0l-10 2M-18 0l8 3M18 -18L20 0M20 0l-9 3M20 0l10 2';
const SCARF = 'M-44 -118C-10 -92 40 -92 76 -112';
/**
 * Begins at 112, -142, within the needle's eye that the beak draws from x 106 to 120.
 */
const THREAD = 'M112 -142C130 -110 96 -96 110 -72C120 -56 138 -66 132 -78';

const eye =
  fill(ellipse(36, -156, 13, 15.3), '#1D1730') +
  `<g opacity=".7">${fill(ellipse(36, -149.5, 8, 5.5), '#7A5A8A')}</g>` +
  fill(ellipse(31.8, -161.5, 4.7), '#FFFFFF') +
  rule('M14 -178q14 -8 28 -2', line(FEATHERS), 4);

const beak =
  `<path d="M70 -152L138 -140L70 -134Z" fill="${METAL}" stroke="${line('#9AA0B5')}" stroke-width="3.4" stroke-linejoin="round"/>` +
  rule('M106 -142h14', '#5D6480', 3.4) +
  rule(THREAD, CAP, 3.6);

/**
 * One path serves twice: as a wide gold band, and as dashes 2 long with gaps of 8, which give a
 * mark every 10 units.
 */
const tapeScarf =
  cord(SCARF, GOLD, 15, 21) +
  `<path d="${SCARF}" fill="none" stroke="${INK}" stroke-width="7" stroke-dasharray="2 8"/>` +
  felt('M24 -100L20 -56L38 -54L40 -100Z', GOLD, { shade: 4 }) +
  rule('M24 -90h8M23 -80h5M23 -70h8', INK);

/** Without feet and shadow, and with its wings away. */
export const tailorbirdInTheAir: Svg =
  felt('M-60 -70C-110 -80 -128 -110 -134 -134C-104 -132 -70 -124 -50 -104Z', dark(FEATHERS, 0.2), { shade: 6 }) +
  stitch('M-118 -122C-96 -112 -74 -96 -62 -84', OAT, 2.4) +
  felt('M-4 -204C-12 -224 4 -236 12 -232C10 -222 14 -216 18 -206Z', CAP, { shade: 3 }) +
  felt(BODY, FEATHERS, {
    shade: 12,
    inside:
      fill('M20 -120C60 -130 90 -110 80 -60C60 0 0 0 -14 -30C-20 -70 -10 -110 20 -120Z', '#FFF3DC') +
      fill('M-30 -210C10 -220 60 -210 80 -180L70 -168C40 -190 0 -190 -40 -170Z', CAP),
  }) +
  beak +
  eye +
  tapeScarf;

/** The tailorbird: a needle for a beak, a measuring tape for a scarf. It stands on 0, 0, 232 high, and looks right. */
export const tailorbird: Svg =
  `<ellipse cx="0" cy="2" rx="56" ry="11" fill="${INK}" opacity=".14"/>` +
  rule(FEET, '#C8703A', 7) +
  tailorbirdInTheAir +
  felt(WING, dark(FEATHERS, 0.14), { shade: 7 }) +
  stitch('M-54 -84C-30 -100 -10 -84 -10 -64M-60 -66C-44 -76 -28 -70 -24 -56', '#BFE3D8', 2.6);

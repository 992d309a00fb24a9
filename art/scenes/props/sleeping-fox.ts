/*
 * Builds the picture of a sleeping fox once, when the module loads, from shapes laid over one
 * another. The ear goes into the head and the head into the whole, so each constant must be
 * declared before the one that uses it.
 */
import { dark, INK, light, OAT } from '../../base/colours.ts';
import { felt, stitch } from '../../base/felt.ts';
import { at, ellipse, fill, mirrored, rule, type Svg } from '../../base/svg.ts';
import { LAMPLIGHT } from '../materials.ts';

const FUR = '#C8663E';
const BACK = 'M-70 -10C-70 -66 -30 -92 16 -90C66 -88 96 -54 90 -20C84 4 -60 8 -70 -10Z';
const TAIL = 'M90 -34C106 2 50 14 6 8C-14 4 -16 -14 0 -18C34 -18 62 -24 74 -48Z';
const TAIL_TIP = 'M22 9C-14 10 -18 -14 0 -18C8 -18 14 -18 20 -18.5C14 -10 16 0 22 9Z';
const HEAD = 'M-54 -36C-54 -62 -30 -78 0 -78C30 -78 54 -62 54 -36C54 -14 28 0 0 0C-28 0 -54 -14 -54 -36Z';
const MUZZLE = 'M-46 -22C-38 -34 -20 -36 0 -28C20 -36 38 -34 46 -22C38 -6 18 -1 0 -1C-18 -1 -38 -6 -46 -22Z';
const Z = 'M0 0H10L0 12H10';

const ear =
  felt('M14 -66C16 -92 26 -106 36 -108C46 -98 50 -78 48 -56Z', FUR, { shade: 4 }) +
  fill('M24 -70C26 -84 31 -92 35 -95C40 -88 42 -76 41 -64Z', '#5B2D2A');

/**
 * Drawn around x = 0 so that one ear can be mirrored for the other. The fur comes after both ears
 * and hides their lower ends.
 */
const head =
  ear +
  mirrored(ear) +
  felt(HEAD, FUR, { shade: 8 }) +
  felt(MUZZLE, OAT, { shade: 3, outline: 0 }) +
  fill(ellipse(0, -24, 7, 5), INK) +
  rule('M-33 -42q9 8.5 18 0M15 -42q9 8.5 18 0', INK, 4);

/** The fox asleep, curled up on 0, 0, with its breath above it. */
export const sleepingFox: Svg =
  `<ellipse cx="4" cy="2" rx="96" ry="12" fill="${INK}" opacity=".25"/>` +
  felt(BACK, FUR, { shade: 12 }) +
  stitch('M0 -78C40 -80 74 -58 78 -30', light(FUR, 0.5), 2.6, '7 6') +
  felt(TAIL, dark(FUR, 0.08), { shade: 7 }) +
  felt(TAIL_TIP, OAT, { shade: 3 }) +
  at(-46, 0, 1, head) +
  at(-96, -104, 1.35, rule(Z, LAMPLIGHT, 3.2)) +
  at(-74, -138, 1.8, rule(Z, LAMPLIGHT, 3.2)) +
  at(-42, -180, 2.3, rule(Z, LAMPLIGHT, 3.2));

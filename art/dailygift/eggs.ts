import type { Cloth } from '../base/cloths.ts';
import { GOLD, INK, line, LINEN, OAT, POPPY, dark } from '../base/colours.ts';
import { felt, stitch } from '../base/felt.ts';
import { at, ellipse, fill, rule, type Svg } from '../base/svg.ts';
import { lock } from '../icons/lock.ts';
import { STAR } from '../patterns/star.ts';

/** All eggs are drawn on a grid of 64, and stand at its foot. */
const EGG = 'M32 3C46 3 56 24 56 39C56 53 45 61 32 61C19 61 8 53 8 39C8 24 18 3 32 3Z';
const THREAD = '#FFFBF0';

/** Every colour has a cloth of its own, so that a row of days can be read without colours, too. */
const CLOTHS: Record<string, Cloth> = {
  orange: { main: '#EE8A3C', second: '#FFF3DC', weave: 'zigzag' },
  blue: { main: '#3F78B0', second: '#CFE4F4', weave: 'dots' },
  red: { main: '#D9482F', second: '#F7D08A', thread: GOLD, weave: 'sprig' },
  green: { main: '#5B8C4A', second: '#DCEBC8', weave: 'gingham' },
  peach: { main: '#F4B98A', second: '#FFF7E8', weave: 'stripe' },
};

const ground = fill(ellipse(34, 61, 20, 3.5), INK, 0.18);

export const eggs: Record<string, Svg> = Object.fromEntries(
  Object.entries(CLOTHS).map(([name, cloth]) => [
    name,
    ground + felt(EGG, cloth, { shade: 5, outline: 2.4 }) + stitch('M16 20Q32 26 48 20', THREAD, 1.8, '4 3.2'),
  ]),
);

/** Where an egg will be. */
export const noEgg: Svg = fill(EGG, LINEN) + stitch(EGG, line(LINEN), 2, '5 4');

export const spark = (x: number, y: number, size: number): Svg => {
  const path = 'M0 -10L2.6 -2.6L10 0L2.6 2.6L0 10L-2.6 2.6L-10 0L-2.6 -2.6Z';
  return at(x, y, size / 10, fill(path, '#FFF7C8') + rule(path, line(GOLD), 1.8));
};

const band = 'M0 30L8 24L16 30L24 24L32 30L40 24L48 30L56 24L64 30V42L56 36L48 42L40 36L32 42L24 36L16 42L8 36L0 42Z';
export const goldenEgg: Svg =
  ground +
  felt(EGG, GOLD, { shade: 6, outline: 2.4, inside: fill(band, '#FFE08A') }) +
  at(32, 33, 0.78, felt(STAR, OAT, { shade: 3, outline: 2, outlineColour: line(GOLD) })) +
  stitch('M17 20Q32 26 47 20M16 48Q32 54 48 48', THREAD, 1.8, '4 3.2');

/** Of felt as grey as rain, until it is earned. */
const GREY = '#B9B3B5';
export const lockedEgg: Svg =
  ground +
  felt(EGG, GREY, { shade: 6, outline: 2.4, inside: fill(band, '#CFCACB') }) +
  stitch('M17 20Q32 26 47 20', THREAD, 1.8, '4 3.2') +
  at(33, 33, 0.5, lock);

const STRAW = '#D9A871';
const BOWL = 'M-58 -8C-50 -20 50 -20 58 -8C62 16 40 30 0 30C-40 30 -62 16 -58 -8Z';
/** A nest of straw and a red thread, around 0, 0. The egg stands behind its front. */
export const nest: Svg =
  felt(BOWL, STRAW, { shade: 7 }) +
  rule('M-52 -2C-20 12 20 12 52 -2M-50 10C-18 22 18 22 50 8M-36 22C-10 28 14 28 38 20', dark(STRAW, 0.3), 3) +
  rule('M-54 4C-24 18 10 4 54 6M54 6C66 4 62 -8 72 -12', POPPY, 3);

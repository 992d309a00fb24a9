/*
 * Builds one wide picture for each kind of badge, to head and foot the pages of its book. Three
 * are landscapes from the same recipe with their own colours and things; the fourth is a shelf.
 * Both spread things with row(), which adds one step beyond the width so that the right edge isn't
 * left bare: steps of 44 give 17 things, the last at x 704.
 */
import type { Colour } from '../base/colours.ts';
import { stitch } from '../base/felt.ts';
import { at, fill, type Svg } from '../base/svg.ts';
import { spool } from '../creatures/spool.ts';
import { bags } from '../icons/bags.ts';
import { basket } from '../icons/basket.ts';
import { piece, WOOD } from '../icons/felts.ts';
import { hats } from '../icons/hats.ts';
import { kite } from '../icons/kite.ts';
import { moon } from '../icons/moon.ts';
import { plant } from '../icons/plant.ts';
import { star } from '../icons/star.ts';
import { hill } from '../scenes/hill.ts';
import { ridge } from '../scenes/ridge.ts';
import { sky, type SkyColours } from '../scenes/sky.ts';
import type { KindName } from './kinds.ts';

/** The upper part heads a page, the lowest 44 px are its foot. */
export const VIEW = { width: 700, height: 216 };
const { width, height } = VIEW;

/** Things side by side in the part that the tabs leave free. */
const row = (step: number, thing: (x: number, i: number) => Svg): Svg =>
  Array.from({ length: Math.ceil(width / step) + 1 }, (_, i) => thing(i * step, i)).join('');

/**
 * The things come before the hill, which hides whatever reaches below its ridge. The hill runs 10
 * past both sides, so its side edges stay out of the picture.
 */
const land = (colours: SkyColours, cloths: Colour[], things: Svg, seed: number): Svg =>
  sky(width, height, colours, 0.5) +
  things +
  hill(ridge([-10, 84], [170, 72], [430, 90], [710, 76]), cloths, {
    left: -10,
    right: width + 10,
    bottom: height,
    patch: [64, 40],
    seed,
  });

/**
 * The spool is brought to size here, so that the shelf can place all four alike.
 */
const wares = [basket, hats, at(32, 30, 0.62, spool), bags];
/**
 * A 64 grid ware at 1.05 ends near y 81, just behind the board that starts at 80.
 */
const shelf =
  fill(`M0 0H${width}V${height}H0Z`, '#D8C3E6') +
  row(44, (x) => fill(`M${x - 8} 0h16V${height}h-16Z`, '#CBB2DC')) +
  row(98, (x, i) => at(x + 18, 14, 1.05, wares[i % wares.length] ?? basket)) +
  piece(`M-10 80H${width + 10}V${height + 10}H-10Z`, WOOD, { shade: 0 }) +
  stitch(`M0 88H${width}M0 ${height - 8}H${width}`, '#F7D9B4', 2, '8 7');

/**
 * The fourth star is left out because the moon takes its place: 3 * 102 + 18 is 324, and the moon
 * stands at 330.
 */
export const VIEWS: Record<KindName, Svg> = {
  tutorial: land(
    ['#8FD0CB', '#C6E2D2', '#F3F0CF'],
    ['#4E8F6E', '#5B9C6A', '#3F8478', '#6BA55F'],
    row(138, (x, i) => at(x + 28, 8 + (i % 2) * 8, 1.06, plant)),
    4,
  ),
  play: land(
    ['#8FD0CB', '#D3E6D6', '#FDE3B8'],
    ['#F2B138', '#E9A84A', '#F7C85E', '#E98A5B'],
    row(148, (x, i) => at(x + 28, 6 + (i % 2) * 8, 1, kite)),
    7,
  ),
  collect: shelf,
  hidden: land(
    ['#2F3762', '#4C4A86', '#7A6FB0'],
    ['#4B5490', '#56609E', '#434C84', '#6A62A8'],
    row(102, (x, i) => (i === 3 ? '' : at(x + 18, 8 + (i % 3) * 18, 0.4 + (i % 2) * 0.18, star))) + at(330, 7, 1, moon),
    5,
  ),
};

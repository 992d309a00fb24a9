/*
 * Ties the daily gift's addresses to their drawings; the coloured eggs get theirs from their
 * names, as in egg_orange.png.
 */
import { at, type Svg } from '../base/svg.ts';
import type { Picture, Pictures } from '../picture.ts';
import { eggs, goldenEgg, lockedEgg, nest, noEgg, spark } from './eggs.ts';
import { swing } from './swing.ts';

/**
 * Eggs are drawn on a grid of 64, and 64 x 2.5 fills the 160.
 */
const egg = (art: Svg): Picture => ({ width: 160, height: 160, density: 2, draw: () => at(0, 0, 2.5, art) });
/**
 * The height is also the rope's length. From the feet at 634 it reaches -26, so its end stays out
 * of sight.
 */
const SWING = { width: 310, height: 660 };

export const dailygiftPictures: Pictures = {
  ...Object.fromEntries(Object.entries(eggs).map(([name, art]) => [`dailygift/img/egg_${name}.png`, egg(art)])),
  'dailygift/img/egg_none.png': egg(noEgg),
  'dailygift/img/egg_golden.png': egg(goldenEgg),
  'dailygift/img/egg_locked.png': egg(lockedEgg),
  'dailygift/img/nest.png': { width: 150, height: 70, draw: () => at(70, 27, 1, nest) },
  'dailygift/img/spark.png': { width: 24, height: 24, density: 3, draw: () => spark(12, 12, 10) },
  'dailygift/img/swing.png': { ...SWING, draw: () => at(SWING.width / 2, SWING.height - 26, 1, swing(SWING.height)) },
};

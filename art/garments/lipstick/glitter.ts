/*
 * Lightens the main colour for the lips and passes the grains as `inside`, which lips() draws only
 * on closed mouths.
 */
import { DAWN, light } from '../../base/colours.ts';
import { rule } from '../../base/svg.ts';
import type { Design } from '../garment.ts';
import { lips } from './lips.ts';

const GRAINS = 'M4 -12v1M12 -4v1M20 -8v1M28 -13v1M17 -1v1M25 -5v1M9 -17v1M27 -19v1';

/** Any colour, with golden glitter. */
export const glitter: Design = (_cut, { main }) => lips(light(main, 0.25), { inside: rule(GRAINS, DAWN, 2.8) });

import { mix } from '../../base/colours.ts';
import type { Design } from '../garment.ts';
import { GLOSS, lips } from './lips.ts';

/** As red as cherries, ripe or not. */
export const cherry: Design = (_cut, { main }) => lips(mix('#B8323F', main, 0.3), { inside: GLOSS });

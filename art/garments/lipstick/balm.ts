import { mix } from '../../base/colours.ts';
import type { Design } from '../garment.ts';
import { GLOSS, lips } from './lips.ts';

/** Clear balm that leaves a little colour. */
export const balm: Design = (_cut, { main }) => lips(mix('#E58F86', main, 0.3), { inside: GLOSS });

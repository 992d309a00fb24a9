import type { Design } from '../garment.ts';
import { GLOSS, lips } from './lips.ts';

/** Clear balm that leaves a little colour. */
export const balm: Design = () => lips('#E58F86', { inside: GLOSS });

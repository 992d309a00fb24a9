import type { Design } from '../garment.ts';
import { GLOSS, lips } from './lips.ts';

/** Cherry red. */
export const cherry: Design = () => lips('#B8323F', { inside: GLOSS });

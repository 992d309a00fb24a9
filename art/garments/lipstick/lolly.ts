import { GOLD, mix, POPPY } from '../../base/colours.ts';
import type { Design } from '../garment.ts';
import { lips } from './lips.ts';

/** Two colours, as after a lolly. */
export const lolly: Design = () => lips(POPPY, { lower: mix(POPPY, GOLD, 0.6) });

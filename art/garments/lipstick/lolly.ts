import type { Design } from '../garment.ts';
import { lips } from './lips.ts';

/** Two colours, as after a lolly. */
export const lolly: Design = (_cut, { main, second }) => lips(main, { lower: second });

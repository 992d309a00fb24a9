import { type Design, sprite } from '../garment.ts';
import { frame, ROUND } from './frame.ts';

/** Round glasses with a thin frame. */
export const round: Design = (_cut, { main }) => [sprite(100, frame(ROUND, main))];

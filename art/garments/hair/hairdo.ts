import { type Design, sprite } from '../garment.ts';
import { back, locks } from './locks.ts';

/** Hair that falls loose: one lock behind the body, one around the face, and the strands drawn on it. */
export const hairdo =
  (behind: string, front: string, strands: string): Design =>
  (_cut, { main }) => [back(behind, main), sprite(100, locks(front, main, strands))];

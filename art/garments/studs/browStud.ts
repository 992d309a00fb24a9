import { type Design, sprite } from '../garment.ts';
import { stud } from './stud.ts';

/** Two studs at the far brow. */
export const browStud: Design = (_cut, { main }) => [sprite(100, stud(88, -112, 4.4, main) + stud(93, -98, 4.4, main))];

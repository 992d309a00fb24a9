import { light } from '../../base/colours.ts';
import { type Design, sprite } from '../garment.ts';
import { stud } from './stud.ts';

/** A pearl in the ear. */
export const earPearl: Design = (_cut, { main }) => [sprite(100, stud(-99, -43, 6, light(main, 0.6)))];

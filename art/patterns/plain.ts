import type { Colour } from '../base/colours.ts';
import { type Pattern, printed } from './pattern.ts';

/** Cloth of one colour; only its threads show. */
export const plain = (colour: Colour): Pattern => printed(colour, 10, 10, '');

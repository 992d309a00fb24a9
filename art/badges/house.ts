/*
 * Draws a house; the roof reaches down to y 36 and so hides the walls' top edge at 30.
 */
import { at } from '../base/svg.ts';
import { CREAM, piece, RED } from '../icons/felts.ts';
import { heart } from '../icons/heart.ts';

export const house =
  piece('M12 30H52V58H12Z', CREAM) + piece('M32 5L61 31L55 36H9L3 31Z', RED) + at(19, 33, 0.41, heart);

/*
 * Lays the portrait at half size over the lower right of the film icon.
 */
import { at } from '../base/svg.ts';
import { me } from './me.ts';
import { media } from './media.ts';

export const myfilms = media + at(32, 30, 0.5, me);

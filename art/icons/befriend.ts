/*
 * Lays the plus over pals; friendship.ts builds the same drawing, so a change here must be
 * repeated there to keep both alike.
 */
import { at } from '../base/svg.ts';
import { added } from './felts.ts';
import { pals } from './pals.ts';

export const befriend = at(-2, 0, 0.9, pals) + added(49, 48);

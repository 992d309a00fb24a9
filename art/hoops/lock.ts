import { INK } from '../base/colours.ts';
import { rule } from '../base/svg.ts';
import { closedPadlock } from '../levels/padlock.ts';
import { at } from '../base/svg.ts';

const padlock = at(6, 0, 1, closedPadlock);

/** A password is chosen. */
export const lock = padlock + rule('M32 42v.1', INK, 8) + rule('M32 42V52', INK, 4.5);
/** A password was chosen. */
export const done = padlock + rule('M21 46L28.5 53L43 39', INK, 5.5);

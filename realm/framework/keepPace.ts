import { Allowance } from './Allowance.ts';
import type { Call } from './Call.ts';
import { refusal } from './Refusal.ts';
import { text } from './text.ts';

/** Nobody's fingers are as quick, so this is a program, or somebody who lets one help. */
const pace = new Allowance('what others hear', 100, 60);
/** Whoever writes more letters at once has done it several times. */
const LETTERS = 1000;

/** Refuses what would reach others where the player has just reached them very often, or with very much. */
export function keepPace(call: Call, request: object): void {
  if (pace.isUsedUp(call, call.player)) throw refusal({ errorText: text(5951) });
  for (let left = JSON.stringify(request).length; left > 0; left -= LETTERS) pace.use(call, call.player);
}

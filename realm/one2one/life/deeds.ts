/*
 * Supplies the deeds in which a player is written to unasked: Marel's next topic, a friend's
 * opening phrase, the museum's ad. An act returns true once it has sent its message, and false
 * where there is nobody to write or nothing to say. What was sent before is looked up in the
 * store, so a deed may be tried again.
 */
import { AccountType } from '../../../contract/codes/accounts.ts';
import type { Deed } from '../../framework/deeds.ts';
import type { Turn } from '../../framework/Turn.ts';
import { blockedEitherWay } from '../../friends/blocks.ts';
import { friendFor } from '../../players/company.ts';
import { museumAd } from '../museumAd.ts';
import { sendMessage } from '../sendMessage.ts';
import { say } from './answer.ts';
import { marelWrites } from './marel.ts';
import { FIRST_WORDS } from './phrases.ts';

function friendWrites(turn: Turn, person: number): boolean {
  const friend = friendFor(turn, person);
  if (friend === undefined) return false;
  say(turn, friend, person, FIRST_WORDS);
  return true;
}

/** The Button Museum has one ad for everybody. */
function museumWrites(turn: Turn, person: number): boolean {
  const { store } = turn;
  const [museum] = store.numbers('select id from accounts where is_own = 1 and type = ?', AccountType.COMMERCIAL);
  if (museum === undefined || museum === person || blockedEitherWay(store, person).includes(museum)) return false;
  // The sent message is itself the record that the ad was delivered; no flag is kept elsewhere.
  if (store.row('select 1 from messages where sender = ? and receiver = ?', museum, person)) return false;
  sendMessage(turn, { from: museum, to: person, ...museumAd(museum) });
  return true;
}

export const writingDeeds: Deed[] = [
  { after: 20, every: 20, act: marelWrites },
  { after: 40, every: 900, act: friendWrites },
  { after: 900, act: museumWrites },
];

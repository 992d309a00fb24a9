import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Deed } from '../framework/deeds.ts';
import type { Turn } from '../framework/Turn.ts';
import { isAtHome } from '../one2one/life/marel.ts';
import { anyOf } from '../players/chance.ts';
import { friendFor } from '../players/company.ts';
import { presentsFor, wrap } from './gifts.ts';

const DAY = 86_400;
const MOST_IN_A_WEEK = 2;

/** One gift an evening is enough, and none comes while another waits to be unwrapped. */
function hasEnough({ store, now }: Turn, person: number): boolean {
  const gifts = store.rows<{ sent: number; is_used: number }>(
    'select sent, is_used from messages where receiver = ? and type = ? and sent > ?',
    person,
    ChatMessageType.GIFT,
    now - 7 * DAY,
  );
  return gifts.length >= MOST_IN_A_WEEK || gifts.some((gift) => gift.is_used === 0 || gift.sent > now - DAY / 2);
}

/** From the second evening on a friend brings something to unwrap. */
export const bringsGift: Deed = {
  after: 200,
  act(turn, person) {
    if (!isAtHome(turn, person) || hasEnough(turn, person)) return false;
    const friend = friendFor(turn, person);
    const present = anyOf(presentsFor(turn, person).filter(({ buyable }) => buyable));
    if (friend === undefined || !present) return false;
    wrap(turn, friend, person, present.aiid);
    return true;
  },
};

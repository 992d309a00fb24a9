import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Deed } from '../framework/deeds.ts';
import { isAtHome } from '../one2one/life/marel.ts';
import { anyOf } from '../players/chance.ts';
import { friendFor } from '../players/company.ts';
import { presentsFor, wrap } from './gifts.ts';

/** Between two gifts for one person lie so many seconds. */
const WEEK = 7 * 86_400;

/** From the second evening on a friend brings something to unwrap, not more than once a week. */
export const bringsGift: Deed = {
  after: 200,
  act(turn, person) {
    const { store, now } = turn;
    const sql = 'select 1 from messages where receiver = ? and type = ? and sent > ?';
    if (!isAtHome(turn, person) || store.row(sql, person, ChatMessageType.GIFT, now - WEEK)) return false;
    const friend = friendFor(turn, person);
    const present = anyOf(presentsFor(turn, person).filter(({ buyable }) => buyable));
    if (friend === undefined || !present) return false;
    wrap(turn, friend, person, present.aiid);
    return true;
  },
};

import { AccountType } from '../../contract/codes/accounts.ts';
import { give } from '../accounts/purse.ts';
import { perRealm } from '../framework/perRealm.ts';
import type { Turn } from '../framework/Turn.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { anyOf, happens } from '../players/chance.ts';
import { buy, secondsToWait } from './buy.ts';
import { kindOf, type Offer } from './kinds.ts';
import { worth } from './sellers.ts';

/** Seconds: nobody is so quick; on average another so many pass; and nobody waits for longer, unless others are before them. */
const [SOONEST, USUAL, LATEST] = [30, 40, 150];
/** Then the next customer of the same seller comes. */
const PAUSE = 60;
/** What has hung there for longer, since before its owner came, is bought now and then. */
const A_WHILE = 600;
const SOME_DAY = 900;

/** When each seller last had a customer. */
const visits = perRealm(() => new Map<number, number>());

/** What a person offers at a fair price, no more than a new one costs, is bought by one of the realm's own players: one thing at a time. */
export function goShopping(turn: Turn): void {
  const { realm, store, now } = turn;
  const sql = `select offers.* from offers join accounts on accounts.id = seller
    where made <= ? and ends > ? and (is_own = 0 or seller in (select value from json_each(?))) order by made`;
  const present = JSON.stringify([...realm.sessions.present()]);
  for (const offer of store.rows<Offer>(sql, now - SOONEST, now, present)) {
    if (now - (visits(realm).get(offer.seller) ?? 0) < PAUSE) continue;
    if (worth(offer) > worth(kindOf(offer.type).priceAsNew(store, offer.thing))) continue;
    const late = now - offer.made - LATEST;
    const isWanted = late < 0 ? happens(USUAL) : late < A_WHILE || happens(SOME_DAY);
    if (isWanted && findCustomer(turn, offer)) visits(realm).set(offer.seller, now);
  }
}

/** Whether there was one. */
function findCustomer(turn: Turn, { type, thing, seller, diamonds, sapphires }: Offer): boolean {
  const { realm, store, now } = turn;
  const strangers = new Set([seller, ...blockedEitherWay(store, seller), ...realm.sessions.present()]);
  const own = store.numbers('select id from accounts where is_own = 1 and type = ?', AccountType.NORMAL);
  const kind = kindOf(type);
  const customers = own.filter(
    (player) =>
      !strangers.has(player) && (kind.suits?.(store, thing, player) ?? true) && !secondsToWait(store, now, player, 1),
  );
  const customer = anyOf(customers.filter((player) => realm.awake.has(player))) ?? anyOf(customers);
  if (customer === undefined) return false;
  const price = { diamonds, sapphires };
  give(store, customer, price); // what they earn while nobody looks
  buy(turn, customer, { things: [{ type, thing, seller }], shown: price, paysFee: false });
  return true;
}

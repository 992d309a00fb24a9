import { AccountType } from '../../contract/codes/accounts.ts';
import { give, type Price } from '../accounts/purse.ts';
import type { Turn } from '../framework/Turn.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { anyOf, happens } from '../players/chance.ts';
import { buy, secondsToWait } from './buy.ts';
import { kindOf, type Offer } from './kinds.ts';

/** What a sapphire is worth to the realm's own players, in diamonds. */
const SAPPHIRE = 40;
/** Seconds: nobody is so quick; on average another so many pass; and nobody waits for longer. */
const [SOONEST, USUAL, LATEST] = [30, 40, 150];
/** What has hung there since before its owner came is bought now and then, and not all of it at once. */
const A_MOMENT = 10;
const SOME_DAY = 900;

const worth = ({ diamonds = 0, sapphires = 0 }: Price): number => diamonds + SAPPHIRE * sapphires;

/** What a person offers at a fair price, no more than a new one costs, is bought by one of the realm's own players. */
export function goShopping(turn: Turn): void {
  const { store, now } = turn;
  const sql = `select offers.* from offers join accounts on accounts.id = seller
    where made <= ? and ends > ? and (is_own = 0 or seller in (select value from json_each(?)))`;
  const present = JSON.stringify([...turn.realm.sessions.present()]);
  for (const offer of store.rows<Offer>(sql, now - SOONEST, now, present)) {
    if (worth(offer) > worth(kindOf(offer.type).priceAsNew(store, offer.thing))) continue;
    const late = now - offer.made - LATEST;
    if (late < 0 ? happens(USUAL) : late < A_MOMENT || happens(SOME_DAY)) buyFrom(turn, offer);
  }
}

function buyFrom(turn: Turn, { type, thing, seller, diamonds, sapphires }: Offer): void {
  const { realm, store, now } = turn;
  const strangers = new Set([seller, ...blockedEitherWay(store, seller), ...realm.sessions.present()]);
  const own = store.numbers('select id from accounts where is_own = 1 and type = ?', AccountType.NORMAL);
  const kind = kindOf(type);
  const customers = own.filter(
    (player) =>
      !strangers.has(player) && (kind.suits?.(store, thing, player) ?? true) && !secondsToWait(store, now, player, 1),
  );
  const customer = anyOf(customers.filter((player) => realm.awake.has(player))) ?? anyOf(customers);
  if (customer === undefined) return;
  const price = { diamonds, sapphires };
  give(store, customer, price); // what they earn while nobody looks
  buy(turn, customer, { things: [{ type, thing, seller }], shown: price, paysFee: false });
}

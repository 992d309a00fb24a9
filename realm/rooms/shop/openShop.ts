/*
 * Fills the second-hand market of a new realm and prepares the first player of the cast for
 * visitors. Sellers are the realm's own accounts that have a room, so rooms must be saved before
 * openShop runs. Each round draws a seller, a piece, an age and a price, inserts the piece and
 * records its offer.
 */
import { furnitureId } from '../../../art/furniture/catalogue/order.ts';
import { ThingType } from '../../../contract/market.ts';
import { RNG } from '../../../contract/RNG.ts';
import { give } from '../../accounts/purse.ts';
import { keepOffer } from '../../market/offers.ts';
import { type Draw, fairPrice } from '../../market/sellers.ts';
import { CAST } from '../../players/cast.ts';
import type { Store } from '../../store.ts';
import { priceOf } from '../prices.ts';
import { homeOf } from '../savedRooms.ts';
import { anyFurniture, ENOUGH } from './sellFurniture.ts';

const HOUR = 3600;
const WEEK = 7 * 24 * HOUR;
/** Hours: the oldest offers of the beginning soon run out. */
const OLDEST = 6 * 24;

/** From the beginning there is something to find among the things of others, and something to spend. */
export function openShop(store: Store, now: number): void {
  const sellers = store.numbers(
    'select owner from rooms where owner in (select id from accounts where is_own = 1) order by owner',
  );
  // Starts from a constant, so the same sellers, catalogue and prices lead to the same offers.
  const draws = new RNG(ENOUGH);
  const draw: Draw = (limit) => draws.nextRange(0, limit);
  for (let count = 0; count < ENOUGH; count++) {
    const seller = sellers[draw(sellers.length)];
    // Happens when no own account has a room: the list is empty, and no draw can find a seller.
    if (seller === undefined) break;
    const riid = anyFurniture(draw);
    // Spreads the offers over the past six days, so they don't all end together. A draw of 10
    // dates an offer 36,000 seconds back, and its piece was gained a week before that.
    const since = now - draw(OLDEST) * HOUR;
    const thing = store.insert('room_things', { owner: seller, riid, gained: since - WEEK, is_new: 0 });
    keepOffer(store, since, { type: ThingType.FURNITURE, thing, seller, ...fairPrice(priceOf(riid), draw) });
  }
  const [first] = store.numbers('select id from accounts where name = ? and is_own = 1', CAST[0]?.[0] ?? '');
  if (first !== undefined) welcome(store, now, first);
}

const VOUCHERS = 25;
/** Came yesterday, and stands nowhere yet. */
const NEW = [furnitureId('dachshundCouch', 7), furnitureId('cloudCouch', 3), furnitureId('mushroomLamp', 0)];

/** Visitors play her first. */
function welcome(store: Store, now: number, owner: number): void {
  // Dated a week back, so that the pieces below, gained a day ago, are newer than anything given
  // at that time.
  homeOf({ store, now: now - WEEK }, owner);
  give(store, owner, { roomVouchers: VOUCHERS });
  // Leaves is_new to its default of 1, so her client still gets to hear of these.
  for (const riid of NEW) store.insert('room_things', { owner, riid, gained: now - 24 * HOUR });
}

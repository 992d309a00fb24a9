import { AccountType } from '../../contract/codes/accounts.ts';
import { ThingType } from '../../contract/market.ts';
import { RNG } from '../../contract/RNG.ts';
import type { AccountRow } from '../accounts/accounts.ts';
import { give } from '../accounts/purse.ts';
import { designs, fits } from '../items/catalogue.ts';
import { keepClothing } from '../items/clothes.ts';
import { priceOf } from '../items/prices.ts';
import { keepOffer } from '../market/offers.ts';
import { fairPrice } from '../market/sellers.ts';
import type { Store } from '../store.ts';
import { anyClothing } from './anyClothing.ts';

const HOUR = 3600;
const DAY = 24 * HOUR;

const FEWEST = 8;
const MOST = 40;
/** One of so many things is up for sale. */
const SELLS_ONE_OF = 6;

/** Who lives here from the beginning has something to wear, the more the longer, and sells some of it. */
export function fillFirstWardrobes(store: Store, now: number): void {
  const players = store.rows<AccountRow>(
    'select * from accounts where is_own = 1 and type = ? order by id',
    AccountType.NORMAL,
  );
  for (const { id, gender, level } of players) {
    const draws = new RNG(id);
    const below = (limit: number) => draws.nextRange(0, limit);
    for (let thing = 0; thing < Math.min(MOST, FEWEST + level); thing++) {
      const aiid = anyClothing(gender, below);
      const uiid = keepClothing(store, id, aiid, now - (thing + 8) * DAY);
      if (thing % SELLS_ONE_OF !== 0 || id === players[0]?.id) continue;
      const offered = { type: ThingType.CLOTHES, thing: uiid, seller: id, ...fairPrice(priceOf(aiid), below) };
      keepOffer(store, now - below(6 * 24) * HOUR, offered);
    }
  }
  if (players[0]) welcome(store, now, players[0]);
}

const VOUCHERS = 12;
/** Bought yesterday, and not looked at yet. */
const IN_THE_BAG = ['party', 'skates'];
/** Small things on offer, and since how many hours. They go for little, so that buyers come while a visitor looks around. */
const ON_OFFER: [design: string, hoursAgo: number][] = [
  ['cap', 5 * 24],
  ['bucket', 6 * 24 + 18],
  ['flannel', 30],
];

/** Visitors play her first: there is something to unpack, to spend and to wait for. */
function welcome(store: Store, now: number, { id, gender }: AccountRow): void {
  const first = (design: string) => designs[design]?.find((aiid) => fits(aiid, gender)) ?? 0;
  give(store, id, { shopVouchers: VOUCHERS });
  for (const design of IN_THE_BAG) keepClothing(store, id, first(design), now - DAY, 0);
  for (const [design, hoursAgo] of ON_OFFER) {
    const aiid = first(design);
    const offered = { type: ThingType.CLOTHES, thing: keepClothing(store, id, aiid, now - 20 * DAY), seller: id };
    keepOffer(store, now - hoursAgo * HOUR, { ...offered, ...fairPrice(priceOf(aiid), () => 0) });
  }
}

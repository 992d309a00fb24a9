import { ThingType } from '../../contract/market.ts';
import { accountOf } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { clothesKind, clothesOf, wornBy } from '../items/clothes.ts';
import { isForSale, offer } from '../market/offers.ts';
import { fairPrice, nextSeller } from '../market/sellers.ts';
import { anyOf, below } from '../players/chance.ts';
import { anyClothing } from './anyClothing.ts';

/** So many offers of the realm's own players make a market. */
const ENOUGH = 180;

/** Somebody sorts their wardrobe, so that there is always something to find among the things of others. */
export function sellThings(turn: Turn): void {
  const seller = nextSeller(turn, ThingType.CLOTHES, ENOUGH);
  if (seller === undefined) return;
  const { store } = turn;
  const worn = new Set(wornBy(store, seller));
  const spare = clothesOf(store, seller).filter(
    ({ uiid }) =>
      !worn.has(uiid) && !isForSale(store, ThingType.CLOTHES, uiid) && !clothesKind.refusesSale?.(store, uiid),
  );
  // Whoever has nothing left has been to the shop meanwhile.
  const { gender } = accountOf(store, seller);
  const thing = anyOf(spare)?.uiid ?? clothesKind.make(turn, seller, anyClothing(gender, below), false);
  const price = fairPrice(clothesKind.priceAsNew(store, thing), below);
  offer(turn, seller, ThingType.CLOTHES, thing, price);
}

import { ThingType } from '../../contract/market.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import { type AccountRow, accountOf } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { clothesKind, clothesOf, wornBy } from '../items/clothes.ts';
import { isForSale, offer } from '../market/offers.ts';
import { anyOf, happens } from '../players/chance.ts';
import { anyClothing, type Draw, fairPrice } from './secondHandGoods.ts';

/** So many offers of the realm's own players make a market; when half of them are gone, there is a rush. */
const ENOUGH = 180;
const USUAL = 60;

const below: Draw = (limit) => Math.floor(Math.random() * limit);

/** Somebody sorts their wardrobe, so that there is always something to find among the things of others. */
export function sellThings(turn: Turn): void {
  const { store, realm } = turn;
  const sql =
    'select count(*) as count from offers where type = ? and seller in (select id from accounts where is_own = 1)';
  const offers = store.row<{ count: number }>(sql, ThingType.CLOTHES)?.count ?? 0;
  if (offers >= ENOUGH || (offers > ENOUGH / 2 && !happens(USUAL))) return;
  const played = realm.sessions.present();
  const all = store.rows<AccountRow>('select id from accounts where is_own = 1 and type = ?', AccountType.NORMAL);
  const seller = anyOf(all.filter(({ id }) => !played.has(id)));
  if (seller) sellOne(turn, seller.id);
}

function sellOne(turn: Turn, seller: number): void {
  const { store } = turn;
  const worn = new Set(wornBy(store, seller));
  const spare = clothesOf(store, seller).filter(
    ({ uiid }) =>
      !worn.has(uiid) && !isForSale(store, ThingType.CLOTHES, uiid) && !clothesKind.refusesSale?.(store, uiid),
  );
  // Whoever has nothing left has been to the shop meanwhile.
  const { gender } = accountOf(store, seller);
  const thing = anyOf(spare)?.uiid ?? clothesKind.make(turn, seller, anyClothing(gender, below), false);
  const aiid = clothesKind.pictureOf(store, thing);
  offer(turn, seller, ThingType.CLOTHES, thing, fairPrice(aiid, below));
}

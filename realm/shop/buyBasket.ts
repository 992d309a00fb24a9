/*
 * Sells a whole basket to one player. New things are first checked against the shop and the
 * player's level, then the payment for them and for other players' offers goes through a single
 * purchase. The new things are handed over after that, so a refusal on the way leaves nobody with
 * unpaid clothes. The answer lists the new things first and the offers behind them.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import { AvatarItemCategoryLevelRewardIds } from '../../contract/codes/AvatarItemCategoryLevelRewardIds.ts';
import type { WardrobeThing } from '../../contract/items.ts';
import { ThingType } from '../../contract/market.ts';
import type { Request } from '../../contract/messages.ts';
import { accountOf } from '../accounts/accounts.ts';
import { countOnce } from '../badges/badges.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { categoryOf } from '../items/catalogue.ts';
import { clothesKind } from '../items/clothes.ts';
import { priceOf } from '../items/prices.ts';
import { isInShop } from '../items/stock.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { buy } from '../market/buy.ts';
import { giveThing } from '../market/giveThing.ts';
import type { Store } from '../store.ts';

const { CLOTHES } = ThingType;

const HAS_CHANGED = 5944;

/** Some categories of the shop open with a level. Other players sell things of all. */
function areOpen(store: Store, player: number, items: number[]): boolean {
  const owned = ownedRewards(store, player);
  return items.every((aiid) => {
    // A category without an entry in the table is open to everybody. Otherwise the player must own
    // the reward that the table names for it.
    const reward = AvatarItemCategoryLevelRewardIds[categoryOf(aiid)];
    return reward === undefined || owned.includes(reward);
  });
}

/** Buys what lies in a basket: new things, and offers of other players. All of it or nothing. */
export function buyBasket(call: Call, basket: Request<'shop.items.buy'>): WardrobeThing[] {
  const { store, now, player } = call;
  // The consent to the fee may come under either spelling. The first one counts if it is there,
  // and with neither the answer is no.
  const { items, moreItems, diamondPrice, sapphirePrice, payfee, payFee } = basket;
  // The vouchers are noted before paying, because the badge further down depends on how many there
  // were.
  const { gender, shop_vouchers: vouchers } = accountOf(store, player);
  if (!items.every((aiid) => isInShop(now, aiid, gender))) throw refusal({ errorText: text(HAS_CHANGED) });
  if (!areOpen(store, player, items)) throw refusal();

  // What new things cost comes from the realm's own prices. The sums sent by the client go along
  // merely as what the player was shown. Things at 300 and 450 diamonds make 750, and no new
  // things make 0.
  const prices = items.map(priceOf);
  buy(call, player, {
    things: moreItems.map(([seller, thing]) => ({ type: CLOTHES, thing, seller })),
    fresh: {
      diamonds: prices.reduce((sum, { diamonds }) => sum + diamonds, 0),
      sapphires: prices.reduce((sum, { sapphires }) => sum + sapphires, 0),
    },
    vouchers: 'shopVouchers',
    shown: { diamonds: diamondPrice, sapphires: sapphirePrice },
    paysFee: payfee ?? payFee ?? false,
  });
  // Going from 12 vouchers to 0 counts. Having had none before doesn't, nor does having some left.
  if (vouchers > 0 && accountOf(store, player).shop_vouchers === 0) {
    countOnce(call, player, Achievements.SPENT_ALL_VOUCHERS);
  }
  // The offers are read back after the purchase, so their records show them as they are now and no
  // longer for sale.
  return [
    ...items.map((aiid) => giveThing(call, player, CLOTHES, aiid)),
    ...moreItems.map(([, uiid]) => clothesKind.recordOf(store, uiid)),
  ];
}

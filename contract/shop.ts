import type { OfferedClothes, WardrobeThing } from './items.ts';
import type { Trades, TradeRefusal } from './market.ts';
import type { Ignored, Nothing } from './message.ts';
import type { StoredRoom } from './rooms.ts';

/** An offer of another player: the seller, the thing, and its price as the buyer was shown it. */
export type WantedOffer = [said: number, uiid: number, diamonds: number, sapphires: number];

export interface ShopMessages {
  /** What is worn, as an avatar string that names the very things, and the pages of the look book. */
  'wardrobe.data.get': {
    request: Nothing;
    answer: { uiidAvatarString: string; totalLookSlots: number; availableLookSlots: number };
  };
  /** In wearing order. A refusal brings what is worn instead. */
  'wardrobe.avatar.save': {
    request: { uiids: number[]; poseId: number };
    answer: Ignored;
    refusal: { avatar: string; uiidAvatarString: string };
  };
  /** When the player has last looked into each category, in Unix seconds, and the room that hangs behind the figure. */
  'wardrobe.lastseen.get': {
    request: Nothing;
    answer: { lastSeen: { timestamps: { categoryId: number; timestamp: number }[]; room?: StoredRoom } };
  };
  'wardrobe.lastseen.update': { request: { categoryId: number; isCategoryGroup: boolean }; answer: { ts: number } };
  'wardrobe.bag.open': { request: Nothing; answer: Ignored };
  'wardrobe.item.delete': { request: { uiid: number }; answer: Ignored };
  /** One of the two prices is 0. */
  'wardrobe.item.sell': { request: { uiid: number; d: number; s: number }; answer: Ignored };
  'wardrobe.item.cancelsale': { request: { uiid: number }; answer: Ignored };
  /**
   * New things by their item, and offers of players. The prices are those that the buyer was shown, vouchers included,
   * and with the fee where it is accepted; the basket and the overview of trades spell that flag differently.
   */
  'shop.items.buy': {
    request: {
      items: number[];
      moreItems: WantedOffer[];
      diamondPrice: number;
      sapphirePrice: number;
      payfee?: boolean;
      payFee?: boolean;
    };
    answer: { wItems: WardrobeThing[] };
    refusal: TradeRefusal;
  };
  'shop.2ndhand.get': { request: Nothing; answer: { u: OfferedClothes[] } };
  'shop.2ndhand.get.from': { request: { aid: number }; answer: Trades<OfferedClothes> };
}

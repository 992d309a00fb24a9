import type { Offered, Trades, TradeRefusal } from './market.ts';
import type { Ignored, Nothing } from './message.ts';
import type { PetRecord } from './pets.ts';

/** Nobody sells a pet for less. */
export const PET_PRICE_LEAST = { diamonds: 3000, sapphires: 5 };

/** A pet that another player sells. */
export type OfferedPet = PetRecord & Offered;

export interface PetTradeMessages {
  /** One of the two prices is 0. */
  'pets.item.sell': { request: { uiid: number; d: number; s: number }; answer: Ignored };
  'pets.item.cancelsale': { request: { uiid: number }; answer: Ignored };
  /** All pets on offer. */
  'pets.2ndhand.get': { request: Nothing; answer: { u: OfferedPet[] } };
  'pets.2ndhand.get.from': { request: { aid: number }; answer: Trades<OfferedPet> };
  /** `d` and `s` are what the buyer was shown; `f`: the fee is accepted. */
  'pets.2ndhand.item.buy': {
    request: { i: number; d: number; s: number; f: boolean };
    answer: { pet: PetRecord };
    refusal: TradeRefusal;
  };
}

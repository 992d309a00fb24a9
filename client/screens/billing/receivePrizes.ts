/*
 * Adds what was won to the player's figures on the client, then lists it in an overlay. The things
 * go first, through `receiveThings`, whose result is both counted and listed; the currencies
 * follow, and the same amounts go on to the list.
 */
import type { GivenThings } from '../../../contract/market.ts';
import { Dimensions } from '../../framework/Dimensions.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { receiveThings } from '../../players/market/receiveThings.ts';
import { openPromoRewardOverlay } from './openReward.ts';

const FLIGHT_SECONDS = 2;

/** What lies behind a door of the calendar, or what a code brings. */
interface Prizes extends GivenThings {
  diamondsAmount?: number;
  sapphiresAmount?: number;
  shopVoucherAmount?: number;
  roomItemVoucherAmount?: number;
  treatsAmount?: number;
}

/** Gives the player what they have won, and lists it; false where that was nothing. */
export function receivePrizes(prizes: Prizes): boolean {
  // A missing or negative amount counts as 0. So nothing is ever taken away, and amounts can't
  // cancel each other out in the sum below: -5 and 5 make 5, not 0.
  const amount = (field: Exclude<keyof Prizes, keyof GivenThings>) => Math.max(prizes[field] ?? 0, 0);
  const [diamonds, sapphires] = [amount('diamondsAmount'), amount('sapphiresAmount')];
  const [shopVouchers, roomVouchers] = [amount('shopVoucherAmount'), amount('roomItemVoucherAmount')];
  const treats = amount('treatsAmount');
  const items = receiveThings(prizes);
  if (items.length + diamonds + sapphires + shopVouchers + roomVouchers + treats === 0) return false;

  // Without client data the figures stay as they are, but the list still opens.
  const player = ClientContext.get().getClientData();
  const x = Dimensions.get().getContentAreaWidth() / 2;
  const y = Dimensions.get().getContentAreaHeight() / 2;
  if (diamonds) player?.addDiamonds(diamonds, x, y, FLIGHT_SECONDS);
  if (sapphires) player?.addSapphires(sapphires, x, y, FLIGHT_SECONDS);
  player?.addShopVoucherCurrency(shopVouchers);
  player?.addRoomItemVoucherCurrency(roomVouchers);
  player?.incrementTreatsTotal(treats);
  player?.incrementTreatsAvailable(treats);
  openPromoRewardOverlay({ items, d: diamonds, s: sapphires, v: shopVouchers, r: roomVouchers, t: treats });
  return true;
}

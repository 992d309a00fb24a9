/*
 * Adds the won currencies to the player's account, then opens the reward overlay with the same
 * amounts. Diamonds and sapphires fly in from the middle of the content area.
 */
import type { Answer } from '../../../contract/messages.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { store } from '../billing/slot.ts';
import { Dimensions } from '../../framework/Dimensions.ts';

const FLIGHT_SECONDS = 2;

/** Gives the player what was behind a door; false where that was nothing. */
export function receivePrizes(prizes: Answer<'calendar.claimPrizes'>): boolean {
  // A missing or negative amount counts as 0, so no prize can take anything away.
  const amount = (field: keyof typeof prizes) => Math.max(prizes[field] ?? 0, 0);
  const [diamonds, sapphires] = [amount('diamondsAmount'), amount('sapphiresAmount')];
  const [shopVouchers, roomVouchers] = [amount('shopVoucherAmount'), amount('roomItemVoucherAmount')];
  const treats = amount('treatsAmount');
  // With no amount below 0, the sum is 0 just when each of them is.
  if (diamonds + sapphires + shopVouchers + roomVouchers + treats === 0) return false;

  const player = ClientContext.get().getClientData();
  const x = Dimensions.get().getContentAreaWidth() / 2;
  const y = Dimensions.get().getContentAreaHeight() / 2;
  // Skipped at 0, so that nothing flies for an empty prize.
  if (diamonds) player?.addDiamonds(diamonds, x, y, FLIGHT_SECONDS);
  if (sapphires) player?.addSapphires(sapphires, x, y, FLIGHT_SECONDS);
  player?.addShopVoucherCurrency(shopVouchers);
  player?.addRoomItemVoucherCurrency(roomVouchers);
  // Treats are counted twice over, in the total and in those available.
  player?.incrementTreatsTotal(treats);
  player?.incrementTreatsAvailable(treats);
  store.current?.openPromoRewardOverlay({
    items: [],
    d: diamonds,
    s: sapphires,
    v: shopVouchers,
    r: roomVouchers,
    t: treats,
  });
  return true;
}

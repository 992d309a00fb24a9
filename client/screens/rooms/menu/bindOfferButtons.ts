/*
 * Fills in the price and buy button of an opened overlay and sends a purchase down one of two
 * paths. What the shop sells goes through `purchase`, with vouchers taken off the diamonds; what
 * another player sells goes through `buyFurniture`, and the seller's name is put on the picture.
 * Both paths succeed in the same way: a sound, a word to the menu, and the overlay closes.
 */
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { purchase } from '../../../players/accounts/purchase.ts';
import type { ShopRoomItemData } from '../../../players/items/ShopRoomItemData.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { buyFurniture } from '../buyFurniture.ts';
import { RoomItemCache } from '../RoomItemCache.ts';
import type { RoomItemOverlay } from './RoomItemOverlay.ts';
import type { RoomMenuController } from './RoomMenuController.ts';

/** What the shop or another player wants for a thing, and the button that buys it: once for each time that it is looked at. */
export function bindOfferButtons(overlay: RoomItemOverlay, offer: ShopRoomItemData, menu: RoomMenuController): void {
  const { $element } = overlay;
  const isSapphire = offer.isSapphireItem();
  part($element, '.room-item-overlay-price')
    .removeClass('notDisplayed')
    .addClass(`room-item-overlay-price-${isSapphire ? 'sapphire' : 'diamond'}`)
    .text(isSapphire ? offer.getSapphirePrice() : offer.getDiamondPrice());
  const $buy = part($element, '.room-item-overlay-buy-button').removeClass('notDisplayed');
  $buy.on('click', () => {
    // This comes before either path starts, so a second press while the answer is on its way sends
    // nothing. Nothing here enables the button again, not even after a refusal.
    $buy.attr('disabled', '');
    if (offer.is2ndHandShopItem()) buyFromSeller(overlay, offer, menu);
    else buyFromShop(overlay, offer, menu);
  });
  if (offer.is2ndHandShopItem()) showSeller(overlay, offer);
}

function showSeller({ $element }: RoomItemOverlay, offer: ShopRoomItemData): void {
  const [seller] = offer.get2ndHandShopInfo();
  AccountDataStore.get().getAccount(seller, (account) => {
    // Without an account the picture keeps no nameplate, and the rest of the overlay works as
    // before.
    if (!account) return;
    const $name = $new('span', 'seller-nameplate', account.getName()).prepend($new('i', 'icon icon-trade'));
    part($element, '.room-item-overlay-image').append($name);
  });
}

/**
 * `uiid` is given only for a purchase from another player, where it names the offer that was
 * bought.
 */
function celebrate(overlay: RoomItemOverlay, menu: RoomMenuController, uiid?: number): void {
  AudioClip.AUDIOCLIP_DIAMONDS_SPEND.play();
  menu.roomItemPurchased(uiid);
  overlay.closeOverlay();
}

/** Vouchers pay first. */
function buyFromShop(overlay: RoomItemOverlay, offer: ShopRoomItemData, menu: RoomMenuController): void {
  const [diamonds, sapphires] = [offer.getDiamondPrice(), offer.getSapphirePrice()];
  // A voucher replaces one diamond, and no more are used than the price asks. At 40 diamonds, 25
  // vouchers leave 15 to pay; 60 vouchers would give 40 and leave 0. Sapphires are not reduced.
  const roomVouchers = Math.min(diamonds, ClientContext.get().getClientData()?.getRoomItemVouchers() ?? 0);
  purchase({
    price: { diamonds: diamonds - roomVouchers, sapphires, roomVouchers },
    name: 'room.shop.item.buy',
    fields: { i: offer.getRoomItemId(), d: diamonds, s: sapphires },
    onDone({ i: thing }) {
      // The cache gets the thing before the menu hears of the purchase, so that the menu can
      // already find it there.
      RoomItemCache.get().createOrUpdateOwnedRoomItemData(thing);
      celebrate(overlay, menu);
    },
    onRefused: (refusal) => tellRefusal(refusal),
  });
}

function buyFromSeller(overlay: RoomItemOverlay, offer: ShopRoomItemData, menu: RoomMenuController): void {
  const [seller, uiid, diamonds, sapphires] = offer.get2ndHandShopInfo();
  // Only somebody who presses on their own offer gets the extra question; for others the last
  // argument is undefined.
  const isOwn = ClientContext.get().isOwnAccount(seller);
  buyFurniture(
    { uiid, diamonds, sapphires },
    offer.getCategory(),
    { onBought: () => celebrate(overlay, menu, uiid), onGone: () => menu.removeItem(uiid) },
    isOwn ? { text: Lumt.get(3392), title: 2883, yes: 1073, no: 1074 } : undefined,
  );
}

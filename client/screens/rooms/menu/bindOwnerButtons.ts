/*
 * Shows an owner the buttons that suit the present state of a thing and ties them to their
 * actions. Putting it into the room and deleting it depend on where it is, while the sale button
 * is shown in either case. The sale button has one handler for both directions, which reads the
 * state from the item, and `mark` keeps item and looks in step.
 */
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { askToStopSelling, offerToPlayers } from '../../../players/market/price/sales.ts';
import type { OwnedRoomItemData } from '../OwnedRoomItemData.ts';
import { RoomItemPaintCanvas } from '../RoomItemPaintCanvas.ts';
import { canGoIntoRoom, putIntoRoom } from './putIntoRoom.ts';
import type { RoomItemOverlay } from './RoomItemOverlay.ts';
import type { RoomMenuController } from './RoomMenuController.ts';

const SELL = 3377;
const STOP_SELLING = 3375;
const FIRST_PRICE = 10;

function paintForSale(riid: number): HTMLCanvasElement {
  // High resolution doubles the last argument from 1 to 2; the size of 128 by 128 stays the same.
  const picture = new RoomItemPaintCanvas(128, 128, undefined, BrowserSupport.get().useHighResGfx() ? 2 : 1);
  picture.paint(riid);
  return picture.getCanvas();
}

/** What an owner can do with a thing: put it into the room, sell it, throw it away. */
export function bindOwnerButtons(overlay: RoomItemOverlay, item: OwnedRoomItemData, menu: RoomMenuController): void {
  const $button = (name: string) => part(overlay.$element, `.room-item-overlay-${name}-button`);
  const close = () => overlay.closeOverlay();
  if (canGoIntoRoom(item, menu)) {
    $button('insert')
      .removeClass('notDisplayed')
      .on('click', () => {
        // Asked again at the press, because the thing may have been placed, or another room shown,
        // since the overlay was opened.
        if (canGoIntoRoom(item, menu)) putIntoRoom(item, menu, close);
      });
  }
  // Only what is in no room can be deleted. A wallpaper that already hangs in the shown room can
  // thus have the insert button without this one.
  if (item.getRoomId() === null) {
    const throwAway = () => menu.deleteRoomItem(item, close);
    $button('delete')
      .removeClass('notDisplayed')
      .on('click', () => showConfirm(Lumt.get(1071), Lumt.get(1072), Lumt.get(1073), Lumt.get(1074), throwAway));
  }
  bindSaleButton(overlay, item);
}

function bindSaleButton({ $element }: RoomItemOverlay, item: OwnedRoomItemData): void {
  const $button = part($element, '.room-button-sell-item').removeClass('notDisplayed');
  // Writes the state to the item and to all the looks that depend on it. It runs once at the
  // start, then only from the callbacks of the two sale dialogs, so giving up a dialog changes
  // nothing.
  const mark = (isForSale: boolean) => {
    item.setIsForSale(isForSale);
    part($element, '.room-item-overlay-bottom-container').toggleClass('forSale', isForSale);
    $button.toggleClass('button-quiet', !isForSale).toggleClass('button-reward', isForSale);
    $button.attr('aria-label', Lumt.get(isForSale ? STOP_SELLING : SELL));
    part($button, '.icon').toggleClass('icon-unsell', isForSale).toggleClass('icon-sell', !isForSale);
  };
  mark(item.isForSale());
  $button.on('click', () => {
    if (EventUtil.clickSpam()) return;
    // Read at the press and not when the overlay opens, since `mark` may have turned it round in
    // between.
    if (item.isForSale()) {
      askToStopSelling('room.item.cancelsale', item.getUniqueItemId(), () => mark(false));
      return;
    }
    const look = {
      picture: paintForSale(item.getRoomItemId()),
      least: { diamonds: 1, sapphires: 1 },
      start: FIRST_PRICE,
    };
    offerToPlayers('room.item.sell', item.getUniqueItemId(), look, () => mark(true));
  });
}

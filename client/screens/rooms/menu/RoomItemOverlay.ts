/*
 * Opens a large view of one thing as soon as it is constructed: the picture is set up, the buttons
 * for an offer or an owned thing are bound, and then the overlay opens. While open it is
 * registered with RoomItemCache, so it can close when its thing is gone. #isOpen guards against
 * closing it again from an answer that comes late.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import type { OwnView } from '../../../framework/util/Views.ts';
import { ShopRoomItemData } from '../../../players/items/ShopRoomItemData.ts';
import type { OwnedRoomItemData } from '../OwnedRoomItemData.ts';
import { RoomItemCache } from '../RoomItemCache.ts';
import { bindOfferButtons } from './bindOfferButtons.ts';
import { bindOwnerButtons } from './bindOwnerButtons.ts';
import { CloseUp } from './CloseUp.ts';
import type { RoomMenuController } from './RoomMenuController.ts';
import type { Thing } from './ThingShelf.ts';

const getRoomItemOverlayTemplate$ = template('.room-item-overlay');

/** Shows a thing from near, with all that one can do with it. It opens at once. */
export class RoomItemOverlay implements OwnView<OwnedRoomItemData> {
  readonly $element = getRoomItemOverlayTemplate$();
  readonly #item: Thing;
  readonly #overlay: CenteredOverlay;
  #isOpen = true;

  constructor(item: Thing, menu: RoomMenuController) {
    this.#item = item;
    this.#overlay = new CenteredOverlay(this.$element, DimmingMode.ALL, {
      shouldCenterBelowTopBar: true,
      closesOnBack: true,
      onClose: () => {
        // Closing ends both the flag and the registration here, so whoever closes the overlay
        // needn't think of either.
        this.#isOpen = false;
        RoomItemCache.get().removeOwnView(this);
      },
    });
    part(this.$element, '.room-item-overlay-close-button').on('click', () => this.closeOverlay());
    RoomItemCache.get().addOwnView(this);
    this.#show(item);
    // Thing is one of two types, so whatever is not an offer is an owned thing. The buttons are
    // bound before the overlay opens.
    if (item instanceof ShopRoomItemData) bindOfferButtons(this, item, menu);
    else bindOwnerButtons(this, item, menu);
    this.#overlay.open();
  }

  /** Somebody has bought it. */
  thingGone(item: OwnedRoomItemData): void {
    // News comes for other things too; the same object is meant, not an equal one. Unlike
    // closeOverlay(), this leaves overlays above it alone.
    if (item === this.#item) this.#overlay.closeOnlyThis();
  }

  #show(item: Thing): void {
    const $picture = part(this.$element, '.room-item-overlay-image');
    const closeUp = new CloseUp(part($picture, '.room-item-overlay-stage'), item.getRoomItemId());
    // A thing that can't be turned gets no handler on its picture, and the button isn't revealed.
    // Otherwise both the button and the picture turn it.
    if (closeUp.canTurn()) {
      const turn = () => closeUp.turn();
      part(this.$element, '.room-item-overlay-rotate-button').removeClass('notDisplayed').on('click', turn);
      $picture.addClass('turns').on('click', turn);
    }
    if (item.isSapphireItem()) $picture.append($new('i', 'room-item-overlay-sapphire icon icon-sapphire'));
  }

  /** With all that lies above it. An answer may come when it has gone. */
  closeOverlay(): void {
    // Without this check a second call would ask the overlay to close what lies above it although
    // it is gone itself.
    if (this.#isOpen) this.#overlay.closeAllAboveIncludingThis();
  }
}

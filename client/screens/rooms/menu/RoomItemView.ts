/*
 * Builds the cell for one thing in the lists of the menu, with its picture, its marks and, for an
 * offer, price and remaining time. The whole cell is decorated in the constructor; the sign of a
 * collection may follow later, once the collections are loaded. A press either opens the thing
 * from near or puts it straight into the room, depending on whether it is owned and the room is
 * being edited.
 */
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { formatTimeUntil } from '../../../framework/util/timeTexts.ts';
import { ItemCollectionController } from '../../../players/items/ItemCollectionController.ts';
import { ShopRoomItemData } from '../../../players/items/ShopRoomItemData.ts';
import { RoomItemPaintCanvas } from '../RoomItemPaintCanvas.ts';
import { FURNITURE } from './categories.ts';
import { canGoIntoRoom, putIntoRoom } from './putIntoRoom.ts';
import { RoomItemOverlay } from './RoomItemOverlay.ts';
import type { RoomMenuController } from './RoomMenuController.ts';
import type { Thing } from './ThingShelf.ts';

export const getRoomItemTemplate$ = template('.room-item');

/** Room for the picture. */
const PHONE = [92, 92] as const;
/**
 * Width and height, in the order in which #paint takes them apart.
 */
const LARGE = [152, 145] as const;

/** One thing in the lists of the menu: the player's own, or something to buy. */
export class RoomItemView {
  readonly item: Thing;
  readonly #menu: RoomMenuController;
  readonly #$element = getRoomItemTemplate$();

  constructor(item: Thing, menu: RoomMenuController) {
    this.item = item;
    this.#menu = menu;
    const support = BrowserSupport.get();
    // Pictures would flicker in a list that scrolls.
    if (support.isIos() || !support.isDeviceApp()) this.#$element.addClass('hw-accelerate');
    part(this.#$element, '.room-item-image').on('click', () => this.#press());
    this.#decorate();
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  /** Whether it stands in a room. */
  showInUse(): void {
    // A room id of null means that it stands nowhere. Offers have no room and are passed over.
    if (!(this.item instanceof ShopRoomItemData)) this.#show('in-use', this.item.getRoomId() !== null);
  }

  #press(): void {
    const item = this.item;
    // Offers open from near even while the room is edited. An owned thing does so outside edit
    // mode; within it, it goes into the room if canGoIntoRoom allows it.
    if (item instanceof ShopRoomItemData || !this.#menu.isInEditMode()) {
      new RoomItemOverlay(item, this.#menu);
    } else if (canGoIntoRoom(item, this.#menu)) {
      putIntoRoom(item, this.#menu);
    }
  }

  #show(name: string, isShown = true): ElementSet {
    // Hands back the part, so that callers can go on to set its text or style.
    return part(this.#$element, `.room-item-${name}`).toggleClass('notDisplayed', !isShown);
  }

  #decorate(): void {
    const item = this.item;
    const category = FURNITURE.find(({ value }) => value === item.getCategory());
    // Names the category in words beside the picture. A category that FURNITURE lacks adds
    // nothing.
    if (category) part(this.#$element, '.room-item-image').prepend($new('span', 'spoken', Lumt.get(category.name)));
    this.#paint();
    this.#showCollection();
    // Must be read before setIsNew(false) below, or an owned thing would never get its mark.
    if (item.isNew()) this.#show('new-indicator').text(Lumt.get(1069));
    if (item instanceof ShopRoomItemData) {
      this.#showOffer(item);
      return;
    }
    // Building the cell counts as seeing the thing, so a later cell for it has no mark. Offers
    // have returned before this and keep theirs.
    item.setIsNew(false);
    this.#show('sapphire', item.isSapphireItem());
    this.showInUse();
  }

  #paint(): void {
    const [width, height] = LayoutTarget.w320.isActive() ? PHONE : LARGE;
    // On a small layout with fine graphics this gives a canvas for 92 by 92 at density 2; on
    // others the larger size, with the density chosen separately.
    const density = BrowserSupport.get().useHighResGfx() ? 2 : 1;
    const picture = new RoomItemPaintCanvas(width, height, undefined, density);
    picture.paint(this.item.getRoomItemId());
    // Put in front of the spoken name, which #decorate has added before.
    part(this.#$element, '.room-item-image').prepend(picture.getCanvas());
  }

  /** Lighthouses and sponsors mark what is theirs. */
  #showCollection(): void {
    const id = this.item.getItemCollectionId();
    // Ids of zero and below belong to no collection, so nothing is loaded for them.
    if (id <= 0) return;
    const show = () => {
      const collection = ItemCollectionController.get().getItemCollectionOrNull(id);
      // The id may be unknown even after loading, and not every collection marks its things; the
      // icon then stays as it was.
      if (!collection?.marksItsItems()) return;
      this.#show('collection-icon').css('background-image', collection.getBackgroundImage());
    };
    ItemCollectionController.get()
      .load()
      .then(show, () => undefined); // without the collections there are no signs
  }

  #showOffer(offer: ShopRoomItemData): void {
    this.#show('price')
      .toggleClass('sapphire', offer.isSapphireItem())
      .text(offer.isSapphireItem() ? offer.getSapphirePrice() : offer.getDiamondPrice());
    // Without a timer the bar is left untouched.
    if (!offer.shouldShowOutOfShopTimer()) return;
    part(this.#show('timebar'), 'b').text(formatTimeUntil(offer.getSecsLeftInShop(), true));
  }
}

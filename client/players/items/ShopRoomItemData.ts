import { type RoomItemCategory, RoomItemType } from '../../../contract/codes/items.ts';
import type { RoomShopOffer } from '../../../contract/roomShop.ts';
import type { WantedOffer } from '../../../contract/shop.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

const DAY = 86_400;
/** For so many seconds an offer of the shop is new, and one of another player. */
const NEW = 4 * DAY;
const NEW_2ND_HAND = 600;
/** What leaves within a week counts down. */
const LEAVES_SOON = 7 * DAY;

const now = (): number => RealmUtil.get().getServerTimeSecs();

/** Something for the room on offer, new or from another player. */
export class ShopRoomItemData {
  #offer: RoomShopOffer;
  #isSelected = false;

  constructor(offer: RoomShopOffer) {
    this.#offer = offer;
  }

  updateData(offer: RoomShopOffer): void {
    this.#offer = offer;
  }

  /** What it is. */
  getRoomItemId(): number {
    return this.#offer.a;
  }

  getCategory(): RoomItemCategory {
    return this.#offer.b;
  }

  /** 0 for none. */
  getItemCollectionId(): number {
    return this.#offer.colId;
  }

  getScheduleId(): number {
    return this.#offer.sid;
  }

  getDiamondPrice(): number {
    return this.#offer.diamonds;
  }

  getSapphirePrice(): number {
    return this.#offer.sapphires;
  }

  isSapphireItem(): boolean {
    return this.#offer.sapphires > 0;
  }

  // Time

  getInTimestamp(): number {
    return this.#offer.inTs;
  }

  /** 0 for one that stays. */
  getGoingOutOfShopTimestamp(): number {
    return this.#offer.toTs ?? 0;
  }

  isInShop(): boolean {
    return this.#offer.inTs < now() && !this.hasLeftShop();
  }

  hasLeftShop(): boolean {
    return Boolean(this.#offer.toTs) && this.getSecsLeftInShop() <= 0;
  }

  isNew(): boolean {
    return this.#offer.inTs > now() - (this.is2ndHandShopItem() ? NEW_2ND_HAND : NEW);
  }

  getSecsLeftInShop(): number {
    return this.getGoingOutOfShopTimestamp() - now();
  }

  shouldShowOutOfShopTimer(): boolean {
    return Boolean(this.#offer.toTs) && this.getSecsLeftInShop() < LEAVES_SOON;
  }

  // Offers of other players

  is2ndHandShopItem(): boolean {
    return Boolean(this.#offer.said && this.#offer.uiid);
  }

  /** As a purchase names it. */
  get2ndHandShopInfo(): WantedOffer {
    const { said = 0, uiid = 0, diamonds, sapphires } = this.#offer;
    return [said, uiid, diamonds, sapphires];
  }

  // What lists ask of everything that they show

  /** A thing of another player keeps its own number. */
  getSlistId(): Sid {
    const { a, sid, uiid = 0 } = this.#offer;
    return this.is2ndHandShopItem() ? uiid : `${sid}_${a}`;
  }

  getItemType(): typeof RoomItemType.SHOP_ITEM {
    return RoomItemType.SHOP_ITEM;
  }

  isShopItem(): boolean {
    return true;
  }

  isWardrobeItem(): boolean {
    return false;
  }

  isPose(): boolean {
    return false;
  }

  setIsSelectedState(isSelected: boolean): void {
    this.#isSelected = isSelected;
  }

  getSelectedState(): boolean {
    return this.#isSelected;
  }

  resetDataItemState(): void {
    this.#isSelected = false;
  }
}

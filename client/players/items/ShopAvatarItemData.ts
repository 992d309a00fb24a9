import { type AvatarItemCategory, AvatarItemType, DressUpUpdateType } from '../../../contract/codes/items.ts';
import type { ShopOffer } from '../../../contract/items.ts';
import type { WantedOffer } from '../../../contract/shop.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import type { View } from '../../framework/util/Views.ts';
import { DressUpItemData } from './DressUpItemData.ts';
import type { ShopItemAvatarItemRef } from './ShopItemAvatarItemRef.ts';

const DAY = 86_400;
/** For so many seconds an offer of the shop is new, and one of another player. */
const NEW = 4 * DAY;
const NEW_2ND_HAND = 600;
/** What leaves within a week counts down. */
const LEAVES_SOON = 7 * DAY;

const now = (): number => RealmUtil.get().getServerTimeSecs();

/** Who has the countdowns tick while somebody sees them. */
export interface UpdateJob {
  addToUpdateJob(item: ShopAvatarItemData): void;
}

/** Something on offer in one colour, new or from another player. */
export class ShopAvatarItemData extends DressUpItemData {
  #offer: ShopOffer;
  readonly #colour: ShopItemAvatarItemRef;
  readonly #job: UpdateJob;
  #selectedColour: number | undefined;

  constructor(offer: ShopOffer, colour: ShopItemAvatarItemRef, job: UpdateJob) {
    super();
    this.#offer = offer;
    this.#colour = colour;
    this.#job = job;
  }

  updateData(offer: ShopOffer): void {
    this.#offer = offer;
    this.updateViews(DressUpUpdateType.DATA_UPDATE);
  }

  getItemType(): AvatarItemType {
    return AvatarItemType.SHOP_ITEM;
  }

  override isShopItem(): boolean {
    return true;
  }

  /** A thing of another player keeps its own number, as in their wardrobe. */
  getSlistId(): Sid {
    const { sid, gid, uiid = 0 } = this.#offer;
    return this.is2ndHandShopItem() ? uiid : `${sid}_${gid}_${this.getAvatarItemId()}`;
  }

  getCategory(): AvatarItemCategory {
    return this.#offer.category;
  }

  getItemCollectionId(): number {
    return this.#offer.colId;
  }

  getScheduleId(): number {
    return this.#offer.sid;
  }

  /** The same for all colours. */
  getItemGroupId(): number {
    return this.#offer.gid;
  }

  getDiamondPrice(): number {
    return this.#offer.diamonds;
  }

  getSapphirePrice(): number {
    return this.#offer.sapphires;
  }

  // Colours

  getAvatarItemId(): number {
    return this.#colour.getAiid();
  }

  getColors(): ShopItemAvatarItemRef[] {
    return [this.#colour];
  }

  setSelectedColorAiid(aiid: number): void {
    this.#selectedColour = aiid;
    this.updateViews(DressUpUpdateType.DATA_UPDATE);
  }

  getSelectedColorAiid(): number {
    return this.#selectedColour ?? this.getAvatarItemId();
  }

  override resetDataItemState(): void {
    this.#selectedColour = undefined;
    super.resetDataItemState();
  }

  // Time

  getInTimestamp(): number {
    return this.#offer.inTs;
  }

  /** 0 for one that stays. */
  getGoingOutOfShopTimestamp(): number {
    return this.#offer.toTs;
  }

  isInShop(): boolean {
    const { inTs, toTs } = this.#offer;
    return inTs <= now() && (!toTs || toTs > now());
  }

  /** Everybody sees what is in the shop. */
  isVisibleInShop(): boolean {
    return this.isInShop();
  }

  isNew(): boolean {
    return this.#offer.inTs > now() - (this.is2ndHandShopItem() ? NEW_2ND_HAND : NEW);
  }

  getSecsLeftInShop(): number {
    return this.#offer.toTs - now();
  }

  shouldShowOutOfShopTimer(): boolean {
    return Boolean(this.#offer.toTs) && this.getSecsLeftInShop() < LEAVES_SOON;
  }

  /** Only while somebody looks at it a countdown ticks. */
  override addView(view: View<DressUpUpdateType>): void {
    const isFirst = !this.hasViews();
    super.addView(view);
    if (isFirst && this.shouldShowOutOfShopTimer()) this.#job.addToUpdateJob(this);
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
}

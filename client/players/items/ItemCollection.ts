import { type AvatarItemCategory, ItemCollectionType, RoomItemCategory } from '../../../contract/codes/items.ts';
import type { CollectionRecord } from '../../../contract/items.ts';
import { ThingType } from '../../../contract/market.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { cdnWrapUrl } from '../../framework/start/cdnWrapUrl.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { triggerExternalTrackingImgUrl } from '../../framework/util/trackingPixel.ts';
import { ClientContext, type ShopFilter } from '../accounts/ClientContext.ts';
import { getAdminAssetUrl } from '../image/imageUrls.ts';
import { filterOffers, type ListedOffer } from '../market/filterOffers.ts';
import type { ShopAvatarItemData } from './ShopAvatarItemData.ts';
import type { ShopRoomItemData } from './ShopRoomItemData.ts';

export const ALL = 0;
export const SECOND_HAND = -1;

const DAY = 86_400;
/** Collections of a week stand in front for so many days, then behind all others. */
const FRESH = 7;
const STALE_KEY = 50_000_000;
const TYPE_KEY = 10_000_000;

/** The first icon that the server has in a folder of its own; the ids above it are files of the client. */
const FIRST_OF_SERVER = -100;

const SELECTED_FRAME = 'shop/img/collection_selected_w768.png';

/** Two of them are made by the client itself: everything that the shops have, and what other players sell. */
export type AnyCollection = Omit<CollectionRecord, 'type'> & { type: ItemCollectionType | 0 };

function iconOf({ iconUrl, iconId = 0 }: AnyCollection): string {
  let url = iconUrl;
  if (!url && iconId > 0) url = getAdminAssetUrl(iconId);
  else if (!url && iconId <= FIRST_OF_SERVER) url = `/assets/collection_icon_${-iconId}.png`;
  url ||= cdnWrapUrl(`shop/img/collections/collection_icon_${-iconId}.png`);
  return url.startsWith('/') ? pavrin.getHostUrlPrefix() + url : url;
}

/**
 * What stands under one button of the shops, by category. The lists are filled by those who have the offers: the store of
 * clothes, and that of furniture.
 */
export class ItemCollection {
  readonly #record: AnyCollection;
  readonly #iconUrl: string;
  #latestAvatarItem = -1;
  #latestRoomItem = -1;
  #views = 0;
  readonly avatarShopCategoryCache = new Map<AvatarItemCategory, ShopAvatarItemData[]>();
  readonly roomShopCategoryCache = new Map<RoomItemCategory, ShopRoomItemData[]>();

  constructor(record: AnyCollection) {
    this.#record = record;
    this.#iconUrl = iconOf(record);
  }

  getId(): number {
    return this.#record.id;
  }

  /** 0 for those of the client. */
  getType(): ItemCollectionType | 0 {
    return this.#record.type;
  }

  getIdForAdTracking(): number {
    return this.#record.ceid ?? 0;
  }

  isFakeAllCollection(): boolean {
    return this.getId() === ALL;
  }

  isFakeSecondHandShopCollection(): boolean {
    return this.getId() === SECOND_HAND;
  }

  /** Its things carry its sign on their tiles. */
  marksItsItems(): boolean {
    const type = this.getType();
    return type === ItemCollectionType.LIGHTHOUSE || type === ItemCollectionType.SPONSORED;
  }

  // Its button

  getIconUrl(): string {
    return this.#iconUrl;
  }

  getBackgroundImage(): string {
    return cssAddress(this.#iconUrl);
  }

  getBackgroundImageSelected(): string {
    return `${cssAddress(cdnWrapUrl(SELECTED_FRAME))}, ${this.getBackgroundImage()}`;
  }

  // Who has looked at it

  trackCollectionView(): void {
    if (this.#record.trck) triggerExternalTrackingImgUrl(this.#record.trck);
  }

  /** In this run of the client. */
  getViews(): number {
    return this.#views;
  }

  incViews(): void {
    this.#views++;
  }

  // Its newest offers decide where it stands, and whether it is marked

  registerAvatarItemInTimestamp(timestamp: number): void {
    this.#latestAvatarItem = Math.max(this.#latestAvatarItem, timestamp);
  }

  registerRoomItemInTimestamp(timestamp: number): void {
    this.#latestRoomItem = Math.max(this.#latestRoomItem, timestamp);
  }

  /** -1 where there was none. */
  getLatestAvatarItemInTimestamp(): number {
    return this.#latestAvatarItem;
  }

  getLatestRoomItemInTimestamp(): number {
    return this.#latestRoomItem;
  }

  getAvatarItemSortOrder(): number {
    return this.#sortKey(this.#latestAvatarItem);
  }

  getRoomItemSortOrder(): number {
    return this.#sortKey(this.#latestRoomItem);
  }

  #sortKey(latest: number): number {
    const days = (RealmUtil.get().getServerTimeSecs() - latest) / DAY;
    if (this.getType() === ItemCollectionType.WEEKLY && days > FRESH) return STALE_KEY + days;
    return this.getType() * TYPE_KEY + days;
  }

  // What it holds

  hasAvatarItems(): boolean {
    return this.isFakeSecondHandShopCollection() || this.avatarShopCategoryCache.size > 0;
  }

  hasRoomItems(): boolean {
    return this.isFakeAllCollection() || this.isFakeSecondHandShopCollection() || this.roomShopCategoryCache.size > 0;
  }

  hasRoomItemsInCategory(category: RoomItemCategory): boolean {
    return (this.roomShopCategoryCache.get(category)?.length ?? 0) > 0;
  }

  /** 0 where there is nothing for rooms. */
  getFirstRoomItemCategoryWithItems(): RoomItemCategory | 0 {
    if (this.isFakeAllCollection()) return RoomItemCategory.TABLES;
    return Object.values(RoomItemCategory).find((category) => this.roomShopCategoryCache.has(category)) ?? 0;
  }

  getFilteredShopItemsForCategory(category: AvatarItemCategory): readonly ShopAvatarItemData[] {
    const offers = this.avatarShopCategoryCache.get(category) ?? [];
    const filter = ClientContext.get().getShopFilterPreference();
    return this.#filter(offers, filter, ThingType.CLOTHES, (offer) => offer.getAvatarItemId());
  }

  getFilteredRoomShopItemsForCategory(category: RoomItemCategory): readonly ShopRoomItemData[] {
    const offers = this.roomShopCategoryCache.get(category) ?? [];
    const filter = ClientContext.get().getRoomShopFilterPreference();
    return this.#filter(offers, filter, ThingType.FURNITURE, (offer) => offer.getRoomItemId());
  }

  /** What other players sell comes as the player wants to see it, everything else as it stands. */
  #filter<Offer extends ListedOffer>(
    offers: readonly Offer[],
    filter: Readonly<ShopFilter>,
    type: ThingType,
    idOf: (offer: Offer) => number,
  ): readonly Offer[] {
    const isAsUsual = filter.every((wish) => Number(wish) === 1);
    return isAsUsual || !this.isFakeSecondHandShopCollection() ? offers : filterOffers(offers, filter, type, idOf);
  }
}

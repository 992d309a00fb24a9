import {
  type ExtrasRecord,
  FILMS_NEEDED,
  type PricePoint,
  type StoreType,
  StoreType as Store,
  type WeekItem,
} from '../../../contract/billing.ts';
import type { ThingRef } from '../../../contract/market.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { ViewList } from '../../framework/util/Views.ts';

const USUAL_ORDER = [8, 1, 2, 3, 4, 5, 6, 7, 9];
const CAPTION_COLOUR = '#01565d';

/** Shows what Extras has, and hears what changes in it, whoever has asked for that. */
export interface ExtrasView {
  /** Other items are there now. Those in the places of `swapped` were paid for. */
  itemsChanged(before: readonly WeekItem[], swapped: readonly number[]): void;
  filmsChanged(): void;
}

export function getStoreType(): StoreType {
  const device = BrowserSupport.get();
  if (!device.isDeviceApp()) return Store.BROWSER;
  if (device.isIos()) return Store.IOS;
  return device.isHuawei() ? Store.HUAWEI : Store.ANDROID;
}

/** What Extras has for this player until the next log-in. */
export class Extras {
  readonly order: readonly number[];
  readonly captionColour: string;
  readonly views = new ViewList<ExtrasView>();
  readonly #offers: readonly PricePoint[];
  readonly #onlyHere: readonly ThingRef[];
  readonly #hardToFind: readonly ThingRef[];
  #items: readonly WeekItem[];
  #films: number | undefined;

  constructor({ productCategoryOrder, bg, pricePoints, e, r, c, bvs }: ExtrasRecord) {
    this.order = productCategoryOrder ?? USUAL_ORDER;
    this.captionColour = bg ?? CAPTION_COLOUR;
    this.#offers = pricePoints;
    this.#onlyHere = e;
    this.#hardToFind = r;
    this.#items = c;
    this.#films = bvs ?? undefined;
  }

  /** The offer that stands for an item; without one no items are shown. */
  getItemOffer(): PricePoint | undefined {
    return this.#offers.find(({ itemProduct }) => itemProduct);
  }

  getOffer(id: number): PricePoint | undefined {
    return this.#offers.find((offer) => offer.id === id);
  }

  getItems(): readonly WeekItem[] {
    return this.#items;
  }

  /** What a swap of the item in this place may bring. */
  getPool(place: number): readonly ThingRef[] {
    return place < 3 ? this.#onlyHere : this.#hardToFind;
  }

  setItems(items: readonly WeekItem[] | undefined, swapped: readonly number[] = []): void {
    if (!items) return;
    const before = this.#items;
    this.#items = items;
    this.views.tell((view) => view.itemsChanged(before, swapped));
  }

  /** Films that were watched towards a free item; nothing while there is none. */
  getFilms(): number | undefined {
    return this.#films;
  }

  setFilms(films: number | undefined): void {
    this.#films = films;
    this.views.tell((view) => view.filmsChanged());
  }

  isItemFree(): boolean {
    return (this.#films ?? 0) >= FILMS_NEEDED;
  }
}

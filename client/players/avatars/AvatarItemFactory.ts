/*
 * Loads avatar item records from the server in numbered chunks and answers questions about items:
 * one by id, the defaults, what to wear to show an item, a random figure. init creates the shared
 * instance that get hands out and starts the loading; initLocalLookup creates one that asks a
 * given source instead. Chunks fill a map of raw text, getItem parses a record on demand and keeps
 * the result, and the category map for random picks is built from the same text once loading has
 * ended.
 */
import type { ItemChunk } from '../../../contract/items.ts';
import { AvatarGender, AvatarItemCategory, DefaultAvatarItemType } from '../../../contract/codes/items.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Utils } from '../../framework/util/Utils.ts';
import { Avatar } from './Avatar.ts';
import { AvatarItem } from './AvatarItem.ts';
import { FIXED_ITEMS, itemsForCreation } from './defaultItems.ts';
import { addToCategory, type CategoryMap, getLocalCatalogue } from './localCatalogue.ts';
import { isSwitchedOn } from './switches.ts';

type DefaultItems = Partial<Record<DefaultAvatarItemType, number>>;

/** A source of items for tools that have no server. */
export interface LocalLookup {
  getItem(aiid: number): AvatarItem | null;
  defaultItemAiids: DefaultItems;
}

/** Of the pipe's cache; older clients kept the whole catalogue under it. */
const OUTDATED_ENTRY = 'pcache_avataritems.get';

/** Everybody has a body and eyes; of the rest a random figure wears about half. */
const ALWAYS_WORN: number[] = [AvatarItemCategory.BODIES, AvatarItemCategory.EYES];

/**
 * All avatar items by id. Most ship with the client; the newest come from the server, a thousand in one answer. Records
 * are read when their item is first asked for.
 */
export class AvatarItemFactory {
  static #instance: AvatarItemFactory | undefined;

  readonly #records = new Map<number, string>();
  readonly #items = new Map<number, AvatarItem>();
  #defaults: DefaultItems = {};
  #lookup: LocalLookup | undefined;
  #isLoaded = false;
  #next: { id: number; chunk: Promise<ItemChunk> } | undefined;
  #categories: CategoryMap | undefined;

  static init(onSuccess: () => void, onError: () => void): void {
    localStorage.removeItem(OUTDATED_ENTRY);
    const factory = new AvatarItemFactory();
    // Set before the loading has finished, so get works at once, but items and defaults from the
    // server may be missing until onSuccess.
    AvatarItemFactory.#instance = factory;
    factory.#load().then(onSuccess, () => onError()); // why is in the log
  }

  static initLocalLookup(lookup: LocalLookup): void {
    const factory = new AvatarItemFactory();
    factory.#lookup = lookup;
    factory.#defaults = lookup.defaultItemAiids;
    // Nothing will be requested, so the category map may be built at once; it then holds just what
    // the shipped catalogue adds, not the items of the lookup.
    factory.#isLoaded = true;
    AvatarItemFactory.#instance = factory;
  }

  static get(): AvatarItemFactory {
    if (!AvatarItemFactory.#instance) throw new Error('AvatarItemFactory.get was called before .init');
    return AvatarItemFactory.#instance;
  }

  // Loading

  async #load(): Promise<void> {
    // Both requests leave before the first await, so the guess travels alongside chunk 0 rather
    // than after it.
    const zero = this.#request(0);
    this.#askForNext();
    const first = await zero;
    if (first.otherChunkIds && !isSwitchedOn('serial')) {
      await Promise.all(first.otherChunkIds.map((id) => this.#requestUnlessShipped(id)));
    } else {
      // Here each answer names its follower, so the chunks must come one by one: 0 names 1, 1
      // names 2, and a chunk that names none ends the loop.
      for (let next = first.nextChunkId; next !== undefined;) next = (await this.#request(next)).nextChunkId;
    }
    // Must follow the last chunk, since a chunk with defaults replaces the object and would lose
    // these entries.
    Object.assign(this.#defaults, FIXED_ITEMS);
    this.#isLoaded = true;
  }

  async #requestUnlessShipped(id: number): Promise<void> {
    if (this.#isShipped(id)) console.log(`Skipping download of chunk ${id}`);
    else await this.#request(id);
  }

  #isShipped(chunkId: number): boolean {
    const catalogue = getLocalCatalogue();
    // With a highest shipped id of 12, chunks 0 to 12 count as shipped and 13 is the first whose
    // records are kept.
    return catalogue !== undefined && chunkId <= catalogue.getMaxAvatarItemCEparamsId();
  }

  /**
   * Nobody can start without the first chunk that doesn't ship with the client, so it is asked for before chunk 0 has
   * named it. Should there be none, nobody hears of it.
   */
  #askForNext(): void {
    const catalogue = getLocalCatalogue();
    if (!catalogue || isSwitchedOn('serial')) return;
    const id = catalogue.getMaxAvatarItemCEparamsId() + 1;
    this.#next = { id, chunk: this.#ask(id, true) };
    // Keeps a failure from being reported as an unhandled rejection when nobody awaits this
    // promise. Whoever does await it in #request still gets the error.
    this.#next.chunk.catch(() => undefined);
  }

  async #request(id: number): Promise<ItemChunk> {
    // Takes over the early request when the guess was right, so that chunk isn't fetched twice.
    const chunk = await (this.#next?.id === id ? this.#next.chunk : this.#ask(id));
    if (chunk.defaultAvatarItemData) this.#defaults = { ...chunk.defaultAvatarItemData };
    if (!this.#isShipped(id)) this.#add(chunk.avatarItemData);
    return chunk;
  }

  #ask(id: number, isQuiet = false): Promise<ItemChunk> {
    return new Promise((resolve, reject) => {
      pavrin.getGlobalPage().pipeRequest(
        'avataritems.get',
        { ceparams: { id } },
        (_handle, chunk) => resolve(chunk),
        () => {
          console.log(`Error retrieving avatar items from server! chunk id ${id}`);
          reject(new Error(`No chunk ${id}`));
          return isQuiet;
        },
      );
    });
  }

  #add(records: Record<string, string> = {}): void {
    // Object keys are text, and a Map doesn't convert: under '4321' getItem(4321) would find
    // nothing.
    for (const [aiid, record] of Object.entries(records)) this.#records.set(Number(aiid), record);
  }

  // Items

  getItem(aiid: number): AvatarItem | null {
    const known = this.#items.get(aiid);
    if (known) return known;
    const item = this.#find(aiid);
    // A miss isn't kept, as the chunk with this id may still be on its way.
    if (item && aiid) this.#items.set(aiid, item);
    return item;
  }

  #find(aiid: number): AvatarItem | null {
    const catalogue = getLocalCatalogue();
    if (catalogue?.hasAvatarItem(aiid)) return catalogue.getAvatarItem(aiid);
    // The lookup has the last word: when it returns null, the records aren't searched.
    if (this.#lookup) return this.#lookup.getItem(aiid);
    const record = this.#records.get(aiid);
    if (record) return AvatarItem.parseString(aiid, record);
    console.log(`Unable to find aiid ${aiid} in avatarItemData`);
    return null;
  }

  getDefaultItemAiid(type: DefaultAvatarItemType): number {
    const aiid = this.#defaults[type];
    if (!aiid) throw new Error(`Unable to find default item aiid for type: ${type}`);
    return aiid;
  }

  getDefaultItem(type: DefaultAvatarItemType): AvatarItem {
    const item = this.getItem(this.getDefaultItemAiid(type));
    if (!item) throw new Error(`Unable to find default item for itemType ${type}`);
    return item;
  }

  // Figures

  getAiidsForCreation(gender: AvatarGender): number[] {
    return itemsForCreation(gender);
  }

  /** What somebody wears who shows one item; nothing when there is no such item. */
  getAiidsForItemDisplay(gender: AvatarGender, aiid?: number | null): number[] | null {
    const isBoy = gender === AvatarGender.BOY;
    const { BOY_EYES, BOY_BODY, BOY_HAIR, GIRL_EYES, GIRL_BODY, GIRL_HAIR } = DefaultAvatarItemType;
    const eyes = this.getDefaultItemAiid(isBoy ? BOY_EYES : GIRL_EYES);
    const body = this.getDefaultItemAiid(isBoy ? BOY_BODY : GIRL_BODY);
    const hair = this.getDefaultItemAiid(isBoy ? BOY_HAIR : GIRL_HAIR);
    // By now all three defaults have been fetched, so a missing one throws even where the item
    // would take its place.
    if (aiid === undefined || aiid === null) return [eyes, body, hair];
    switch (this.getItem(aiid)?.getCategory()) {
      case undefined:
        return null;
      case AvatarItemCategory.EYES:
      case AvatarItemCategory.EYE_CONTACTS:
        return [aiid, body, hair];
      case AvatarItemCategory.BODIES:
        return [eyes, aiid, hair];
      case AvatarItemCategory.HAIR:
        return [eyes, body, aiid];
      case AvatarItemCategory.EYE_MAKEUP:
        return [eyes, body, aiid, hair];
      default:
        // Added to the defaults rather than swapped for one: a ring with id 30 gives eyes, body,
        // hair, 30.
        return [eyes, body, hair, aiid];
    }
  }

  /** Any item of the category, or 0. */
  getRandomAiid(category: AvatarItemCategory): number {
    const aiids = this.#byCategory().get(category) ?? [];
    // For an empty list the index is 0, the element undefined and the result 0. With four ids the
    // index runs from 0 to 3, because Math.random stays below 1.
    return aiids[Math.floor(Math.random() * aiids.length)] ?? 0;
  }

  getRandomAvatar(gender: AvatarGender = AvatarGender.GIRL): Avatar {
    // Before loading has ended there are no categories, and the figure wears nothing, not even
    // body and eyes.
    const worn = [...this.#byCategory().keys()]
      .toSorted((a, b) => a - b)
      .filter((category) => ALWAYS_WORN.includes(category) || Math.random() >= 0.5)
      .map((category) => this.getRandomAiid(category as AvatarItemCategory));
    return new Avatar(gender, Avatar.getRandomPoseId(), Utils.shuffleArray(worn));
  }

  #byCategory(): CategoryMap {
    // The empty map handed out during loading isn't kept; otherwise random picks would stay empty
    // afterwards.
    if (this.#categories || !this.#isLoaded) return this.#categories ?? new Map();
    const categories: CategoryMap = new Map();
    // Chunks may arrive in any order; sorting by id makes the lists independent of that. The
    // category is the number at the start of the record, as parseInt stops at the first character
    // that isn't a digit.
    for (const [aiid, record] of [...this.#records].toSorted(([a], [b]) => a - b)) {
      addToCategory(categories, Number.parseInt(record, 10), aiid);
    }
    getLocalCatalogue()?.addAvatarItemsToCategoryMap(categories);
    this.#categories = categories;
    return categories;
  }

  // For developers

  debug(): void {
    console.log('avatarItemData: ', this.#records);
    console.log('defaultAvatarItemData: ', this.#defaults);
    console.log('allItemsCategoryMap: ', this.#byCategory());
  }

  /** Starts loading the sheet of every item that has come from the server. */
  debugLoadAllImages(): void {
    const images = [...this.#records].map(([aiid, record]) => AvatarItem.parseString(aiid, record).getImage());
    // Images still loading count with the failed ones: of ten, with three there, two failed and
    // five on their way, this logs 3 and 7.
    const ready = images.filter((image) => image && !AvatarItem.isFailedMarker(image)).length;
    console.log('counts', ready, images.length - ready);
  }
}

import { AvatarItemCategory } from '../../../contract/codes/items.ts';
import type { WardrobeThing } from '../../../contract/items.ts';
import type { Sid } from '../../framework/lists/RowSequence.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { WardrobeItemData } from './WardrobeItemData.ts';

const CATEGORIES = Object.values(AvatarItemCategory);

/** What has just been unpacked comes to the front, when its category is next looked at. Seconds. */
const JUST_NOW = 60;

type Lists = Map<AvatarItemCategory, WardrobeItemData[]>;

function listOf(lists: Lists, category: AvatarItemCategory): WardrobeItemData[] {
  const list = lists.get(category) ?? [];
  lists.set(category, list);
  return list;
}

const remove = (list: WardrobeItemData[], item: WardrobeItemData): void => {
  const at = list.indexOf(item);
  if (at >= 0) list.splice(at, 1);
};

/** Everything that the player owns: what hangs in the wardrobe, and what still waits in its bag or wrapping. */
export class WardrobeShelves {
  readonly #items = new Map<Sid, WardrobeItemData>();
  readonly #hanging: Lists = new Map();
  readonly #waiting: Lists = new Map();

  get(id: Sid): WardrobeItemData | undefined {
    return this.#items.get(id);
  }

  values(): Iterable<WardrobeItemData> {
    return this.#items.values();
  }

  /** As long as one is left, whatever happens to the others. */
  owns(aiid: number): boolean {
    return [...this.#items.values()].some((item) => !item.isPose() && item.getAvatarItemId() === aiid);
  }

  /** One record for each thing: what comes later changes it. */
  createOrUpdate(thing: WardrobeThing): WardrobeItemData {
    const known = this.#items.get(thing.uiid);
    if (known) {
      known.updateData(thing);
      return known;
    }
    const item = new WardrobeItemData(thing);
    this.add(item);
    return item;
  }

  add(item: WardrobeItemData): void {
    const isOld = item.getVisibleTimestamp() < RealmUtil.get().getServerTimeSecs() - JUST_NOW;
    const lists = item.isVisibleInWardrobe() && isOld ? this.#hanging : this.#waiting;
    listOf(lists, item.getCategory()).push(item);
    this.#items.set(item.getSlistId(), item);
  }

  remove(item: WardrobeItemData): void {
    for (const lists of [this.#hanging, this.#waiting]) remove(listOf(lists, item.getCategory()), item);
    this.#items.delete(item.getSlistId());
  }

  /** What hangs in a category. */
  list(category: AvatarItemCategory): readonly WardrobeItemData[] {
    return this.#hanging.get(category) ?? [];
  }

  /** Hangs up what can be seen by now, before all others; returns it, the last one first. */
  hangUp(categories: readonly AvatarItemCategory[] = CATEGORIES): WardrobeItemData[] {
    return categories.flatMap((category) => {
      const waiting = listOf(this.#waiting, category);
      const seen = waiting.filter((item) => item.isVisibleInWardrobe()).reverse();
      for (const item of seen) {
        remove(waiting, item);
        listOf(this.#hanging, category).unshift(item);
      }
      return seen;
    });
  }

  /** Bought or won, and not looked at yet. */
  inShoppingBag(): WardrobeItemData[] {
    return CATEGORIES.flatMap((category) => this.#waiting.get(category) ?? []).filter((item) => item.isInShoppingBag());
  }
}

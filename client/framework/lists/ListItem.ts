import type { Sid } from './RowSequence.ts';

/** Ties rows together: an update for a group reaches all rows that carry it, such as every copy of one post. */
export interface Group {
  groupName: string;
  groupId: Sid;
}

/** An item as a feature hands it to a `StreamingList`. */
export class ListItem<Data = unknown, Update = unknown> {
  readonly sid: Sid;
  readonly itemData: Data;
  readonly groups: readonly Group[] | null;
  /** Made when the first one comes: a list may hold thousands of items. */
  #updates: Update[] | undefined;

  constructor(sid: Sid, itemData: Data, groups?: Group | readonly Group[] | null) {
    this.sid = sid;
    this.itemData = itemData;
    this.groups = !groups ? null : 'groupName' in groups ? [groups] : groups;
  }

  isInGroup({ groupName, groupId }: Group): boolean {
    return this.groups?.some((one) => one.groupName === groupName && String(one.groupId) === String(groupId)) ?? false;
  }

  /** Keeps an update until the item has a row. */
  addPostponedUpdate(update: Update): void {
    this.#updates ??= [];
    this.#updates.push(update);
  }

  getPostponedUpdates(): readonly Update[] {
    return this.#updates ?? [];
  }

  clearPostponedUpdates(): void {
    this.#updates = undefined;
  }
}

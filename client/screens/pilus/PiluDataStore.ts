import { PiluUpdateType } from '../../../contract/codes/pets.ts';
import type { OwnedPilu } from '../../../contract/pilus.ts';
import { startInterval, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { getModifiedCooldownTime } from './cooldownTime.ts';
import { PiluItemCollection } from './PiluItemCollection.ts';
import { PiluItemData } from './PiluItemData.ts';
import { PiluType } from './PiluType.ts';
import { pilus } from './slot.ts';

/** How often a tile shows its time anew, in ms. */
const REFRESH = 1000;

/** All kinds of creatures, and those that the player owns. Both are fetched once, after the log-in. */
export class PiluDataStore {
  static #instance: PiluDataStore | undefined;

  readonly #types = new Map<number, PiluType>();
  readonly #owned = new PiluItemCollection();
  /** Those that are shown, and so move. */
  readonly #moving = new Set<PiluItemData>();
  #refreshing: Timer | undefined;

  static init(onSuccess: () => void, onError: () => void): void {
    const store = new PiluDataStore();
    PiluDataStore.#instance = store;
    pilus.current = { addPilu: (typeId) => store.#addNew(typeId) };
    store.#load(onSuccess, onError);
  }

  static get(): PiluDataStore {
    if (!PiluDataStore.#instance) throw new Error('Called PiluDataStore.get() before it was initialized');
    return PiluDataStore.#instance;
  }

  getOwnedPilusCollection(): PiluItemCollection {
    return this.#owned;
  }

  getOwnedPiluFromId(typeId: number | string): PiluItemData | null {
    return this.#owned.getPiluItemDataFromCollection(typeId);
  }

  getPiluTypeFromId(id: number | string): PiluType | null {
    return this.#types.get(Number(id)) ?? null;
  }

  /** In the server's order. */
  getPiluTypes(): PiluType[] {
    return [...this.#types.values()];
  }

  addToOwnedPilus(pilu: PiluItemData): void {
    this.#owned.addItemToCollection(pilu);
  }

  /** From now on the creature's views are told every second how it rests, until none is left. */
  addToUpdateJob(pilu: PiluItemData): void {
    this.#moving.add(pilu);
    // Owned by the global page: the tiles of the next page need it as well.
    this.#refreshing ??= startInterval(() => this.#refresh(), REFRESH, pavrin.getGlobalPage());
  }

  #refresh(): void {
    for (const pilu of this.#moving) {
      if (pilu.hasViews()) pilu.updateViews(PiluUpdateType.TIMEBAR_UPDATE);
      else this.#moving.delete(pilu);
    }
    if (this.#moving.size > 0) return;
    stopTimer(this.#refreshing);
    this.#refreshing = undefined;
  }

  #load(onSuccess: () => void, onError: () => void): void {
    const page = pavrin.getGlobalPage();
    page.pipeRequest(
      'pilus.get.pilutypes',
      {},
      (_handle, { piluTypes }) => {
        for (const record of piluTypes) this.#types.set(record.id, PiluType.createFromJson(record));
        page.pipeRequest(
          'pilus.get.ownedpilus',
          {},
          (_answer, { ownedPilus }) => {
            for (const record of ownedPilus) this.#addOwned(record);
            onSuccess();
          },
          onError,
        );
      },
      onError,
    );
  }

  #addOwned({ id, type: typeId, lastUsedTimestamp, cooldownTime }: OwnedPilu): void {
    const type = this.getPiluTypeFromId(typeId);
    if (type) this.addToOwnedPilus(new PiluItemData(type, lastUsedTimestamp, cooldownTime));
    else console.warn(`Creature ${id} is of the unknown type ${typeId}`);
  }

  /** A level has brought it, and it is ready at once. */
  #addNew(typeId: number): void {
    const type = this.getPiluTypeFromId(typeId);
    if (type) this.addToOwnedPilus(new PiluItemData(type, 0, getModifiedCooldownTime(type)));
    else console.warn(`A level has brought a creature of the unknown type ${typeId}`);
  }
}

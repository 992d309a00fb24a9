import { StorageKeyType } from '../../contract/codes/startUp.ts';
import { StorageController } from '../framework/util/StorageController.ts';
import { type ContentRecord, recordOf } from './ContentRecord.ts';

/** What the player has begun to write: one post, on whatever wall, and one comment. */
export class ContentDraft {
  readonly #postId: number;
  readonly #kind: StorageKeyType;

  constructor(postId: number) {
    this.#postId = postId;
    this.#kind = postId === 0 ? StorageKeyType.POST : StorageKeyType.COMMENT;
  }

  read(): ContentRecord {
    return recordOf(StorageController.fetchAutosavedData(this.#kind, this.#postId), this.#postId);
  }

  save(record: ContentRecord): void {
    StorageController.saveJSONToStorage(StorageController.getStorageKey(this.#kind), record);
  }

  clear(): void {
    StorageController.clearSaveData(StorageController.getStorageKey(this.#kind));
  }

  /** Forgets the draft once it is published, unless the player has written something else meanwhile. */
  clearIfStill(published: ContentRecord): boolean {
    const isSame = JSON.stringify(this.read()) === JSON.stringify(published);
    if (isSame) this.clear();
    return isSame;
  }
}

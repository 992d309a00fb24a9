import { StorageKeyType } from '../../../contract/codes/startUp.ts';
import type { Medium } from '../creationflows/MediaFieldController.ts';
import { StorageController } from '../../framework/util/StorageController.ts';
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

  /** Adds a picture that has come late, unless there is something else by now. */
  addMedium(medium: Medium): void {
    const record = this.read();
    if (!record.media) this.save({ ...record, ...medium });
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

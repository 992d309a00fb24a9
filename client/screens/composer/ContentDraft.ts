import { StorageKeyType } from '../../../contract/codes/startUp.ts';
import type { ComposerParts } from '../creationflows/ComposerParts.ts';
import { StorageController } from '../../framework/util/StorageController.ts';
import type { OnPost } from './Composer.ts';
import { type ContentRecord, emptyRecord, isBegun, isSame, recordOf, together } from './ContentRecord.ts';

/**
 * What the player has begun to write: one post, on whatever wall, or the comment on one. It outlives the composers that
 * show it, and so does what is on its way: a picture that comes into it, and the post that has left it.
 */
export class ContentDraft {
  static readonly #drafts = new Map<number, ContentDraft>();
  /** The device keeps one comment: that on this post. */
  static #storedComment = 0;

  readonly #postId: number;
  readonly #followers = new Set<() => void>();
  #record: ContentRecord | undefined;
  #posted: ContentRecord | undefined;
  #parts: ComposerParts | undefined;

  /** `postId` is the post that is commented on; 0: a new post. */
  static of(postId: number): ContentDraft {
    const draft = ContentDraft.#drafts.get(postId) ?? new ContentDraft(postId);
    ContentDraft.#drafts.set(postId, draft);
    return draft;
  }

  private constructor(postId: number) {
    this.#postId = postId;
  }

  /** Tells when something has come or gone without a composer, until the function that it returns is called. */
  follow(follower: () => void): () => void {
    this.#followers.add(follower);
    return () => this.#followers.delete(follower);
  }

  /** All that is there, also while it is on its way to the wall. */
  read(): ContentRecord {
    if (!this.#record) {
      this.#record = recordOf(StorageController.fetchAutosavedData(this.#kind, this.#postId), this.#postId);
      if (this.#postId !== 0 && isBegun(this.#record)) ContentDraft.#storedComment = this.#postId;
    }
    return this.#record;
  }

  /** What a composer begins with: something new while a post is on its way. */
  readNew(): ContentRecord {
    const record = this.read();
    return this.#posted && isSame(this.#posted, record) ? emptyRecord(this.#postId) : record;
  }

  save(record: ContentRecord): void {
    this.#record = recordOf(record, this.#postId);
    if (this.#postId !== 0) ContentDraft.#storedComment = this.#postId;
    StorageController.saveJSONToStorage(StorageController.getStorageKey(this.#kind), record);
  }

  clear(): void {
    this.#record = emptyRecord(this.#postId);
    if (this.#isStored()) StorageController.clearSaveData(StorageController.getStorageKey(this.#kind));
  }

  isPosting(): boolean {
    return this.#posted !== undefined;
  }

  /** Hands the content to whoever publishes it, one at a time. `onEnd` hears whether it is gone. */
  post(content: ContentRecord, onPost: OnPost, onEnd?: (isGone: boolean) => void): boolean {
    if (this.#posted) return false;
    this.#posted = content;
    this.#tell();
    onPost(structuredClone(content), {
      togglePosting: (isPosting) => {
        if (!isPosting) this.#end(content, false, onEnd);
      },
      reset: () => this.#end(content, true, onEnd),
    });
    return true;
  }

  /** What was written meanwhile stays. */
  #end(content: ContentRecord, isGone: boolean, onEnd?: (isGone: boolean) => void): void {
    if (this.#posted !== content) return;
    this.#posted = undefined;
    const written = this.read();
    if (isSame(content, written)) {
      if (isGone) this.clear();
    } else if (!isGone) this.#update(together(content, written));
    onEnd?.(isGone);
    this.#tell();
  }

  /** A picture is on its way into it, and no composer shows that. */
  isWaiting(): boolean {
    return this.#parts?.isBusy() ?? false;
  }

  /** Waits in place of a composer that has closed. */
  keep(parts: ComposerParts): void {
    this.#parts = parts.handTo({ dataChanged: () => this.#take(parts), closePart: () => undefined });
    this.#tell();
  }

  /** For the next composer. */
  takeParts(): ComposerParts | undefined {
    const parts = this.#parts;
    this.#parts = undefined;
    return parts;
  }

  #take(parts: ComposerParts): void {
    this.#update({ ...this.read(), ...parts.getContent() });
    if (parts.isBusy()) return;
    this.#parts = undefined;
    parts.media.tellError();
    parts.destroy();
    this.#tell();
  }

  /** Another comment may have been begun by now: that one stays on the device. */
  #update(record: ContentRecord): void {
    if (this.#isStored()) this.save(record);
    else this.#record = record;
  }

  #isStored(): boolean {
    return this.#postId === 0 || ContentDraft.#storedComment === this.#postId;
  }

  get #kind(): StorageKeyType {
    return this.#postId === 0 ? StorageKeyType.POST : StorageKeyType.COMMENT;
  }

  #tell(): void {
    for (const follower of this.#followers) follower();
  }
}

import { type ContentCreateContext, WallPostType } from '../../../contract/codes/walls.ts';
import type { ComposerHost } from './ComposerHost.ts';
import { MediaFieldController } from './MediaFieldController.ts';
import { type Poll, PollFieldController } from './PollFieldController.ts';
import type { MediaContent } from './MediaFlow.ts';
import type { RoomPicture } from './roomPictures.ts';

interface Added {
  media: MediaContent;
  contentType: WallPostType;
  roomId: number | null;
  poll: Poll | null;
}

/** Whoever shows the parts, or keeps them. */
export interface PartsOwner {
  dataChanged(): void;
  /** A part was closed with nothing in it. */
  closePart(part: 'media' | 'poll'): void;
}

/** What a composer adds to words. While something is on its way here the parts outlive it, and the next one shows them. */
export class ComposerParts implements ComposerHost {
  readonly media: MediaFieldController;
  readonly poll = new PollFieldController(
    () => this.dataChanged(),
    () => this.#owner.closePart('poll'),
  );
  readonly #context: ContentCreateContext;
  #owner: PartsOwner;

  /** With a picture that is there already nothing is chosen. */
  constructor(owner: PartsOwner, context: ContentCreateContext, painted?: RoomPicture) {
    this.#owner = owner;
    this.#context = context;
    this.media = new MediaFieldController(this, () => this.#owner.closePart('media'), painted);
  }

  handTo(owner: PartsOwner): this {
    this.#owner = owner;
    return this;
  }

  /** A picture is on its way, and the post waits for it. */
  isBusy(): boolean {
    return this.media.isBusy() || this.poll.isBusy();
  }

  /** Nothing of what is still on its way. */
  getContent(): Added {
    const none = { media: '', contentType: WallPostType.NORMAL, roomId: null };
    return { ...(this.media.getMedium() ?? none), poll: this.poll.getContent() };
  }

  /** Shows what a draft has kept. */
  autoLoad(added: Added): void {
    this.clear();
    this.media.autoLoad(added);
    this.poll.autoLoad(added.poll);
  }

  clear(): void {
    this.media.clear();
    this.poll.clear();
  }

  destroy(): void {
    this.media.destroy();
    this.poll.destroy();
  }

  dataChanged(): void {
    this.#owner.dataChanged();
  }

  getCreateContext(): ContentCreateContext {
    return this.#context;
  }
}

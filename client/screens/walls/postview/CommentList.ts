import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import type { UserWallComment } from '../UserWallComment.ts';
import type { WallCommentUpdate } from '../updates/WallCommentUpdate.ts';
import type { CommentSource } from './commentSource.ts';
import { type CommentHost, getCommentHTML, WallCommentController } from './WallCommentController.ts';

const COMMENTS_TO_LOAD = 10;
const ALL = 9999;
/** More comments are asked for when no more than this is left to read, in px. */
const READ_AHEAD = 1000;
/** Whoever reads so near to the end is taken along to a new comment, in px. */
const NEAR_END = 300;
/** A new comment has its place before the list scrolls, in ms. */
const SCROLL_WAIT = 10;

/** The comments of an opened post, oldest first, below the post in the part that scrolls. */
export class CommentList {
  readonly #$scroll: ElementSet;
  readonly #host: CommentHost;
  readonly #isKeyboardUp: () => boolean;
  /** Room below the last comment, or the post, for the field that lies over them on phones. */
  readonly #$end = $new('div', 'wallComment-end');
  readonly #comments = new Map<number, WallCommentController>();
  #source: CommentSource | undefined;
  /** How many comments the list has passed, as the server counts them. */
  #index = 0;
  #isLoading = false;
  #hasEnded = false;
  #isClosed = false;

  constructor($scroll: ElementSet, host: CommentHost, isKeyboardUp: () => boolean) {
    this.#$scroll = $scroll;
    this.#host = host;
    this.#isKeyboardUp = isKeyboardUp;
    if (BrowserSupport.get().isIos()) this.#$end.addClass('high');
    $scroll.append(this.#$end);
  }

  /** Asks for the first comments; for all, where one of them is to be shown. */
  load(source: CommentSource, commentId?: number): void {
    this.#source = source;
    this.#$scroll.on('scroll', () => this.#onScroll());
    this.#ask(commentId ? ALL : COMMENTS_TO_LOAD, () => {
      const $comment = commentId && this.#comments.get(commentId)?.getElement$();
      if ($comment) $comment.addClass('isMeant').get()?.scrollIntoView({ block: 'center' });
    });
  }

  /** Shows a new comment at the end; the rest before it comes along, where that has not been read yet. */
  add(comment: UserWallComment): void {
    if (!this.#source) return; // the first comments are still to be asked for, and hold it
    const isOwn = ClientContext.get().isOwnAccount(comment.getCommentOwnerAccountId());
    if (!this.#hasEnded) {
      const goesAlong = isOwn || this.#isNearEnd(0);
      this.#ask(ALL, () => goesAlong && !this.#isKeyboardUp() && this.#showEnd());
      return;
    }
    if (!isOwn && BrowserSupport.get().isIos()) return;
    const $comment = this.#place(comment);
    if (!$comment) return;
    if (isOwn || this.#isNearEnd($comment.get()?.offsetHeight ?? 0)) this.#showEnd();
  }

  /** The server counts so many now. */
  setIndex(count: number): void {
    this.#index = count;
  }

  remove(commentId: number): void {
    const comment = this.#comments.get(commentId);
    if (!comment) return;
    comment.closeViews();
    comment.getElement$().remove();
    this.#comments.delete(commentId);
    this.#index--;
    this.#loadWhatIsInSight();
  }

  update(commentId: number, update: WallCommentUpdate): void {
    const comment = this.#comments.get(commentId);
    if (comment) update(comment);
  }

  close(): void {
    this.#isClosed = true;
    for (const comment of this.#comments.values()) comment.closeViews();
  }

  #onScroll(): void {
    const scroll = this.#$scroll.get();
    if (!scroll || this.#hasEnded || this.#isLoading) return;
    if (scroll.scrollTop <= scroll.scrollHeight - (READ_AHEAD + scroll.clientHeight)) return;
    this.#isLoading = true;
    this.#ask(COMMENTS_TO_LOAD);
  }

  /** Nobody can scroll, and so ask for more, while the comments end before the screen does. */
  #loadWhatIsInSight(): void {
    const scroll = this.#$scroll.get();
    if (!scroll || this.#hasEnded || this.#isLoading || scroll.scrollHeight > scroll.clientHeight) return;
    this.#isLoading = true;
    this.#ask(COMMENTS_TO_LOAD);
  }

  #ask(amount: number, onShown?: () => void): void {
    this.#source?.(this.#index, amount, ({ comments, reachedEnd, nextIndex }) => {
      if (this.#isClosed) return;
      for (const comment of comments) this.#place(comment);
      this.#hasEnded ||= reachedEnd;
      this.#isLoading = false;
      this.#index = Math.max(this.#index, nextIndex); // answers may overtake each other
      onShown?.();
      this.#loadWhatIsInSight();
    });
  }

  /** A comment that comes in two answers is shown once. */
  #place(comment: UserWallComment): ElementSet | undefined {
    const id = comment.getCommentId();
    if (this.#comments.has(id)) return undefined;
    const $comment = getCommentHTML();
    this.#comments.set(id, new WallCommentController(comment, $comment, this.#host));
    this.#$scroll.append($comment).append(this.#$end);
    return $comment;
  }

  /** Apart from a comment of this height that has just come. */
  #isNearEnd(newHeight: number): boolean {
    const scroll = this.#$scroll.get();
    return !!scroll && scroll.clientHeight + scroll.scrollTop + NEAR_END + newHeight >= scroll.scrollHeight;
  }

  #showEnd(): void {
    startTimeout(() => {
      const scroll = this.#$scroll.get();
      if (scroll) scroll.scrollTop = scroll.scrollHeight;
    }, SCROLL_WAIT);
  }
}

import type { Special } from '../../../../contract/walls.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { Group } from '../../../framework/lists/ListItem.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { getPostHTML } from '../post/getPostHTML.ts';
import { WallPostController } from '../post/WallPostController.ts';
import { showBanner } from '../specials/showBanner.ts';
import { Question } from '../specials/Question.ts';
import type { WallPostUpdate } from '../updates/WallPostUpdate.ts';
import { UserFeedWallPost } from '../UserFeedWallPost.ts';
import type { PostFeed, WallController } from '../WallController.ts';
import { NewPostsNotice } from './NewPostsNotice.ts';
import type { Chunk, PostSource } from './PostSource.ts';

const POSTS_TO_LOAD = 10;
/** More posts are asked for when no more than this is left to read, in px. */
const READ_AHEAD = 1000;
/** Between a scroll and the request, in ms. */
const LOAD_WAIT = 500;

/**
 * The posts of one visit to a wall. They stand in a list that scrolls, below the page's head, which has the class
 * "static" and survives every rebuild.
 */
export class WallFeed implements PostFeed {
  readonly #wall: WallController;
  readonly #source: PostSource;
  readonly #$list: ElementSet;
  readonly #$loading = $new('div', 'wall-loading').append($new('span', 'loading'));
  readonly #notice = new NewPostsNotice(() => this.reset());
  /** By their list ids. */
  readonly #rows = new Map<string, WallPostController>();
  /** Posts that have come while the wall was read, oldest first. */
  #waiting: UserFeedWallPost[] = [];
  #index = 0;
  /** Stays true when there is nothing more to load. */
  #isLoading = false;
  /** Counts rebuilds: what was asked for before one is no longer wanted. */
  #build = 0;

  constructor($list: ElementSet, source: PostSource, wall: WallController) {
    this.#wall = wall;
    this.#source = source;
    this.#$list = $list.append(this.#notice.getElement$()).append(this.#$loading);
    $list.on('scroll', () => this.#onScroll());
    pavrin.getPage().addOnCloseFunction(() => this.#clear());
    this.#load();
  }

  /** Starts anew, with what is on the server now. */
  reset(): void {
    this.#clear();
    this.#index = 0;
    const list = this.#$list.get();
    if (list) list.scrollTop = 0;
    this.#load();
  }

  /** A post that has come while the wall is read waits behind a notice, so that nothing jumps. */
  notifyOfNewPost(post: UserFeedWallPost): void {
    this.#waiting.push(post);
    this.#notice.show(this.#waiting.length);
  }

  addGroupUpdateImmediate({ groupName, groupId }: Group, update: WallPostUpdate | undefined): void {
    const isMeant = (post: UserFeedWallPost) =>
      post.getGroups().some((group) => group.groupName === groupName && Number(group.groupId) === Number(groupId));
    for (const row of this.#rows.values()) {
      if (isMeant(row.getUserFeedWallPost())) update?.performUpdate(row);
    }
    for (const post of this.#waiting) {
      if (isMeant(post)) update?.performNonDomUpdate?.(post);
    }
  }

  removeItem(listId: string): void {
    const row = this.#rows.get(listId);
    if (!row) return;
    row.closeViews();
    row.getElement$().remove();
    this.#rows.delete(listId);
    this.#index = Math.max(0, this.#index - 1); // the server's list is shorter now
    this.#loadAhead();
  }

  // Reading on

  #onScroll(): void {
    const list = this.#$list.get();
    if (!list) return;
    this.#notice.place();
    if (!this.#isLoading && this.#isNearEnd(list)) {
      this.#isLoading = true;
      const build = this.#build;
      startTimeout(() => build === this.#build && this.#load(), LOAD_WAIT);
    } else if (list.scrollTop === 0 && this.#waiting.length > 0) this.#showWaiting();
  }

  #isNearEnd({ scrollTop, scrollHeight, clientHeight }: HTMLElement): boolean {
    return scrollTop > scrollHeight - (READ_AHEAD + clientHeight);
  }

  /** Where the posts end before the screen does, nobody can scroll, and so ask for more. */
  #loadAhead(): void {
    const list = this.#$list.get();
    if (!this.#isLoading && list && this.#isNearEnd(list)) this.#load();
  }

  #load(): void {
    this.#isLoading = true;
    this.#$loading.attr('hidden', null);
    const build = this.#build;
    const isFirst = this.#index === 0;
    this.#source(this.#index, POSTS_TO_LOAD, (chunk) => {
      if (build !== this.#build) return;
      if (chunk) this.#place(chunk, isFirst);
      this.#isLoading = !chunk || chunk.reachedEnd;
      this.#$loading.attr('hidden', '');
      this.#loadAhead();
    });
  }

  #place({ posts, nextIndex, special }: Chunk, isFirst: boolean): void {
    posts.forEach((post, at) => {
      if (at === 1 && isFirst && special) this.#placeSpecial(special);
      // What was written since the last chunk has moved these down: they come once more.
      if (this.#rows.has(post.getSListId())) return;
      const $post = this.#addRow(post);
      if (at % 2 === 1) $post.find('.walls-post-avatar-cloud').addClass('walls-post-avatar-alternate-cloud');
      this.#$loading.before($post);
    });
    this.#index = nextIndex;
  }

  #addRow(post: UserFeedWallPost): ElementSet {
    const $post = getPostHTML(post);
    this.#rows.set(post.getSListId(), new WallPostController($post, post, this.#wall));
    return $post;
  }

  /** A question, an ad, or a post that the server wants to be seen. */
  #placeSpecial(special: Special): void {
    if (special.t === 'feedback') this.#$loading.before(new Question(special).getElement$());
    else if (special.t === 'banner') this.#$loading.before(showBanner(special));
    else this.#placeSpecialPost(new UserFeedWallPost(special));
  }

  #placeSpecialPost(post: UserFeedWallPost): void {
    if (!this.#rows.has(post.getSListId())) this.#$loading.before(this.#addRow(post));
  }

  // New posts

  #showWaiting(): void {
    const $notice = this.#notice.getElement$();
    for (const post of this.#waiting) {
      if (!this.#rows.has(post.getSListId())) $notice.after(this.#addRow(post));
    }
    this.#waiting = [];
    this.#notice.hide();
  }

  #clear(): void {
    this.#build++;
    for (const row of this.#rows.values()) row.closeViews();
    this.#rows.clear();
    this.#waiting = [];
    this.#notice.hide();
    this.#$list.children(':not(.static, .wall-loading, .new-post-notification-container)').remove();
  }
}

/*
 * Gives access to one comment under a wall post: words, media and counts come from the comment
 * record, and what this player may do from the record around it. The author's account and the
 * number of the post's owner are fixed when the object is made. The rest is read at each call, so
 * a change made to the record elsewhere shows the next time somebody asks.
 */
import type { WallPostType } from '../../../contract/codes/walls.ts';
import type { CommentRecord, ShownComment } from '../../../contract/walls.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import type { Group } from '../../framework/lists/ListItem.ts';
import { fillWithWords } from './words.ts';

/** A comment as this player sees it. Like a post, it changes the server's record in place. */
export class UserWallComment {
  readonly #shown: ShownComment;
  /**
   * Taken from the outer record once; another comment object put in there later would not be
   * noticed.
   */
  readonly #comment: CommentRecord;
  readonly #wallPostOwnerId: number;
  readonly #owner: Account;

  constructor(shown: ShownComment | undefined, wallPostOwnerId: number) {
    if (!shown) throw new Error('jso must be defined when constructing a UserWallComment');
    // 0 is refused as well as a missing number.
    if (!wallPostOwnerId) throw new Error('wallPostOwnerId must be set when constructing a UserWallComment');
    this.#shown = shown;
    this.#comment = shown.comment;
    this.#wallPostOwnerId = wallPostOwnerId;
    this.#owner = AccountDataStore.get().createAccount(shown.comment.owner);
  }

  /**
   * The bare number is enough here, where a shared post adds the number of its sharer.
   */
  getSListId(): number {
    return this.#comment.id;
  }

  getCommentId(): number {
    return this.#comment.id;
  }

  getCommentPostId(): number {
    return this.#comment.postId;
  }

  getCommentType(): WallPostType {
    return this.#comment.type;
  }

  /**
   * Has the same name and number as the group of the author's posts, so one update can reach both.
   */
  getBlockGroup(): Group {
    return { groupName: 'blockGroup', groupId: this.getCommentOwnerAccountId() };
  }

  // Who

  /** Who has written the post. */
  getWallPostOwnerId(): number {
    return this.#wallPostOwnerId;
  }

  getOwnerAccount(): Account {
    return this.#owner;
  }

  getCommentOwnerAccountId(): number {
    return this.#owner.getAccountId();
  }

  // What

  /** As it was typed. */
  getCommentText(): string {
    return this.#comment.text;
  }

  /** Shows the words in an element, with hashtags to press. */
  showText(element: Elements): void {
    // Words of all authors are treated alike here, while a post has a separate way for those of
    // guides.
    fillWithWords(element, this.#comment.text);
  }

  getCommentCreated(): number {
    return this.#comment.createdTimestamp;
  }

  getCommentEdited(): number {
    return this.#comment.editedTimestamp;
  }

  getCommentImageId(): number | undefined {
    return this.#comment.imageId;
  }

  getCommentRoomId(): number | undefined {
    return this.#comment.rid;
  }

  getCommentYoutubeId(): string | undefined {
    return this.#comment.youtubeId;
  }

  getCommentVideoId(): number | undefined {
    return this.#comment.videoId;
  }

  getCommentVideoKey(): string | undefined {
    return this.#comment.videoKey;
  }

  getCommentVideoThumb(): string | undefined {
    return this.#comment.videoThumb;
  }

  containsMedia(): boolean {
    // An empty id or 0 counts as none.
    return Boolean(this.#comment.youtubeId || this.#comment.imageId);
  }

  /** A look. */
  getContentString(): string | undefined {
    return this.#comment.contentString;
  }

  isQuarantined(): boolean {
    return this.#comment.quarantined;
  }

  getTagCount(): number {
    return this.#comment.tagCount;
  }

  getTagLine(): string {
    return this.#comment.tagLine;
  }

  // Likes

  getCommentLikes(): number {
    return this.#comment.likes;
  }

  /**
   * Takes the new total, not a difference, and leaves `likeable` alone; setLikeable is a call of
   * its own.
   */
  setCommentLikes(count: number): void {
    this.#comment.likes = count;
  }

  isBlocked(): boolean {
    return this.#shown.blocked;
  }

  isLikeable(): boolean {
    // Blocking wins: after setLikeable(true) a blocked comment still answers false.
    return !this.#shown.blocked && this.#shown.likeable;
  }

  setLikeable(isLikeable: boolean): void {
    this.#shown.likeable = isLikeable;
  }
}

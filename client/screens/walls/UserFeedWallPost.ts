import type { PollOptionRecord, PostRecord, ShownPost } from '../../../contract/walls.ts';
import type { PollType } from '../../../contract/codes/walls.ts';
import type { LinkCommand } from '../../../contract/linkCommands.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import type { Elements } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import type { Group } from '../../framework/lists/ListItem.ts';
import { makeErrorMsgWithStackTrace } from '../../framework/util/ErrorUtils.ts';
import { fillWithGuidesWords, fillWithWords, readableWords } from './words.ts';

/**
 * A post of a wall as this player sees it. It changes the server's record in place: wherever the same record is shown,
 * a like or a vote is known.
 */
export class UserFeedWallPost {
  readonly #shown: ShownPost;
  readonly #owner: Account;
  readonly #sharer: Account | null;
  readonly #toAccount: Account | null;

  constructor(shown: ShownPost | undefined) {
    if (!shown) throw new Error(makeErrorMsgWithStackTrace('Jso must be defined when creating a UserFeedWallPost'));
    const post = shown.post as PostRecord | undefined;
    if (!post) throw new Error(makeErrorMsgWithStackTrace('.post must be defined when creating a UserFeedWallPost'));
    const accounts = AccountDataStore.get();
    this.#shown = shown;
    this.#owner = accounts.createAccount(post.owner);
    this.#sharer = post.sharer ? accounts.createAccount(post.sharer) : null;
    this.#toAccount = post.toAccount ? accounts.createAccount(post.toAccount) : null;
  }

  getWallPost(): PostRecord {
    return this.#shown.post;
  }

  getPostId(): number {
    return this.#shown.post.id;
  }

  /** A shared copy is a row of its own. */
  getSListId(): string {
    return this.#sharer ? `${this.getPostId()}_${this.#sharer.getAccountId()}` : String(this.getPostId());
  }

  // Which updates reach it

  getGroups(): [block: Group, share: Group] {
    return [this.getBlockGroup(), this.getShareGroup()];
  }

  /** All posts of the same author. */
  getBlockGroup(): Group {
    return { groupName: 'blockGroup', groupId: this.getOwnerId() };
  }

  /** The post and all its shared copies. */
  getShareGroup(): Group {
    return { groupName: 'shareGroup', groupId: this.getPostId() };
  }

  // Who

  getOwnerAccount(): Account {
    return this.#owner;
  }

  getOwnerId(): number {
    return this.#owner.getAccountId();
  }

  getOwnerName(): string {
    return this.#shown.post.owner.name;
  }

  /** On whose wall it was written. */
  getToAccount(): Account | null {
    return this.#toAccount;
  }

  getSharerAccount(): Account | null {
    return this.#sharer;
  }

  hasShareAccount(): boolean {
    return this.#sharer !== null;
  }

  /** 0 for the post itself, as the server wants it. */
  getShareAccountId(): number {
    return this.#sharer?.getAccountId() ?? 0;
  }

  /** Who stands beside the post, and whose cloth frames it. */
  getShownAccount(): Account {
    return this.#sharer ?? this.#owner;
  }

  /** A brand's own post. Copies that players share of it are theirs. */
  isAd(): boolean {
    return !this.#sharer && this.#owner.isCommercialCharacter();
  }

  // What

  isGlobal(): boolean {
    return this.#shown.post.global;
  }

  getCreatedTimestamp(): number {
    return this.#shown.post.createdTimestamp;
  }

  /** As it was typed. */
  getText(): string {
    return this.#shown.post.text;
  }

  containsText(): boolean {
    return this.getText() !== '';
  }

  /** What of it is read: without the markup of the guides. */
  getReadableText(): string {
    return this.#owner.isNonInteractable() ? readableWords(this.getText()) : this.getText();
  }

  /** Shows the words in an element, with hashtags to press. */
  showText(element: Elements): void {
    if (this.#owner.isNonInteractable()) fillWithGuidesWords(element, this.getText());
    else fillWithWords(element, this.getText());
  }

  getAvatarLookString(): string | undefined {
    return this.#shown.post.contentString;
  }

  getYoutubeId(): string | undefined {
    return this.#shown.post.youtubeId;
  }

  getVideoId(): number | undefined {
    return this.#shown.post.videoId;
  }

  getVideoKey(): string | undefined {
    return this.#shown.post.videoKey;
  }

  getVideoThumbnail(): string | undefined {
    return this.#shown.post.videoThumb;
  }

  getImageId(): number | undefined {
    return this.#shown.post.imageId;
  }

  hasRoomLink(): boolean {
    return this.getRoomId() > 0;
  }

  getRoomId(): number {
    return this.#shown.post.r;
  }

  getOrigPostId(): number {
    return this.#shown.post.orgPostId;
  }

  isQuarantined(): boolean {
    return this.#shown.post.quarantined;
  }

  // Counts, and what the player has done

  getLikes(): number {
    return this.#shown.post.likes;
  }

  setLikes(count: number): void {
    this.#shown.post.likes = count;
  }

  getShares(): number {
    return this.#shown.post.sharedCount;
  }

  setShares(count: number): void {
    this.#shown.post.sharedCount = count;
  }

  getCommentCount(): number {
    return this.#shown.post.commentCount;
  }

  setCommentCount(count: number): void {
    this.#shown.post.commentCount = count;
  }

  isBlocked(): boolean {
    return this.#shown.blocked;
  }

  isLikeable(): boolean {
    return !this.#shown.blocked && this.#shown.likeable;
  }

  setLikeable(isLikeable: boolean): void {
    this.#shown.likeable = isLikeable;
  }

  isShareable(): boolean {
    return !this.#shown.blocked && this.#shown.shareable;
  }

  setShareable(isShareable: boolean): void {
    this.#shown.shareable = isShareable;
  }

  getTagCount(): number {
    return this.#shown.post.tagCount;
  }

  getTagLine(): string {
    return this.#shown.post.tagLine;
  }

  updateTagLine(tagLine: string, tagCount: number): void {
    this.#shown.post.tagLine = tagLine;
    this.#shown.post.tagCount = tagCount;
  }

  // Polls

  getPollType(): PollType {
    return this.#shown.post.pollType;
  }

  getPollOptions(): PollOptionRecord[] | undefined {
    return this.#shown.post.options;
  }

  /** Below 0 while the player has not voted. */
  getVotedPollOption(): number {
    return this.#shown.voted;
  }

  setVotedPollOption(index: number): void {
    this.#shown.voted = index;
  }

  isPollClosed(): boolean {
    return this.#shown.post.closed;
  }

  noPollSeeWho(): boolean {
    return this.#shown.post.noSeeWho;
  }

  getTsVotingEnd(): number {
    return this.#shown.post.tsVotingEnd;
  }

  // Ads

  getButtonText(): string | undefined {
    return this.#shown.post.buttonText;
  }

  getButtonUrl(): LinkCommand | undefined {
    return this.#shown.post.buttonUrl;
  }

  getExternalTrackingUrlPostViewed(): string | undefined {
    return this.#shown.post.externalTrackingUrlPostViewed;
  }

  getJWVideoUrl(): string | undefined {
    const { jw320, jw768 } = this.#shown.post;
    return (LayoutTarget.w320.isActive() && jw320) || jw768;
  }

  getJWVastUrl(): string | undefined {
    return this.#shown.post.vast;
  }

  getClickBlockerUrl(): string | undefined {
    return this.#shown.post.redir;
  }

  getThumbnailAssetId(): string | undefined {
    return this.#shown.post.thumbnail;
  }

  isScheduledWallpost(): boolean {
    return this.#shown.post.scheduledWallpostId > 0;
  }

  /** 0: nobody wants to hear of it. */
  getIdForAdtracking(): number {
    return this.isScheduledWallpost() ? this.getPostId() : 0;
  }
}

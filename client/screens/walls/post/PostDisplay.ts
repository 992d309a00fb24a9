/*
 * Fills the markup of a post from its record and keeps both in step afterwards: setters for
 * numbers and tags change the page and the record together. The constructor does all the first
 * drawing, in an order that matters where markup is removed before it is counted. Changes made by
 * the player here, tags and votes, go out through listeners that are set later, while changes from
 * elsewhere come in through the public methods. Views that follow accounts, the cloth or the clock
 * are gathered so that closeViews can end them.
 */
import type { VideoViewLocation } from '../../../../contract/codes/walls.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { AccountAvatarView } from '../../../players/accounts/AccountAvatarView.ts';
import { AccountNameView } from '../../../players/accounts/AccountNameView.ts';
import { AccountThumbnailView } from '../../../players/accounts/AccountThumbnailView.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { followPattern } from '../../../players/accounts/followPattern.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { formatUnixTimestampSinceMoreThanAMinute } from '../../../framework/util/timeTexts.ts';
import { AccountTagLineController } from '../../seewho/AccountTagLineController.ts';
import { PollController } from '../polls/PollController.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';
import { PostCounter } from './PostCounter.ts';
import { PostMedia } from './PostMedia.ts';

/** The widest names, in px; brands need more. */
const NAME_WIDTH = 190;
const LONG_NAME_WIDTH = 250;

/** Shows a post in the markup of `getPostHTML`, and what changes in it later. */
export class PostDisplay {
  protected readonly $post: ElementSet;
  protected readonly post: UserFeedWallPost;
  protected readonly likes: PostCounter;
  protected readonly comments: PostCounter;
  protected readonly shares: PostCounter;
  readonly #tagLine: AccountTagLineController;
  readonly #poll: PollController | undefined;
  /**
   * Whatever must be ended with the post is put here when it is made, with closeView as the one
   * thing they share.
   */
  readonly #views: { closeView(): void }[] = [];
  /**
   * Both listeners may be unset; a change made before that is shown here but told to nobody.
   */
  #onTagged: ((tagLine: string, tagCount: number) => void) | undefined;
  #onVoted: ((option: number) => void) | undefined;

  constructor($post: ElementSet, post: UserFeedWallPost, clipLocation?: VideoViewLocation) {
    this.$post = $post;
    this.post = post;
    // Each counter gets two text ids, the first for exactly one and the second for any other
    // number.
    this.comments = new PostCounter(this.find('.walls-post-comment-count'), [6153, 6154]);
    this.likes = new PostCounter(this.find('.walls-post-likes'), [1140, 1141]);
    // Only who posts for everybody can be shared.
    if (!post.isGlobal()) this.find('.walls-post-shares').remove();
    // Made after the removal above, so that on such a post it finds no element and get answers
    // undefined instead of 0.
    this.shares = new PostCounter(this.find('.walls-post-shares'), [1142, 1143]);

    post.showText(part($post, '.walls-post-text'));
    this.#showNames();
    this.setDate(post.getCreatedTimestamp());
    // Goes through the setter, which writes the same number back to the post; harmless here, and
    // the page gets its first value.
    this.setLikes(post.getLikes());
    this.setShares(post.getShares());
    this.setCommentCount(post.getCommentCount());
    new PostMedia(part($post, '.walls-post-media')).show(post, clipLocation);
    this.#tagLine = this.#makeTagLine();
    // Needs the post and its markup only. The vote listener is looked up at the time of the vote,
    // so it can be set after this.
    this.#poll = this.#makePoll();
    this.#showFigure();
    this.#sewFrames();
  }

  // What it shows

  getPostId(): number {
    return this.post.getPostId();
  }

  getSListId(): string {
    return this.post.getSListId();
  }

  getOwnerId(): number {
    return this.post.getOwnerId();
  }

  getOwnerName(): string {
    return this.post.getOwnerName();
  }

  getUserFeedWallPost(): UserFeedWallPost {
    return this.post;
  }

  getElement$(): ElementSet {
    return this.$post;
  }

  isPostOwner(): boolean {
    return ClientContext.get().isOwnAccount(this.post.getOwnerId());
  }

  /** Of the cloth that the post is hemmed with. The player may have chosen another one since the post came. */
  getPatternClass(): string {
    // Asked anew at each call, because the player's own cloth can change while the post is shown.
    return this.#clothOwner().getPatternClass();
  }

  setDate(unixSeconds: number): void {
    this.find('.walls-post-date').text(formatUnixTimestampSinceMoreThanAMinute(unixSeconds));
  }

  // Numbers. They are undefined where the post has none

  getLikes(): number | undefined {
    // Tells whether the markup has this number at all, which the post's own count wouldn't.
    return this.likes.get();
  }

  setLikes(count: number): void {
    // Page and record are set together; a view built later from the same record starts with the
    // current number.
    this.likes.set(count);
    this.post.setLikes(count);
  }

  flashLikes(): void {
    this.likes.flash();
  }

  getCommentCount(): number | undefined {
    return this.comments.get();
  }

  setCommentCount(count: number): void {
    this.comments.set(count);
    this.post.setCommentCount(count);
  }

  getShares(): number | undefined {
    return this.shares.get();
  }

  setShares(count: number): void {
    this.shares.set(count);
    this.post.setShares(count);
  }

  flashShares(): void {
    this.shares.flash();
  }

  // Tags

  updateTagLine(tagLine: string, tagCount: number): void {
    // Comes from outside, so the listener is not told; otherwise the change would be sent round
    // again.
    this.post.updateTagLine(tagLine, tagCount);
    this.#tagLine.updateTagLine(tagLine, tagCount);
  }

  /** Hears of the tags that are changed here, to show them wherever the post is shown. */
  setTagLineListener(onTagged: (tagLine: string, tagCount: number) => void): void {
    this.#onTagged = onTagged;
  }

  // Votes

  /** Somebody else has voted. Of two views of one post only one may write the vote down. */
  incommingPollVote(option: number, writeRecord = true): void {
    // Does nothing for a post without a poll.
    this.#poll?.incommingPollVote(option, writeRecord);
  }

  /** The player has voted, perhaps where the post is shown a second time. */
  onVotedInOtherController(option: number): void {
    this.#poll?.onVotedInOtherController(option);
  }

  /** Nobody can vote here any more. */
  protected endPoll(): void {
    // Null marks no answer as the player's own, while true brings out the results and takes the
    // vote button away.
    this.#poll?.updatePollVotes(null, true);
  }

  /** Ticks the answer that is ticked, and not sent yet, where the post is shown a second time. */
  takeTickFrom(other: PostDisplay): void {
    // If the other view has no poll or no tick, undefined is passed and the ticks here are
    // cleared.
    this.#poll?.tick(other.#poll?.getTicked());
  }

  /** Hears of the player's own votes in this view of the post. */
  setVotedListener(onVoted: (option: number) => void): void {
    this.#onVoted = onVoted;
  }

  /** Ends what follows accounts and the clock; the post itself may still be seen while it goes. */
  closeViews(): void {
    // The list is emptied as it is read, so a second call closes no view twice.
    for (const view of this.#views.splice(0)) view.closeView();
    this.#poll?.close();
  }

  protected find(selector: string): ElementSet {
    return this.$post.find(selector);
  }

  // Who

  #showNames(): void {
    const owner = this.post.getOwnerAccount();
    const sharer = this.post.getSharerAccount();
    const toAccount = this.post.getToAccount();
    // With a sharer, that name heads the post and the owner's moves to the second place; without
    // one the owner's stands here.
    const $header = part(this.$post, '.walls-post-header-ownername');
    // On phones a line above the name says whom the post is for, except where the shown account is
    // a commercial character.
    if (LayoutTarget.w320.isActive() && !this.post.getShownAccount().isCommercialCharacter()) {
      $header.append($new('p', 'walls-post-target grayText', Lumt.get(this.post.isGlobal() ? 1028 : 1027)));
    }
    // The sharer gets 250 px when the owner is a commercial character and 190 otherwise. Without a
    // sharer the value isn't used.
    const sharerWidth = sharer && owner.isCommercialCharacter() ? LONG_NAME_WIDTH : NAME_WIDTH;
    $header.append(sharer ? this.#name(sharer, sharerWidth) : this.#name(owner, NAME_WIDTH));
    if (toAccount) this.#addOtherName(1017, this.#name(toAccount, LONG_NAME_WIDTH));
    // What follows names the owner a second time, which only a shared post needs.
    if (!sharer) return;
    this.#addOtherName(1016, this.#name(owner, NAME_WIDTH));
    // A shared post of a commercial character gets an extra small label beside the owner's name.
    if (owner.isCommercialCharacter()) {
      this.find('.walls-post-other-name-wrapper').append($new('b', 'smallText', Lumt.get(1517)));
    }
  }

  #name(account: Account, maxNameWidth: number): ElementSet {
    const view = new AccountNameView(account, { maxNameWidth, addView: true });
    // Name views are kept because they must be closed with the post, though only their element is
    // used here.
    this.#views.push(view);
    return view.getNameDomElement$();
  }

  #addOtherName(label: 1016 | 1017, $name: ElementSet): void {
    part(this.$post, '.walls-post-other-name-wrapper').prepend(
      $new('span', `walls-post-label-${label}`, Lumt.get(label)),
    );
    part(this.$post, '.walls-post-other-name').append($name);
  }

  #showFigure(): void {
    const account = this.post.getShownAccount();
    const $place = part(this.$post, '.walls-post-avatar');
    // Phones get a thumbnail and return early, so the larger figure is never made for them.
    if (LayoutTarget.w320.isActive()) {
      const portrait = new AccountThumbnailView(account.getAccountId());
      this.#views.push(portrait);
      $place.append(portrait.getThumbnail$());
      return;
    }
    const { IMG600x700, IMG300x350 } = AvatarPaintTarget;
    // The larger picture is asked for only where the browser support calls for high resolution.
    const target = BrowserSupport.get().useHighResGfx() ? IMG600x700 : IMG300x350;
    this.#views.push(new AccountAvatarView(account, target, $place));
  }

  #clothOwner(): Account {
    const account = this.post.getShownAccount();
    const own = ClientContext.get().getAccount();
    // For the player's own post the account of the session is taken, as it has the current cloth.
    // If nobody is logged in, or the post is another's, the account in the post is used.
    return own && ClientContext.get().isOwnAccount(account.getAccountId()) ? own : account;
  }

  #sewFrames(): void {
    // followPattern returns the function that ends it, wrapped here to fit the list of views.
    this.#views.push({ closeView: followPattern(this.find('.post-frame'), this.#clothOwner()) });
  }

  // Tags and votes

  #makeTagLine(): AccountTagLineController {
    // Runs when tags are changed in this view: the record is updated first, then the listener is
    // told. The count is the number of accounts tagged.
    const onChange = (accountIds: readonly number[], tagLine: string) => {
      this.post.updateTagLine(tagLine, accountIds.length);
      this.#onTagged?.(tagLine, accountIds.length);
    };
    const $place = part(this.$post, '.walls-post-tagContainer');
    const line = new AccountTagLineController($place, this.isPostOwner(), false, this.getPostId(), null, onChange);
    // Shows the tags the post came with; the call goes straight to the line, as the record already
    // holds them.
    line.updateTagLine(this.post.getTagLine(), this.post.getTagCount());
    return line;
  }

  #makePoll(): PollController | undefined {
    const $poll = this.find('.walls-post-pollContainer');
    // Markup without a container means a post without a poll, and the poll methods then do
    // nothing.
    if ($poll.length === 0) return undefined;
    // The arrow reads the listener at the vote, not now, when it is still unset.
    const poll = new PollController($poll, this.post, (option) => this.#onVoted?.(option));
    const voted = this.post.getVotedPollOption();
    const hasVoted = voted >= 0;
    // Results are shown at once to whoever has voted, to the owner, after the poll has closed and
    // across a block. Everyone else sees them only after voting.
    const isOver = hasVoted || this.isPostOwner() || this.post.isPollClosed() || this.post.isBlocked();
    // Only a real vote passes its option. An owner who hasn't voted passes null, so no answer is
    // marked as chosen.
    if (isOver) poll.updatePollVotes(hasVoted ? voted : null, true);
    return poll;
  }
}

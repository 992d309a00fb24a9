import { UserReportContentType } from '../../../../contract/codes/accounts.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { handleError } from '../../../framework/util/ErrorUtils.ts';
import { moderation } from '../../moderation/slot.ts';
import { checkAllowReport } from '../../reports/checkAllowReport.ts';
import { SeeWhoController } from '../../seewho/SeeWhoController.ts';
import { askDeleteReason } from '../askDeleteReason.ts';
import { postViews } from '../postview/slot.ts';
import {
  localLikeUpdate,
  localShareUpdate,
  localVoteUpdate,
  tagUpdate,
  type WallPostUpdate,
} from '../updates/WallPostUpdate.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';
import type { WallController } from '../WallController.ts';
import type { PostCounter } from './PostCounter.ts';
import { PostDisplay } from './PostDisplay.ts';

/** What a press on a moderator's delete button does, with the code of the reason. */
type OnModeratorDelete = (isModerator: true, reason: number | null) => void;

/**
 * A post that can be liked, shared, reported, deleted and opened:
 *
 *     new WallPostController(getPostHTML(post).appendTo($list), post, wall);
 *
 * Whatever the player does to it shows on every row of the same post on that wall. A post that was opened from elsewhere
 * has no wall, and its opener brings actions of its own through `initLikeBtn` and the like.
 */
export class WallPostController extends PostDisplay {
  readonly #wallController: WallController | undefined;
  readonly #$like = this.find('.walls-post-likePost');
  readonly #$share = this.find('.walls-post-sharePost');
  readonly #$comment = this.find('.walls-post-action-comments-btn');
  readonly #$report = this.find('.walls-post-reportPost');
  readonly #$delete = this.find('.walls-post-deletePost');
  /** What the line of other names held before the player shared the post. */
  #otherNames: readonly Node[] | undefined;
  #onLike: () => void = () => this.likePost();
  #onUnlike: () => void = () => this.deleteLikePost();
  #onShare: () => void = () => this.shareWallPost();
  #likeInProgress = false;
  #isOpened = false;
  /** The same post opened over the wall: an answer that is late shows there, too. */
  #second: WallPostController | undefined;

  constructor($post: ElementSet, post: UserFeedWallPost, wallController?: WallController) {
    super($post, post, wallController?.clipLocation);
    this.#wallController = wallController;
    this.#$like.on('click', () => this.#pressLike());
    this.#$share.on('click', () => this.#onShare());
    this.initLikeBtn(this.#onLike, this.#onUnlike);
    this.initShareBtn(this.#onShare);
    this.setTagLineListener((tagLine, tagCount) => this.#update(tagUpdate({ tagLine, tagCount })));
    this.setVotedListener((option) => this.#update(localVoteUpdate({ option })));
    this.#bindDeleteAndReport();
    this.#bindOpening();
    this.#bindLists();
  }

  // Likes

  /** Chooses what a press does while the post is not liked, and while it is. */
  initLikeBtn(onLike: () => void, onUnlike: () => void): void {
    this.#onLike = onLike;
    this.#onUnlike = onUnlike;
    if (this.post.isBlocked()) this.hideLikeBtn();
    else this.showLikeBtn(!this.post.isLikeable(), true);
  }

  /** Without `updateLook` the heart stays as the press has left it. */
  showLikeBtn(isLiked: boolean, updateLook: boolean): void {
    if (updateLook) this.#$like.attr('aria-pressed', String(isLiked));
    this.#$like.attr('hidden', null);
    this.post.setLikeable(!isLiked);
  }

  hideLikeBtn(): void {
    this.#$like.attr('hidden', '');
  }

  /** The heart answers at once; the server decides whether it stays so. */
  #pressLike(): void {
    const isLiked = !this.post.isLikeable();
    this.#$like.attr('aria-pressed', String(!isLiked));
    if (isLiked) this.#onUnlike();
    else this.#onLike();
  }

  likePost(): void {
    this.#changeLike('walls.post.like', false);
  }

  deleteLikePost(): void {
    this.#changeLike('walls.post.likedelete', true);
  }

  #changeLike(message: 'walls.post.like' | 'walls.post.likedelete', isRemoved: boolean): void {
    if (this.#likeInProgress) return;
    this.#likeInProgress = true;
    pavrin.getPage().pipeRequest(
      message,
      { id: this.getPostId(), shareAccountId: this.post.getShareAccountId() },
      (_handle, answer) => {
        this.#endLike();
        this.#update(localLikeUpdate(answer, isRemoved));
      },
      (_handle, error) => {
        this.#endLike();
        this.showLikeBtn(isRemoved, true);
        this.#second?.showLikeBtn(isRemoved, true);
        tellRefusal(error);
      },
    );
  }

  #endLike(): void {
    this.#likeInProgress = false;
    if (this.#second) this.#second.#likeInProgress = false;
  }

  // Shares

  /** Chooses what a press does. Nobody shares what is for friends only, and who has written a post has it already. */
  initShareBtn(onShare: () => void): void {
    this.#onShare = onShare;
    if (!this.post.isGlobal()) return;
    const isOwn = this.isPostOwner() || this.#isSharer();
    if (this.post.isShareable()) this.showShareBtn(false);
    else if (!this.post.isBlocked() && !isOwn) this.showShareBtn(true);
    else this.hideShareBtn();
  }

  showShareBtn(isShared: boolean): void {
    this.#$share
      .attr('hidden', null)
      .attr('disabled', isShared ? '' : null)
      .attr('aria-pressed', String(isShared));
    this.post.setShareable(!isShared);
    const names = this.find('.walls-post-other-name-wrapper').get();
    if (!names) return;
    if (isShared) {
      this.#otherNames ??= [...names.childNodes];
      names.replaceChildren(Lumt.get(1021));
    } else if (this.#otherNames) names.replaceChildren(...this.#otherNames);
  }

  /** The button stays in its place, without a use. */
  hideShareBtn(): void {
    this.#$share.attr('hidden', null).attr('disabled', '');
  }

  shareWallPost(): void {
    showConfirm(...texts(1034, 1126, 1050, 1035), () => {
      pavrin.getPage().pipeRequest(
        'walls.post.share',
        { id: this.getPostId() },
        (_handle, answer) => {
          this.#update(localShareUpdate(answer, false));
        },
        (_handle, error) => {
          if (error.isCustom) tellRefusal(error);
          else handleError(`Error on sharing post: ${this.getPostId()}`);
        },
      );
    });
  }

  /** Takes the player's own shared copy off the wall. */
  deleteShare(): void {
    pavrin.getPage().pipeRequest(
      'walls.post.sharedelete',
      { id: this.getPostId() },
      (_handle, answer) => {
        this.#feed()?.removeItem(this.getSListId());
        this.#feed()?.addGroupUpdateImmediate(this.post.getShareGroup(), localShareUpdate(answer, true));
      },
      (_handle, error) => tellRefusal(error),
    );
  }

  // Deleting and reporting

  deletePost(isModerator = false, reason: number | null = null): void {
    const id = this.getPostId();
    const moderators = { id, isModeratorDelete: true, reason, accountId: this.getOwnerId() };
    pavrin.getPage().pipeRequest(
      'walls.post.delete',
      isModerator ? moderators : { id },
      () => this.#feed()?.removeItem(this.getSListId()),
      (_handle, error) => tellRefusal(error),
    );
  }

  bindDeletePost(onConfirm: () => void): void {
    this.#bindDelete(1015, () => showConfirm(...texts(1055, 1015, 1015, 1035), onConfirm));
  }

  bindShareDelete(onConfirm: () => void): void {
    this.#bindDelete(1024, () => showConfirm(...texts(1033, 1015, 1015, 1035), onConfirm));
  }

  bindModeratorDeletePost(onConfirm: OnModeratorDelete): void {
    this.#bindDelete(1022, () => askDeleteReason((reason) => onConfirm(true, reason)));
  }

  #bindDelete(label: TextId, onPress: () => void): void {
    this.#$delete.off('click').on('click', onPress).text(Lumt.get(label)).attr('hidden', null);
  }

  #bindDeleteAndReport(): void {
    const { post } = this;
    const own = ClientContext.get().getAccount();
    const isOwner = this.isPostOwner();
    const isOnOwnWall = post.getToAccount()?.getAccountId() === own.getAccountId();
    const isSharer = this.#isSharer();
    const isOthersAd = post.isAd() && !isOwner;
    const isOfGuide = post.getOwnerAccount().isNonInteractable();

    if (isOthersAd) return; // an ad is nothing to report, and its own moderators take it away
    if (own.hasModeratorPermissions() && !isOwner && !isOnOwnWall && !isSharer) {
      this.bindModeratorDeletePost((isModerator, reason) => this.deletePost(isModerator, reason));
      // Moderators don't report: they act.
      if (!isOfGuide && moderation.current) {
        this.#bindReport(1379, () => moderation.current?.openOverlay(this.getOwnerId()));
      }
      return;
    }
    if (isOnOwnWall || (isOwner && !post.hasShareAccount())) this.bindDeletePost(() => this.deletePost());
    else if (isSharer) this.bindShareDelete(() => this.deleteShare());
    else if (!isOwner && !isOfGuide) {
      this.#bindReport(1023, () => checkAllowReport(this.getPostId(), UserReportContentType.WALL_POST));
    }
  }

  #bindReport(label: TextId, onPress: () => void): void {
    this.#$report.text(Lumt.get(label)).attr('hidden', null).on('click', onPress);
  }

  #isSharer(): boolean {
    return ClientContext.get().isOwnAccount(this.post.getShareAccountId());
  }

  /** The author is blocked: nothing can be done with the post any more. */
  updateBlockState(): void {
    this.find('.walls-post-stats-wrapper').remove();
    this.endPoll();
  }

  // Opening, and who it was

  #bindOpening(): void {
    const open = () => this.#openWallPostView();
    if (!this.post.isBlocked()) this.#$comment.attr('hidden', null).on('click', open);
    this.comments.onPress(open);
    this.find('.walls-post-see-more').on('click', open);
    this.find('.walls-post-text').on('click', ({ target }, words) => {
      if (target instanceof Element && target.closest('a, button')) return; // a hashtag leads elsewhere
      const isReading = window.getSelection()?.toString() && words.contains(window.getSelection()?.anchorNode ?? null);
      if (!isReading) open();
    });
  }

  #openWallPostView(): void {
    const views = postViews.current;
    if (this.#isOpened || !views || this.$post.hasClass('postviewContext')) return;
    this.#isOpened = true;
    views.decorateWallPostView(this.post, this.#feed(), this, this.#wallController);
  }

  /** `second` shows the post over the wall. What was asked for here a moment ago is still on its way. */
  setSecond(second: WallPostController): void {
    this.#second = second;
    second.#$like.attr('aria-pressed', this.#$like.attr('aria-pressed') ?? 'false');
    second.#likeInProgress = this.#likeInProgress;
  }

  /** The opened post was closed again. */
  enableOpenPostView(): void {
    this.#isOpened = false;
    this.#second = undefined;
  }

  #bindLists(): void {
    const id = this.getPostId();
    opensOnce(this.likes, (count, onClose) => SeeWhoController.openPostLikesList(id, count, onClose));
    opensOnce(this.shares, (count, onClose) => SeeWhoController.openPostSharesList(id, count, onClose));
  }

  #update(update: WallPostUpdate): void {
    this.#feed()?.addGroupUpdateImmediate(this.post.getShareGroup(), update);
    if (this.#second) update.performUpdate(this.#second);
  }

  #feed() {
    return this.#wallController?.getFeed();
  }
}

type Ask = [question: string, title: string, confirm: string, cancel: string];
const texts = (...lumts: [TextId, TextId, TextId, TextId]): Ask => lumts.map((lumt) => Lumt.get(lumt)) as Ask;

/** A press on a number opens the list behind it, unless it is open already. */
function opensOnce(counter: PostCounter, open: (count: number, onClose: () => void) => unknown): void {
  let isOpen = false;
  counter.onPress((count) => {
    if (isOpen) return;
    isOpen = true;
    open(count, () => (isOpen = false));
  });
}

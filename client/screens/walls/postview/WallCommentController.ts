/*
 * Fills the markup of one comment, offers the buttons that the player may use and sends what they
 * ask for. The constructor does all the wiring; afterwards updates come in through the setters,
 * which keep the comment's record and the screen in step. Successful likes and deletions are not
 * applied here but handed to the host, which finds the comment by its id and passes the change on.
 * Refusals end here: the player is told, and a heart that was pressed goes back.
 */
import { UserReportContentType } from '../../../../contract/codes/accounts.ts';
import { AccountNameView } from '../../../players/accounts/AccountNameView.ts';
import { AccountThumbnailView } from '../../../players/accounts/AccountThumbnailView.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { formatUnixTimestampSinceMoreThanAMinute } from '../../../framework/util/timeTexts.ts';
import { checkAllowReport } from '../../reports/checkAllowReport.ts';
import { AccountTagLineController } from '../../seewho/AccountTagLineController.ts';
import { SeeWhoController } from '../../seewho/SeeWhoController.ts';
import { askDeleteReason } from '../askDeleteReason.ts';
import { PostCounter } from '../post/PostCounter.ts';
import { localCommentLikeUpdate, type ShownWallComment, type WallCommentUpdate } from '../updates/WallCommentUpdate.ts';
import type { UserWallComment } from '../UserWallComment.ts';
import { showCommentMedia } from './showCommentMedia.ts';

export const getCommentHTML = template('.wallComment');

/** The post view that lists a comment, as the comment sees it. */
export interface CommentHost {
  notifyWallCommentLiked(commentId: number, update: WallCommentUpdate): void;
  /**
   * The answer carries the post's new number of comments, because the count beside the post has to
   * change along with the list.
   */
  notifyWallCommentDeleted(commentId: number, answer: { commentCount: number }): void;
}

/** Longer names end in dots, in px. */
const NAME_WIDTH = { phone: 142, other: 160 };

/** One comment below an opened post: who, what, when, and what can be done with it. */
export class WallCommentController implements ShownWallComment {
  readonly #comment: UserWallComment;
  readonly #$comment: ElementSet;
  readonly #host: CommentHost;
  readonly #name: AccountNameView;
  readonly #thumbnail: AccountThumbnailView;
  readonly #tagLine: AccountTagLineController;
  readonly #$like: ElementSet;
  readonly #likes: PostCounter;
  #isLikesListOpen = false;
  /**
   * True from the press until the answer or refusal, so that quick presses cannot send a like and
   * its opposite side by side.
   */
  #likeInProgress = false;

  /**
   * The order matters: the like button, the counter and the tag line must each exist before the
   * setter that first fills them is called.
   */
  constructor(comment: UserWallComment, $comment: ElementSet, host: CommentHost) {
    this.#comment = comment;
    this.#$comment = $comment;
    this.#host = host;
    const owner = comment.getOwnerAccount();
    const maxNameWidth = NAME_WIDTH[LayoutTarget.w320.isActive() ? 'phone' : 'other'];
    this.#name = new AccountNameView(owner, { extraClass: 'comment', addView: true, maxNameWidth });
    this.#thumbnail = new AccountThumbnailView(owner.getAccountId());
    const $header = part($comment, '.wallComment-header').append(this.#name.getNameDomElement$());
    if (owner.isCommercialCharacter()) {
      $header.append($new('b', 'walls-post-sponsered-placeholder smallText', Lumt.get(1517)));
    }
    part($comment, '.wallComment-avatarThumbnail').append(this.#thumbnail.getThumbnail$());
    this.#showContent();
    part($comment, '.wallComment-timestamp').text(formatUnixTimestampSinceMoreThanAMinute(comment.getCommentCreated()));

    this.#$like = part($comment, '.wallComment-like').on('click', () => this.#pressLike());
    this.#likes = new PostCounter(part($comment, '.wallComment-likes'), [1140, 1141]);
    this.#likes.onPress((count) => this.#openLikesList(count));
    // The first number is no news, so the counter does not flash.
    this.setLikes(comment.getCommentLikes(), true);
    // For a blocked comment the button is switched off and its pressed state is left as the markup
    // has it.
    if (comment.isBlocked()) this.#$like.attr('disabled', '');
    else this.setLikeable(comment.isLikeable());

    const $tags = part($comment, '.wallComment-tagContainer');
    const [postId, id] = [this.getPostId(), this.getCommentId()];
    this.#tagLine = new AccountTagLineController($tags, this.isCommentOwner(), false, postId, id);
    this.updateTagLine(comment.getTagLine(), comment.getTagCount());
    this.#bindDeleteAndReport();
  }

  getCommentId(): number {
    return this.#comment.getCommentId();
  }

  getPostId(): number {
    return this.#comment.getCommentPostId();
  }

  getElement$(): ElementSet {
    return this.#$comment;
  }

  isCommentOwner(): boolean {
    return ClientContext.get().isOwnAccount(this.#comment.getCommentOwnerAccountId());
  }

  /**
   * Closes the two account views that the constructor made; the comment's own elements stay where
   * they are.
   */
  closeViews(): void {
    this.#name.closeView();
    this.#thumbnail.closeView();
  }

  #showContent(): void {
    const $content = part(this.#$comment, '.wallComment-contentArea');
    // A comment may be media alone; then no empty paragraph is made.
    if (this.#comment.getCommentText()) {
      const $words = $new('p', 'wallComment-text').appendTo($content);
      this.#comment.showText($words);
    }
    showCommentMedia($content, this.#comment);
  }

  updateTagLine(tagLine: string, tagCount: number): void {
    this.#tagLine.updateTagLine(tagLine, tagCount);
  }

  // Likes

  /** While the list of those who like it is open, a new number only waits. */
  setLikes(count: number, noFlash = false): void {
    // The record takes the number even when the counter does not, so it stays right while the list
    // is open.
    this.#comment.setCommentLikes(count);
    // With the list open, going from 4 to 5 changes only the record and the counter keeps showing
    // 4. Going to 0 is let through, so the counter does not go on offering likes that are gone.
    if (count > 0 && this.#isLikesListOpen) return;
    this.#likes.set(count);
    if (count > 0 && !noFlash) this.#likes.flash();
  }

  setLikeable(isLikeable: boolean): void {
    // Likeable means not liked yet, so the pressed state is the opposite: likeable true gives
    // aria-pressed "false".
    this.#$like.attr('aria-pressed', String(!isLikeable));
    this.#comment.setLikeable(isLikeable);
  }

  #openLikesList(count: number): void {
    if (this.#isLikesListOpen) return;
    this.#isLikesListOpen = true;
    // The callback frees the flag; until it runs, further presses on the counter open nothing and
    // setLikes holds back numbers above 0.
    SeeWhoController.openCommentLikesList(this.getCommentId(), count, () => (this.#isLikesListOpen = false));
  }

  /** The heart answers at once; the server decides whether it stays so. */
  #pressLike(): void {
    if (this.#likeInProgress) return;
    this.#likeInProgress = true;
    const wasLikeable = this.#comment.isLikeable();
    // Only the attribute changes here, not the record. Pressing a comment that is likeable shows
    // "true" and sends the like; if that is refused, setLikeable(true) brings back "false".
    this.#$like.attr('aria-pressed', String(wasLikeable));
    pavrin.getPage().pipeRequest(
      wasLikeable ? 'walls.comment.like' : 'walls.comment.likedelete',
      { id: this.getCommentId(), postId: this.getPostId() },
      (_handle, answer) => {
        this.#likeInProgress = false;
        // wasLikeable tells the update which way the press went, since the same handler serves
        // liking and taking a like back.
        this.#host.notifyWallCommentLiked(this.getCommentId(), localCommentLikeUpdate(answer, wasLikeable));
      },
      (_handle, error) => {
        this.#likeInProgress = false;
        this.setLikeable(wasLikeable);
        tellRefusal(error);
      },
    );
  }

  // Deleting and reporting

  deleteComment(isModerator = false, reason: number | null = null): void {
    // Nothing is removed until the server has agreed: on success the host takes the comment out of
    // the list, on refusal it stays. A moderator's request also names the reason and the comment's
    // author, while an ordinary one sends just the two ids.
    const comment = { id: this.getCommentId(), postId: this.getPostId() };
    const accountId = this.#comment.getCommentOwnerAccountId();
    pavrin.getPage().pipeRequest(
      'walls.comment.delete',
      isModerator ? { ...comment, isModeratorDelete: true, reason, accountId } : comment,
      (_handle, answer) => this.#host.notifyWallCommentDeleted(this.getCommentId(), answer),
      (_handle, error) => tellRefusal(error),
    );
  }

  /** Whoever has written the post decides what stands below it, but for the words of moderators. */
  #bindDeleteAndReport(): void {
    const own = ClientContext.get().getAccount();
    const owner = this.#comment.getOwnerAccount();
    const isPostOwner = ClientContext.get().isOwnAccount(this.#comment.getWallPostOwnerId());
    // The first case that fits wins, so moderators delete their own comments the ordinary way,
    // without being asked for a reason. A post's owner who meets a moderator's comment gets no
    // button here, unless they are a moderator too and fall through to the next case.
    if (this.isCommentOwner() || (isPostOwner && !owner.hasModeratorPermissions())) {
      const confirm = [Lumt.get(1112), Lumt.get(1015), Lumt.get(1015), Lumt.get(1035)] as const;
      this.#offer('.wallComment-delete', () => showConfirm(...confirm, () => this.deleteComment()));
    } else if (own.hasModeratorPermissions()) {
      const ask = () => askDeleteReason((reason) => this.deleteComment(true, reason), 3019);
      this.#offer('.wallComment-moderatorDelete', ask);
    }
    // Reporting is decided apart from deleting: below their own post, players can get both buttons
    // for somebody else's comment.
    if (this.isCommentOwner() || own.hasModeratorPermissions()) return;
    if (owner.isNonInteractable() || owner.isCommercialCharacter()) return;
    const { WALL_COMMENT } = UserReportContentType;
    this.#offer('.wallComment-report', () => checkAllowReport(this.getCommentId(), WALL_COMMENT, this.getPostId()));
  }

  /**
   * The buttons wait hidden in the markup, and one is shown only together with its handler. A
   * button that is not offered therefore stays out of sight.
   */
  #offer(button: string, onPress: () => void): void {
    part(this.#$comment, button).on('click', onPress).attr('hidden', null);
  }
}

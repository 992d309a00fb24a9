import { VideoViewLocation } from '../../../../contract/codes/walls.ts';
import type { Answer } from '../../../../contract/messages.ts';
import type { OpenedPostChange } from '../../../../contract/walls.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { createCommentField } from '../../composer/createFields.ts';
import type { CommentField } from '../../composer/CommentField.ts';
import { showConfirm } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { WallPostController } from '../post/WallPostController.ts';
import type { WallCommentUpdate } from '../updates/WallCommentUpdate.ts';
import { commentCountUpdate, localShareUpdate, type WallPostUpdate } from '../updates/WallPostUpdate.ts';
import { type OpenedPost, updateOpenedPost } from '../updates/WallPostViewUpdate.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';
import { UserWallComment } from '../UserWallComment.ts';
import type { PostFeed } from '../WallController.ts';
import { CommentList } from './CommentList.ts';
import { commentSource } from './commentSource.ts';
import { KeyboardRoom } from './KeyboardRoom.ts';
import { publishComment } from './publishComment.ts';
import type { CommentHost } from './WallCommentController.ts';

/** What the window has besides the part that scrolls, in px: on iPhones, and on tablets and computers. */
const AROUND_IOS = { card: 50, scroll: 100 };
const AROUND = 350;

/**
 * A post that is opened over the page, with its comments and a field to write one. What the player does to the post here
 * also shows on the wall that it was opened from.
 */
export class WallPostViewController implements OpenedPost, CommentHost {
  readonly #post: UserFeedWallPost;
  readonly #$post: ElementSet;
  readonly #$scroll: ElementSet;
  readonly #wall: PostFeed | undefined;
  readonly #opener: WallPostController | undefined;
  readonly #onGone: () => void;
  readonly #postCtrl: WallPostController;
  readonly #comments: CommentList;
  readonly #keyboards: KeyboardRoom;
  #field: CommentField | undefined;

  /** `onGone` closes the view: there is no such post any more. */
  constructor(
    $post: ElementSet,
    post: UserFeedWallPost,
    onGone: () => void,
    wall?: PostFeed,
    opener?: WallPostController,
  ) {
    this.#post = post;
    this.#$post = $post;
    this.#wall = wall;
    this.#opener = opener;
    this.#onGone = onGone;
    this.#$scroll = part($post, '.walls-post-body-content');
    // Its changes go by here, so that they reach the wall and the view alike.
    const feed: PostFeed = {
      addGroupUpdateImmediate: (_group, update) => update && this.#update(update),
      removeItem: (listId) => this.#remove(listId),
    };
    this.#postCtrl = new WallPostController($post, post, {
      clipLocation: VideoViewLocation.WALL_POST_OVERLAY,
      getFeed: () => feed,
    });
    if (opener) this.#postCtrl.takeTickFrom(opener);
    opener?.setSecond(this.#postCtrl);
    this.#postCtrl.initShareBtn(() => this.#share());
    this.#bindDelete();
    this.#keyboards = new KeyboardRoom($post);
    this.#comments = new CommentList(this.#$scroll, this, () => this.#keyboards.isUp());
    this.#addField();
  }

  getPostCtrl(): WallPostController {
    return this.#postCtrl;
  }

  getUserFeedWallPost(): UserFeedWallPost {
    return this.#post;
  }

  /** Takes as much of the screen as it can. */
  expand(): void {
    this.#field?.fit();
    const $card = part(this.#$post, '.walls-post-body-wrapper');
    const { innerHeight, outerHeight } = window;
    if (!LayoutTarget.w320.isActive()) {
      if (outerHeight) this.#$scroll.css('max-height', outerHeight - AROUND);
    } else if (innerHeight && BrowserSupport.get().isIos()) {
      $card.css('max-height', innerHeight - AROUND_IOS.card);
      this.#$scroll.css('max-height', innerHeight - AROUND_IOS.scroll);
    } else if (innerHeight) $card.css('max-height', innerHeight);
  }

  /** Brings the first comments, or all up to the one that is to be shown. */
  loadComments(commentId?: number): void {
    this.#comments.load(commentSource(this.#post.getPostId(), this.#post.getOwnerId()), commentId);
  }

  closeViews(): void {
    this.#opener?.takeTickFrom(this.#postCtrl);
    this.#comments.close();
    this.#postCtrl.closeViews();
    this.#keyboards.close();
    this.#field?.destroy();
  }

  // What others do

  apply(change: OpenedPostChange): void {
    updateOpenedPost(this, change);
  }

  loadAllCommentsAndAdd(comment: UserWallComment): void {
    this.#comments.add(comment);
  }

  setCommentCount(count: number): void {
    this.#comments.setIndex(count);
    this.#postCtrl.setCommentCount(count);
  }

  notifyWallCommentLiked(commentId: number, update: WallCommentUpdate): void {
    this.#comments.update(commentId, update);
  }

  notifyWallCommentTagUpdate(commentId: number, update: WallCommentUpdate): void {
    this.#comments.update(commentId, update);
  }

  notifyWallCommentDeleted(commentId: number, answer: { commentCount: number }): void {
    this.#comments.remove(commentId);
    this.#update(commentCountUpdate(answer));
  }

  /** The wall beneath writes the vote into the record that both share. */
  incommingPollVote(option: number): void {
    this.#postCtrl.incommingPollVote(option, false);
  }

  updateBlockState(): void {
    this.#postCtrl.updateBlockState();
    this.#field?.destroy();
    this.#$post.find('.postview-createCommentArea').remove();
  }

  // What the player does

  #addField(): void {
    const $place = this.#$post.find('.postview-createCommentArea');
    if ($place.length === 0) return; // nobody writes to somebody who is blocked
    this.#field = createCommentField(
      this.#post.getPostId(),
      (content, composer) => {
        publishComment(content, this.#post.getShareAccountId(), composer, (answer) => this.#showOwnComment(answer));
      },
      () => this.#field?.fit(), // on phones it has another width once it holds something
    );
    $place.append(this.#field.getHtml$());
  }

  #showOwnComment(answer: Answer<'walls.comment.add'>): void {
    this.loadAllCommentsAndAdd(new UserWallComment(answer.comment, this.#post.getOwnerId()));
    this.setCommentCount(answer.commentCount);
    this.#wall?.addGroupUpdateImmediate(this.#post.getShareGroup(), commentCountUpdate(answer));
  }

  #share(): void {
    const postId = this.#post.getPostId();
    showConfirm(Lumt.get(1034), Lumt.get(1126), Lumt.get(1050), Lumt.get(1035), () => {
      pavrin.getPage().pipeRequest(
        'walls.post.share',
        { id: postId },
        (_handle, answer) => this.#update(localShareUpdate(answer, false)),
        () => console.warn(`Error on sharing post: ${postId}`),
      );
    });
  }

  /** Who has shared the post takes the copy back, also as a moderator; moderators delete even on their own wall. */
  #bindDelete(): void {
    const context = ClientContext.get();
    const isOwner = context.isOwnAccount(this.#post.getOwnerId());
    if (context.isOwnAccount(this.#post.getShareAccountId())) {
      this.#postCtrl.bindShareDelete(() => this.#postCtrl.deleteShare());
    } else if (!isOwner && context.getAccount().hasModeratorPermissions()) {
      this.#postCtrl.bindModeratorDeletePost((isModerator, reason) => this.#postCtrl.deletePost(isModerator, reason));
    }
  }

  #update(update: WallPostUpdate): void {
    this.#wall?.addGroupUpdateImmediate(this.#post.getShareGroup(), update);
    update.performUpdate(this.#postCtrl);
  }

  #remove(listId: string): void {
    this.#wall?.removeItem(listId);
    this.#onGone();
  }
}

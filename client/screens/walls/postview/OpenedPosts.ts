/*
 * Shows posts in an overlay and ties each overlay to the view that fills it. Both ways in meet in
 * decorateWallPostView: openWallPost gets there once the server has sent the post, with neither
 * feed nor opener, while a caller that already holds a post goes there directly. From then on the
 * overlay's callbacks drive the view: it is sized before the transition, loads its comments after
 * it and is taken apart on closing.
 */
import { CloseMode, DimmingMode } from '../../../../contract/codes/interface.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { DynamicHeightOverlay } from '../../../framework/overlays/DynamicHeightOverlay.ts';
import {
  OverlayController,
  type OverlayHdl,
  type OverlayParameters,
} from '../../../framework/overlays/OverlayController.ts';
import type { Page } from '../../../framework/pages/Page.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { getPostHTML } from '../post/getPostHTML.ts';
import type { WallPostController } from '../post/WallPostController.ts';
import { type WallPostTarget, type Walls, walls } from '../slot.ts';
import { UserFeedWallPost } from '../UserFeedWallPost.ts';
import type { PostFeed, WallController } from '../WallController.ts';
import { type PostViews, postViews } from './slot.ts';
import { followPost } from './subscription.ts';
import { WallPostViewController } from './WallPostViewController.ts';

/** Opens posts over the page: rows of a wall, and whatever leads to a post from elsewhere. */
export class OpenedPosts implements Walls, PostViews {
  /** Where a post was asked for and has not come yet: a second press opens no second one. */
  #asking: Page | undefined;

  /**
   * One object stands in both slots, so requests through either share the same #asking.
   */
  static init(onSuccess: () => void): void {
    const openedPosts = new OpenedPosts();
    walls.current = openedPosts;
    postViews.current = openedPosts;
    onSuccess();
  }

  openWallPost(
    { postId, commentId, shareAccountId = 0 }: WallPostTarget,
    onOpen?: (hdl: OverlayHdl | null) => void,
  ): void {
    const page = pavrin.getPage();
    // Pages are compared, not posts: while this page waits for one post, a press for another is
    // dropped too. After a change of page the check lets a new request through, even if the old
    // answer never came.
    if (this.#asking === page) return;
    this.#asking = page;
    page.pipeRequest(
      'walls.post.get',
      { postId, shareAccountId },
      (_handle, { post }) => {
        this.#asking = undefined;
        const hdl = this.decorateWallPostView(new UserFeedWallPost(post), undefined, undefined, undefined, commentId);
        onOpen?.(hdl);
      },
      (_handle, error) => {
        // Must be cleared on refusal as well, or this page could not ask for a post again.
        this.#asking = undefined;
        tellRefusal(error);
      },
    );
  }

  decorateWallPostView(
    post: UserFeedWallPost,
    feed?: PostFeed,
    opener?: WallPostController,
    _wallController?: WallController,
    commentId?: number,
  ): OverlayHdl | null {
    const $post = getPostHTML(post, true).prepend($new('h2', 'spoken', post.getShownAccount().getName()));
    // hdl is assigned only further down, so nothing may call this before open() has returned. On a
    // null handle it does nothing.
    const close = () => hdl?.closeOnlyThis();
    const view = new WallPostViewController($post, post, close, feed, opener);
    $post.find('.fixedSizeOverlayCloseBtn').on('click', close);
    const parameters: OverlayParameters = {
      $reactiveContainer: $post.find('.walls-post-body-wrapper, .walls-post-avatar'),
      closeMode: CloseMode.FADE,
      onPostDomPreTransition: () => view.expand(),
      // commentId travels from the link that led here to the list, which loads as far as that
      // comment.
      onOpenTransitionCompleted: () => view.loadComments(commentId),
      onClose() {
        unfollow();
        opener?.enableOpenPostView();
        view.closeViews();
      },
    };
    const hdl = open($post, parameters);
    // Followed only while the overlay stands: onClose ends it, so no change reaches a view that
    // has been taken apart.
    const unfollow = followPost({ postId: post.getPostId(), onChange: (change) => view.apply(change) });
    // Null does not mean that opening failed: on the w320 layout the overlay stands, but its
    // handle is kept from the caller.
    return LayoutTarget.w320.isActive() ? null : hdl;
  }
}

function open($post: ReturnType<typeof getPostHTML>, parameters: OverlayParameters): OverlayHdl | null {
  if (!LayoutTarget.w320.isActive()) {
    return OverlayController.get().openOverlay($post, DimmingMode.ALL_AND_TOPBAR, parameters);
  }
  const overlay = new DynamicHeightOverlay($post, DimmingMode.ALL_AND_TOPBAR, parameters);
  overlay.open();
  return overlay.getHdl();
}

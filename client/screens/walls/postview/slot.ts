import type { OverlayHdl } from '../../../framework/overlays/OverlayHdl.ts';
import { slot } from '../../../framework/slot.ts';
import type { WallPostController } from '../post/WallPostController.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';
import type { PostFeed, WallController } from '../WallController.ts';

export interface PostViews {
  /**
   * Opens a post over the page, with its comments; phones hand over no handle. `opener` is the row that was pressed: it
   * is told with `enableOpenPostView` when the post is closed again.
   */
  decorateWallPostView(
    post: UserFeedWallPost,
    feed?: PostFeed,
    opener?: WallPostController,
    wallController?: WallController,
    commentId?: number,
  ): OverlayHdl | null;
}

/** Rows of a wall open themselves, and an opened post is one of them, larger. */
export const postViews = slot<PostViews>();

import { pavrin } from '../../../framework/pavrin.ts';
import { postUpdateFrom } from '../updates/WallPostUpdate.ts';
import { UserFeedWallPost } from '../UserFeedWallPost.ts';
import type { WallFeed } from '../feed/WallFeed.ts';

/** What others do shows on a wall while it is read: new posts are announced, and counts change in place. */
export function followWall(feed: WallFeed, newPosts: 'walls.global.newpost' | 'walls.profile.newpost'): void {
  const page = pavrin.getPage();
  page.addPipeListener(newPosts, (_handle, { post: shown }) => {
    const post = new UserFeedWallPost(shown);
    if (post.isGlobal()) feed.notifyOfNewPost(post);
  });
  page.addPipeListener('walls.stats.update', (_handle, change) => {
    feed.addGroupUpdateImmediate({ groupName: 'shareGroup', groupId: change.postId }, postUpdateFrom(change));
  });
}

/** Posts of somebody who was blocked lose their buttons at once. */
export function followBlocks(feed: WallFeed): void {
  pavrin.getPage().addPipeListener('walls.user.blocked', (_handle, change) => {
    feed.addGroupUpdateImmediate({ groupName: 'blockGroup', groupId: change.blockedAccountId }, postUpdateFrom(change));
  });
}

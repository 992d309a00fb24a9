/*
 * Carries changes pushed by the server into a post that is open. `updateOpenedPost` looks up the
 * change's action in a table, and the entry calls the opened post. Likes, shares and tags of the
 * post itself reuse the updates that rows of a wall get, applied to the controller of the opened
 * post. Changes of a comment are handed on with its id, for the opened post to find it.
 */
import type { OpenedPostChange } from '../../../../contract/walls.ts';
import type { WallPostController } from '../post/WallPostController.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';
import { UserWallComment } from '../UserWallComment.ts';
import { commentLikeUpdate, commentTagUpdate, type WallCommentUpdate } from './WallCommentUpdate.ts';
import { likeUpdate, shareUpdate, tagUpdate } from './WallPostUpdate.ts';

/** An opened post, as updates see it. */
export interface OpenedPost {
  getUserFeedWallPost(): UserFeedWallPost;
  getPostCtrl(): WallPostController;
  setCommentCount(count: number): void;
  /** Somebody has written a comment. */
  loadAllCommentsAndAdd(comment: UserWallComment): void;
  /** Somebody has taken a comment away. */
  notifyWallCommentDeleted(commentId: number, answer: { commentCount: number }): void;
  notifyWallCommentLiked(commentId: number, update: WallCommentUpdate): void;
  notifyWallCommentTagUpdate(commentId: number, update: WallCommentUpdate): void;
  incommingPollVote(option: number): void;
  /** Nothing can be done with the post any more. */
  updateBlockState(): void;
}

type Apply<Change> = (opened: OpenedPost, change: Change) => void;

/**
 * The mapped type asks for an entry for every action of the contract, and gives each entry the
 * change that belongs to it. An action added there without an entry here fails to compile.
 */
const UPDATES: { [Action in OpenedPostChange['action']]: Apply<Extract<OpenedPostChange, { action: Action }>> } = {
  'comment.add'(opened, { comment, commentCount }) {
    // The comment is given the id of the post's author besides its own record.
    opened.loadAllCommentsAndAdd(new UserWallComment(comment, opened.getUserFeedWallPost().getOwnerId()));
    opened.setCommentCount(commentCount);
  },
  'comment.delete': (opened, change) => opened.notifyWallCommentDeleted(change.commentId, change),
  'comment.like': (opened, change) => opened.notifyWallCommentLiked(change.commentId, commentLikeUpdate(change)),
  'comment.tag': (opened, change) => opened.notifyWallCommentTagUpdate(change.commentId, commentTagUpdate(change)),
  'post.like': (opened, change) => likeUpdate(change).performUpdate(opened.getPostCtrl()),
  'post.share': (opened, change) => shareUpdate(change).performUpdate(opened.getPostCtrl()),
  'post.tag': (opened, change) => tagUpdate(change).performUpdate(opened.getPostCtrl()),
  'post.vote': (opened, { option }) => opened.incommingPollVote(option),
  'user.blocked'(opened, { blockedAccountId }) {
    // The push names an account, which need not be the author; blocking somebody else leaves the
    // opened post as it is.
    if (blockedAccountId === opened.getUserFeedWallPost().getOwnerId()) opened.updateBlockState();
  },
};

/** Shows in an opened post what a push of the server tells. */
export function updateOpenedPost(opened: OpenedPost, change: OpenedPostChange): void {
  // By its type the lookup can't fail, but the action comes from the server at run time. The cast
  // admits `undefined`, so an unknown action is logged instead of throwing.
  const apply = UPDATES[change.action] as Apply<OpenedPostChange> | undefined;
  if (apply) apply(opened, change);
  else console.log(`Didn't recognize wallpost update with action ${String(change.action)}`);
}

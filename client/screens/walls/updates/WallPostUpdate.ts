import type { PostChange, WallPushes } from '../../../../contract/walls.ts';
import type { WallPostController } from '../post/WallPostController.ts';
import type { UserFeedWallPost } from '../UserFeedWallPost.ts';

/** A change of one post, for whatever shows it. */
export interface WallPostUpdate {
  performUpdate(shown: WallPostController): void;
  /** For a post that waits behind the notice of new ones. */
  performNonDomUpdate?(waiting: UserFeedWallPost): void;
}

export const commentCountUpdate = ({ commentCount }: { commentCount: number }): WallPostUpdate => ({
  performUpdate: (shown) => shown.setCommentCount(commentCount),
  performNonDomUpdate: (waiting) => waiting.setCommentCount(commentCount),
});

export const likeUpdate = ({ likes }: { likes: number }): WallPostUpdate => ({
  performUpdate(shown) {
    shown.setLikes(likes);
    shown.flashLikes();
  },
  performNonDomUpdate: (waiting) => waiting.setLikes(likes),
});

/** The player's own like, or one that was taken back. */
export const localLikeUpdate = ({ likes }: { likes: number }, isRemoved: boolean): WallPostUpdate => ({
  performUpdate(shown) {
    shown.showLikeBtn(!isRemoved, true);
    shown.setLikes(likes);
    shown.flashLikes();
  },
});

export const shareUpdate = ({ shares }: { shares: number }): WallPostUpdate => ({
  performUpdate(shown) {
    shown.setShares(shares);
    shown.flashShares();
  },
  performNonDomUpdate: (waiting) => waiting.setShares(shares),
});

/** The player's own share, or one that was taken back. */
export const localShareUpdate = ({ shares }: { shares: number }, isRemoved: boolean): WallPostUpdate => ({
  performUpdate(shown) {
    shown.setShares(shares);
    shown.showShareBtn(!isRemoved);
    shown.flashShares();
  },
});

export const tagUpdate = ({ tagLine, tagCount }: { tagLine: string; tagCount: number }): WallPostUpdate => ({
  performUpdate: (shown) => shown.updateTagLine(tagLine, tagCount),
  performNonDomUpdate: (waiting) => waiting.updateTagLine(tagLine, tagCount),
});

export const voteUpdate = ({ option }: { option: number }): WallPostUpdate => ({
  performUpdate: (shown) => shown.incommingPollVote(option),
});

/** The player's own vote. Where it was given it is counted already. */
export const localVoteUpdate = ({ option }: { option: number }): WallPostUpdate => ({
  performUpdate: (shown) => shown.onVotedInOtherController(option),
  performNonDomUpdate(waiting) {
    waiting.setVotedPollOption(option);
    const answer = waiting.getPollOptions()?.[option];
    if (answer) answer.votes++;
  },
});

/** Somebody has blocked the author, or was blocked. */
export const blockUpdate = (): WallPostUpdate => ({
  performUpdate: (shown) => shown.updateBlockState(),
});

type Change = PostChange | WallPushes['walls.user.blocked'];

const UPDATES: { [Action in Change['action']]: (change: Extract<Change, { action: Action }>) => WallPostUpdate } = {
  'post.comment': commentCountUpdate,
  'comment.delete': commentCountUpdate,
  'post.like': likeUpdate,
  'post.share': shareUpdate,
  'post.tag': tagUpdate,
  'post.vote': voteUpdate,
  'user.blocked': blockUpdate,
};

/** What a push of the server changes. */
export function postUpdateFrom(change: Change): WallPostUpdate | undefined {
  const make = UPDATES[change.action] as ((change: Change) => WallPostUpdate) | undefined;
  if (!make) console.log(`Didn't recognize wallpost update with action ${change.action}`);
  return make?.(change);
}

/** A comment that is shown, as updates see it. */
export interface ShownWallComment {
  setLikes(count: number): void;
  setLikeable(isLikeable: boolean): void;
  updateTagLine(tagLine: string, tagCount: number): void;
}

/** A change of one comment. */
export type WallCommentUpdate = (shown: ShownWallComment) => void;

export const commentLikeUpdate =
  ({ likes }: { likes: number }): WallCommentUpdate =>
  (shown) =>
    shown.setLikes(likes);

/** The player's own like, or one that was taken back: `wasLikeable` tells which was asked for. */
export const localCommentLikeUpdate =
  ({ likes }: { likes: number }, wasLikeable: boolean): WallCommentUpdate =>
  (shown) => {
    shown.setLikes(likes);
    shown.setLikeable(!wasLikeable);
  };

export const commentTagUpdate =
  ({ tagLine, tagCount }: { tagLine: string; tagCount: number }): WallCommentUpdate =>
  (shown) =>
    shown.updateTagLine(tagLine, tagCount);

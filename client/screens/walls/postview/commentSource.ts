import { pavrin } from '../../../framework/pavrin.ts';
import { UserWallComment } from '../UserWallComment.ts';

interface CommentPage {
  comments: UserWallComment[];
  reachedEnd: boolean;
  /** Where the next page starts. */
  nextIndex: number;
}

/** Asks the server for comments of one post, oldest first. */
export type CommentSource = (index: number, amount: number, onComments: (page: CommentPage) => void) => void;

/** Comments that are held back count, but nobody sees them. */
export const commentSource =
  (postId: number, postOwnerId: number): CommentSource =>
  (index, amount, onComments) => {
    // "Back" changes the page below a post and leaves the post open.
    pavrin.getGlobalPage().pipeRequest(
      'walls.post.getallcomments',
      { index, amount, postId },
      (_handle, { comments: all }) => {
        const comments = all.map((shown) => new UserWallComment(shown, postOwnerId));
        const shown = comments.filter((comment) => !comment.isQuarantined());
        const reachedEnd = shown.length === all.length && all.length < amount;
        onComments({ comments: shown, reachedEnd, nextIndex: index + all.length });
      },
      () => onComments({ comments: [], reachedEnd: true, nextIndex: index }),
    );
  };

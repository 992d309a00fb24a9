import type { WallContext } from '../../../contract/codes/walls.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { CommentField } from './CommentField.ts';
import type { OnPost } from './Composer.ts';
import { PostField } from './PostField.ts';

/**
 * The field at the top of a wall. `otherAccount` is the player on whose wall it stands, where that is not one's own.
 *
 *     const field = createPostField((content, composer) => this.#publish(content, composer), WallContext.GLOBAL_WALL);
 *     $wall.prepend(field.getHtml$());
 *
 * Whoever publishes tells the composer how it went: `composer.reset()` or `composer.togglePosting(false)`.
 */
export const createPostField = (onPost: OnPost, wall: WallContext, otherAccount?: Account): PostField =>
  new PostField(onPost, wall, otherAccount);

/** The field below an opened post; `onResize` runs when it may have another height. */
export const createCommentField = (postId: number, onPost: OnPost, onResize?: () => void): CommentField =>
  new CommentField(postId, onPost, onResize);

/*
 * Chooses between fields in the page and composers that fill the screen, by whether the `w320`
 * layout is active at the moment of the call. A post field is made in both layouts; on phones it
 * also gets a function that makes a `PhoneComposer`. For comments a launcher takes the place of
 * the field, so callers have to cope with both types.
 */
import type { WallContext } from '../../../../contract/codes/walls.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CommentField } from '../CommentField.ts';
import type { OnPost } from '../Composer.ts';
import { PostField } from '../PostField.ts';
import { PhoneCommentLauncher } from './PhoneCommentLauncher.ts';
import { PhoneComposer } from './PhoneComposer.ts';

/** Makes the composers that belong to the layout: on phones they fill the screen. */
export const WallsFactory = {
  createPostField(onPost: OnPost, wall: WallContext, otherAccount?: Account): PostField {
    if (!LayoutTarget.w320.isActive()) return new PostField(onPost, wall, otherAccount);
    return new PostField(onPost, wall, otherAccount, (options) => new PhoneComposer(options));
  },

  createCommentField: (postId: number, onPost: OnPost): CommentField | PhoneCommentLauncher =>
    LayoutTarget.w320.isActive() ? new PhoneCommentLauncher(postId, onPost) : new CommentField(postId, onPost),
};

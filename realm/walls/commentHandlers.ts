/*
 * Answers the messages about comments under a post: listing, writing, liking and deleting them.
 * Each handler first fetches its rows through postFor or commentFor, which check what the player
 * may read, and only then reads on or changes something. Writing also checks the words and the
 * attachments before writeComment runs. Likes and deletions share one way in, which finds the
 * comment together with its post. Clients get comments in the form that shownComment gives them,
 * and counts or likes as they stand after the change.
 */
import { WallPostType } from '../../contract/codes/walls.ts';
import { LONGEST_WORDS, type WallMessages } from '../../contract/walls.ts';
import type { Call } from '../framework/Call.ts';
import { WITHDRAWN } from '../consent/withdrawn.ts';
import { oneOf, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Handlers } from '../framework/handlers.ts';
import { limitOf, pageFields } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { checkAttached } from '../media/mayAttach.ts';
import { commentFor, type CommentRow } from './comments.ts';
import { deleteComment } from './deleteWords.ts';
import { checkWords } from './mayWrite.ts';
import { attachments, deletion } from './postHandlers.ts';
import { postFor, type PostRow } from './posts.ts';
import { likeComment } from './reactions.ts';
import { shownComment } from './shownComment.ts';
import { countOf } from './shownPost.ts';
import { writeComment } from './writeComment.ts';

type CommentMessages = Pick<
  WallMessages,
  | 'walls.post.getallcomments'
  | 'walls.comment.add'
  | 'walls.comment.like'
  | 'walls.comment.likedelete'
  | 'walls.comment.delete'
>;

/** Whoever is led to one comment asks for all of them. */
const ALL = 9999;

/** A comment that a player may read, and its post. */
function found({ store, player }: Call, id: number): [PostRow, CommentRow] {
  // commentFor throws a refusal if the player may not read the comment, so callers get both rows
  // or none. The post is taken from the comment's row, not from the postId of the request. Keep
  // the order of post and comment: the handlers spread the pair straight into the arguments of
  // likeComment and deleteComment.
  const comment = commentFor(store, player, id);
  return [postFor(store, player, comment.post), comment];
}

export const commentHandlers: Handlers<CommentMessages> = {
  'walls.post.getallcomments': {
    takes: { ...pageFields, postId: whole },
    answer({ postId, ...page }, { realm, store, player }) {
      const { id } = postFor(store, player, postId);
      // Comments by owners in WITHDRAWN are left out, except the player's own. The placeholders
      // are filled by position: post, player, then limit and offset.
      const sql = `select * from comments where post = ? and (owner = ? or owner not in (${WITHDRAWN}))
        order by id limit ? offset ?`;
      const comments = store.rows<CommentRow>(sql, id, player, ...limitOf(page, ALL));
      return { comments: comments.map((comment) => shownComment(realm, player, comment)) };
    },
  },
  'walls.comment.add': {
    takes: {
      ...attachments,
      postId: whole,
      shareAccountId: whole,
      type: oneOf(Object.values(WallPostType)),
      text: stringUpTo(LONGEST_WORDS),
      videoKey: orNull(stringUpTo(100)),
    },
    reachesOthers: true,
    answer({ postId, text, imageId, videoId, contentString, roomId, taggedAccounts }, call) {
      const { realm, store, player } = call;
      // Each check throws before writeComment is reached, so a refused request stores no comment.
      // A text of blanks passes if one account is tagged, but is refused without a tag, picture,
      // film or look.
      const post = postFor(store, player, postId);
      checkWords(store, player, [text], 'textblocked');
      checkAttached(store, player, { picture: imageId, film: videoId, look: contentString });
      // Whoever only names a friend has something to show them.
      if (!text.trim() && !imageId && !videoId && !contentString && taggedAccounts.length === 0) throw refusal();
      const attached = { picture: imageId ?? undefined, video: videoId ?? undefined, look: contentString ?? undefined };
      const comment = writeComment(call, post, { owner: player, text, room: roomId, ...attached }, taggedAccounts);
      // Counted after the writing, so that the new comment is in the number.
      return { comment: shownComment(realm, player, comment), commentCount: countOf(store, 'comments', post.id) };
    },
  },
  'walls.comment.like': {
    takes: { id: whole, postId: whole },
    reachesOthers: true,
    answer: ({ id }, call) => ({ likes: likeComment(call, call.player, ...found(call, id), true) }),
  },
  'walls.comment.likedelete': {
    takes: { id: whole, postId: whole },
    answer: ({ id }, call) => ({ likes: likeComment(call, call.player, ...found(call, id), false) }),
  },
  'walls.comment.delete': {
    takes: { id: whole, postId: whole, ...deletion },
    // A reason that is left out becomes null, which the deletions table accepts.
    answer: ({ id, reason = null }, call) => ({ commentCount: deleteComment(call, ...found(call, id), reason) }),
  },
};

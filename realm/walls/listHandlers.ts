/*
 * Answers requests for lists of accounts around posts, comments and friendships, and saves who is
 * tagged. The lists share one shape of request and one way of answering, and differ in the
 * function that finds the accounts. The two handlers for tags have shapes of their own: one gives
 * bare ids, the other checks who owns the post or comment before it hands the change on.
 */
import type { AccountRecord } from '../../contract/accounts.ts';
import { LikeContentType } from '../../contract/codes/walls.ts';
import type { AccountListMessages, AccountListRequest, WallMessages } from '../../contract/walls.ts';
import type { Call } from '../framework/Call.ts';
import { listOf, oneOf, optional, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Handler, Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { commentFor } from './comments.ts';
import { friendsInOrder, likers, sharers, taggable, tagged, voters } from './lists.ts';
import { postFor } from './posts.ts';
import { changeTags } from './changeTags.ts';
import { taggedIn } from './tags.ts';

type ListMessages = Pick<WallMessages, keyof AccountListMessages | 'walls.tagged.accountids' | 'walls.tag.save'>;

/** A handler for the lists that one function makes. */
const listBy = (
  find: (call: Call, asked: AccountListRequest) => AccountRecord[],
): Handler<keyof AccountListMessages> => ({
  takes: {
    ...pageFields,
    contentId: whole,
    contentTypeId: orNull(oneOf(Object.values(LikeContentType))),
    contentId2: optional(orNull(whole)),
    postId: optional(whole),
    commentId: optional(orNull(whole)),
    searchParam: optional(stringUpTo(100)),
    profileId: optional(whole),
  },
  answer: (asked, call) => ({ list: find(call, asked) }),
});

/** Who it was: lists of accounts, and those who are tagged. */
export const listHandlers: Handlers<ListMessages> = {
  'likes.list.get': listBy(likers),
  'walls.sharers.get': listBy(sharers),
  'friendship.list.get': listBy(friendsInOrder),
  'walls.tagged.accounts': listBy(tagged),
  'voters.list.get': listBy(voters),
  'walls.tag.accounts': listBy(taggable),
  'walls.tagged.accountids': {
    takes: { postId: whole, commentId: orNull(whole) },
    // The post is looked up for this player first and its id taken from there, so the tags are
    // read after that lookup has let the request through. A commentId of null becomes 0, under
    // which tags of the post itself are stored.
    answer: ({ postId, commentId }, { store, player }) => ({
      accountIds: taggedIn(store, postFor(store, player, postId).id, commentId ?? 0),
    }),
  },
  'walls.tag.save': {
    takes: { postId: whole, commentId: orNull(whole), taggedAccounts: listOf(whole) },
    reachesOthers: true,
    answer({ postId, commentId, taggedAccounts }, call) {
      const { store, player } = call;
      const post = postFor(store, player, postId);
      const comment = commentId === null ? undefined : commentFor(store, player, commentId);
      // With a comment named, its owner counts and not the post's. The comment must also stand
      // below the post that was named, or a player could pair their own comment with any post they
      // can read.
      if ((comment ?? post).owner !== player || (comment && comment.post !== postId)) throw refusal();
      return changeTags(call, post, comment, taggedAccounts);
    },
  },
};

import type { WallMessages } from '../../contract/walls.ts';
import { LikeContentType } from '../../contract/codes/walls.ts';
import { type Check, listOf, oneOf, optional, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { commentFor } from './comments.ts';
import { friendsInOrder, likers, sharers, taggable, tagged, voters } from './lists.ts';
import { postFor } from './posts.ts';
import { tag, taggedIn, tagsOf } from './tags.ts';

type ListMessages = Pick<
  WallMessages,
  | 'likes.list.get'
  | 'walls.sharers.get'
  | 'friendship.list.get'
  | 'walls.tagged.accounts'
  | 'voters.list.get'
  | 'walls.tag.accounts'
  | 'walls.tagged.accountids'
  | 'walls.tag.save'
>;

const nothing: Check<null> = (value): value is null => value === null;
const list = { index: whole, amount: whole, contentId: whole, contentTypeId: nothing };

/** Who it was: lists of accounts, and those who are tagged. */
export const listHandlers: Handlers<ListMessages> = {
  'likes.list.get': {
    takes: { ...list, contentTypeId: oneOf(Object.values(LikeContentType)) },
    answer: ({ contentId, contentTypeId, ...page }, call) => ({ list: likers(call, page, contentTypeId, contentId) }),
  },
  'walls.sharers.get': {
    takes: list,
    answer: ({ contentId, ...page }, call) => ({ list: sharers(call, page, contentId) }),
  },
  'friendship.list.get': {
    takes: list,
    answer: ({ contentId, ...page }, call) => ({ list: friendsInOrder(call, page, contentId) }),
  },
  'walls.tagged.accounts': {
    takes: { ...list, contentId2: orNull(whole) },
    answer: ({ contentId, contentId2, ...page }, call) => ({ list: tagged(call, page, contentId, contentId2) }),
  },
  'voters.list.get': {
    takes: { ...list, contentId2: orNull(whole) },
    answer: ({ contentId, contentId2, ...page }, call) => ({ list: voters(call, page, contentId, contentId2) }),
  },
  'walls.tag.accounts': {
    takes: {
      ...list,
      postId: whole,
      commentId: orNull(whole),
      searchParam: optional(stringUpTo(100)),
      profileId: optional(whole),
    },
    answer: (search, call) => ({ list: taggable(call, search) }),
  },
  'walls.tagged.accountids': {
    takes: { postId: whole, commentId: orNull(whole) },
    answer: ({ postId, commentId }, { store, player }) => ({
      accountIds: taggedIn(store, postFor(store, player, postId).id, commentId ?? 0),
    }),
  },
  'walls.tag.save': {
    takes: { postId: whole, commentId: orNull(whole), taggedAccounts: listOf(whole) },
    answer({ postId, commentId, taggedAccounts }, { store, player }) {
      const post = postFor(store, player, postId);
      const comment = commentId === null ? undefined : commentFor(store, player, commentId);
      if ((comment ?? post).owner !== player || (comment && comment.post !== postId)) throw refusal();
      tag(store, post, commentId ?? 0, player, taggedAccounts);
      return tagsOf(store, postId, commentId ?? 0);
    },
  },
};

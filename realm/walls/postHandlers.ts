/*
 * Answers the requests about single posts, from publishing to voting. Each entry names the fields
 * it takes and an answer that mostly turns an id into a row through postFor, which throws where
 * the player may not see the post, and then hands that row to the function doing the work.
 * Publishing has no row yet, so its content passes checkPost before publish stores it. The field
 * sets for attachments and deletion are exported, so a change to them can reach further than the
 * posts here.
 */
import { PollType, WallPostType } from '../../contract/codes/walls.ts';
import { LONGEST_WORDS, type WallMessages } from '../../contract/walls.ts';
import { either, flag, listOf, oneOf, optional, orNull, stringUpTo, whole } from '../framework/checks.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { deletePost } from './deleteWords.ts';
import { followPost } from './news.ts';
import { postFor } from './posts.ts';
import { checkPost, publish } from './publish.ts';
import { likePost, sharePost, unsharePost, vote } from './reactions.ts';
import { hasShared, shownPost } from './shownPost.ts';

/**
 * Picked by name from the contract, so a message renamed there fails to compile here.
 */
type PostMessages = Pick<
  WallMessages,
  | 'walls.post.publish'
  | 'walls.post.get'
  | 'walls.post.subscribe'
  | 'walls.post.like'
  | 'walls.post.likedelete'
  | 'walls.post.share'
  | 'walls.post.sharedelete'
  | 'walls.post.delete'
  | 'walls.post.vote'
>;

/**
 * Bounds two things: the contentString of an attachment, and a poll option that arrives as a
 * string instead of a whole number.
 */
const LONGEST_LOOK = 10_000;

/** What posts and comments carry besides their words. */
export const attachments = {
  imageId: orNull(whole),
  videoId: orNull(whole),
  contentString: orNull(stringUpTo(LONGEST_LOOK)),
  taggedAccounts: listOf(whole),
  roomId: optional(whole),
};

/** What moderators add when they delete something. */
export const deletion = {
  isModeratorDelete: optional(flag),
  reason: optional(orNull(whole)),
  accountId: optional(whole),
};

export const postHandlers: Handlers<PostMessages> = {
  'walls.post.publish': {
    takes: {
      ...attachments,
      type: oneOf(Object.values(WallPostType)),
      global: flag,
      text: stringUpTo(LONGEST_WORDS),
      wallAccountId: whole,
      pollType: optional(oneOf(Object.values(PollType))),
      pollOptions: optional(listOf(either(whole, stringUpTo(LONGEST_LOOK)))),
    },
    reachesOthers: true,
    answer(content, call) {
      // checkPost runs as an argument and so before publish does anything: a refused post leaves
      // no row, no tags and no notification. taggedAccounts travels beside the checked content
      // because tags are stored on their own, once the post has an id.
      const post = publish(call, checkPost(call, call.player, content), content.taggedAccounts);
      return { post: shownPost(call.realm, call.player, post) };
    },
  },
  'walls.post.get': {
    takes: { postId: whole, shareAccountId: whole },
    answer({ postId, shareAccountId }, { realm, store, player }) {
      // A held-back post gets the same text, 6051, that postFor gives for one that is gone or
      // meant for others. It applies to the author as well.
      const post = postFor(store, player, postId);
      if (post.is_held_back) throw refusal({ errorText: text(6051) });
      // The client merely claims who shared the post. Without a row in shares the claim is dropped
      // and the post is shown without a sharer, rather than refused.
      const sharer = hasShared(store, postId, shareAccountId) ? shareAccountId : null;
      return { post: shownPost(realm, player, post, sharer) };
    },
  },
  'walls.post.subscribe': {
    takes: { postId: whole },
    // postFor comes first, so following a post takes the same right to read it as opening it.
    answer: ({ postId }, call) => followPost(call, postFor(call.store, call.player, postId).id),
  },
  'walls.post.like': {
    takes: { id: whole, shareAccountId: whole },
    reachesOthers: true,
    // The true here and the false in likedelete are the whole difference between the two: likePost
    // handles both directions and answers with the count after the change.
    answer: ({ id }, call) => ({ likes: likePost(call, call.player, postFor(call.store, call.player, id), true) }),
  },
  'walls.post.likedelete': {
    takes: { id: whole, shareAccountId: whole },
    answer: ({ id }, call) => ({ likes: likePost(call, call.player, postFor(call.store, call.player, id), false) }),
  },
  'walls.post.share': {
    takes: { id: whole },
    reachesOthers: true,
    answer: ({ id }, call) => ({ shares: sharePost(call, call.player, postFor(call.store, call.player, id)) }),
  },
  'walls.post.sharedelete': {
    takes: { id: whole },
    answer: ({ id }, call) => ({ shares: unsharePost(call, call.player, postFor(call.store, call.player, id)) }),
  },
  'walls.post.delete': {
    takes: { id: whole, ...deletion },
    answer: ({ id, reason = null }, call) => deletePost(call, postFor(call.store, call.player, id), reason),
  },
  'walls.post.vote': {
    takes: { postId: whole, optionId: whole, shareAccountId: whole },
    answer: ({ postId, optionId, shareAccountId }, call) =>
      vote(call, call.player, postFor(call.store, call.player, postId), optionId, shareAccountId),
  },
};

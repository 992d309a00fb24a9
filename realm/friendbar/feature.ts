/*
 * Connects the messages of the friend bar with the functions that answer them. The handlers check
 * the fields of a request and pick what they need from the call; the lists themselves, the groups
 * and the marks for what was seen are worked out elsewhere.
 */
import type { FriendBarMessages } from '../../contract/friendbar.ts';
import { optional, string, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handler, Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { groupsOf } from '../one2one/groups.ts';
import { waitingMessages } from '../one2one/messages.ts';
import { markSeen } from '../one2one/reading.ts';
import { cafePage, friendList } from './lists.ts';

/**
 * Serves both cafe messages, so browsing and searching page through the same kind of list.
 */
const accountPage: Handler<'friendbar.cafe.get'> = {
  takes: { ...pageFields, search: optional(string) },
  // Whatever is left of the request after `search` is the page. The search goes back to the client
  // only if it sent one; otherwise the key is missing rather than undefined.
  answer: ({ search, ...page }, call) => ({
    ...(search !== undefined && { search }),
    accounts: cafePage(call, page, search),
  }),
};

const handlers: Handlers<FriendBarMessages> = {
  'friendbar.list.get': {
    takes: {},
    answer: (_request, call) => ({
      friends: friendList(call),
      chatgroups: groupsOf(call.realm, call.player),
      unread: waitingMessages(call.store, call.player),
    }),
  },
  'friendbar.cafe.get': accountPage,
  'friendbar.account.search': accountPage,
  'friendbar.markSeen.friends': {
    takes: { timestamp: whole },
    answer: ({ timestamp }, call) => markSeen(call, call.player, 'friends', timestamp),
  },
  'friendbar.markSeen.cafe': {
    takes: { timestamp: whole },
    answer: ({ timestamp }, call) => markSeen(call, call.player, 'cafe', timestamp),
  },
};

export const friendbar = { name: 'friendbar', handlers } satisfies Feature;

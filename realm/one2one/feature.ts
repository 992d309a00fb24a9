/*
 * Ties the chat between players and in groups into one `Feature`: requests, database steps, life
 * and deeds. A request is checked against the fields in `takes`, then `answer` hands it, together
 * with the call, to the module that does the work. Where a handler passes on who acts, it takes
 * `call.player` and nothing from the request. Two queries for pictures in messages are registered
 * as soon as the module loads.
 */
import { ChatMessageType } from '../../contract/codes/chat.ts';
import { type ChatMessages, LONGEST_MESSAGE, type SendMsg } from '../../contract/one2one.ts';
import { findAccount } from '../accounts/accounts.ts';
import { type Checks, flag, listOf, optional, orNull, string, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { addPicturePlaces, behindLook } from '../image/shownPictures.ts';
import { consentTopic } from './consentTopic.ts';
import { deleteMessage } from './deleteMessage.ts';
import { createGroup, editMembers, leaveGroup, removeGroup, renameGroup } from './groupChanges.ts';
import { historyBetween, historyOfGroup } from './history.ts';
import { sendToGroup, sendToPlayer } from './playerMessages.ts';
import { readAllFrom } from './reading.ts';
import { answerGroups, answerMessages } from './life/answer.ts';
import { writingDeeds } from './life/deeds.ts';
import { marelTable } from './life/marel.ts';
import { writeFirstConversations } from './firstConversations.ts';
import { answerMarks, chatTables, joinTimes, namers, unheardTable } from './tables.ts';

/**
 * `recepientId` is another player for the `one2one` request and a group for the `one2many` one.
 */
const historyFields = { ...pageFields, recepientId: whole, reinit: flag };

/**
 * One set of checks for messages to players and to groups. `toAccountId` is required in both, so a
 * group message carries it as well (the tests send 0) and names its group in `chatGroupId`.
 */
const messageFields: Checks<SendMsg> = {
  type: whole as Checks<SendMsg>['type'],
  text: orNull(stringUpTo(LONGEST_MESSAGE)),
  contentId: orNull(whole),
  contentId2: orNull(whole),
  videoKey: orNull(stringUpTo(100)),
  clientDiamondPrice: orNull(whole),
  clientSapphirePrice: orNull(whole),
  contentString: orNull(stringUpTo(5000)),
  toAccountId: whole,
  chatGroupId: optional(whole),
  piluTypeId: optional(whole),
  roomId: optional(whole),
};

/**
 * Both delete handlers use `msgId` alone. The other fields are checked, then dropped.
 */
const deleteFields = {
  recepientId: whole,
  msgId: whole,
  type: whole as Checks<SendMsg>['type'],
  contentId: optional(orNull(whole)),
  sentTS: optional(orNull(whole)),
};

const handlers: Handlers<ChatMessages> = {
  'one2one.chatmsg.get': { takes: historyFields, answer: (asked, call) => historyBetween(call, asked) },
  'one2many.chatmsg.get': { takes: historyFields, answer: (asked, call) => historyOfGroup(call, asked) },
  'one2one.chatmsg.send': {
    takes: messageFields,
    reachesOthers: true,
    answer: (message, call) => sendToPlayer(call, message),
  },
  'one2many.chatmsg.send': {
    takes: messageFields,
    reachesOthers: true,
    answer: (message, call) => sendToGroup(call, message),
  },
  'one2one.chatmsg.delete': { takes: deleteFields, answer: ({ msgId }, call) => deleteMessage(call, msgId) },
  'one2many.chatmsg.delete': { takes: deleteFields, answer: ({ msgId }, call) => deleteMessage(call, msgId) },
  'one2one.chatMsg.markAllRead': {
    takes: { fromAccountId: whole },
    answer: ({ fromAccountId }, call) => readAllFrom(call, call.player, fromAccountId),
  },
  'account.change.consent.subscribe': {
    takes: { a: whole },
    answer({ a }, call) {
      // Looked up before following, so that nobody follows the topic of an account that is gone.
      // The answer gives `lite` as it is now; later changes come through the topic.
      const account = findAccount(call.store, a);
      if (!account) throw refusal(); // deleted a moment ago
      call.follow(consentTopic(a));
      return { a, lite: account.lite };
    },
  },
  'chat.chatgroup.create': { takes: {}, answer: (_request, call) => ({ group: createGroup(call, call.player) }) },
  'chat.chatgroup.rename': {
    takes: { groupId: whole, name: string },
    answer({ groupId, name }, call) {
      // The key holds the group id, so renaming one group doesn't compete with renaming another.
      // Where `isLatest` says no, the request ends without a rename and without a refusal.
      if (call.isLatest(`name of group ${groupId}`)) renameGroup(call, call.player, groupId, name);
    },
  },
  'chat.chatgroup.memberedit': {
    takes: { groupId: whole, joining: listOf(whole), kicked: listOf(whole) },
    answer: ({ groupId, joining, kicked }, call) => editMembers(call, call.player, groupId, joining, kicked),
  },
  'chat.chatgroup.leave': {
    takes: { groupId: whole },
    answer: ({ groupId }, call) => leaveGroup(call, call.player, groupId),
  },
  'chat.chatgroup.remove': {
    takes: { groupId: whole },
    answer: ({ groupId }, call) => removeGroup(call, call.player, groupId),
  },
};

const { IMAGE, LOOK } = ChatMessageType;
// Each query yields a column `picture`. An IMAGE holds the id itself, a LOOK needs `behindLook` to
// get at it. A message taken back by `deleteMessage` becomes TEXT with empty content, so it drops
// out of both.
addPicturePlaces(
  `select json_extract(content, '$.contentId') as picture from messages where type = ${IMAGE}`,
  `select ${behindLook("json_extract(content, '$.contentString')")} as picture from messages where type = ${LOOK}`,
);

/**
 * `writeFirstConversations` writes messages, groups and rows of `marel_told`, so those tables have
 * to exist before its turn comes in `steps`.
 */
export const one2one = {
  name: 'one2one',
  steps: [
    (store) => store.exec(chatTables),
    (store) => store.exec(answerMarks),
    (store) => store.exec(marelTable),
    writeFirstConversations,
    (store) => store.exec(joinTimes),
    (store) => store.exec(unheardTable),
    (store) => store.exec(namers),
  ],
  handlers,
  life(turn) {
    answerMessages(turn);
    answerGroups(turn);
  },
  deeds: writingDeeds,
} satisfies Feature;

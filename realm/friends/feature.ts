/*
 * Ties the friend messages from clients to the functions that carry them out, and hands the realm
 * this feature's tables and its recurring work. The handlers hold hardly any rules themselves:
 * they pass on the calling player's id, never one taken from the message, and leave refusals to
 * the functions they call.
 */
import type { FriendMessages } from '../../contract/friends.ts';
import { flag, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { answerRequests } from './answerRequests.ts';
import { askingDeeds } from './askForCompany.ts';
import { block, unblock } from './block.ts';
import { blockTable } from './blocks.ts';
import { friendTables } from './friends.ts';
import { answerRequest, askForFriendship, endFriendship } from './friendship.ts';
import { tellOnlineStatus } from './onlineStatus.ts';

const handlers: Handlers<FriendMessages> = {
  'friendship.request.send': {
    takes: { receiverId: whole },
    reachesOthers: true,
    // The outcome "asked" adds neither flag, so a plain new request is answered with an empty
    // object.
    answer({ receiverId }, call) {
      const { outcome } = askForFriendship(call, call.player, receiverId);
      return {
        ...(outcome === 'waiting' && { alreadyRequestedFriendship: true }),
        ...(outcome === 'accepted' && { autoAccepted: true }),
      };
    },
  },
  'friendship.request.respond': {
    takes: { requestId: whole, accepted: flag, msgId: whole },
    // The requestId is the asker's player id. The msgId has to be sent as a whole number, but
    // nothing here reads it.
    answer: ({ requestId, accepted }, call) => answerRequest(call, call.player, requestId, accepted),
  },
  'friendship.relation.break': {
    takes: { accountId: whole },
    answer: ({ accountId }, call) => endFriendship(call, call.player, accountId),
  },
  'friendship.account.block': {
    takes: { accountId: whole },
    answer({ accountId }, call) {
      // Block and unblock use the same key for an account, such as "block of 7", so the two are
      // weighed against each other. If the call isn't the latest, nothing changes and the client
      // gets no error.
      if (call.isLatest(`block of ${accountId}`)) block(call, call.player, accountId);
    },
  },
  'friendship.account.unblock': {
    takes: { accountId: whole },
    answer({ accountId }, call) {
      if (call.isLatest(`block of ${accountId}`)) unblock(call, call.player, accountId);
    },
  },
};

export const friends = {
  name: 'friends',
  steps: [(store) => store.exec(friendTables), (store) => store.exec(blockTable)],
  handlers,
  beat: tellOnlineStatus,
  life: answerRequests,
  deeds: askingDeeds,
} satisfies Feature;

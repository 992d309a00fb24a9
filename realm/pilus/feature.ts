/*
 * Takes in the requests about Pilus, checks that the numbers in them are whole, and leaves the
 * rules of owning, resting and paying to pilus.ts. Sending and buying out both change the store
 * first and then read the last trip back, so the client can reckon the rest from what is now
 * stored.
 */
import type { PiluMessages } from '../../contract/pilus.ts';
import { accountOf, accountRecord, findAccount } from '../accounts/accounts.ts';
import { whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { cheeringDeeds } from './cheerNewcomers.ts';
import { buyOut, lastTrip, ownedPilus, piluTable, sendPilu } from './pilus.ts';
import { suggestions } from './suggestions.ts';
import { PILU_TYPES } from './types.ts';

const handlers: Handlers<PiluMessages> = {
  'pilus.get.pilutypes': { takes: {}, answer: () => ({ piluTypes: PILU_TYPES }) },
  'pilus.get.ownedpilus': {
    takes: {},
    answer: (_request, { store, player }) => ({ ownedPilus: ownedPilus(store, player) }),
  },
  'pilus.send.pilu': {
    takes: { piluTypeId: whole, recepient: whole },
    answer({ piluTypeId, recepient }, call) {
      // sendPilu looks at ownership, rest and sending to oneself, but not at whether the receiver
      // exists, so that is settled here before anything is written.
      if (!findAccount(call.store, recepient)) throw refusal();
      sendPilu(call, call.player, recepient, piluTypeId);
      return { lastUsedTimestamp: lastTrip(call.store, call.player, piluTypeId) };
    },
  },
  'pilus.buyout.pilu': {
    takes: { piluTypeId: whole, price: whole },
    answer({ piluTypeId, price }, call) {
      const reason = buyOut(call, call.player, piluTypeId, price);
      // Read after buyOut, which deletes the trip: success gives 0, a failure the old time.
      const lastUsedTimestamp = lastTrip(call.store, call.player, piluTypeId);
      return reason === undefined
        ? { success: true, lastUsedTimestamp }
        : { success: false, lastUsedTimestamp, reason };
    },
  },
  'pilus.suggestions.get': {
    takes: {},
    answer: (_request, call) => ({
      accounts: suggestions(call).map((id) => accountRecord(call.realm, accountOf(call.store, id))),
    }),
  },
};

export const pilus = {
  name: 'pilus',
  steps: [(store) => store.exec(piluTable)],
  handlers,
  deeds: cheeringDeeds,
} satisfies Feature;

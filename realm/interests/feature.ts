/*
 * Answers what clients ask about interests: the whole list, a player's own choice, changes to it,
 * and players who like the same. One table holds what is liked and another who has ever chosen.
 * Deleting touches the first only, which keeps an emptied choice apart from none. The steps create
 * both tables before chooseFirst reads and fills them.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import type { InterestMessages } from '../../contract/interests.ts';
import { countOnce } from '../badges/badges.ts';
import { stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { pageFields } from '../framework/page.ts';
import { refusal } from '../framework/Refusal.ts';
import { chooseFirst } from './chooseFirst.ts';
import { choiceTable, hasChosen, interestsOf, interestTable, keepInterests } from './interests.ts';
import { INTERESTS } from './names.ts';
import { suggestFriends } from './suggestFriends.ts';

const interest = stringUpTo(100);

const handlers: Handlers<InterestMessages> = {
  'interests.get.all': {
    takes: {},
    withoutLogin: true,
    answer: (_request, { store, playerIfAny: player }) => ({
      interests: INTERESTS,
      ...(player !== undefined && { accountinterests: interestsOf(store, player) }),
    }),
  },
  'interests.set.account': {
    takes: { interest },
    answer({ interest: liked }, call) {
      // Setting and deleting share one key for an interest, such as "interest in Kites", so that a
      // late request of either kind is weighed against the other. keepInterests drops an unlisted
      // interest or an eleventh one without an error.
      if (call.isLatest(`interest in ${liked}`)) keepInterests(call.store, call.player, [liked]);
    },
  },
  'interests.delete.account': {
    takes: { interest },
    answer({ interest: old }, call) {
      if (!call.isLatest(`interest in ${old}`)) return;
      call.store.run('delete from account_interests where player = ? and interest = ?', call.player, old);
    },
  },
  'interests.get.account': {
    takes: { accountId: whole },
    answer({ accountId }, { store, player }) {
      if (accountId !== 0 && accountId !== player) throw refusal(); // others see only what both like
      // No field means that the player has never chosen; an empty list, that nothing is left of
      // the choice.
      return hasChosen(store, player) ? { accountinterests: interestsOf(store, player) } : {};
    },
  },
  'interests.friend.suggestions': {
    takes: pageFields,
    answer(request, call) {
      // Whoever likes nothing has nothing in common with others, so asking counts only with at
      // least one interest.
      if (interestsOf(call.store, call.player).length > 0)
        countOnce(call, call.player, Achievements.COMPLETED_FRIENDFINDER);
      return suggestFriends(call, request);
    },
  },
};

/** What players like, so that others who like it find them. */
export const interests = {
  name: 'interests',
  steps: [
    (store) => store.exec(interestTable),
    (store) => store.exec(choiceTable),
    chooseFirst,
    chooseFirst, // anew where they had less to choose from
  ],
  handlers,
} satisfies Feature;

import type { InterestMessages } from '../../contract/interests.ts';
import { stringUpTo } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { INTERESTS, interestsOf, interestTable, keepInterests } from './interests.ts';

const interest = stringUpTo(100);

const handlers: Handlers<InterestMessages> = {
  'interests.get.all': {
    takes: {},
    withoutLogin: true,
    answer: (_request, { store, session: { player } }) => ({
      interests: INTERESTS,
      ...(player !== undefined && { accountinterests: interestsOf(store, player) }),
    }),
  },
  'interests.set.account': {
    takes: { interest },
    answer: ({ interest: liked }, { store, player }) => keepInterests(store, player, [liked]),
  },
  'interests.delete.account': {
    takes: { interest },
    answer: ({ interest: old }, { store, player }) =>
      void store.run('delete from account_interests where player = ? and interest = ?', player, old),
  },
};

/** What players like, so that others who like it find them. */
export const interests = {
  name: 'interests',
  steps: [(store) => store.exec(interestTable)],
  handlers,
} satisfies Feature;

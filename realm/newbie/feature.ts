import type { NewbieMessages } from '../../contract/newbie.ts';
import type { Check } from '../framework/checks.ts';
import { whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { addPagesSeen, pagesSeen, pagesSeenTable } from './pagesSeen.ts';

const HIGHEST = 0x7fffffff;

const bits: Check<number> = (value): value is number => whole(value) && value >= 0 && value <= HIGHEST;

const handlers: Handlers<NewbieMessages> = {
  'newbie.get.pagesseen': {
    takes: {},
    answer: (_request, { store, player }) => ({
      pageSeenFlags: pagesSeen(store, player),
      showFriendFinderValidationPopUp: false,
    }),
  },
  'newbie.set.pagesseen': {
    takes: { pageSeenFlag: bits },
    answer: ({ pageSeenFlag }, { store, player }) => addPagesSeen(store, player, pageSeenFlag),
  },
};

/** Whom the guides still show around. */
export const newbie = { name: 'newbie', steps: [(store) => store.exec(pagesSeenTable)], handlers } satisfies Feature;

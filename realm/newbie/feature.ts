/*
 * Tells a client which welcome pages its player has seen, and adds further ones. The question for
 * them also serves as the sign that the client listens, so unread pop-ups and the school reminder
 * are handled before it is answered. Once every required place has been seen, an achievement is
 * counted.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import type { NewbieMessages } from '../../contract/newbie.ts';
import { countOnce } from '../badges/badges.ts';
import type { Check } from '../framework/checks.ts';
import { whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { isOutdated } from '../friendfinder/pupils.ts';
import { remindOfSchool } from '../friendfinder/reminders.ts';
import { showUnread } from '../notices/unread.ts';
import { addPagesSeen, hasSeenAll, pagesSeen, pagesSeenTable } from './pagesSeen.ts';

const HIGHEST = 0x7fffffff;

/**
 * Negative numbers must stay out: -1 has all bits set, so adding it would turn the stored set into
 * the very value that means nobody is shown around.
 */
const bits: Check<number> = (value): value is number => whole(value) && value >= 0 && value <= HIGHEST;

const handlers: Handlers<NewbieMessages> = {
  'newbie.get.pagesseen': {
    takes: {},
    // The first thing that a client asks once it listens: what has waited for that comes now.
    answer(_request, call) {
      const { realm, store, player, now } = call;
      showUnread(call);
      remindOfSchool(call);
      return {
        pageSeenFlags: pagesSeen(store, player),
        showFriendFinderValidationPopUp: !realm.hasInterests && isOutdated(store, player, now),
      };
    },
  },
  'newbie.set.pagesseen': {
    takes: { pageSeenFlag: bits },
    answer({ pageSeenFlag }, call) {
      const { store, player } = call;
      addPagesSeen(store, player, pageSeenFlag);
      // Reached again with each later page once the set is full.
      if (hasSeenAll(store, player)) countOnce(call, player, Achievements.COMPLETED_NEWBIE_PAGES);
    },
  },
};

/** Whom the guides still show around. */
export const newbie = { name: 'newbie', steps: [(store) => store.exec(pagesSeenTable)], handlers } satisfies Feature;

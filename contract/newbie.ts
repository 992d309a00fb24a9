import type { Ignored, Nothing } from './message.ts';

export interface NewbieMessages {
  'newbie.get.pagesseen': {
    request: Nothing;
    /** A set of `NewbieWelcomePage` bits; -1 where nobody is to be shown around. */
    answer: { pageSeenFlags: number; showFriendFinderValidationPopUp: boolean };
  };
  /** The whole set. */
  'newbie.set.pagesseen': { request: { pageSeenFlag: number }; answer: Ignored };
}

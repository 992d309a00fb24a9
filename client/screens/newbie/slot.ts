import type { NewbieWelcomePage } from '../../../contract/codes/accounts.ts';
import { slot } from '../../framework/slot.ts';

/** Shows new players around. */
export interface NewbieGuide {
  /** Every main page calls this when it opens: the first time somebody greets there. */
  checkPage(page: NewbieWelcomePage): void;
  /** Somebody is being shown around right now: whatever else a guide has to say waits. */
  isSpeaking(): boolean;
  /** A set of bits; -1 when the guide is off. */
  getPageSeenFlags(): number;
  /** The player has said whether their school details are still right, and is not asked again. */
  setFriendFinderValidationPopUpFalse(): void;
  /** Takes away the layer of the first wall, if it is there. */
  removeFirstPage(): void;
}

export const newbieGuide = slot<NewbieGuide>();

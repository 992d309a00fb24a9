import { slot } from '../../framework/slot.ts';

export interface FinderOptions {
  /** A new school year has begun: the player is asked whether the school details are still right. */
  promptForSchoolUpdate?: boolean;
  /** Begins with the player's own school details, to change or delete them. */
  startInEditMode?: boolean;
  /** Opens at once, as the player wants: it neither asks for a reminder in its turn nor for interests first. */
  forceNoReminder?: boolean;
}

export interface FriendFinder {
  open(options?: FinderOptions): void;
}

export const friendFinder = slot<FriendFinder>();

import { slot } from '../../framework/slot.ts';

export interface FriendFinder {
  /** With `forceNoReminder` it does not ask for a reminder in its turn. */
  open(options?: { forceNoReminder?: boolean }): void;
}

export const friendFinder = slot<FriendFinder>();

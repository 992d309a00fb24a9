import { slot } from '../../framework/slot.ts';

/** There for those who keep order. */
export interface Moderation {
  /** Lets them warn a player, or give them a time-out. */
  openOverlay(accountId: number): void;
}

export const moderation = slot<Moderation>();

import { slot } from '../../framework/slot.ts';

/** What somebody has won: diamonds, sapphires, vouchers for clothes and for the room, treats. */
export interface PromoReward {
  d: number;
  s: number;
  v: number;
  r: number;
  t: number;
}

export interface Store {
  /** Opens the store, perhaps at a section, and with `openInfo` with that section's information. */
  openStore(section?: number, openInfo?: boolean): void;
  /** Lists what was won. */
  openPromoRewardOverlay(reward: PromoReward): void;
}

export const store = slot<Store>();

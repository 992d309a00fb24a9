import { slot } from '../../framework/slot.ts';

/** A thing that was won: its type's number, and what it is: 1 to wear, 2 for the room, 3 a pet. */
export type PrizeThing = [type: number, kind: 1 | 2 | 3];

/** What somebody has won. What is missing or 0 isn't shown. */
export interface PromoReward {
  items: PrizeThing[];
  /** Diamonds, sapphires, vouchers for clothes and for the room, treats. */
  d?: number;
  s?: number;
  v?: number;
  r?: number;
  t?: number;
  /** A new level. */
  l?: boolean;
  /** Text above it all. */
  ilumt?: number;
}

export interface Store {
  /** Opens the store, perhaps at a section, and with `openInfo` with that section's information. */
  openStore(section?: number, openInfo?: boolean): void;
  /** Lists what was won, and has been handed out already. */
  openPromoRewardOverlay(reward: PromoReward): void;
}

export const store = slot<Store>();

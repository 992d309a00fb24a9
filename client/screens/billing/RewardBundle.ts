import type { ThingRef } from '../../../contract/market.ts';

/** What somebody has got at once. What is missing or 0 isn't shown. */
export interface RewardBundle {
  items: ThingRef[];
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

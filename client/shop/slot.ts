import { slot } from '../framework/slot.ts';

export interface Shop {
  /** Whether something lies in the basket that was not paid. */
  purchaseBoxContainsItems(): boolean;
}

export const shop = slot<Shop>();

import { slot } from '../../framework/slot.ts';

export interface Shop {
  /** Whether something lies in the basket that was not paid. */
  purchaseBoxContainsItems(): boolean;
  /** Asks for the advert of a collection that the discovery page shows, and opens it; it leads to the shop for rooms or for clothes. */
  openCollection?(collectionId: number, isForRooms: boolean): void;
}

export const shop = slot<Shop>();

import { slot } from '../../framework/slot.ts';

export interface Shop {
  /** Whether something lies in the basket that was not paid. */
  purchaseBoxContainsItems(): boolean;
  /** Asks for the advert of a collection that the discovery page shows, and opens it; it leads to the shop for rooms or for clothes. */
  openCollection?(collectionId: number, isForRooms: boolean): void;
}

export const shop = slot<Shop>();

/** The shop or the wardrobe, while its page is open. */
export interface DressUpPage {
  purchaseBoxContainsItems(): boolean;
  /** Something has been won or given: an open wardrobe unpacks it at once. */
  showNewItems(): void;
  /** A gift has been unwrapped, and hangs in the wardrobe. */
  notifyGiftOpened(): void;
  /** The realm has put something else on, such as a look: the things themselves, in wearing order. */
  updateAvatar(poseId: number, uiids: readonly number[]): void;

  // The pages of the look book; they change when the realm has agreed
  getTotalNumberOfLookBookSlots(): number;
  getAvailableLookSlots(): number;
  incrementTotalNumberOfLookBookSlots(amount?: number): void;
  incrementAvailableLookSlots(amount?: number): void;
  decrementAvailableLookSlots(): void;
}

export const dressUpPage = slot<DressUpPage>();

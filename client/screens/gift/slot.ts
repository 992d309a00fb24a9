import type { Account } from '../../players/accounts/Account.ts';
import { slot } from '../../framework/slot.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';

/** Things to wear that players give each other. */
export interface Gifts {
  /** Lets the player choose something for this account. */
  openGiftListOverlay(receiver: Account): void;
  /** The player has opened a gift in a chat: the server makes it theirs. */
  giftOpenedFromOne2One(message: ChatMsg, onSuccess: () => void): void;
  /** Shows a gift from near. */
  openGiftOverlay(avatarItemId: number): void;
}

export const gifts = slot<Gifts>();

import type { Account } from '../accounts/Account.ts';
import { slot } from '../framework/slot.ts';

export interface Chats {
  /** The chat with one player: a screen on phones, an overlay elsewhere. */
  openOneToOne(account: Account): void;
  isChatOverlayOpen(): boolean;
  /** Account or group of the open chat. */
  getCurrentRecepientId(): number | null;
  closeCurrentChatOverlay(): void;
}

export const chats = slot<Chats>();

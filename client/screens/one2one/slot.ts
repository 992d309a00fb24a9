import type { Account } from '../../players/accounts/Account.ts';
import { slot } from '../../framework/slot.ts';
import type { ChatMsg } from './ChatMsg.ts';

/** Whom a chat is with: the number of an account and that of a group may be the same. */
export interface Recepient {
  id: number;
  isGroup: boolean;
}

/** The chats of the active layout: screens on phones, overlays elsewhere. */
export interface Chats {
  openOneToOne(account: Account): void;
  openOneToMany(groupId: number): void;
  isChatOverlayOpen(): boolean;
  /** Null when no chat is open. */
  getCurrentRecepient(): Recepient | null;
  /** Sends into the open chat, which shows the message; without one nothing is sent. */
  sendChatMsg(message: ChatMsg, onSuccess?: () => void): void;
  /** Closes the chat and everything that lies above it. */
  closeCurrentChatOverlay(): void;
}

export const chats = slot<Chats>();

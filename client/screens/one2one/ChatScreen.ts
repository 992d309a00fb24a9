import type { Account } from '../../players/accounts/Account.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import type { ChatMsg } from './ChatMsg.ts';

/** The screen around a chat, as its parts see it: between two or of a group, on phones or on larger screens. */
export interface ChatScreen {
  /** An account or a group. */
  getRecepientId(): number;
  isGroupChat(): boolean;
  getRecepientName(): string;
  recepientIsCommercial(): boolean;
  /** A guide. */
  isNonInteractable(): boolean;
  /** Null in groups. */
  getOtherModelAccount(): Account | null;

  /** The partner is no friend, and can be asked. */
  isFriendApplicationAllowed(): boolean;
  /** Pictures and films go out without a friendship, too. */
  forceAllowMedia(): boolean;
  /** The player's account is limited, and writes emoji alone. */
  chatDisabledByTeskuLite(): boolean;
  /** The chat is blocked, or its partner is gone: the buttons for what can't be done go, too. */
  closeActions(isPartnerGone: boolean): void;
  /** Nobody can write here any more: what was being chosen can't be sent. */
  endChoosing(): void;
  /** A friendship has begun or ended: what that opens or closes follows. */
  setFriendBtn(): void;

  sendChatMsg(message: ChatMsg, onSuccess?: () => void): void;
  /** Shows a film that was sent. */
  viewVideo(message: ChatMsg): void;

  /** The player's creatures are on show. */
  isPiluWindowOpen(): boolean;
  /** From here fly the points for a creature that was sent. */
  getChatMenuPiluButton$(): ElementSet;
  /** From here fly the partner's gifts of diamonds and sapphires. */
  getPayoutStart$(): ElementSet;
  /** Where it says when the partner was last here. */
  getLastOnlineContainer$(): ElementSet;
}

import type { RoomChatPrivacyType } from '../../../contract/codes/items.ts';

/** A chat in a room, as far as the list of its guests needs it. */
export interface RoomChat {
  getPrivacyType(): RoomChatPrivacyType;
  /** Whether somebody has written there. */
  hasUserChatted(accountId: number): boolean;
  tryJoin(): void;
}

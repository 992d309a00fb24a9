import { RoomChatPrivacyType } from '../../../contract/codes/items.ts';
import type { TextId } from '../../framework/texts/TextId.ts';

/** Who may come into a room chat: what it is called, and its picture. */
export const PRIVACY: Record<RoomChatPrivacyType, { lumt: TextId; icon: string }> = {
  [RoomChatPrivacyType.PUBLIC]: { lumt: 2781, icon: 'globe' },
  [RoomChatPrivacyType.FRIENDS]: { lumt: 2782, icon: 'pals' },
  [RoomChatPrivacyType.PINCODE]: { lumt: 2783, icon: 'lock' },
};

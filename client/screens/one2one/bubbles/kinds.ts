import { ChatMessageType } from '../../../../contract/codes/chat.ts';
import type { BubbleKind } from './Bubble.ts';
import { friendAccepted, friendRequest } from './friendship.ts';
import { film, look, picture } from './media.ts';
import { finder, freeGame, phoneNotices, shortRules, terms, verification, verificationFailed } from './notices.ts';
import { levelReward, pet, socialPage } from './rewards.ts';
import { creature, gift, poke } from './things.ts';
import { news, nothing, words } from './words.ts';

/** What each type of message looks like. */
export const KINDS: Record<ChatMessageType, BubbleKind> = {
  [ChatMessageType.TEXT]: words,
  [ChatMessageType.COMMONTEXT]: words,
  [ChatMessageType.IMAGE]: picture,
  [ChatMessageType.VIDEO]: film,
  [ChatMessageType.USERVIDEO]: film,
  [ChatMessageType.LOOK]: look,
  [ChatMessageType.PILU]: creature,
  [ChatMessageType.POKE]: poke,
  [ChatMessageType.GIFT]: gift,
  [ChatMessageType.FRIEND_REQUEST]: friendRequest,
  [ChatMessageType.FRIEND_ACCEPTED]: friendAccepted,
  [ChatMessageType.PAYOUT_CURRENCY_DIAMONDS]: news,
  [ChatMessageType.PAYOUT_CURRENCY_SAPPHIRES]: news,
  [ChatMessageType.VERIFICATION]: verification,
  [ChatMessageType.VERIFICATION_FAILED]: verificationFailed,
  [ChatMessageType.RULES]: shortRules,
  [ChatMessageType.TERMS_AND_CONDITIONS]: terms,
  [ChatMessageType.FRIEND_FINDER]: finder,
  [ChatMessageType.APN_MESSAGE]: phoneNotices,
  [ChatMessageType.DAILY_GIFT_ONE_TRY]: freeGame,
  [ChatMessageType.LEVEL_REWARD]: levelReward,
  [ChatMessageType.PET_CHAT_MESSAGE]: pet,
  [ChatMessageType.TESKU_INSTAGRAM]: socialPage,
  [ChatMessageType.TEXT_LUMT]: nothing,
  [ChatMessageType.SCHEDULED_CHAT]: nothing,
  [ChatMessageType.ROOM_IMAGE]: nothing,
  [ChatMessageType.GROUP_CHAT_JOINED]: nothing,
};

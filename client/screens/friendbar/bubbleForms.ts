import { ChatMessageType } from '../../../contract/codes/chat.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress, filterHTML } from '../../framework/dom/safeText.ts';
import { formatHeaderBackground } from '../../framework/texts/headerText.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { getThumbnailUrl, getYoutubeImageUrl_120x90 } from '../../players/image/imageUrls.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';
import { LookBookController } from '../lookbook/LookBookController.ts';
import { MediaUtils } from '../media/MediaUtils.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';

/** How a bubble shows a kind of message: its cloth and the sign on its button, and what it holds. */
export interface BubbleForm {
  kind: 'text' | 'img' | 'look' | 'youtube' | 'poke' | 'friendRequest' | 'friendAccept' | 'gift';
  content(message: ChatMsg): ElementSet;
}

const words = (markup: string): ElementSet => $new('span', 'friendbar_bubble_txt').append($new('span').html(markup));
const framed = ($picture: ElementSet, extraClass = ''): ElementSet =>
  $new('span', `friendbar_bubble_picture ${extraClass}`).append($picture);
const picture = (address: string): ElementSet => framed($new('span').css('background-image', cssAddress(address)));
const heading = (kind: BubbleForm['kind'], id: TextId): BubbleForm => ({
  kind,
  content: () => words(formatHeaderBackground(Lumt.get(id))),
});

function rewardWords(message: ChatMsg): string {
  const reward = LevelRewardController.get().getLevelReward(message.getContentId() ?? 0);
  const name = filterHTML(ClientContext.get().getAccount()?.getName()) ?? '';
  return reward ? Lumt.get(reward.getChatMsgLumt()).replace('$AVATAR$', () => name) : '...';
}

function look(message: ChatMsg): ElementSet {
  const $look = $new('span');
  LookBookController.get().getLookContent($look, message.getContentString() ?? '');
  return framed($look, 'friendbar_bubble_look');
}

const TEXT: BubbleForm = { kind: 'text', content: (message) => words(message.getText()) };
const Type = ChatMessageType;
/** A gift of an earlier kind. */
const OLD_GIFT = 21;
const GIFT = heading('gift', 1555);

/** Kinds of message that have no entry here show their button alone. */
export const BUBBLE_FORMS: Partial<Record<number, BubbleForm>> = {
  [Type.TEXT]: TEXT,
  [Type.VERIFICATION]: TEXT,
  [Type.RULES]: TEXT,
  [Type.PAYOUT_CURRENCY_DIAMONDS]: TEXT,
  [Type.PAYOUT_CURRENCY_SAPPHIRES]: TEXT,
  [Type.VERIFICATION_FAILED]: TEXT,
  [Type.APN_MESSAGE]: TEXT,
  [Type.DAILY_GIFT_ONE_TRY]: TEXT,
  [Type.TERMS_AND_CONDITIONS]: TEXT,
  [Type.FRIEND_FINDER]: TEXT,
  [Type.PET_CHAT_MESSAGE]: TEXT,
  [Type.TESKU_INSTAGRAM]: TEXT,
  [Type.COMMONTEXT]: TEXT,
  [Type.LEVEL_REWARD]: { kind: 'text', content: (message) => words(rewardWords(message)) },
  [Type.IMAGE]: { kind: 'img', content: (message) => picture(getThumbnailUrl(message.getContentId())) },
  [Type.VIDEO]: {
    kind: 'youtube',
    content: (message) => picture(getYoutubeImageUrl_120x90(message.getYoutubeId() ?? '')),
  },
  [Type.USERVIDEO]: {
    kind: 'youtube',
    content: (message) =>
      picture(MediaUtils.getVideoThumbnail(message.getVideoKey() ?? undefined, message.getVideoThumb() ?? 0)),
  },
  [Type.LOOK]: { kind: 'look', content: look },
  [Type.PILU]: heading('poke', 1119),
  [Type.FRIEND_REQUEST]: heading('friendRequest', 1042),
  [Type.FRIEND_ACCEPTED]: heading('friendAccept', 1387),
  [Type.GIFT]: GIFT,
  [OLD_GIFT]: GIFT,
};

/*
 * Draws messages about rewards, pets and the social page. Where a bubble needs a button of its
 * own, its data is first written into the message, and then `addLinkButton()` makes the button
 * from it, so the two calls can't change places.
 */
import { PetAge } from '../../../../contract/codes/pets.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { settings } from '../../../framework/start/settings.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { pets } from '../../pets/slot.ts';
import type { ChatMsg } from '../ChatMsg.ts';
import type { Bubble, BubbleKind } from './Bubble.ts';

/** Width and height of a pet's picture. */
const PET = [230, 180] as const;

/**
 * Changes the message itself, not the bubble.
 */
const leadToReward = (message: ChatMsg, id: number) =>
  message.setLinkButtonInfo(Lumt.get(2069), { cmd: 'level_reward_overlay', id });

/** What a level has brought. One that this client doesn't know leaves the bubble empty. */
export const levelReward: BubbleKind = {
  cloth: 'bubble-news',
  fill(bubble: Bubble) {
    const id = Number(bubble.message.getContentId());
    const reward = LevelRewardController.get().getLevelReward(id);
    if (!reward) {
      console.warn(`Unable to find levelReward for id ${id}`);
      return;
    }
    // The name is filtered because it goes into a text that is inserted as markup.
    const name = filterHTML(ClientContext.get().getAccount().getName());
    const $words = $new('div', 'one2one-chatMsg-textArea');
    // The name is given by a function so that signs such as `$&` in it stay as they are; in a
    // plain replacement string they would be read as patterns. The first `$AVATAR$` is the one
    // replaced.
    insertInertMarkup(
      $words,
      Lumt.get(reward.getChatMsgLumt()).replace('$AVATAR$', () => name),
    );
    bubble.add($words);
    leadToReward(bubble.message, id);
    bubble.addLinkButton();
  },
};

/** A pet has something to do with it, and is shown as a baby. */
export const pet: BubbleKind = {
  cloth: 'bubble-news',
  fill(bubble) {
    // The first id chooses the pet and the second the reward. Either may be missing: without a
    // pet, or while the pets' slot is empty, the words stand alone, and without a reward there is
    // no button.
    const [kind, reward] = [bubble.message.getContentId(), bubble.message.getContentId2()];
    bubble.addWords();
    if (kind && pets.current) {
      const $pet = $new('div', 'one2one-chat-pet');
      pets.current.showBaby(kind, $pet, ...PET);
      bubble.add($new('div', 'one2one-chat-pet-wrapper pet-home pet-place').attr('data-age', PetAge.BABY).append($pet));
    }
    if (!reward) return;
    leadToReward(bubble.message, reward);
    bubble.addLinkButton();
  },
};

export const socialPage: BubbleKind = {
  cloth: 'bubble-news',
  fill(bubble) {
    bubble.addWords();
    // Without a page in the settings the message keeps whatever button it came with.
    if (settings.instagramPage) bubble.message.setLinkButtonInfo(Lumt.get(1003), settings.instagramPage);
    bubble.addLinkButton();
  },
};

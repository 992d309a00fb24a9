import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { SimpleTextOverlay } from '../../../framework/dialogs/SimpleTextOverlay.ts';
import { PushNotificationWrapper } from '../../../framework/device/PushNotificationWrapper.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { openDailyGiftGame } from '../../dailygift/openDailyGiftGame.ts';
import { friendFinder } from '../../friendfinder/slot.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { profile } from '../../profile/slot.ts';
import { rules } from '../../rules/slot.ts';
import type { BubbleKind } from './Bubble.ts';

/** Where the button of a notice leads. */
interface Way {
  name: string;
  lumt: TextId;
  /** Class of a picture at its end. */
  icon?: string;
  /** After the first press nothing is left to do. */
  isOnce?: boolean;
  /** What a press does; nothing where it leads nowhere, and then there is no button. */
  getAction(): (() => void) | undefined;
}

/** A text of the server with a button that leads to what it speaks of. */
const notice = (way: Way): BubbleKind => ({
  cloth: 'bubble-news',
  fill(bubble) {
    const { name, lumt, icon } = way;
    bubble.addWords();
    const action = way.getAction();
    if (!action) return;
    const $button = $new('button', `${name} button button-reward button-small`, Lumt.get(lumt)).on('click', action);
    if (icon) $button.append($new('i', `icon icon-${icon}`));
    const $place = $new('div', 'one2one-chatMsg-specialContent').append($button);
    if (way.isOnce) $button.on('click', () => $place.remove());
    bubble.add($place);
  },
});

/** The account's settings, which in Tesku Lite only a consent opens. */
function openSettings(): void {
  if (!LevelRewardController.get().eatsClick(null, LevelRewardId.TESKU_LITE_LOCKED)) profile.current?.openSettings();
}

function openTerms(): void {
  const isIos = BrowserSupport.get().isIos();
  const terms = Lumt.get(isIos ? 1144 : 2129).replaceAll(
    '$SUPPORT_EMAIL$',
    filterHTML(RealmUtil.get().getSupportEmail()),
  );
  SimpleTextOverlay.openOverlay({ header: 1148, body: terms.replaceAll('\n', '<br>') });
}

/** iOS asks about notices once, for good: there is a button until then. */
function getPhoneNotices(): (() => void) | undefined {
  const support = BrowserSupport.get();
  const player = ClientContext.get().getClientData();
  if (!support.isDeviceApp() || !support.isIos() || player?.hasDeviceShownAPNConfirm()) return undefined;
  return () => {
    if (player?.hasDeviceShownAPNConfirm()) return; // in the settings, meanwhile
    PushNotificationWrapper.get().registerNow();
    player?.setHasDeviceShownAPNConfirm(true);
  };
}

export const verification = notice({
  name: 'one2one-chat-verificationBtn',
  lumt: 1041,
  icon: 'diamond',
  getAction: () => profile.current && openSettings,
});

/** Says what the button would: there is nothing to be done about it here. */
export const verificationFailed: BubbleKind = {
  cloth: 'bubble-news',
  fill(bubble) {
    bubble.addWords();
    bubble.add($new('p', 'one2one-chat-verificationFailedBtn boldText', Lumt.get(1117)));
  },
};

export const shortRules = notice({
  name: 'one2one-chat-rulesBtn',
  lumt: 1265,
  getAction: () => rules.current && (() => rules.current?.openShort()),
});

export const terms = notice({ name: 'one2one-chat-termsBtn', lumt: 2172, getAction: () => openTerms });

export const finder = notice({
  name: 'one2one-chat-friendfinderBtn',
  lumt: 1744,
  getAction: () => friendFinder.current && (() => friendFinder.current?.open()),
});

/** Marel has a game with the birds for the player. */
export const freeGame = notice({
  name: 'one2one-chat-dailyGiftBtn',
  lumt: 1647,
  getAction: () => () => openDailyGiftGame(),
});

export const phoneNotices = notice({
  name: 'one2one-chat-apnBtn',
  lumt: 1073,
  isOnce: true,
  getAction: getPhoneNotices,
});

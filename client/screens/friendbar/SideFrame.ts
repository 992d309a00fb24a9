import { FriendbarTab } from '../../../contract/codes/chat.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import type { FriendbarController } from './FriendbarController.ts';
import type { FriendbarFrame } from './FriendbarFrame.ts';
import { showUnseen } from './showUnseen.ts';

const { FRIENDS, CAFE } = FriendbarTab;

/** Tablets and browsers: the friend bar stands beside the page, and has a tab for each list. */
export class SideFrame implements FriendbarFrame {
  readonly #bar: FriendbarController;
  readonly #$frame = $('#frame_friendbar');
  readonly $wrapper = part(this.#$frame, '#friendbar-wrapper');
  readonly $hiddenArea = part(this.#$frame, '#friendList-hiddenArea');
  readonly $notificationArea = part(this.#$frame, '.friendbar-notificationArea');
  readonly #$buttons = part(this.#$frame, '#friendbar-buttons');

  constructor(bar: FriendbarController) {
    this.#bar = bar;
    for (const tab of [FRIENDS, CAFE]) {
      this.#button(tab).on('click', () => {
        if (bar.areClicksDisabled()) return;
        OverlayController.get().closeUntilNoDimmingAll();
        this.open(tab);
      });
    }
  }

  open(tab: FriendbarTab): void {
    this.#bar.selectList(tab);
  }

  updateCounters(): void {
    for (const tab of [CAFE, FRIENDS]) {
      const isShown = this.#bar.getColumn(tab)?.isShown() ?? false;
      this.#button(tab).toggleClass('selected button-reward', isShown).attr('aria-pressed', String(isShown));
      // Each cloth has its pictures in every season; the tabs lie on that of the list.
      if (isShown)
        this.#$buttons.toggleClass('friendlist-cafe', tab === CAFE).toggleClass('friendlist-friends', tab === FRIENDS);
      this.#count(tab);
    }
  }

  #count(tab: FriendbarTab): void {
    const $counter = this.#button(tab).find('.unseenCounter');
    const column = this.#bar.getColumn(tab);
    const isSeen = () => column?.isShown() && !this.#bar.isMarkMessageSeenPaused();
    if (!isSeen()) {
      const wiggles = tab === FRIENDS ? 'always' : 'ifNew'; // friends are worth another look
      ChatMessageDataStore.get().getAllUnseenMessages((all) => showUnseen($counter, all.length, wiggles), tab);
      return;
    }
    showUnseen($counter, 0);
    column?.callbackOnPreloadFinished(() =>
      startTimeout(() => {
        if (isSeen()) ChatMessageDataStore.get().markMessagesSeen(tab);
      }, 0),
    );
  }

  #button(tab: FriendbarTab): ElementSet {
    return part(this.#$buttons, tab === FRIENDS ? '.friendListBtn' : '.friendCafeBtn');
  }
}

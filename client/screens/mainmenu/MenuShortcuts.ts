/*
 * Looks after two buttons beside the menu. One element serves as egg or calendar, and
 * `#leadsToCalendar` decides its look, its label and what a click does. The room chat button
 * follows updates from the global page, which are asked for whenever the start page opens, and
 * counts new messages while it is shown.
 */
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import type { Pushes } from '../../../contract/messages.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { openCalendar } from '../calendar/openCalendar.ts';
import { dailyGift } from '../dailygift/slot.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { part } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { addCallbackOnOpeningStartpage } from '../../framework/start/startPage.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { wiggleElement } from '../../framework/util/UiUtil.ts';
import { LevelRewardController } from '../../players/levels/LevelRewardController.ts';

/** What waits beside the closed menu: the daily egg or the prize calendar, and the room chat that the player was in. */
export class MenuShortcuts {
  readonly #$menu: ElementSet;
  readonly #$egg: ElementSet;
  readonly #$roomChat: ElementSet;
  #unseen = 0;
  #roomId = 0;
  #leadsToCalendar = false;
  /** Only the egg waits for a level, the calendar doesn't. */
  #hasPadlock = false;

  constructor($menu: ElementSet) {
    this.#$menu = $menu;
    this.#$egg = part($menu, '.mainmenu-egg');
    this.#$roomChat = part($menu, '.mainmenu-roomChatBtn');
    if (LayoutTarget.browser.isActive()) this.#$egg.removeClass('infiniteWiggleInterval');
    this.#$egg.on('click', () => this.#pressEgg());
    // The room is read at the click, so the button leads to the room of the latest update.
    this.#$roomChat.on('click', () => pavrin.navigateTo(`/rooms/room.fjor&rid=${this.#roomId}`));

    const page = pavrin.getGlobalPage();
    page.addPipeListener('room.chat.mainmenu.update', (_handle, update) => this.#updateRoomChat(update));
    addCallbackOnOpeningStartpage(() => {
      page.pipeRequest('room.chat.mainmenu.request', {});
      // Without a daily gift the egg goes, which may bring up the calendar in its place.
      if (!dailyGift.current) this.setEggVisible(false);
    });
  }

  // The egg, and the calendar in its place

  setEggVisible(isVisible: boolean): void {
    const clientData = ClientContext.get().getClientData();
    // The egg has priority: the calendar appears only when the egg is not wanted and a calendar is
    // active. So `setEggVisible(false)` can leave the element visible.
    this.#leadsToCalendar = !isVisible && clientData?.calendarActiveBool() === true;
    this.#showEgg(isVisible || this.#leadsToCalendar);
    if (this.#leadsToCalendar) this.#$egg.removeClass('infiniteWiggleInterval noUnlockedWiggle');
    // The padlock is added at the first showing of the egg and never twice, however often the egg
    // returns.
    if (!isVisible || this.#hasPadlock) return;
    this.#hasPadlock = true;
    LevelRewardController.get().decorateElementView(this.#$egg, LevelRewardId.REWARD_DAILY_GIFT);
  }

  #showEgg(isVisible: boolean): void {
    this.#$egg
      .toggleClass('hidden', !isVisible)
      .toggleClass('calendarActive', this.#leadsToCalendar)
      .attr('aria-label', Lumt.get(this.#leadsToCalendar ? 6105 : 6104));
    part(this.#$egg, '.icon').toggleClass('icon-egg', !this.#leadsToCalendar);
    part(this.#$egg, '.icon').toggleClass('icon-calendar', this.#leadsToCalendar);
  }

  #pressEgg(): void {
    if (EventUtil.clickSpam()) return;
    if (this.#leadsToCalendar) {
      openCalendar(() => {
        // Must be cleared before `#showEgg`, which takes the icon, class and label from it.
        this.#leadsToCalendar = false;
        this.#showEgg(false);
      });
    } else if (!LevelRewardController.get().eatsClick(this.#$egg, LevelRewardId.REWARD_DAILY_GIFT)) {
      dailyGift.current?.mainMenuEggClicked();
    }
  }

  // The room chat

  #updateRoomChat({ removeBtn, id, g: guests, i: isNew }: Pushes['room.chat.mainmenu.update']): void {
    if (removeBtn) {
      this.hideRoomChatBtn();
      return;
    }
    const $counter = part(this.#$roomChat, '.unseenCounter');
    // Counting starts anew when the button appears. Two new messages while it is shown give 2;
    // after hiding, the next new one gives 1.
    if (!this.#$menu.hasClass('showRoomChatBtn')) {
      this.#unseen = 0;
      $counter.addClass('hidden');
      this.#$menu.addClass('showRoomChatBtn');
    }
    this.#roomId = id ?? 0;
    part(this.#$roomChat, '.mainmenu-roomChatBtn-guests').text(guests ?? '');
    // An update that isn't new still refreshes room and guests, but leaves the counter alone.
    if (!isNew) return;
    this.#unseen++;
    $counter.text(this.#unseen).removeClass('hidden');
    wiggleElement($counter);
  }

  hideRoomChatBtn(): void {
    // The count stays in the field here; the next update that shows the button resets it.
    this.#$menu.removeClass('showRoomChatBtn');
  }
}

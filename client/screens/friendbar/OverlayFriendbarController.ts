/*
 * Provides a second pair of tabs for the friend bar, with counters of unseen messages.
 * `getButtons$` hands out the same two buttons at every call and starts counting through the
 * message store; `closeButtons` ends the counting and takes them out of the page. A press closes
 * the dialogs and then passes the tab on to the friend bar, reached through its slot.
 */
import { FriendbarListState, FriendbarTab } from '../../../contract/codes/chat.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import { showUnseen } from './showUnseen.ts';
import { friendbar } from './slot.ts';

const getOverlayButtonsTemplate$ = template('.overlay-friendBar');

const { FRIENDS, CAFE } = FriendbarTab;
/**
 * Typed as a record over the tabs, so a new tab without a selector here does not compile.
 */
const BUTTONS: Record<FriendbarTab, string> = {
  [FRIENDS]: '.overlay-friendBar-friend',
  [CAFE]: '.overlay-friendBar-global',
};

/** Tablets and browsers: the tabs of the friend bar once more, in the top bar, while a dialog covers the friend bar itself. */
export class OverlayFriendbarController {
  static #instance: OverlayFriendbarController | undefined;

  readonly #$buttons = getOverlayButtonsTemplate$();
  #areClicksDisabled = false;

  static get(): OverlayFriendbarController {
    // Created at the first call, whoever makes it, and kept from then on.
    OverlayFriendbarController.#instance ??= new OverlayFriendbarController();
    return OverlayFriendbarController.#instance;
  }

  private constructor() {
    for (const tab of [FRIENDS, CAFE]) {
      this.#button(tab).on('click', () => {
        if (this.#areClicksDisabled) return;
        this.#select(tab);
        // The dialogs go first, so the friend bar is uncovered when its list is selected.
        OverlayController.get().closeUntilNoDimmingAll();
        friendbar.current?.selectList(tab);
      });
    }
  }

  /** From now on they count what comes, until `closeButtons`. */
  getButtons$(): ElementSet {
    // Takes off what an earlier call may have left, so asking for the buttons twice without
    // closing does not count twice.
    this.#stopCounting();
    const store = ChatMessageDataStore.get();
    store.addNotifyOnNewMessage(this.#count);
    store.addNotifyOnMessagesRead(this.#count);
    const state = friendbar.current?.getFriendbarState();
    // With no list open, neither line applies and the marks stay as they were last time.
    if (state === FriendbarListState.FRIENDS) this.#select(FRIENDS);
    if (state === FriendbarListState.CAFE) this.#select(CAFE);
    // The counts are already there when the buttons come up, so they appear without a wiggle.
    // Later changes go through `#count`, which allows one.
    this.#showCounts('never');
    return this.#$buttons;
  }

  closeButtons(): void {
    this.#stopCounting();
    this.#$buttons.remove();
  }

  disableClicks(): void {
    this.#areClicksDisabled = true;
  }

  enableClicks(): void {
    this.#areClicksDisabled = false;
  }

  /** One function for both lists of the store, so that it can be taken off again. */
  readonly #count = (): void => this.#showCounts('ifNew');

  #stopCounting(): void {
    const store = ChatMessageDataStore.get();
    // Removal needs the very function that was added, which is why `#count` is a field and not an
    // arrow written on the spot.
    store.removeNotifyOnNewMessage(this.#count);
    store.removeNotifyOnMessagesRead(this.#count);
  }

  #showCounts(wiggles: 'ifNew' | 'never'): void {
    for (const tab of [FRIENDS, CAFE]) {
      const $counter = this.#button(tab).find('.unseenCounter');
      // The number is not added up here: each new or read message makes both tabs ask the store
      // again, so a missed event cannot leave a lasting error.
      ChatMessageDataStore.get().getAllUnseenMessages(
        (messages) => showUnseen($counter, messages.length, wiggles),
        tab,
      );
    }
  }

  #select(selected: FriendbarTab): void {
    // Goes through both tabs, so the mark leaves the old one in the same pass that sets the new
    // one, for the eye and for screen readers alike.
    for (const tab of [FRIENDS, CAFE]) {
      this.#button(tab)
        .toggleClass('selected button-reward', tab === selected)
        .attr('aria-pressed', String(tab === selected));
    }
  }

  #button(tab: FriendbarTab): ElementSet {
    return part(this.#$buttons, BUTTONS[tab]);
  }
}

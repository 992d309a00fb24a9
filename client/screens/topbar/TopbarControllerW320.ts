/*
 * Runs the fixed phone row: its two buttons open the friend bar on their tab, and their counters
 * are worked out from the friend bar's state and the message store. The single instance is made on
 * first use and may exist without a bar. `initButtons` hands it one; until then counting does
 * nothing and both heights are 0.
 */
import { FriendbarListState, FriendbarTab } from '../../../contract/codes/chat.ts';
import { VideoOnDemandButton } from '../ads/VideoOnDemandButton.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { ChatMessageDataStore } from '../one2one/ChatMessageDataStore.ts';
import { showUnseen } from '../friendbar/showUnseen.ts';
import { friendbar } from '../friendbar/slot.ts';

/** Phones: the row that always stays. Friends and cafe count what nobody has seen, and slide the friend bar in. */
export class TopbarControllerW320 {
  static #instance: TopbarControllerW320 | undefined;

  #$bar: ElementSet | undefined;
  #isDisabled = false;

  static get(): TopbarControllerW320 {
    TopbarControllerW320.#instance ??= new TopbarControllerW320();
    return TopbarControllerW320.#instance;
  }

  initButtons($bar: ElementSet): void {
    this.#$bar = $bar;
    const bind = (name: string, tab: FriendbarTab) =>
      part($bar, name).on('click', () => {
        if (this.#isDisabled) return;
        friendbar.current?.openAsOverlay(tab);
        // Counts after the current click has been dealt with, when the friend bar can report the
        // tab it now shows.
        startTimeout(() => this.updateUnseenMsgCounter(), 0);
      });
    bind('.friendBtn', FriendbarTab.FRIENDS);
    bind('.cafeBtn', FriendbarTab.CAFE);
    new VideoOnDemandButton(part($bar, '.topbar-adKivo-videoOnDemandBtnwrapper'), pavrin.getGlobalPage());
    this.updateUnseenMsgCounter();
  }

  /** The list that shows is seen while nothing covers it; the other one counts. */
  updateUnseenMsgCounter(): void {
    // Lets callers on wide layouts ask for a count without checking the layout first.
    if (!this.#$bar) return;
    const bar = friendbar.current;
    // A missing friend bar, or one whose marking is paused, gives NONE, so both tabs count. With
    // FRIENDS showing, that tab is marked seen and drops to 0 while the cafe goes on counting.
    const shown = bar && !bar.isMarkMessageSeenPaused() ? bar.getFriendbarState() : FriendbarListState.NONE;
    this.#count('.friendBar-friend-unseen', FriendbarTab.FRIENDS, shown === FriendbarListState.FRIENDS);
    this.#count('.friendBar-cafe-unseen', FriendbarTab.CAFE, shown === FriendbarListState.CAFE);
  }

  #count(name: string, tab: FriendbarTab, isSeen: boolean): void {
    const $counter = $(this.#$bar).find(name);
    const store = ChatMessageDataStore.get();
    if (isSeen) {
      store.markMessagesSeen(tab);
      showUnseen($counter, 0);
    } else {
      // The number is drawn when the store calls back, not necessarily before this method returns.
      store.getAllUnseenMessages((messages) => showUnseen($counter, messages.length), tab);
    }
  }

  getStaticBarHeight(): number {
    return this.#$bar?.find('.topbarStatic').get()?.offsetHeight ?? 0;
  }

  /** What the second row covers below the first: on a low, wide screen it stands beside that. */
  getDynamicBarHeight(): number {
    const row = this.#$bar?.find('.topbarFloating').get();
    // An `offsetLeft` of 0 means that the row starts at the left edge, below the first. A row 40
    // px high then counts 40; the same row at an offset of 300 counts 0.
    return row && row.offsetLeft === 0 ? row.offsetHeight : 0;
  }

  disableTopBarClicks(): void {
    this.#isDisabled = true;
  }

  enableTopBarClicks(): void {
    this.#isDisabled = false;
  }
}

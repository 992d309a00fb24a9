import { ChatMessageType, FriendbarTab } from '../../../contract/codes/chat.ts';
import { CloseMode, DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import { OverlayController, type OverlayHdl } from '../../framework/overlays/OverlayController.ts';
import { part, template } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { isWriting } from '../../framework/util/writing.ts';
import { SpecialCharOverlay } from '../../players/guides/SpecialCharOverlay.ts';
import { celebrations } from '../../players/levels/CelebrationQueue.ts';
import { newbieGuide } from '../newbie/slot.ts';
import type { ChatMsg } from '../one2one/ChatMsg.ts';
import { topbar } from '../topbar/slot.ts';
import type { FriendbarController } from './FriendbarController.ts';
import type { FriendbarFrame } from './FriendbarFrame.ts';

const getFriendbarTemplate$ = template('.friendbarContainer');

const OPEN = 'friendbarOpen';
const PILU_LUMT = 2053;
const SHOW_LUMT = 2212;
/** How often a guide with news looks whether the player is free, in ms. */
const LOOK_AGAIN = 1000;

/** Phones: the friend bar slides in over the page. Its tabs, and their counters, are in the top bar. */
export class SlidingFrame implements FriendbarFrame {
  readonly #bar: FriendbarController;
  readonly #$container = getFriendbarTemplate$();
  readonly #$frame = part(this.#$container, '.frame_friendbar');
  readonly $wrapper = part(this.#$frame, '.friendbar-wrapper');
  readonly $hiddenArea = part(this.#$frame, '.friendList-hiddenArea');
  readonly $notificationArea = part(this.#$frame, '.friendbar-notificationArea');
  #hdl: OverlayHdl | undefined;
  #isOnTop = false;
  #isLeaving = false;
  /** Wanted while the bar was on its way out. */
  #next: FriendbarTab | undefined;

  constructor(bar: FriendbarController) {
    this.#bar = bar;
  }

  open(tab: FriendbarTab): void {
    if (this.#isLeaving) {
      this.#next = tab;
      return;
    }
    this.#bar.pauseMarkMessagesSeen();
    this.#bar.showList(tab);
    this.#$container.attr('aria-label', Lumt.get(tab === FriendbarTab.CAFE ? 1437 : 1436)); // it may be open already
    if (this.#hdl) {
      OverlayController.get().moveToFront(this.#hdl);
      this.#markSeen();
      return;
    }
    this.#hdl = OverlayController.get().openOverlay(this.#$container, DimmingMode.ALL, {
      $reactiveContainer: this.#$frame,
      openMode: OpenMode.CUSTOM,
      closeMode: CloseMode.CUSTOM,
      disableMenuFadeOut: true,
      onPostDomPreTransition: () => this.#slideIn(),
      onOverlayTop: () => {
        this.#isOnTop = true;
        this.#markSeen();
      },
      onOverlayNotTop: () => {
        this.#isOnTop = false;
        this.#bar.pauseMarkMessagesSeen();
      },
      onClose: (removeFromDom) => this.#slideOut(removeFromDom),
    });
  }

  updateCounters(): void {
    topbar.current?.updateUnseenMsgCounter();
  }

  /** A creature from Marel lies in a list that nobody sees on a phone. */
  onMessageShown(message: ChatMsg): void {
    const marel = RealmUtil.get().getMarelAccountId();
    if (message.getMsgType() !== ChatMessageType.PILU || message.getSenderAccountId() !== marel) return;
    this.#announce(message, marel);
  }

  /** Whoever writes something, sends a picture or celebrates a new level, hears of it afterwards. */
  #announce(message: ChatMsg, marel: number): void {
    if (!message.isUnreadMsg()) return; // found meanwhile
    const isCovered = !this.#isOnTop && OverlayController.get().isDimmingAll();
    if (isCovered || isWriting() || celebrations.isUnderWay() || newbieGuide.current?.isSpeaking()) {
      startTimeout(() => this.#announce(message, marel), LOOK_AGAIN, pavrin.getGlobalPage());
      return;
    }
    const show = () => this.open(FriendbarTab.FRIENDS);
    SpecialCharOverlay.openOverlay(marel, PILU_LUMT, { right: { label: SHOW_LUMT, onClick: show } });
  }

  /** Not before there are cards: what was seen earlier has a small bubble from the start. */
  #markSeen(): void {
    this.#bar.getShownColumn()?.callbackOnPreloadFinished(() => {
      if (this.#isOnTop) this.#bar.resumeMarkMessagesSeen();
    });
  }

  #slideIn(): void {
    whenTransitionEnds(this.#$frame.addClass(OPEN), () => this.#hdl?.notifyCustomOpenCompleted());
  }

  #slideOut(removeFromDom: () => void): void {
    this.#bar.hideList();
    this.#isLeaving = true;
    whenTransitionEnds(this.#$frame.removeClass(OPEN), () => {
      removeFromDom();
      this.#hdl = undefined;
      this.#isLeaving = false;
      const next = this.#next;
      this.#next = undefined;
      if (next) this.open(next);
    });
  }
}

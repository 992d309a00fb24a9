/*
 * Opens and closes chat overlays and keeps the current one, at most one at a time, in #frame.
 * openOneToOne and openOneToMany both lead to #open, which opens the overlay at once, builds the
 * chat in a timeout and slides it in from a second one. These delayed steps give up when the frame
 * has begun to close in between. #close frees #frame while the old element may still be sliding
 * out, and runs onGone last, which is how a group chat hands over to a chat between two.
 */
import { CloseMode, DimmingMode, OpenMode } from '../../../contract/codes/interface.ts';
import { TrackableFeature } from '../../../contract/codes/startUp.ts';
import type { Account } from '../../players/accounts/Account.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { OverlayController, type OverlayHdl } from '../../framework/overlays/OverlayController.ts';
import { template } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { FeatureUsageTracker } from '../../framework/util/FeatureUsageTracker.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';
import type { ChatMsg } from './ChatMsg.ts';
import { OneToManyOverlayController } from './OneToManyOverlayController.ts';
import { OneToOneOverlayController } from './OneToOneOverlayController.ts';
import type { Chats, Recepient } from './slot.ts';

export const getOne2OneOverlayTemplate$ = template('.one2one');
export const getOne2ManyOverlayTemplate$ = template('.one2many');

type Chat = OneToOneOverlayController | OneToManyOverlayController;

/** A chat from the press that opens it until its frame is gone. */
interface Frame {
  readonly recepient: Recepient;
  readonly $element: ElementSet;
  hdl?: OverlayHdl;
  /** There a moment after the frame. */
  chat?: Chat;
  /**
   * True once the slide in has ended; #close reads it to know whether there is a slide out to wait
   * for.
   */
  hasSlidIn: boolean;
  isClosing: boolean;
  /** Runs when the frame is gone. */
  onGone?: () => void;
}

/** The chats of tablets and browsers: one at a time slides down over the dimmed page. */
export class ChatOverlayManager implements Chats {
  #frame: Frame | undefined;

  /** Leaves a chat with a group for this one; one between two stays. */
  openOneToOne(account: Account): void {
    if (ClientContext.get().isOwnAccount(account.getAccountId())) return;
    const open = this.#frame;
    if (!open) {
      const recepient = { id: account.getAccountId(), isGroup: false };
      this.#open(recepient, getOne2OneOverlayTemplate$(), ($frame) => new OneToOneOverlayController($frame, account));
    } else if (open.recepient.isGroup) {
      // Set before close(), because a frame that has not slid in yet finishes inside #close and
      // would miss it. By then #frame is free, so the repeated call opens the chat, unless another
      // one was opened meanwhile.
      open.onGone = () => this.openOneToOne(account);
      open.hdl?.close();
    }
  }

  /** Does nothing while another chat is open. */
  openOneToMany(groupId: number): void {
    if (this.#frame) return;
    const recepient = { id: groupId, isGroup: true };
    this.#open(recepient, getOne2ManyOverlayTemplate$(), ($frame) => new OneToManyOverlayController($frame, groupId));
  }

  isChatOverlayOpen(): boolean {
    // True from the press on, before the chat is built, and false once closing begins, even if the
    // element is still on the page.
    return this.#frame !== undefined;
  }

  getCurrentRecepient(): Recepient | null {
    return this.#frame?.recepient ?? null;
  }

  sendChatMsg(message: ChatMsg, onSuccess?: () => void): void {
    // Until the first timeout in #open has built the chat, nothing is sent and onSuccess is not
    // passed on.
    this.#frame?.chat?.sendChatMsg(message, onSuccess);
  }

  closeCurrentChatOverlay(): void {
    this.#frame?.hdl?.close();
  }

  /** The page dims with the press; the chat, which takes a while to build, follows. */
  #open(recepient: Recepient, $element: ElementSet, create: ($frame: ElementSet) => Chat): void {
    const frame: Frame = { recepient, $element, hasSlidIn: false, isClosing: false };
    // Taken before the timeouts, so that a second press during the build finds the place occupied.
    this.#frame = frame;
    FeatureUsageTracker.get().pushTracking(recepient.isGroup ? TrackableFeature.ONE2MANY : TrackableFeature.ONE2ONE);
    frame.hdl = OverlayController.get().openOverlay($element, DimmingMode.ALL, {
      openMode: OpenMode.CUSTOM,
      closeMode: CloseMode.CUSTOM,
      onClose: (removeFromDom) => this.#close(frame, removeFromDom),
      onSmileyKeyboardOpen: () => $element.addClass('aboveEmoji'),
      onSmileyKeyboardClose: () => $element.removeClass('aboveEmoji'),
    });
    startTimeout(() => {
      if (frame.isClosing) return;
      frame.chat = create($element);
      // The class is added in a later task than the build, which gives the browser a chance to lay
      // the chat out in its closed position, from which it can slide.
      startTimeout(() => this.#slideIn(frame), 0);
    }, 0);
  }

  #slideIn(frame: Frame): void {
    if (frame.isClosing) return;
    frame.$element.addClass('open');
    whenTransitionEnds(frame.$element, () => {
      if (frame.isClosing) return;
      frame.hasSlidIn = true;
      frame.hdl?.notifyCustomOpenCompleted();
      frame.chat?.ready();
    });
  }

  #close(frame: Frame, removeFromDom: () => void): void {
    frame.isClosing = true;
    // The check keeps an old frame that closes late from clearing a newer one.
    if (this.#frame === frame) this.#frame = undefined;
    FeatureUsageTracker.get().popTracking();
    const finish = () => {
      removeFromDom();
      frame.onGone?.();
    };
    frame.chat?.closingOverlay();
    frame.$element.removeClass('open');
    // A chat closed before its slide in has ended is removed at once, without waiting for a
    // transition.
    if (frame.hasSlidIn) whenTransitionEnds(frame.$element, finish);
    else finish();
  }
}

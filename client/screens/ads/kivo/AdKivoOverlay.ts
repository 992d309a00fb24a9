import { VideoRewardType } from '../../../../contract/codes/ads.ts';
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import type { Prize } from './PrizeLadder.ts';

export const getAdKivoOverlayTemplate$ = template('.adkivo-popup');

/** So long Kivo looks for the next film, in ms. */
const SEARCH = 10_000;

export interface PopupListener {
  /** It stands: the prize can fly. */
  onOpened?(): void;
  /** The film that it offers was asked for. */
  onWatch(): void;
  /** It has gone, whoever has closed it. */
  onClose(): void;
}

/** Kivo offers a film, or hands out the prize of one and offers the next. */
export class AdKivoOverlay {
  readonly #$popup = getAdKivoOverlayTemplate$();
  readonly #overlay: CenteredOverlay;
  readonly #listener: PopupListener;
  readonly #hasPaid: boolean;
  #timer: Timer | undefined;
  /** Whether there is another film; it comes once somebody has asked for it. */
  #next: 'searched' | 'found' | 'coming' | 'none' = 'searched';
  #isOver = false;

  static createPreVideoPopup(canEarnSapphires: boolean, listener: PopupListener): AdKivoOverlay {
    const popup = new AdKivoOverlay(1599, canEarnSapphires, listener, false);
    for (const name of ['claim', 'words']) popup.#part(name).remove();
    popup.#part('watch').removeClass('hidden');
    return popup;
  }

  static createPostVideoPopup(prize: Prize, canEarnSapphires: boolean, listener: PopupListener): AdKivoOverlay {
    const popup = new AdKivoOverlay(1602, canEarnSapphires, listener, true);
    const isSapphire = prize.type === VideoRewardType.SAPPHIRE;
    popup
      .#part('claim')
      .find('.icon')
      .addClass(isSapphire ? 'icon-sapphire' : 'icon-diamond');
    popup.#part('claim').find('.number').text(prize.amount);
    popup.#$popup.addClass('adkivo-searches');
    popup.#later(SEARCH, () => popup.notifyOfNoMoreVideos());
    return popup;
  }

  private constructor(header: TextId, canEarnSapphires: boolean, listener: PopupListener, hasPaid: boolean) {
    this.#listener = listener;
    this.#hasPaid = hasPaid;
    this.#part('header').html(formatHeaderText(Lumt.get(header)) ?? '');
    if (!canEarnSapphires) this.#$popup.find('.adkivo-or, .adkivo-sapphire').remove();
    this.#part('watch').on('click', () => this.#watch());
    this.#overlay = new CenteredOverlay(this.#$popup, DimmingMode.DIM_ALL_COVER_OTHER_OVERLAYS, {
      closesOnBack: !hasPaid, // a prize is shown, whatever page comes
      onOpenTransitionCompleted: () => listener.onOpened?.(),
      onClose: () => {
        this.#end();
        listener.onClose();
      },
    });
    this.#part('close').on('click', () => this.close());
  }

  open(): void {
    this.#overlay.open();
  }

  close(): void {
    if (this.#isOver) return; // or it would close what was opened since
    this.#end();
    this.#overlay.closeAllAboveIncludingThis();
  }

  /** False as soon as it starts to close. */
  isOpen(): boolean {
    return !this.#isOver && (this.#overlay.getHdl()?.isOpen() ?? false);
  }

  /** The film is on its way. */
  showWaiting(): void {
    stopTimer(this.#timer);
    this.#next = 'coming';
    this.#part('watch').attr('aria-busy', 'true');
    if (this.#hasPaid) this.#part('words').text(Lumt.get(2127));
  }

  /** It has come, or won't. An offer stays for whoever wants another one. */
  endWaiting(): void {
    this.#next = 'found';
    this.#part('watch').attr('aria-busy', null);
    if (this.#hasPaid) this.close();
  }

  /** Where the prize starts to fly. */
  getRewardElement$(): ElementSet {
    return this.#part('claim');
  }

  notifyOfNewVideo(): void {
    if (this.#next !== 'searched') return;
    this.#endSearch('found');
    if (this.#hasPaid) this.#part('words').text(Lumt.get(2127));
    this.#part('watch').removeClass('hidden');
  }

  /** An offer stays as it is: its film may be the one that has just begun. */
  notifyOfNoMoreVideos(): void {
    if (!this.#hasPaid || this.#next === 'coming') return;
    this.#endSearch('none');
    this.#$popup.find('.adkivo-offer, .adkivo-watch').remove();
    this.#part('words').text(Lumt.get(1797));
  }

  /** The next film starts by itself, unless the popup is closed before. */
  startVideoCountdown(seconds: number): void {
    this.notifyOfNewVideo();
    if (!this.isOpen() || this.#next !== 'found') return;
    this.#part('words').html(Lumt.get(2594).replace('$COUNTER$', String(seconds)));
    if (seconds === 0) this.#watch();
    else this.#later(1000, () => this.startVideoCountdown(seconds - 1));
  }

  #watch(): void {
    if (this.isOpen()) this.#listener.onWatch();
  }

  #endSearch(result: 'found' | 'none'): void {
    this.#next = result;
    this.#$popup.removeClass('adkivo-searches');
    stopTimer(this.#timer);
  }

  #end(): void {
    this.#isOver = true;
    stopTimer(this.#timer);
  }

  /** One thing at a time, and none after its end: "Back" changes the page and leaves a prize open. */
  #later(delay: number, action: () => void): void {
    stopTimer(this.#timer);
    this.#timer = startTimeout(action, delay, true);
  }

  #part(name: string): ElementSet {
    return part(this.#$popup, `.adkivo-${name}`);
  }
}

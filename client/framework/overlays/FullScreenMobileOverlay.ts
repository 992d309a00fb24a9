import { CloseMode, DimmingMode, OpenMode, OverlayType } from '../../../contract/codes/interface.ts';
import { pageBar } from '../bars.ts';
import { $, $new, type Elements, type ElementSet } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startTimeout } from '../pages/timers.ts';
import { whenTransitionEnds } from '../util/motionEnd.ts';
import { OverlayController, type OverlayHdl, type OverlayParameters } from './OverlayController.ts';

export interface FullScreenParameters extends Pick<
  OverlayParameters,
  'onOpenTransitionCompleted' | 'onPostDomPreTransition' | 'onOverlayTop' | 'onOverlayNotTop'
> {
  /** The screen starts below the floating top bar, which stays down. */
  keepTopbarAlwaysOpen?: boolean;
  /** The screen starts to slide away: from now on the next one can open. */
  onClosing?: (() => void) | undefined;
  /** The screen has slid away. */
  onClose?: (() => void) | undefined;
}

/** The chat screen covers a page area that is hidden meanwhile: it must come back in any case. */
const CHAT_SCREEN = 'w640OneToOneOverlay';
const CHAT_SCREEN_GOES = 700;

/** A screen of the phone layout: slides up from below, stops under the top bar and slides down again. */
export class FullScreenMobileOverlay {
  readonly #params: FullScreenParameters;
  readonly #$content: ElementSet;
  readonly #$inner = $new('div', 'fullscreenOverlay');
  readonly #$wrapper = $new('div', 'fullscreenOverlayWrapper');
  #isSliding = true;
  #hdl: OverlayHdl | null = null;

  constructor(content: Elements, params: FullScreenParameters = {}) {
    this.#params = params;
    this.#$content = $(content);
    this.#$wrapper.append(this.#$inner.append(this.#$content)).addClass('away');
    this.#$wrapper.toggleClass('belowBothRows', Boolean(params.keepTopbarAlwaysOpen));
    this.#$wrapper.toggleClass('onAndroid', BrowserSupport.get().isAndroid());
  }

  open(): void {
    pageBar.current?.closeFloatingTopbar();
    this.#hdl = OverlayController.get().openOverlay(this.#$wrapper, DimmingMode.ALL, {
      ...this.#params,
      $reactiveContainer: this.#$inner,
      openMode: OpenMode.CUSTOM,
      closeMode: CloseMode.CUSTOM,
      overlayType: OverlayType.FULLSCREEN,
      onPostDomPreTransition: () => this.#slideIn(),
      onClose: (removeFromDom) => this.#slideOut(removeFromDom),
      onSmileyKeyboardOpen: () => this.#$inner.addClass('smileyKeyboardOpen'),
      onSmileyKeyboardClose: () => this.#$inner.removeClass('smileyKeyboardOpen'),
    });
  }

  closeAllAboveIncludingThis(): void {
    this.#hdl?.close();
  }

  /** Closes this screen at once; overlays above it stay. */
  closeNoTransition(): void {
    this.#isSliding = false;
    this.#hdl?.closeOnlyThis();
  }

  /** Null before `open`. */
  getHdl(): OverlayHdl | null {
    return this.#hdl;
  }

  #slideIn(): void {
    this.#params.onPostDomPreTransition?.();
    this.#$wrapper.removeClass('away');
    whenTransitionEnds(this.#$wrapper, () => this.#hdl?.notifyCustomOpenCompleted());
  }

  #slideOut(removeFromDom: () => void): void {
    this.#params.onClosing?.();
    const finish = () => {
      this.#params.onClose?.();
      removeFromDom();
    };
    if (this.#isSliding) {
      this.#$wrapper.addClass('away');
      whenTransitionEnds(this.#$wrapper, finish);
    } else {
      finish();
    }
    if (!this.#$content.hasClass(CHAT_SCREEN)) return;
    const showPage = () => {
      this.#$wrapper.remove();
      $('#contentarea').show();
    };
    startTimeout(showPage, CHAT_SCREEN_GOES, true);
  }
}

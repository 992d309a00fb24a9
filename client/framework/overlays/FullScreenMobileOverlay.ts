import { CloseMode, DimmingMode, OpenMode, OverlayType } from '../../../contract/codes/interface.ts';
import { pageBar } from '../bars.ts';
import { Dimensions } from '../Dimensions.ts';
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
  /** How far it slides, in px. */
  readonly #distance: number;
  #isSliding = true;
  #hdl: OverlayHdl | null = null;

  constructor(content: Elements, params: FullScreenParameters = {}) {
    const dimensions = Dimensions.get();
    const floatingBar = params.keepTopbarAlwaysOpen ? dimensions.getDynamicTopbarHeightNoShadow() : 0;
    const top = dimensions.getStaticTopbarHeightNoShadow() + floatingBar;
    this.#params = params;
    this.#$content = $(content);
    this.#distance = dimensions.getContentAreaHeight() - top;
    this.#$wrapper.append(this.#$inner.append(this.#$content)).css('top', top);
    this.#$wrapper.toggleClass('onAndroid', BrowserSupport.get().isAndroid());
    this.#slide(this.#distance);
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

  #slide(distance: number): void {
    this.#$wrapper.css('transform', distance > 0 ? `translateY(${distance}px)` : '');
  }

  #slideIn(): void {
    this.#params.onPostDomPreTransition?.();
    this.#slide(0);
    whenTransitionEnds(this.#$wrapper, () => this.#hdl?.notifyCustomOpenCompleted());
  }

  #slideOut(removeFromDom: () => void): void {
    this.#params.onClosing?.();
    const finish = () => {
      this.#params.onClose?.();
      removeFromDom();
    };
    if (this.#isSliding) {
      this.#slide(this.#distance);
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

import { pageBar, phoneBar } from './bars.ts';
import { $ } from './dom/ElementSet.ts';
import { BrowserSupport } from './environment/BrowserSupport.ts';
import { LayoutTarget } from './environment/LayoutTarget.ts';
import { placeInPage } from './util/places.ts';

const FRIENDBAR_WIDTH = 161;
/** The lowest px of the bars' pictures are shadow. */
const PHONE_SHADOW = 4;
const BAR_SHADOW = 12;
/** Screens that are higher than this lay out as if they had another aspect. */
const HIGHEST_ASPECT = 2;
const CAPPED_ASPECT = 1.77777;

/**
 * The sizes of the drawing area, in px. They are measured at each call, so that they follow the window, its rotation
 * and the soft keyboard; only those called "static" stay as they were at the start.
 */
export class Dimensions {
  static #instance: Dimensions | undefined;

  readonly #$content = $('#pavrin_content');
  readonly #staticContentHeight = this.#contentSize().height;

  static init(onSuccess?: () => void): void {
    Dimensions.#instance = new Dimensions();
    onSuccess?.();
  }

  static get(): Dimensions {
    if (!Dimensions.#instance) throw new Error('Dimensions not yet initialized');
    return Dimensions.#instance;
  }

  /** Where the content area lies in the page: it is centred in wide windows. */
  getContentOffset(): { left: number; top: number } {
    const { left, top } = placeInPage(this.#$content);
    return { left, top };
  }

  getContentAreaWidth(): number {
    return this.#contentSize().width;
  }

  getContentAreaHeight(): number {
    const { width, height } = this.#contentSize();
    const aspect = height / width;
    if (aspect <= HIGHEST_ASPECT || !BrowserSupport.get().isAndroid() || !LayoutTarget.w320.isActive()) return height;
    console.warn(`Capping screen aspect ratio to 1.7777 as it was: ${aspect}`);
    return Math.ceil(width * CAPPED_ASPECT);
  }

  getStaticContentAreaHeight(): number {
    return this.#staticContentHeight;
  }

  getFriendbarWidth(): number {
    return LayoutTarget.w320.isActive() ? 0 : FRIENDBAR_WIDTH;
  }

  // The main area lies beside the friend bar and below the top bar

  getMainAreaWidth(): number {
    return this.getContentAreaWidth() - this.getFriendbarWidth();
  }

  getMainAreaHeight(): number {
    return this.getContentAreaHeight() - this.getStaticTopbarHeight();
  }

  getStaticMainAreaHeight(): number {
    return this.getStaticContentAreaHeight() - this.getStaticTopbarHeight();
  }

  /** The row of the top bar that always stays; 0 before there is one. */
  getStaticTopbarHeight(): number {
    if (!this.#hasTopbar()) return 0;
    if (LayoutTarget.w320.isActive()) return phoneBar.current?.getStaticBarHeight() ?? 0;
    const topbar = $('#frame .topbar').get();
    return topbar ? topbar.offsetTop + topbar.offsetHeight : 0;
  }

  getStaticTopbarHeightNoShadow(): number {
    const height = this.getStaticTopbarHeight();
    return height === 0 ? 0 : height - (LayoutTarget.w320.isActive() ? PHONE_SHADOW : BAR_SHADOW);
  }

  /** The row that phones roll down; 0 elsewhere. */
  getDynamicTopbarHeight(): number {
    if (!this.#hasTopbar() || !LayoutTarget.w320.isActive()) return 0;
    return phoneBar.current?.getDynamicBarHeight() ?? 0;
  }

  getDynamicTopbarHeightNoShadow(): number {
    const height = this.getDynamicTopbarHeight();
    return height === 0 ? 0 : height - PHONE_SHADOW;
  }

  // Places in the main area

  /** The left edge that centres something of this width. */
  calcMainAreaCenteredLeftValue(width: number): number {
    const room = this.getMainAreaWidth() - width;
    if (room < 0) throw new Error('Width of element is larger than content area');
    return Math.round(this.getFriendbarWidth() + room / 2);
  }

  /** The top edge that centres something of this height. */
  calcMainAreaCenteredTopValue(height: number): number {
    const room = this.getMainAreaHeight() - height;
    if (room < 0) throw new Error('Height of element is larger than content area');
    return Math.round(this.getStaticTopbarHeight() + room / 2);
  }

  calcMainAreaOverlayTopValue(): number {
    return Math.round(this.getStaticTopbarHeight() + this.getMainAreaHeight() / 4);
  }

  // The window

  addWindowResizeListener(callback: (event: UIEvent) => void): void {
    window.addEventListener('resize', callback, true);
  }

  removeWindowResizeListener(callback: (event: UIEvent) => void): void {
    window.removeEventListener('resize', callback, true);
  }

  #contentSize(): { width: number; height: number } {
    const { clientWidth: width = 0, clientHeight: height = 0 } = this.#$content.get() ?? {};
    return { width, height };
  }

  #hasTopbar(): boolean {
    return pageBar.current !== undefined;
  }
}

import { DimmingMode, OverlayType } from '../../../contract/codes/interface.ts';
import { pageBar } from '../bars.ts';
import { $, $new, type Elements, type ElementSet } from '../dom/ElementSet.ts';
import { LayoutTarget } from '../environment/LayoutTarget.ts';
import { VERTICAL } from '../lists/axis.ts';
import { ScrollBar } from '../lists/ScrollBar.ts';
import { scrollFunctionOf } from '../lists/Viewport.ts';
import { Lumt } from '../texts/Lumt.ts';
import { scrollToAnimation } from '../util/scrollAnimation.ts';
import { focusInto } from './focus.ts';
import { InputErrors } from './InputErrors.ts';
import { OverlayController, type OverlayHdl, type OverlayParameters } from './OverlayController.ts';

/** What the handle of a framed dialog can do besides closing it: several pages, one after the other, in one frame. */
export interface FramedOperations {
  /** Shows another page. Unless `closeDisabled`, the close button and a press beside the frame close the dialog from now on. */
  setNewOverlayContent(content: Elements, closeDisabled?: boolean, onClose?: () => void): void;
  /** Says at a field of the present page what is wrong with it. */
  showInputError(field: Elements, message: string): void;
  /** Fills the lower ribbon; without buttons it gets narrow. The main one comes last. */
  setButtons(...buttons: (Elements | undefined)[]): void;
  /** The content has another height than before. */
  repaintScrollBar(): void;
  showCloseBtn(isShown?: boolean): void;
}

export type FramedHdl = OverlayHdl & FramedOperations;

/** What the frame's elements are called. */
export interface FrameNames {
  container: string;
  /** Without it the container is the frame. */
  frame?: string;
  upperBand: string;
  lowerBand: string;
  closeButton: string;
}

const CLOSE = 2315;
const PAGE_DOWN_TIME = 500;

/** A dialog between two ribbons, with a close button, a page that scrolls, and buttons in the lower ribbon. */
export abstract class FramedOverlay {
  readonly #parameters: OverlayParameters;
  readonly #$container: ElementSet;
  readonly #$region = $new('div', 'overlayContent framed-body');
  readonly #$page = $new('div', 'contentwrapper');
  readonly #$buttons: ElementSet;
  readonly #$closeButton: ElementSet;
  readonly #scrollBar: ScrollBar | undefined;
  readonly #errors = new InputErrors(this.#$page);
  #onClose: OverlayParameters['onClose'];
  #isClosing = false;
  #hdl: FramedHdl | null = null;

  /** May be set before `open`. */
  _dimmingMode: DimmingMode = DimmingMode.ALL_AND_TOPBAR;

  constructor(content: Elements, params: OverlayParameters, names: FrameNames) {
    pageBar.current?.hideUnderDim();
    this.#onClose = params.onClose;
    this.#$buttons = $new('div', `${names.lowerBand} framed-ribbon`);
    this.#$closeButton = $new('button', `${names.closeButton} close-disc`).attr('aria-label', Lumt.get(CLOSE));
    this.#$closeButton.on('click', () => this.closeOnlyThis());

    const $outer = $new('div', names.container);
    const $frame = names.frame ? $new('div', names.frame).appendTo($outer) : $outer;
    const $upperBand = $new('div', `${names.upperBand} framed-ribbon`);
    this.#$region.append(this.#$page.append(content));
    $frame.addClass('framed').append([...$upperBand, ...this.#$closeButton, ...this.#$region, ...this.#$buttons]);
    this.#$container = $outer;
    const region = this.#$region.get();
    if (region) this.#scrollBar = ScrollBar.forMouse(region);

    this.#parameters = {
      ...params,
      $reactiveContainer: params.$reactiveContainer ?? $frame,
      onClose: (removeFromDom) => {
        this.#scrollBar?.destroy();
        this.#onClose?.(removeFromDom);
      },
    };
    if (names.frame && LayoutTarget.w320.isActive()) this.#parameters.overlayType = OverlayType.FULLSCREEN;
    if (params.dimmerClickDisabled) this.#$closeButton.hide();
  }

  /** Opens the dialog; when it is open already it comes to the front. */
  open(): FramedHdl {
    const overlays = OverlayController.get();
    if (this.#hdl) {
      overlays.moveToFront(this.#hdl);
      return this.#hdl;
    }
    const operations: FramedOperations = {
      setNewOverlayContent: (content, closeDisabled = false, onClose) =>
        this.#turnPage(content, closeDisabled, onClose),
      showInputError: (field, message) => !this.#isClosing && this.#errors.show(field, message),
      setButtons: (...buttons) => {
        this.#$buttons.empty().append(buttons.flatMap((button) => [...$(button)]));
        this.#scrollBar?.refresh();
      },
      repaintScrollBar: () => this.#scrollBar?.refresh(),
      showCloseBtn: (isShown) => this._showCloseBtn(isShown),
    };
    const hdl = overlays.openOverlay(this.#$container, this._dimmingMode, this.#parameters);
    this.#hdl = Object.assign(hdl, operations);
    return this.#hdl;
  }

  closeAllAboveIncludingThis(): void {
    this.#isClosing = true;
    this.#hdl?.close();
  }

  closeOnlyThis(): void {
    this.#isClosing = true;
    this.#hdl?.closeOnlyThis();
  }

  /** Scrolls on by what is in view. */
  pageDown(): void {
    const region = this.#$region.get();
    if (!region) return;
    const scroll = scrollFunctionOf(region, VERTICAL);
    scrollToAnimation(scroll, scroll() + region.clientHeight, PAGE_DOWN_TIME);
  }

  /** Null before `open`. */
  getHdl(): FramedHdl | null {
    return this.#hdl;
  }

  /** Without an argument it stays as it is. */
  _showCloseBtn(isShown?: boolean): void {
    if (isShown !== undefined) this.#$closeButton.css('display', isShown ? '' : 'none');
  }

  #turnPage(content: Elements, closeDisabled: boolean, onClose?: () => void): void {
    this.#hdl?.setDimmerClickDisabled(closeDisabled);
    this._showCloseBtn(!closeDisabled);
    if (!closeDisabled && onClose) this.#onClose = onClose;
    const hadFocus = this.#$page.get()?.contains(document.activeElement);
    this.#$page.empty().append(content);
    if (hadFocus) this.#$container.each(focusInto); // what was pressed there has gone
    this.#$region.get()?.scrollTo(0, 0);
    this.#scrollBar?.refresh();
  }
}

import { CloseMode, DimmingMode, OpenMode, OverlayType } from '../../../contract/codes/interface.ts';
import { $, $new, type Elements, type ElementSet } from '../dom/ElementSet.ts';
import { pavrin } from '../pavrin.ts';
import { user } from '../start/user.ts';
import { androidForceDomTreeRepaint } from '../util/androidRepaint.ts';
import { attempt } from '../util/attempt.ts';
import { whenAnimationEnds } from '../util/motionEnd.ts';
import type { Bars } from './Bars.ts';
import { blurFields, focusBack, focusInto } from './focus.ts';
import { flying, listenOutside, swallow } from './outsideInput.ts';
import { OverlayHdl } from './OverlayHdl.ts';
import { type OverlayParameters, resolveParameters } from './OverlayParameters.ts';

/** What an overlay needs of the stack that it lies on. */
export interface OverlayStack {
  /** The content root, with everything that can be pressed. */
  readonly $content: ElementSet;
  /** Holds the overlays, the top one last. */
  readonly $layer: ElementSet;
  readonly bars: Bars;
  getTop(): Overlay | undefined;
  getLength(): number;
  isDimmingAll(): boolean;
  /** An overlay has arrived: if it is on top, the one that was hears so. */
  announceTop(overlay: Overlay): void;
  isOpen(overlayHdl: OverlayHdl): boolean;
  closeTop(): boolean;
  closeOverlay(overlayHdl: OverlayHdl): void;
  closeAllAbove(overlayHdl: OverlayHdl, includingHdl: boolean): void;
}

/** Among overlays the higher level lies above; on the same level it is the later one. */
const LEVELS: Record<DimmingMode, number> = {
  [DimmingMode.NONE]: 1,
  [DimmingMode.ALL]: 2,
  [DimmingMode.ALL_AND_TOPBAR]: 2,
  [DimmingMode.NO_DIM]: 2,
  [DimmingMode.DIM_ALL_COVER_OTHER_OVERLAYS]: 3,
  [DimmingMode.KEYBOARD]: 5,
};
const UNDIMMED: DimmingMode[] = [DimmingMode.NONE, DimmingMode.NO_DIM, DimmingMode.KEYBOARD];

/** What must not reach an overlay that is closing. */
const PRESSES = ['click', 'mousedown', 'pointerdown', 'touchstart', 'touchend', 'keydown'];

/** Browsers scroll everything back to its start in an element that is put elsewhere. */
function keepScrolled($container: ElementSet, move: () => void): void {
  const all = [...$container, ...$container.find('*')];
  const places = all.map((one) => [one, one.scrollLeft, one.scrollTop] as const);
  move();
  for (const [one, left, top] of places) if (left || top) one.scrollTo({ left, top, behavior: 'instant' });
}

/** One open overlay: its dimmer, how it comes and goes, and what its owner hears of that. */
export class Overlay {
  readonly hdl: OverlayHdl;
  readonly $container: ElementSet;
  readonly dimmingMode: DimmingMode;
  readonly parameters: ReturnType<typeof resolveParameters>;
  readonly $dimmer = $new('div', 'dimmer-all');
  readonly openedAt = performance.now();
  readonly #stack: OverlayStack;
  /** Ends listening for presses beside the overlay. */
  #listening = new AbortController();
  #stopWaiting: (() => void) | undefined;
  #focusedBefore: Element | null = null;
  #isTop = false;
  #isClosing = false;

  constructor(stack: OverlayStack, container: Elements, dimmingMode: DimmingMode, parameters: OverlayParameters) {
    this.#stack = stack;
    this.$container = $(container);
    this.dimmingMode = dimmingMode;
    this.parameters = resolveParameters(parameters, this.$container);
    this.hdl = new OverlayHdl(stack, this);
    for (const part of [this.$container, this.$dimmer]) part.css('z-index', LEVELS[dimmingMode]);
    this.$dimmer.toggleClass('above-all', dimmingMode === DimmingMode.DIM_ALL_COVER_OTHER_OVERLAYS);
  }

  /** Everything beneath is dimmed, or covered by a screen of its own. */
  isDimmingModeAll(): boolean {
    return !UNDIMMED.includes(this.dimmingMode);
  }

  hasDimmer(): boolean {
    return this.isDimmingModeAll() && this.parameters.overlayType !== OverlayType.FULLSCREEN;
  }

  isTopOverlay(): boolean {
    return this.#isTop;
  }

  /** Whether something happened in the part that takes input. */
  isEventOriginator({ target }: Event): boolean {
    return target instanceof Node && [...$(this.parameters.$reactiveContainer)].some((part) => part.contains(target));
  }

  onOverlayTop(): void {
    this.#isTop = true;
    this.parameters.onOverlayTop();
  }

  onOverlayNotTop(): void {
    this.#isTop = false;
    this.parameters.onOverlayNotTop();
  }

  open(): void {
    const { bars, $layer } = this.#stack;
    const { openMode, disableMenuFadeOut, closesOnBack } = this.parameters;
    listenOutside(this, this.#stack, this.#listening.signal);
    if (closesOnBack) this.#endWithPage();
    $layer.toggleClass('notLoggedIn', user.current === undefined);
    if (this.hasDimmer()) {
      $layer.append(this.$dimmer);
      bars.addDimming(disableMenuFadeOut);
    }
    bars.placeTopbar(this);
    bars.rollFloatingTopbar(this);

    this.#focusedBefore = document.activeElement;
    blurFields();
    const bubble = { [OpenMode.BUBBLE]: 'bubbleIn', [OpenMode.SIMPLE_BUBBLE]: 'simpleBubbleIn' }[openMode as number];
    this.$container.toggleClass('hidden', bubble !== undefined).appendTo($layer);
    this.#describe();
    this.$container.get()?.getBoundingClientRect(); // the opening starts from here
    this.parameters.onPostDomPreTransition();
    if (bubble) {
      this.$container.addClass(bubble).removeClass('hidden');
      this.#stopWaiting = whenAnimationEnds(this.$container, () => {
        this.$container.removeClass(bubble);
        this.completeOpening();
      });
    }
    this.#takeFocus();
    if (openMode === OpenMode.NONE) this.completeOpening();
  }

  /** The page may go although another overlay lies above this one. */
  #endWithPage(): void {
    const page = pavrin.getPage();
    const end = () => this.#stack.closeOverlay(this.hdl);
    page.addOnCloseFunction(end);
    this.#listening.signal.addEventListener('abort', () => page.removeOnCloseFunction(end));
  }

  /** The opening has ended. */
  completeOpening(): void {
    if (this.#isClosing) return;
    this.parameters.onOpenTransitionCompleted();
    this.#stack.announceTop(this);
  }

  /** Starts to close. The stack has let go of it before. */
  close(): void {
    const { closeMode, onClose } = this.parameters;
    const container = this.$container.get();
    this.#isClosing = true;
    this.#stopWaiting?.();
    this.#listening.abort();
    this.#listening = new AbortController();
    // The second half of a double click must not press what it finds here, nor what lies beneath.
    for (const name of PRESSES) {
      container?.addEventListener(name, swallow, { capture: true, passive: false, signal: this.#listening.signal });
    }
    if (container) {
      flying.add(container);
      blurFields(container);
      focusBack(container, this.#focusedBefore, this.#stack.getTop()?.$container.get());
    }
    if (closeMode === CloseMode.CUSTOM) {
      this.#uncover();
      attempt(() => onClose(() => this.#remove()));
      return;
    }
    const finish = () => {
      attempt(() => this.#uncover());
      attempt(onClose as () => void);
      this.#remove();
    };
    if (closeMode === CloseMode.FADE) this.#zoomOut(finish);
    else finish();
  }

  /** Lays the overlay above all others of its level. */
  bringToFront(): void {
    blurFields();
    if (this.hasDimmer()) this.#stack.$layer.append(this.$dimmer);
    keepScrolled(this.$container, () => this.#stack.$layer.append(this.$container));
    this.#takeFocus();
    this.onOverlayTop();
    this.#stack.bars.rollFloatingTopbar(this);
  }

  #takeFocus(): void {
    const container = this.$container.get();
    const isAside = this.dimmingMode === DimmingMode.KEYBOARD || this.dimmingMode === DimmingMode.NONE;
    if (container && !isAside) focusInto(container);
  }

  /** Says to screen readers what this is, unless its owner has. */
  #describe(): void {
    if (this.$container.attr('role')) return;
    this.$container.attr('role', 'dialog').attr('aria-modal', this.isDimmingModeAll() ? 'true' : null);
    const header = this.$container.find('h1, h2, h3, .caption').get();
    if (header) this.$container.attr('aria-label', header.textContent);
  }

  /** It closes from the state that it has reached, also in the middle of its opening. */
  #zoomOut(onEnd: () => void): void {
    const { transform = 'none' } = this.$container.get() ? getComputedStyle(this.$container.get() as Element) : {};
    this.$container.css('transform', transform).removeClass('bubbleIn simpleBubbleIn hidden').addClass('zoomOut');
    this.$dimmer.addClass('leaving');
    whenAnimationEnds(this.$container, onEnd);
  }

  /** The overlay beneath is on top again. */
  #uncover(): void {
    if (this.#isTop) this.onOverlayNotTop();
    this.#stack.getTop()?.onOverlayTop();
  }

  #remove(): void {
    if (this.#listening.signal.aborted) return; // its owner has called twice
    this.#listening.abort();
    flying.delete(this.$container.get() as HTMLElement);
    this.$container.remove().removeClass('zoomOut').css('transform', '');
    const { bars } = this.#stack;
    if (this.hasDimmer()) {
      this.$dimmer.remove();
      bars.removeDimming(this.#stack.isDimmingAll());
    }
    bars.rollFloatingTopbar(this.#stack.getTop());
    bars.uncoverTopbar(this, this.#stack.isDimmingAll());
    androidForceDomTreeRepaint(false, true);
  }
}

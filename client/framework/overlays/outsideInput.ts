import { DimmingMode } from '../../../contract/codes/interface.ts';
import type { ElementSet } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { isStray } from '../environment/DoublePress.ts';
import { EventUtil } from '../util/EventUtil.ts';

/** An open overlay, as far as presses beside it go. */
interface Pressable {
  readonly $container: ElementSet;
  readonly $dimmer: ElementSet;
  readonly dimmingMode: DimmingMode;
  readonly parameters: { readonly dimmerClickDisabled: boolean; readonly movesOthers: boolean };
  readonly openedAt: number;
  hasDimmer(): boolean;
  isEventOriginator(event: Event): boolean;
}

interface Stack {
  /** The content root, with everything that can be pressed. */
  readonly $content: ElementSet;
  getTop(): Pressable | undefined;
  closeTop(): boolean;
}

const TOUCH_EVENTS = ['click', 'touchmove', 'touchend'];
const MOUSE_EVENTS = ['mousedown', 'scroll'];

/** Whoever presses twice to open a dialog or a bubble has the second press beside it. */
const DOUBLE_PRESS = 400;

const isJustOpen = ({ openedAt }: Pressable): boolean => performance.now() - openedAt <= DOUBLE_PRESS;

/** Overlays of the phone app that ignore input until the finger that is down has gone. */
const ignoring = new WeakSet<Pressable>();

/** What lies over everything without being an open overlay, such as a bird or a dialog on its way out: a press on it closes none. */
export const flying = new Set<HTMLElement>();

const isFlying = ({ target }: Event): boolean =>
  target instanceof Node && [...flying].some((element) => element.contains(target));

/** Nobody else hears of it; neither does anything scroll, nor does a click follow. */
export function swallow(event: Event): void {
  event.stopPropagation();
  event.preventDefault();
}

/** A press on the dimmed ground closes the overlay and goes no further. */
function onDimmedGround(event: Event, overlay: Pressable, stack: Stack): void {
  const { target } = event;
  const isFree = target instanceof Element && target.classList.contains('skyButton');
  if (overlay.parameters.dimmerClickDisabled || overlay.isEventOriginator(event) || isFlying(event) || isFree) return;
  if (stack.getTop() !== overlay) return;
  if (event.type === 'scroll' && target === overlay.$container.get()) return; // a high content moves as a whole
  swallow(event);
  if (ignoring.has(overlay)) {
    if (event.type === 'touchend') ignoring.delete(overlay);
  } else if (!isJustOpen(overlay) && !isStray() && !EventUtil.clickSpam()) {
    stack.closeTop();
  }
}

/** A press beside a bubble closes it, and also does what it does, unless another overlay lies between. */
function onPage(event: Event, overlay: Pressable, stack: Stack): void {
  if (event.type === 'scroll' || isFlying(event) || isJustOpen(overlay) || isStray()) return;
  if (stack.getTop() !== overlay || overlay.isEventOriginator(event)) return;
  stack.closeTop();
  const next = stack.getTop();
  if (!next || next.isEventOriginator(event) || overlay.dimmingMode === DimmingMode.KEYBOARD) return;
  swallow(event);
  if (BrowserSupport.get().isMobileDevice() && event.type !== 'click') ignoring.add(next);
}

/** Closes an overlay when something beside it is pressed. */
export function listenOutside(overlay: Pressable, stack: Stack, signal: AbortSignal): void {
  const [places, handle] = overlay.hasDimmer()
    ? ([[...overlay.$dimmer, ...overlay.$container], onDimmedGround] as const)
    : ([[...stack.$content], onPage] as const);
  const quick = BrowserSupport.get().hasTouch() ? TOUCH_EVENTS : MOUSE_EVENTS;
  const names = overlay.parameters.movesOthers ? ['click'] : quick;
  for (const place of places) {
    for (const name of names) {
      place.addEventListener(name, (event) => handle(event, overlay, stack), { capture: true, passive: false, signal });
    }
  }
}

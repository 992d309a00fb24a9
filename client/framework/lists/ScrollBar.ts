import { $new } from '../dom/ElementSet.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { startTimeout, stopTimer, type Timer } from '../pages/timers.ts';
import { type Axis, VERTICAL } from './axis.ts';

/** A mouse or the like is there, also beside a touch screen. */
const finePointer = matchMedia('(any-pointer: fine)');
/** The thumb never gets smaller than a pointer can catch. */
const SMALLEST = 40;
const FADES_AFTER = 900;

/**
 * A thread along the edge of something that scrolls, with a thumb to drag. It takes no room, lies in the scrolled element
 * itself and so goes wherever that goes. Scrolling stays the browser's: this only shows and moves it.
 */
export class ScrollBar {
  readonly #scrolled: HTMLElement;
  readonly #axis: Axis;
  readonly #$bar = $new('div', 'scroll-bar').attr('aria-hidden', 'true');
  readonly #$track = $new('div', 'scroll-bar-track');
  readonly #$thumb = $new('div', 'scroll-bar-thumb');
  readonly #listening = new AbortController();
  #fading: Timer | undefined;

  /** Only where there is a mouse, which computers with a touch screen have as well: fingers need no bar. */
  static forMouse(scrolled: HTMLElement, axis = VERTICAL): ScrollBar | undefined {
    const hasMouse = !BrowserSupport.get().isDeviceApp() && finePointer.matches;
    return hasMouse ? new ScrollBar(scrolled, axis) : undefined;
  }

  constructor(scrolled: HTMLElement, axis = VERTICAL) {
    this.#scrolled = scrolled;
    this.#axis = axis;
    this.#$bar.toggleClass('scroll-bar-across', axis !== VERTICAL);
    this.#$bar.append(this.#$track.append(this.#$thumb));
    scrolled.classList.add('with-scroll-bar');
    scrolled.prepend(...this.#$bar);
    const options = { signal: this.#listening.signal, passive: true };
    scrolled.addEventListener('scroll', ({ target }) => target === scrolled && this.#show(), options);
    // What appears under a resting pointer has been entered, too, but nobody has come to scroll it. Whoever has come
    // may be there before the rows are.
    let isExpected = false;
    scrolled.addEventListener('pointerenter', () => (isExpected = true), options);
    const onMove = () => {
      if (!isExpected) return;
      this.#show();
      isExpected = !this.#$bar.hasClass('needed');
    };
    scrolled.addEventListener('pointermove', onMove, options);
    this.#$track.get()?.addEventListener('pointerdown', (event) => this.#drag(event), { signal: options.signal });
  }

  /** Takes in how much there is to scroll now. */
  refresh(): void {
    const { size, start } = this.#axis;
    const { view, all, thumb, position } = this.#measure();
    this.#$bar.toggleClass('needed', all > view + 1);
    this.#$track.css(size, view);
    this.#$thumb.css({ [size]: thumb, [start]: all > view ? ((view - thumb) * position) / (all - view) : 0 });
  }

  destroy(): void {
    this.#listening.abort();
    stopTimer(this.#fading);
    this.#$bar.remove();
    this.#scrolled.classList.remove('with-scroll-bar');
  }

  #measure() {
    const { clientSize, scrollSize, scrollPosition } = this.#axis;
    const view = this.#scrolled[clientSize];
    const all = this.#scrolled[scrollSize];
    const thumb = Math.max(SMALLEST, (view * view) / Math.max(all, 1));
    return { view, all, thumb, position: this.#scrolled[scrollPosition] };
  }

  #show(): void {
    this.refresh();
    this.#$bar.addClass('visible');
    stopTimer(this.#fading);
    this.#fading = startTimeout(() => this.#$bar.removeClass('visible'), FADES_AFTER, true);
  }

  #drag(event: PointerEvent): void {
    const { pointer, scrollPosition, start } = this.#axis;
    const track = this.#$track.get();
    if (!track || event.button !== 0 || event.pointerType === 'touch') return;
    event.preventDefault(); // no text is selected
    event.stopPropagation(); // nor is the list itself dragged
    const { view, all, thumb } = this.#measure();
    const inThumb = event[pointer] - (this.#$thumb.get()?.getBoundingClientRect()[start] ?? 0);
    const caught = inThumb >= 0 && inThumb <= thumb ? inThumb : thumb / 2; // pressed beside it, the thumb comes
    const move = (at: PointerEvent) => {
      const place = at[pointer] - track.getBoundingClientRect()[start] - caught;
      this.#scrolled[scrollPosition] = (place * (all - view)) / (view - thumb);
    };
    const held = new AbortController();
    const options = { signal: AbortSignal.any([held.signal, this.#listening.signal]) };
    track.setPointerCapture(event.pointerId);
    track.addEventListener('pointermove', move, options);
    track.addEventListener('lostpointercapture', () => held.abort(), options);
    move(event);
  }
}

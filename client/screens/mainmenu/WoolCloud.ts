import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';

/** While the cloud moves nobody can turn it back, for at most so many ms. */
const MOVES_IN_CHROME = 500;
const MOVES_ELSEWHERE = 1000;

/** The cloud that carries the buttons: closed it shows its end, open all of it. */
export class WoolCloud {
  readonly #$menu: ElementSet;
  readonly #$cloud: ElementSet;
  readonly #onPressBeside: () => void;
  readonly #movingTime = BrowserSupport.get().isChrome() ? MOVES_IN_CHROME : MOVES_ELSEWHERE;
  #isOpen = false;
  #movedAt = -Infinity;
  /** A finger moves in the menu, and means nothing beside it. */
  #isSwiping = false;

  constructor($menu: ElementSet, $cloud: ElementSet, onPressBeside: () => void) {
    this.#$menu = $menu;
    this.#$cloud = $cloud;
    this.#onPressBeside = onPressBeside;
    const cloud = $cloud.get();
    $cloud.on(BrowserSupport.get().getTransitionEndEvent(), (event) => {
      if (event.target === cloud) this.#movedAt = -Infinity;
    });
  }

  isOpen(): boolean {
    return this.#isOpen;
  }

  isMoving(): boolean {
    return performance.now() - this.#movedAt < this.#movingTime;
  }

  /** False while it still moves. */
  open(): boolean {
    if (this.isMoving()) return false;
    this.#$menu.on('touchmove.cloud', () => (this.#isSwiping = true));
    this.#$menu.on('touchend.cloud', () => (this.#isSwiping = false));
    $('#pavrin_content').on('click.cloud touchmove.cloud', this.#onPressBeside);
    this.#turn(true);
    return true;
  }

  /** False while it still moves, or a finger does in it. */
  close(): boolean {
    if (this.isMoving() || this.#isSwiping) return false;
    this.#$menu.off('.cloud');
    $('#pavrin_content').off('.cloud');
    this.#turn(false);
    return true;
  }

  #turn(isOpen: boolean): void {
    this.#isOpen = isOpen;
    this.#movedAt = performance.now();
    this.#$cloud.toggleClass('open', isOpen);
    // Android web views can't turn so many pictures at once; there the buttons only slide.
    const name = BrowserSupport.get().isAndroid() ? 'androidOpen' : 'open';
    this.#$cloud.find('.mainmenu-item-wrapper').toggleClass(name, isOpen);
  }
}

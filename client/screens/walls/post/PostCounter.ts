import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { whenAnimationEnds } from '../../../framework/util/motionEnd.ts';

const MOST_SHOWN = 9999;
/** From here on the numbers of a post need smaller type to stay on one line. */
const LARGE = 1000;

/** The number beside one of a post's buttons. It is there while it counts something. */
export class PostCounter {
  readonly #$number: ElementSet;
  /** What is counted, one of it and any other number. */
  readonly #units: readonly [one: TextId, many: TextId];
  #count = 0;

  constructor($number: ElementSet, units: readonly [one: TextId, many: TextId]) {
    this.#$number = $number;
    this.#units = units;
  }

  /** Undefined where the post has no such number. */
  get(): number | undefined {
    return this.#$number.length > 0 ? this.#count : undefined;
  }

  set(count: number): void {
    this.#count = count;
    const shown = Math.min(count, MOST_SHOWN);
    this.#$number
      .text(shown)
      .attr('aria-label', `${shown} ${Lumt.get(this.#units[count === 1 ? 0 : 1])}`)
      .attr('hidden', count > 0 ? null : '');
    if (count >= LARGE && !LayoutTarget.w320.isActive()) this.#$number.closest('.counts').addClass('hasLargeNumbers');
  }

  /** Draws the eye to a number that has changed. */
  flash(): void {
    if (this.#$number.length === 0) return;
    this.#$number.addClass('isFlashing');
    whenAnimationEnds(this.#$number, () => this.#$number.removeClass('isFlashing'));
  }

  onPress(action: (count: number) => void): void {
    this.#$number.on('click', () => {
      if (this.#count > 0) action(this.#count);
    });
  }
}

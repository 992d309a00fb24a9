import { AnimationFade } from '../../../contract/codes/interface.ts';
import { AudioClip } from '../../framework/audio/AudioClip.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { AnimationUtils } from '../../framework/util/AnimationUtils.ts';
import { placeInContent } from '../../framework/util/places.ts';

/** Each step of the count takes a tenth of what is left; ms between two steps. */
const SHARE = 0.1;
const STEP_TIME = 40;
const FLIGHT_SECONDS = 1.5;
/** Diamonds that fly longer count all the same, in ms. */
const LONGEST_FLIGHT = 3000;
const FADE_TIME = 500;

/**
 * Lies exactly over the diamond counter and counts up to what that shows. It is for show: the diamonds are on the account
 * from the beginning.
 */
export class DiamondCount {
  readonly $element = $new('div', 'welcome-count patch');
  readonly #$number;
  #shown: number;
  #goal: number;
  #isCounting = false;

  constructor(start: number) {
    this.#shown = this.#goal = start;
    this.#$number = $new('b', 'number', String(start));
    this.$element.append([...$new('i', 'icon icon-diamond'), ...this.#$number]);
  }

  getShown(): number {
    return this.#shown;
  }

  /** Where the counter is in sight: phones roll it up. */
  placeOverCounter(): void {
    const { left, top, width, height } = placeInContent('#frame .currencyBar > .topbar-patch');
    if (width > 0 && top >= 0) this.$element.css({ left, top, width, height, margin: 0 });
  }

  /** Diamonds fly from a point of the content area into the number. */
  fly(amount: number, left: number, top: number): void {
    this.#goal += amount;
    const $gain = $new('div', 'welcome-gain', `+${amount}`).css({ left, top }).appendTo('#flyingStuff');
    let hasLanded = false;
    const land = () => {
      if (hasLanded) return;
      hasLanded = true;
      $gain.remove();
      AudioClip.AUDIOCLIP_DIAMONDS_GET.play();
      if (!this.#isCounting) this.#count();
    };
    const start = () => AnimationUtils.animatePathToElement($gain, this.#$number, true, FLIGHT_SECONDS, land);
    startTimeout(start, 0, true);
    startTimeout(land, LONGEST_FLIGHT, pavrin.getGlobalPage());
  }

  fadeOut(): void {
    AnimationUtils.animateFade(this.$element, AnimationFade.FADE_OUT, undefined, undefined, FADE_TIME);
  }

  #count(): void {
    this.#isCounting = this.#shown < this.#goal;
    this.$element.toggleClass('isCounting', this.#isCounting);
    if (!this.#isCounting) {
      AudioClip.AUDIOCLIP_DIAMONDS_GET.stop();
      return;
    }
    this.#shown += Math.max(1, Math.floor((this.#goal - this.#shown) * SHARE));
    part(this.$element, '.number').text(this.#shown);
    startTimeout(() => this.#count(), STEP_TIME, true);
  }
}

import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';

/** The player's corner leads out of the client, where there is no way back by hand: nothing that is tapped there gets any further. */
export class TapBlocker {
  readonly #$strip = $new('div', 'clip-blocker').on('click', (event) => event.stopPropagation());

  cover($clip: ElementSet): void {
    const isPhoneApp = LayoutTarget.w320.isActive() && BrowserSupport.get().isIos();
    if (LayoutTarget.w768.isActive() || isPhoneApp) $clip.append(this.#$strip);
  }

  /** While the clip plays, the player's own bar lies at its foot. */
  clearBar(): void {
    if (LayoutTarget.w768.isActive()) this.#$strip.addClass('clip-blocker-raised');
  }

  remove(): void {
    this.#$strip.remove();
  }
}

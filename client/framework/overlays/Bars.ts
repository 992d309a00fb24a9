import { DimmingMode } from '../../../contract/codes/interface.ts';
import { pageBar, pageMenu } from '../bars.ts';
import type { ElementSet } from '../dom/ElementSet.ts';

/** An overlay, as far as the bars go with it. */
interface Covering {
  readonly dimmingMode: DimmingMode;
  readonly $container: ElementSet;
  readonly parameters: { readonly keepTopbarAlwaysOpen: boolean };
}

/** Keeps the top bar and the main menu in step with the overlays that are open. */
export class Bars {
  readonly #$layer: ElementSet;
  #openDimmings = 0;

  /** `$layer` holds the overlays. */
  constructor($layer: ElementSet) {
    this.#$layer = $layer;
  }

  /** A dimmer lies over the page. */
  addDimming(noTransition: boolean): void {
    if (pageMenu.current?.isFadedOut() === false) pageMenu.current.fadeOut(noTransition);
    this.#openDimmings += 1;
  }

  /** A dimmer has gone; some overlay may still dim everything. */
  removeDimming(isDimmedStill: boolean): void {
    this.#openDimmings -= 1;
    if (this.#openDimmings === 0) pageMenu.current?.fadeIn();
    if (this.#openDimmings === 0 || !isDimmedStill) pageBar.current?.hideFriendbarButtons();
  }

  /** An overlay opens: the top bar goes under its dimmer, or stays in use above it. */
  placeTopbar({ dimmingMode, $container }: Covering): void {
    if (!pageBar.current) return;
    if (dimmingMode === DimmingMode.ALL_AND_TOPBAR) {
      pageBar.current.hideUnderDim();
      $container.addClass('coversTopbar');
      this.#$layer.addClass('coversTopbar');
    } else if (dimmingMode === DimmingMode.ALL || dimmingMode === DimmingMode.DIM_ALL_COVER_OTHER_OVERLAYS) {
      if (this.#$layer.find('.coversTopbar').length === 0) pageBar.current.showOverDim();
      pageBar.current.showFriendbarButtons();
    }
  }

  rollFloatingTopbar(top: Covering | undefined): void {
    pageBar.current?.rollFloatingTopbar(top?.parameters.keepTopbarAlwaysOpen);
  }

  /** An overlay has gone, and with it perhaps the last one over the top bar. What is dimmed still leaves that in use. */
  uncoverTopbar({ $container }: Covering, isDimmedStill: boolean): void {
    if (!$container.hasClass('coversTopbar') || this.#$layer.find('.coversTopbar').length > 0) return;
    this.#$layer.removeClass('coversTopbar');
    if (isDimmedStill) pageBar.current?.showOverDim();
  }
}

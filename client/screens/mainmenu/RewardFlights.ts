/*
 * Flies icons from a given element, or else from the middle of the main area, to a menu button. A
 * count of flights lets several overlap: the menu fades in for them and may fade out again after
 * the last landing.
 */
import { Dimensions } from '../../framework/Dimensions.ts';
import { $, $new, type Elements } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { AnimationUtils } from '../../framework/util/AnimationUtils.ts';
import { placeInContent } from '../../framework/util/places.ts';

const FLIGHT_SECONDS = 2;

interface Menu {
  isFadedOut(): boolean;
  fadeIn(): void;
  fadeOut(): void;
}

/** New things fly to where they can be found: to the shop what can be worn, to the room what stands or lives there. */
export class RewardFlights {
  readonly #menu: Menu;
  #underWay = 0;

  constructor(menu: Menu) {
    this.#menu = menu;
  }

  areUnderWay(): boolean {
    return this.#underWay > 0;
  }

  fly(goal: 'shop' | 'room', from?: Elements): void {
    // Counted before anything else, so that the menu refuses an ordinary fade-out from now on.
    this.#underWay++;
    if (this.#menu.isFadedOut()) this.#menu.fadeIn();
    const name =
      goal === 'shop' ? 'dressUp-purchaseBox-flying-coathanger icon-wardrobe' : 'mainMenu-flying-pet icon-room';
    const $icon = $new('i', `mainmenu-flight icon ${name}`).appendTo('#flyingStuff');
    // Measured after appending, as the size is needed to centre the icon on its start.
    const { width, height } = placeInContent($icon);
    const start = from && placeInContent(from);
    $icon.css({
      left: start ? start.left + (start.width - width) / 2 : Dimensions.get().getMainAreaWidth() / 2,
      top: start ? start.top + (start.height - height) / 2 : Dimensions.get().getMainAreaHeight() / 2,
    });
    AnimationUtils.animatePathToElement(
      $icon,
      `#mainmenu .mainmenu-${goal}`,
      true,
      FLIGHT_SECONDS,
      () => this.#land($icon),
      true,
    );
  }

  #land($icon: Elements): void {
    $($icon).remove();
    // Has to come before `fadeOut`, which does nothing while the count is above zero.
    this.#underWay--;
    if (!this.areUnderWay() && OverlayController.get().doesOverlaysHideMainMenu()) this.#menu.fadeOut();
  }
}

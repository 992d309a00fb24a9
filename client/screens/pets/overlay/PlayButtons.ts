/*
 * Runs the two play buttons on an owner's card: a plain one that opens the games at once, and a
 * power one that first asks whether the pet is rested. If it isn't, the same button buys the rest
 * of the waiting time and opens the games afterwards. The pet holds all the state, and update
 * draws it anew when the card is built or repainted, when the time bar moves and before each power
 * play.
 */
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { build } from '../../../framework/start/build.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import type { PetItemData } from '../PetItemData.ts';
import { PetGameOverlayController } from '../petgames/PetGameOverlayController.ts';

/** There the law closes them. */
const REALM_WITHOUT_GAMES = 'kr';

/** How deep the cover of a rested pet has sunk, in px. */
const depth = (): number => (LayoutTarget.w320.isActive() ? 20 : LayoutTarget.browser.isActive() ? 60 : 45);

/**
 * Has to be asked before a PlayButtons is made, as the class itself doesn't check it.
 */
export const areGamesClosed = (): boolean =>
  build.isDebugTarget || RealmUtil.get().getRealmNameLowerCase() === REALM_WITHOUT_GAMES;

/** Starts a game: at any time, or once in sixteen hours for three times the points. Diamonds wake a pet that rests. */
export class PlayButtons {
  readonly #pet: PetItemData;
  readonly #$power: ElementSet;

  constructor(pet: PetItemData, $element: ElementSet) {
    this.#pet = pet;
    this.#$power = part($element, '.pet-overlay-power-play-button');
    part(this.#$power, '.pet-overlay-play-button-text').text(Lumt.get(2197));
    // Both buttons go through this one guard, so quick repeated presses can't open two games.
    const bind = ($button: ElementSet, play: () => void) =>
      $button.on('click', () => {
        if (!EventUtil.clickSpam()) play();
      });
    bind(part($element, '.pet-overlay-play-button'), () => this.#choose(false));
    bind(this.#$power, () => this.#powerPlay());
    this.update();
  }

  /** The cover sinks while the pet sleeps, and the price with it. */
  update(): void {
    // This is the share of the waiting time still to be bought off, from 100 down to 0. With 25
    // left in the browser layout the cover has sunk by 75% of 60, which is 45px; with 33 left on a
    // tablet it is 30.15, rounded up to 31px.
    const left = this.#pet.getPercentageOfBuyoutLeft();
    const price = this.#pet.getBuyoutGamePrice();
    const isResting = left > 0;
    this.#$power.toggleClass('button-creature', !isResting).toggleClass('button-quiet', isResting);
    part(this.#$power, '.icon-bolt').toggleClass('notDisplayed', isResting);
    part(this.#$power, '.pet-overlay-play-button-text').toggleClass('buyOut', isResting);
    part(this.#$power, '.pet-item-cool-down')
      .toggleClass('notDisplayed', !isResting)
      .text(price)
      .css('--sunk', `${Math.ceil(((100 - left) / 100) * depth())}px`);
    const cost = Lumt.get(1911).replace('$DIAMONDS$', String(price));
    this.#$power.attr('disabled', this.#pet.isBeingWoken() ? '' : null);
    this.#$power.attr('aria-label', isResting ? `${Lumt.get(2197)}. ${cost}` : null);
  }

  #choose(isPowerPlay: boolean): void {
    new PetGameOverlayController(this.#pet, isPowerPlay);
  }

  /**
   * The button is redrawn first, so that it shows the state and price of this very moment. Whether
   * to play or to pay is then asked of the pet and not read from the button's look.
   */
  #powerPlay(): void {
    this.update();
    if (this.#pet.isEligibleToPlay()) this.#choose(true);
    else this.#pet.buyOutPetGameTimer(this.#pet.getBuyoutGamePrice(), () => this.#choose(true));
  }
}

/*
 * Lays a speaking pet over the game board, with a text, an optional bonus and one button that
 * leads on. The same element serves for the intro and for later breaks: each showing fills it, and
 * hide empties it for the next. The caller puts the container into the page.
 */
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import type { PetVisual } from '../PetVisual.ts';

const getIntermissionTemplate$ = template('.pet-game-intermission');

const PICTURE = [200, 170] as const;
const SPEAKS_AFTER = 300;

/** The pet explains a game, or says how it goes on; the board waits under it. It covers the board from the beginning. */
export class PetGameIntermissionController {
  readonly #$container = getIntermissionTemplate$();
  /**
   * The container must be declared above these two, since fields are set in order and both are
   * looked up inside it.
   */
  readonly #$bubble = part(this.#$container, '.pet-game-intermission-bubble');
  readonly #$bonus = part(this.#$container, '.pet-game-intermission-bonus');

  constructor(pet: PetVisual | null) {
    pet?.setAsBackground(part(this.#$container, '.pet-game-intermission-pet'), ...PICTURE);
  }

  getContainer$(): ElementSet {
    return this.#$container;
  }

  showGameIntro(text: string, buttonText: string, onClick: () => void): void {
    part(this.#$container, '.pet-game-intermission-text').text(text);
    const $button = part(this.#$container, '.pet-game-intermission-button').text(buttonText);
    EventUtil.oneThis($button, 'click', () => {
      // Hiding comes first, so that a callback which shows the next text at once does not have it
      // wiped out again.
      this.hide();
      onClick();
    });
    this.#$container.removeClass('notDisplayed');
    const speak = () => {
      this.#$bubble.removeClass('notDisplayed');
      // The button lies in the bubble's turn to appear: focus is asked for after the bubble is
      // shown, as an undisplayed element cannot take it.
      $button.get()?.focus();
    };
    startTimeout(speak, SPEAKS_AFTER, true); // without the button no game begins, whatever becomes of the page below
  }

  showGivenMoreTime(text: string, bonusTime: string, buttonText: string, onClick: () => void): void {
    // A plain intro does not touch the bonus; it relies on hide having emptied it.
    this.#$bonus.text(bonusTime).removeClass('notDisplayed');
    this.showGameIntro(text, buttonText, onClick);
  }

  hide(): void {
    part(this.#$container, '.pet-game-intermission-text').text('');
    this.#$bonus.text('').addClass('notDisplayed');
    this.#$bubble.addClass('notDisplayed');
    this.#$container.addClass('notDisplayed');
  }
}

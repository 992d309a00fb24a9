/*
 * Shows the results when a game with a pet has ended. The score board and the result board share
 * one overlay, and a view registered with the pet keeps picture and level bar up to date. A record
 * leads through a celebration to the final board, any other score goes there directly. Points are
 * claimed by a timer on the final board and again on closing, and the overlay gives up its place
 * as the single instance when it closes or the game is repeated.
 */
import { PetViewUpdateType } from '../../../../contract/codes/pets.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { pageBar } from '../../../framework/bars.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import type { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { EventUtil } from '../../../framework/util/EventUtil.ts';
import { getBackgroundImageSrc, openGame } from '../../games/openGame.ts';
import { ScoreBoard } from '../../games/ScoreBoard.ts';
import type { PetItemData } from '../PetItemData.ts';
import { PetGameFinishedView } from './PetGameFinishedView.ts';

const getOverlayTemplate$ = template('.pet-game-overlay');
const getResultBoardTemplate$ = template('.pet-game-resultboard');

const CLAIM_AFTER = 1000;
const FANFARE_AFTER = 200;
const HEADER_PULSES = 2000;

/** A new record is celebrated first. Then the pet gets the points, and the same game can be played again. */
export class PetGameFinished {
  static readonly getBackgroundImageSrc = getBackgroundImageSrc;
  static #instance: PetGameFinished | undefined;

  readonly #$overlay = getOverlayTemplate$();
  readonly #$board = getResultBoardTemplate$();
  readonly #isPowerPlay: boolean;
  readonly #view: PetGameFinishedView;
  readonly #overlay: CenteredOverlay;

  static show(score: number, previousHighScore: number, gameId: number, pet: PetItemData, isPowerPlay: boolean): void {
    // While one result is held, a second one is logged and dropped, so the reference must be
    // released on each way out.
    if (PetGameFinished.#instance) console.log('PetGameFinished instance already exists?');
    else PetGameFinished.#instance = new PetGameFinished(score, previousHighScore, gameId, pet, isPowerPlay);
  }

  private constructor(score: number, best: number, gameId: number, pet: PetItemData, isPowerPlay: boolean) {
    this.#isPowerPlay = isPowerPlay;
    const scores = new ScoreBoard();
    scores.show(score, 0);
    part(this.#$overlay, '.pet-game-container').append([...scores.$element, ...this.#$board]);
    part(scores.$element, '.pet-game-clock').removeClass('red');
    // The better of the two scores goes along for a replay: after 40 with a former best of 25, the
    // next game has to beat 40.
    this.#view = new PetGameFinishedView(pet, this.#$overlay, gameId, Math.max(score, best));
    pet.addView(this.#view);
    this.#overlay = openGame(this.#$overlay, {
      needsSounds: false,
      onClose: () => {
        // The view leaves the pet before the claim, so the level update below goes to the views
        // that remain, such as a pet overlay underneath.
        this.#view.removeView();
        this.#view.claimGamePoints(isPowerPlay); // what was earned counts also for whoever closes this at once
        pet.updateViews(PetViewUpdateType.LEVEL_UPDATE);
        // After a replay the place may already belong to a newer result, which a late close of
        // this one must not clear.
        if (PetGameFinished.#instance === this) PetGameFinished.#instance = undefined;
      },
    });
    // A score that equals the best is no record: 40 against 40 goes straight to the final board.
    if (score > best) this.#showNewHighScore(score);
    else this.#showGameOver();
  }

  #part(name: string): ElementSet {
    return part(this.#$board, `.pet-game-resultboard-${name}`);
  }

  #showNewHighScore(score: number): void {
    startTimeout(() => this.#hideTopBar(), 50);
    this.#part('highscore').removeClass('notDisplayed').find('.number').text(score);
    const $ok = this.#part('ok').removeClass('notDisplayed');
    EventUtil.oneThis($ok, 'click', () => this.#showGameOver());
    const $header = this.#part('header').text(Lumt.get(1903)).addClass('pulse');
    startTimeout(() => $header.removeClass('pulse'), HEADER_PULSES);
    startTimeout(() => AudioClip.AUDIOCLIP_PET_GAME_HI_SCORE.play(), FANFARE_AFTER);
  }

  #showGameOver(): void {
    this.#$board.addClass('withPet');
    // Both ways lead here, so the parts of the celebration are hidden even if they were never
    // shown.
    for (const name of ['highscore', 'ok']) this.#part(name).addClass('notDisplayed');
    for (const name of ['petarea', 'again', 'close']) this.#part(name).removeClass('notDisplayed');
    this.#part('header').text(Lumt.get(1902));
    this.#part('close').on('click', () => this.#overlay.closeAllAboveIncludingThis());
    EventUtil.oneThis(this.#part('again'), 'click', () => this.#playAgain());
    // The timer is given the global page to run on. Closing the overlay earlier claims by itself,
    // and a claim that gains nothing starts no flight.
    startTimeout(() => this.#view.claimGamePoints(this.#isPowerPlay), CLAIM_AFTER, pavrin.getGlobalPage());
    this.#showTopBar();
  }

  #playAgain(): void {
    // The place is freed before the next game opens; otherwise the result of that game could find
    // it taken and not be shown.
    PetGameFinished.#instance = undefined;
    this.#view.playAgain();
    this.#overlay.closeOnlyThis();
  }

  /** Nothing distracts from a new record. */
  #hideTopBar(): void {
    this.#$overlay.removeClass('belowTopBar');
    if (LayoutTarget.w320.isActive()) pageBar.current?.closeFloatingTopbar();
  }

  /** What the pet's new levels bring its owner arrives there. */
  #showTopBar(): void {
    this.#$overlay.addClass('belowTopBar');
    pageBar.current?.showOverDim();
  }
}

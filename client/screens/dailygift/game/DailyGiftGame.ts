/*
 * Runs one round of the bird game and pays its score in diamonds. `open` lets one game exist at a
 * time and, unless told to skip it, asks the server whether one is left before the overlay opens
 * and the round begins. While it runs, the score is saved on the device as it changes; at the end
 * the result covers the game, and its buttons lead to the claim. The answer to the claim closes
 * the overlay, and closing makes room for the next game.
 */
import { SystemErrorType, TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { pageBar } from '../../../framework/bars.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import type { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { BirdhouseGame } from '../../birdhouse/BirdhouseGame.ts';
import { getBackgroundImageSrc, openGame } from '../../games/openGame.ts';
import { forgetScore, saveScore } from '../savedScore.ts';

const getResultTemplate$ = template('.dailyGiftGame-result');

/**
 * In ms: the clock starts at 1:12.
 */
const GAME_TIME = 72_000;
/**
 * The score is therefore already in diamonds, and `#claim` pays it without converting: three birds
 * are 6.
 */
const DIAMONDS_PER_BIRD = 2;
/** Twice as many seconds as there are clocks. */
const CLOCKS_FADE = 240;
/** In ms: until then nobody presses by mistake. */
const BUTTONS_AFTER = 2000;
/**
 * In seconds, unlike the times above.
 */
const FLIGHT_SECONDS = 2;

/** The game with the birds: what is caught in a bit more than a minute is paid in diamonds. */
export class DailyGiftGame {
  static readonly getBackgroundImageSrc = getBackgroundImageSrc;
  /**
   * Taken from `open` on, also while the server is still being asked, until a refusal or the
   * closing of the overlay.
   */
  static #instance: DailyGiftGame | undefined;

  readonly #game: BirdhouseGame;
  readonly #$result = getResultTemplate$();
  #overlay: CenteredOverlay | undefined;

  static open(skipCheck = false, onClose?: () => void): void {
    if (DailyGiftGame.#instance) {
      console.log('A game is already instantiated');
      return;
    }
    const game = new DailyGiftGame();
    // Set before the question goes out; otherwise a second call during the wait would build a
    // second game.
    DailyGiftGame.#instance = game;
    if (skipCheck) game.#open(onClose);
    else game.#askWhetherOneIsLeft(() => game.#open(onClose));
  }

  private constructor() {
    this.#game = new BirdhouseGame({
      gameTime: GAME_TIME,
      clocksFade: CLOCKS_FADE,
      pointsPerBird: () => DIAMONDS_PER_BIRD,
      counted: 'diamond',
      birdTip: 1663,
      onScore: saveScore,
      onStart: () => FeatureUsageTracker.get().startTracking(TrackableFeature.DAILY_GIFT_GAME),
      onEnd: () => this.#showResult(),
    });
    // The result lives inside the game's element, so one overlay holds both and they go together.
    this.#game.$element.append(this.#$result);
    insertInertMarkup(part(this.#$result, '.dailyGiftGame-resultHeader'), formatHeaderText(Lumt.get(1639)) ?? '');
    // Shared by both buttons: whichever is pressed first claims, and later presses do nothing.
    // They don't close either, as that is left to the answer.
    let isClaimed = false;
    for (const name of ['.dailyGiftGame-ok', '.dailyGiftGame-close']) {
      part(this.#$result, name).on('click', () => {
        if (!isClaimed) this.#claim();
        isClaimed = true;
      });
    }
  }

  #askWhetherOneIsLeft(onYes: () => void): void {
    // Frees the place before the alert, so the player can ask again. It serves a balance of 0 and
    // a failed request alike.
    const refuse = () => {
      DailyGiftGame.#instance = undefined;
      showAlertUsingSimpleTextOverlay(1653, 1652);
    };
    pavrin.getGlobalPage().pipeRequest(
      'dailygift.play.game.allowed',
      {},
      (_handle, { game_balance: left }) => (left > 0 ? onYes() : refuse()),
      () => {
        refuse();
        return true;
      },
    );
  }

  #open(onClose?: () => void): void {
    this.#overlay = openGame(this.#game.$element, {
      // The round starts once the overlay is open, so opening it costs no playing time.
      onOpened: () => this.#game.begin(),
      onClose: () => {
        this.#game.stop();
        // Before the caller's `onClose`, which may thus open another game straight away.
        DailyGiftGame.#instance = undefined;
        onClose?.();
      },
    });
  }

  #showResult(): void {
    part(this.#game.$element, '.dailyGiftGame-container').addClass('notDisplayed');
    part(this.#$result, '.dailyGiftGame-resultScore > .number').text(this.#game.getScore());
    this.#$result.removeClass('notDisplayed');
    const showButtons = () => this.#$result.find('button').removeClass('notDisplayed');
    // Runs on the game's own timers rather than on those of the global page.
    startTimeout(showButtons, BUTTONS_AFTER, this.#game.timers);
  }

  /**
   * The diamonds fly before the server has answered. What it refuses goes off again, and is asked for once more later. Until
   * then the device has forgotten them: whoever starts anew before the answer would be paid twice, and lose the next game.
   */
  #claim(): void {
    pageBar.current?.showOverDim();
    // Read once, so that the amount shown, sent, saved and taken back is the same number.
    const diamonds = this.#game.getScore();
    const player = ClientContext.get().getClientData();
    const { left, top, width, height } = placeInContent(part(this.#$result, '.dailyGiftGame-resultScore > .icon'));
    // Starts from the middle of the icon: at left 200 and top 100, with 40 by 40, that is 220 and
    // 120.
    player?.addDiamonds(diamonds, left + width / 2, top + height / 2, FLIGHT_SECONDS);
    const close = () => this.#overlay?.closeOnlyThis();
    forgetScore();
    pavrin
      .getGlobalPage()
      .pipeRequest('dailygift.claim.game.prize', { daily_gift_game_prize: diamonds }, close, (_handle, refusal) => {
        // After a timeout nothing is saved, because a later claim could pay the same score twice.
        // The diamonds on show are taken back in either case.
        if (refusal.errorType !== SystemErrorType.ERROR_REQUEST_TIMEOUT) saveScore(diamonds); // else it may be paid
        player?.subtractDiamonds(diamonds);
        tellRefusal(refusal);
        close();
      });
  }
}

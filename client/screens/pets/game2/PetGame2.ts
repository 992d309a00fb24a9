/*
 * Ties the birdhouse game to one pet: it hands over the realm's values, shows the game in an
 * overlay and sends the score for the pet when the time is up. The opened overlay shows the intro,
 * the intro begins the game, and the game reports back through `onStart` and `onEnd`. Closing the
 * overlay stops the game and makes room for the next one.
 */
import { TrackableFeature } from '../../../../contract/codes/startUp.ts';
import { PetGame } from '../../../../contract/pets.ts';
import type { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { BirdhouseGame } from '../../birdhouse/BirdhouseGame.ts';
import { getBackgroundImageSrc, openGame } from '../../games/openGame.ts';
import type { PetItemData } from '../PetItemData.ts';
import { PetGameIntermissionController } from '../petgames/PetGameIntermissionController.ts';
import type { PetGamePlay } from '../petgames/playPetGame.ts';
import { sendScore } from '../petgames/sendScore.ts';

/**
 * Places in the realm's table for this game; they have to follow its order.
 */
const MECH_GAME_TIME = 0;
const MECH_POINTS_PER_BIRD = 1;
/** Twice as many seconds as there are clocks. */
const CLOCKS_FADE = 300;
const SEND_AFTER = 2000;

/** Birds look out of a house; whoever is quick gets points for their pet. */
export class PetGame2 {
  static readonly getBackgroundImageSrc = getBackgroundImageSrc;
  static #instance: PetGame2 | undefined;

  readonly #play: PetGamePlay;
  readonly #game: BirdhouseGame;
  readonly #overlay: CenteredOverlay;

  static open(pet: PetItemData, highScore = 0, onClose?: () => void, isPowerPlay = false): void {
    // A second call while a game is open is dropped, and its `onClose` is never called.
    if (PetGame2.#instance) return;
    PetGame2.#instance = new PetGame2({ pet, highScore, isPowerPlay }, onClose);
  }

  private constructor(play: PetGamePlay, onClose?: () => void) {
    this.#play = play;
    const { pet, isPowerPlay } = play;
    const mechanics = RealmUtil.get();
    this.#game = new BirdhouseGame({
      gameTime: mechanics.getGame2Mechanics(MECH_GAME_TIME),
      clocksFade: CLOCKS_FADE,
      // A function, so the value is asked for at each call, whereas the text below is made once.
      pointsPerBird: () => mechanics.getGame2Mechanics(MECH_POINTS_PER_BIRD),
      birdCaughtText: `+${mechanics.getGame2Mechanics(MECH_POINTS_PER_BIRD)}`,
      counted: 'star',
      birdTip: 1969,
      onStart: () => {
        FeatureUsageTracker.get().startTracking(TrackableFeature.PET_GAME_2);
        pet.playGame(isPowerPlay);
      },
      // `#end` needs the overlay, which is set only further below; that holds because the game
      // begins after the overlay has opened.
      onEnd: () => this.#end(),
    });
    const panel = new PetGameIntermissionController(pet.getPetVisual());
    this.#game.$element.append(panel.getContainer$());
    this.#overlay = openGame(this.#game.$element, {
      onOpened: () => panel.showGameIntro(Lumt.get(1968), Lumt.get(1916), () => this.#game.begin()),
      onClose: () => {
        this.#game.stop();
        PetGame2.#instance = undefined;
        onClose?.();
      },
    });
  }

  /** What is caught in the last moment counts, too. */
  #end(): void {
    const send = () => sendScore(PetGame.BIRD_CATCH, this.#game.getScore(), this.#play, this.#overlay);
    // On the global page, so the score is sent even if the overlay is closed during these two
    // seconds.
    startTimeout(send, SEND_AFTER, pavrin.getGlobalPage());
  }
}

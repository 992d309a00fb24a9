/*
 * Offers the player's games in an overlay and starts the chosen one. The constructor asks the
 * server for the games and opens the overlay without waiting, so the list fills when the answer
 * comes. An open game gets press handlers, a locked one gets the decoration of its level reward. A
 * press asks the server to start, and after its consent the game opens and the selector closes.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { PetGame } from '../../../../contract/pets.ts';
import { pageBar } from '../../../framework/bars.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import type { PetItemData } from '../PetItemData.ts';
import { PetGameOverlayItem } from './PetGameOverlayItem.ts';
import { playPetGame } from './playPetGame.ts';

const getSelectorTemplate$ = template('.pet-game-selector-overlay-container');
const getGameItemTemplate$ = template('.pet-game-selector-game-item');

const { REWARD_SECOND_FENBY_GAME } = LevelRewardId;
/**
 * Shown by the reward decoration on the two carriers named in #addGame, the game's picture and its
 * high score.
 */
const LOCKED_PICTURES = ['/pets/img/w768/pet_game_overlay_game2.png', '/pets/img/w768/pet-game-hi-score_icon.png'];

/** Lets a player choose a game for their pet. In a power play points count three times. */
export class PetGameOverlayController {
  readonly #pet: PetItemData;
  readonly #isPowerPlay: boolean;
  readonly #$element = getSelectorTemplate$();
  readonly #overlay: CenteredOverlay;
  /** A game is about to open; a second press would start it again. */
  #isStarting = false;

  constructor(pet: PetItemData, isPowerPlay: boolean) {
    this.#pet = pet;
    this.#isPowerPlay = isPowerPlay;
    // The answer writes into the element, which exists already as a field, so it does not matter
    // whether the overlay is open by then.
    pavrin.getGlobalPage().pipeRequest(
      'pet.game.get.owned',
      {},
      (_handle, { ownedGames }) => {
        for (const game of ownedGames) this.#addGame(PetGameOverlayItem.newFromJso(game));
      },
      () => this.#addPlaceholder(),
    );
    // The overlay is created further down; the handler reads the field when pressed, by which time
    // it is set.
    part(this.#$element, '.pet-game-selector-close').on('click', () => this.#overlay.closeOnlyThis());
    part(this.#$element, '.pet-game-powerplay-banner').toggleClass('notDisplayed', !isPowerPlay);
    this.#$element.toggleClass('powerplay', isPowerPlay);
    this.#overlay = new CenteredOverlay(this.#$element, DimmingMode.ALL, { closesOnBack: true });
    this.#overlay.open();
    if (LayoutTarget.w320.isActive()) pageBar.current?.openFloatingTopbar();
  }

  #add(title: string, highScore = ''): ReturnType<typeof getGameItemTemplate$> {
    const $game = getGameItemTemplate$().appendTo(part(this.#$element, '.pet-game-selector-list'));
    part($game, '.pet-game-selector-title').text(title);
    part($game, '.pet-game-selector-highscore').text(highScore);
    return $game;
  }

  /** The games could not be had. */
  #addPlaceholder(): void {
    const $game = this.#add(Lumt.get(1901));
    part($game, '.pet-game-selector-clock').removeClass('notDisplayed');
    // Without its row the placeholder offers no play button, and the picture is disabled, so
    // nothing can be started from it.
    part($game, '.pet-game-selector-row').addClass('notDisplayed');
    part($game, '.pet-game-selector-picture').attr('disabled', '');
  }

  #addGame(game: PetGameOverlayItem): void {
    const $game = this.#add(game.getTitle(), String(game.getHighScore()));
    const $picture = part($game, '.pet-game-selector-picture').addClass(`game${game.getGameId()}`);
    // Several games stand in the list, so the label adds the title to tell one play button from
    // the next.
    const $play = part($game, '.pet-game-selector-play').attr('aria-label', `${Lumt.get(1650)}: ${game.getTitle()}`);
    $picture.attr('aria-hidden', 'true').attr('tabindex', -1); // the button beside it says the same
    const rewards = LevelRewardController.get();
    // MEMORY_DOORS is open to everyone; any other game needs the reward for the second game.
    if (game.getGameId() === PetGame.MEMORY_DOORS || rewards.hasLevelReward(REWARD_SECOND_FENBY_GAME)) {
      $play.addClass(game.getGameId() === PetGame.MEMORY_DOORS ? 'button-main' : '');
      for (const $button of [$picture, $play]) $button.on('click', () => this.#start(game));
      return;
    }
    const carriers = [$picture, part($game, '.pet-game-selector-highscore')];
    rewards.decorateElement($game, REWARD_SECOND_FENBY_GAME, LOCKED_PICTURES, carriers);
    // A locked game listens on the whole item and has no handler that reaches #start.
    $game.on('click', () => rewards.eatsClick($game, REWARD_SECOND_FENBY_GAME));
  }

  #start(game: PetGameOverlayItem): void {
    if (this.#isStarting) return;
    this.#isStarting = true;
    const [pet, isPowerPlay, gameId] = [this.#pet, this.#isPowerPlay, game.getGameId()];
    pavrin.getGlobalPage().pipeRequest(
      'pet.game.start',
      { petId: pet.getPetId(), gameId, pplay: isPowerPlay },
      () => {
        // The best score is the one from the list, as it was before this game.
        playPetGame(gameId, { pet, highScore: game.getHighScore(), isPowerPlay });
        this.#overlay.closeOnlyThis();
      },
      (_handle, refusal) => {
        // Only a refusal frees the lock, so that the player can try again. After a success it
        // stays set while the overlay closes.
        this.#isStarting = false;
        tellRefusal(refusal);
      },
    );
  }
}

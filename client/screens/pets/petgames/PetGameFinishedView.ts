/*
 * Connects a pet with the result board: it draws the pet, keeps its level bar current and sends
 * claimed points flying from the score into the bar. The pet calls updateView when something
 * changes, until removeView is called. The view also remembers game and best score, from which it
 * can start the next round.
 */
import { PetViewUpdateType } from '../../../../contract/codes/pets.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { PetPointBarController } from '../levelbar/PetPointBarController.ts';
import type { PetItemData, PetView } from '../PetItemData.ts';
import { playPetGame } from './playPetGame.ts';

/**
 * Width and height of the picture in each layout.
 */
const PHONE = [90, 90] as const;
const BROWSER = [120, 120] as const;
const TABLET = [260, 180] as const;

const POWERED = 3;
const NEXT_FLIGHT = 700;

/** The pet on the board with the results, and its level bar, into which the points fly. */
export class PetGameFinishedView implements PetView {
  readonly #pet: PetItemData;
  readonly #$content: ElementSet;
  readonly #gameId: number;
  readonly #highScore: number;
  readonly #levelBar: PetPointBarController;

  constructor(pet: PetItemData, $content: ElementSet, gameId: number, highScore: number) {
    this.#pet = pet;
    this.#$content = $content;
    this.#gameId = gameId;
    this.#highScore = highScore;
    this.#levelBar = new PetPointBarController(pet);
    part($content, '.pet-game-resultboard-levelbar').append(this.#levelBar.getHtml$());
    this.#showPicture();
  }

  updateView(kind: PetViewUpdateType): void {
    const { LEVEL_UPDATE, DATA_UPDATE, GROW_PET } = PetViewUpdateType;
    if (kind === LEVEL_UPDATE || kind === DATA_UPDATE) this.#levelBar.updateLevelBar();
    if (kind === GROW_PET) this.#showPicture();
  }

  requiresTimebarUpdate(): boolean {
    return true;
  }

  /** The points are the pet's at once; they are seen to arrive a little later, from a power play one after the other. */
  claimGamePoints(isPowerPlay: boolean): void {
    // Milliseconds before the first flight; the browser layout waits half as long as the others.
    const delay = LayoutTarget.browser.isActive() ? 1000 : 2000;
    this.#pet.claimGamePoints((before, gained) => {
      if (gained === 0) return;
      // A power play splits the gain into three equal parts. With 60 gained in the browser layout,
      // 20 points fly after 1000, 1700 and 2400 ms. A gain that three does not divide gives
      // fractions.
      const flights = isPowerPlay ? POWERED : 1;
      for (let i = 0; i < flights; i++) {
        const $start = part(this.#$content, '.pet-game-score');
        // Each flight gets the same points from before the claim, and the last argument marks the
        // first flight of the row.
        const fly = () => this.#levelBar.claimPoints($start, before, gained / flights, i === 0);
        startTimeout(fly, delay + i * NEXT_FLIGHT, pavrin.getGlobalPage());
      }
    }, isPowerPlay);
  }

  /** The same game again, at once. Its points count once. */
  playAgain(): void {
    playPetGame(this.#gameId, { pet: this.#pet, highScore: this.#highScore, isPowerPlay: false });
  }

  removeView(): void {
    this.#pet.removeView(this);
  }

  #showPicture(): void {
    // Whatever is neither phone nor browser gets the tablet size.
    const [width, height] = LayoutTarget.w320.isActive() ? PHONE : LayoutTarget.browser.isActive() ? BROWSER : TABLET;
    part(this.#$content, '.pet-game-resultboard-home').attr('data-age', this.#pet.getPetLevel().getPetAge());
    const $picture = part(this.#$content, '.pet-game-resultboard-pet');
    this.#pet.getPetVisual()?.setAsBackground($picture, width, height, true);
  }
}

import { PetViewUpdateType } from '../../../../contract/codes/pets.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { pageBar } from '../../../framework/bars.ts';
import { $, $new, type Elements, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { androidForceDomTreeRepaint } from '../../../framework/util/androidRepaint.ts';
import { AnimationUtils } from '../../../framework/util/AnimationUtils.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { PetController } from '../PetController.ts';
import type { PetItemData } from '../PetItemData.ts';
import type { PetLevel } from '../PetLevel.ts';
import { PetTypeFactory } from '../PetTypeFactory.ts';

const getPetPointBarTemplate$ = template('.pet-overlay-item-pointBar');

/** A step of the counting, how long a new level blinks, and how long points may fly, all in ms. */
const STEP = 40;
const BLINK = 1500;
const LONGEST_FLIGHT = 3000;
const FLIGHT_SECONDS = 3;

/** By layout: the meter when it is full, and where points arrive, seen from the bar's corner. */
const PHONE = { full: 112, x: -4, y: -7 };
const TABLET = { full: 237, x: 0, y: -15 };
const BROWSER = { full: 152, x: -12, y: -30 };

const NO_END = '∞';

/** Timers of what was earned outlive the page on which it was. */
const later = (action: () => void, delay: number) => void startTimeout(action, delay, pavrin.getGlobalPage());

/**
 * A pet's level and how far it is from the next one. Points that the pet has just got fly in and are counted up; levels
 * that they bring are climbed one by one, once the server has said so.
 */
export class PetPointBarController {
  readonly #pet: PetItemData;
  readonly #$element = getPetPointBarTemplate$();
  readonly #layout: typeof PHONE;
  /** Points within the level: what the bar shows, and where it is counting to. */
  #shown = 0;
  #target = 0;
  #isCounting = false;
  #isFlying = false;
  /** What waits for the end of the counting. */
  #waiting: (() => void)[] = [];

  constructor(pet: PetItemData) {
    this.#pet = pet;
    const isPhone = LayoutTarget.w320.isActive();
    this.#layout = isPhone ? PHONE : LayoutTarget.browser.isActive() ? BROWSER : TABLET;
    this.#begin();
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  /** Shows at once what the pet has now. */
  updateLevelBar(): void {
    this.#show(this.#pet.getPetLevel(), this.#pet.getPetPointsIntoLevel());
  }

  /**
   * Shows points that the pet has just got: `claimed` more than `previous`. With `counts` false they only fly, beside others
   * that count.
   */
  claimPoints($start: Elements, previous: number, claimed: number, counts: boolean): void {
    const { left, top, width, height } = placeInContent($start);
    const [x, y] = [left + width / 2, top + height / 2];
    const isNewbie = this.#pet.isNewbiePet();
    const before = PetTypeFactory.get().getPetLevelByPoints(previous, isNewbie);
    const level = this.#pet.getPetLevel();
    const isLevelUp = counts && level.getLevelNumber() > before.getLevelNumber();

    this.#target = (isLevelUp && this.#span(before)) || this.#pet.getPetPointsIntoLevel();
    const shownLevel = isLevelUp ? before : level;
    if (x > 0 && y > 0) this.#fly(x, y, claimed, counts ? () => this.#count(shownLevel) : undefined);
    else this.#count(before);
    AudioClip.AUDIOCLIP_POINTS_APPEAR.play();
    if (isLevelUp) this.#whenCounted(() => this.#askForLevel($start, before));
  }

  // Showing

  #begin(): void {
    this.#shown = this.#pet.getPetPointsIntoLevel();
    this.#target = this.#shown;
    this.updateLevelBar();
  }

  /** From this level to the next one; null where there is none. */
  #span(level: PetLevel): number | null {
    const next = level.getNextLevel(this.#pet.isNewbiePet());
    return next && next.getRequiredPoints() - level.getRequiredPoints();
  }

  #show(level: PetLevel, points: number): void {
    const span = this.#span(level);
    part(this.#$element, '.pet-overlay-item-pointBar-level').text(level.getLevelNumber());
    part(this.#$element, '.pet-overlay-item-pointBar-totalPoints').text(span ?? NO_END);
    this.#showPoints(points, span);
  }

  #showPoints(points: number, span: number | null): void {
    const { full } = this.#layout;
    const reached = span === null ? full : Math.min(full, Math.floor((points / span) * full));
    part(this.#$element, '.pet-overlay-item-pointBar-points').text(points);
    part(this.#$element, '.pet-overlay-item-pointBar-meter').css('width', points > 0 ? reached : 0);
  }

  // Counting

  #count(level: PetLevel, isStep = false): void {
    if (this.#isFlying) {
      this.#isFlying = false;
      AudioClip.AUDIOCLIP_POINTS_GET.play();
    }
    if (this.#shown >= this.#target) {
      this.#endCounting();
      return;
    }
    if (this.#isCounting && !isStep) return; // the one that runs goes on to the new target
    this.#isCounting = true;
    this.#shown += Math.max(1, Math.floor((this.#target - this.#shown) * 0.1));
    this.#showPoints(this.#shown, this.#span(level));
    later(() => this.#count(level, true), STEP);
  }

  #endCounting(): void {
    this.#isCounting = false;
    AudioClip.AUDIOCLIP_POINTS_GET.stop();
    for (const next of this.#waiting.splice(0)) next();
  }

  #whenCounted(next: () => void): void {
    if (this.#isCounting || this.#isFlying) this.#waiting.push(next);
    else next();
  }

  /** A "+30" flies into the bar. `onLand` follows once, also where the flight is never seen to end. */
  #fly(x: number, y: number, points: number, onLand?: () => void): void {
    this.#isFlying = true;
    const classes = 'petPointBar-flyingPoints mediumLargeText whiteText';
    const $label = $new('div', classes, `+${points}`).css({ left: x, top: y }).appendTo('#flyingStuff');
    const land = () => {
      if (!$label.isInDom()) return;
      $label.remove();
      onLand?.();
      androidForceDomTreeRepaint(true, false);
    };
    const start = () => {
      const { x: offsetX, y: offsetY } = this.#layout;
      AnimationUtils.animatePathToElement($label, this.#$element, true, FLIGHT_SECONDS, land, false, offsetX, offsetY);
    };
    later(start, 0);
    later(land, LONGEST_FLIGHT);
  }

  // New levels

  #askForLevel($start: Elements, before: PetLevel): void {
    AudioClip.AUDIOCLIP_POINTS_APPEAR.play();
    PetController.get().petLevelUpRequest(
      this.#pet.getPetId(),
      (points, level) => {
        if (level.getLevelNumber() > before.getLevelNumber()) this.#climb($start, before, level);
        else this.#pet.adjustPoints(points);
      },
      () => this.#begin(),
    );
  }

  /** Fills the bar and begins the next level, until the pet's own is reached. */
  #climb($start: Elements, from: PetLevel, goal: PetLevel): void {
    const next = from.getLevelNumber() < goal.getLevelNumber() && from.getNextLevel(this.#pet.isNewbiePet());
    if (next) {
      this.#target = this.#span(from) ?? 0;
      this.#count(from);
      this.#whenCounted(() => this.#levelUp($start, from, next, () => this.#climb($start, next, goal)));
      return;
    }
    this.#target = this.#pet.getPetPointsIntoLevel();
    this.#count(this.#pet.getPetLevel());
    this.#pet.updateViews(PetViewUpdateType.LEVEL_UPDATE);
    if (this.#pet.isPetFollowing()) ClientContext.get().getAccount().updateAvatarPetFromItemData(this.#pet);
  }

  #levelUp($start: Elements, before: PetLevel, level: PetLevel, onDone: () => void): void {
    [this.#shown, this.#target] = [0, 0];
    this.#show(level, 0);
    const pulse = LayoutTarget.w320.isActive() ? 'smallPulse' : 'pulse';
    this.#$element.addClass(pulse);
    later(() => this.#$element.removeClass(pulse), BLINK);
    AudioClip.AUDIOCLIP_PET_LEVEL_UP.play(undefined, () => {
      if (level.getPetAge() > before.getPetAge()) {
        this.#pet.updateViews(PetViewUpdateType.GROW_PET);
        AudioClip.AUDIOCLIP_PET_GROW.play();
      }
      this.#rewardOwner($start, level.getAvatarPointsGained());
      AudioClip.AUDIOCLIP_POINTS_APPEAR.play();
      onDone();
    });
  }

  /** What the level brings its owner flies from the bar into theirs. */
  #rewardOwner($start: Elements, points: number): void {
    const { left, top } = placeInContent(this.#$element);
    const { width, height } = placeInContent($($start));
    ClientContext.get()
      .getClientData()
      ?.addPoints(points, left + width / 2, top + height / 2);
    if (LayoutTarget.w320.isActive()) pageBar.current?.openFloatingTopbar();
  }
}

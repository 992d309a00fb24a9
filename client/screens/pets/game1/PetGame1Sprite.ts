/*
 * Shows one door of the memory game, holds the kind of pet behind it and opens, closes or
 * decorates it when told to. A press is only reported to the callback from the constructor; the
 * door never opens by itself. Whether it counts as open is kept apart from its running transition,
 * so the game gets the right answer while the door still moves.
 */
import type { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { PetAge } from '../../../../contract/codes/pets.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { lessMotion } from '../../../framework/environment/lessMotion.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { whenAnimationEnds, whenTransitionEnds } from '../../../framework/util/motionEnd.ts';
import { onPress } from '../../games/press.ts';
import { PetTypeFactory } from '../PetTypeFactory.ts';

const getSpriteTemplate$ = template('.game1-sprite');

/**
 * Shares its range with the ids of pet kinds, so no kind may have this id.
 */
export const TYPE_BOMB = 0;

/** Behind a door, in px. */
const PHONE = [49, 71] as const;
const LARGE = [97, 130] as const;
/** A door has to be open before one sees what it was worth. */
const EFFECT_AFTER = 400;
/**
 * Doors without motion have no animation whose end could be awaited, so their effect is removed
 * after this time, in ms.
 */
const STILL_EFFECT = 1200;

/** A door of the memory game, and who is behind it. */
export class PetGame1Sprite {
  readonly #index: number;
  readonly #$element: ElementSet;
  readonly #$door: ElementSet;
  readonly #isStill = lessMotion.matches || BrowserSupport.get().isDeviceEstimatedAsGfxSlow();
  #type: number = TYPE_BOMB;
  #backupText = '';
  #isLoaded = false;
  #isOpen = false;
  #isMoving = false;

  constructor(
    index: number,
    [left, top]: readonly [left: number, top: number],
    onPressed: (door: PetGame1Sprite) => void,
  ) {
    this.#index = index;
    // Gives one of the classes door0 to door3 by index: 1 gives (5 + 1) % 4 = 2, 2 gives (10 + 2)
    // % 4 = 0, 3 gives 15 % 4 = 3.
    this.#$element = getSpriteTemplate$()
      .css({ left, top })
      .addClass(`door${(index * 5 + (index % 3)) % 4}`);
    this.#$element.toggleClass('trans_on', !this.#isStill);
    this.#$door = part(this.#$element, '.game1-door');
    onPress(this.#$element, () => onPressed(this));
  }

  getIndex(): number {
    return this.#index;
  }

  /** Id of a kind of pet, or `TYPE_BOMB`. */
  getType(): number {
    return this.#type;
  }

  getContainer$(): ElementSet {
    return this.#$element;
  }

  /** Somebody else is behind the door now. Should their picture not come, the text stands for them. */
  setType(type: number, backupText = ''): void {
    this.#type = type;
    this.#backupText = backupText;
    // A bomb waits for no picture. For a pet this stays false until one is found, and also where
    // its kind has no visual; the game then goes on after its longest wait.
    this.#isLoaded = type === TYPE_BOMB;
    const $pet = part(this.#$element, '.game1-pet').css('background-image', '');
    part(this.#$element, '.game1-backup').text('');
    this.#$element.toggleClass('bomb', type === TYPE_BOMB);
    const visual = PetTypeFactory.get().getPetType(type)?.getPetVisual(PetAge.ADULT);
    const [width, height] = LayoutTarget.w320.isActive() ? PHONE : LARGE;
    visual?.setAsBackground($pet, width, height, false, (found) => {
      // The next deal may have put another kind here while this picture was loading, and a late
      // answer must not mark that one as loaded.
      if (this.#type !== type) return;
      if (found) $pet.css('background-position', visual.isFlying() ? '20% 50%' : '20% 90%');
      else $pet.css('background-image', '');
      this.#isLoaded = found;
    });
  }

  isTypeImageLoaded(): boolean {
    return this.#isLoaded;
  }

  replaceImageWithBackupIfMissing(): void {
    if (!this.#isLoaded) part(this.#$element, '.game1-backup').text(this.#backupText);
  }

  isDoorOpen(): boolean {
    return this.#isOpen;
  }

  /** A door that moves goes to its end first. */
  setDoorOpen(open: boolean): void {
    if (open === this.#isOpen) return;
    // Changes at once, even if the door is still moving; a running `#move` compares it with its
    // own goal at the end.
    this.#isOpen = open;
    this.#$element.attr('aria-pressed', String(open));
    if (this.#isStill) this.#$element.toggleClass('open', open);
    else if (!this.#isMoving) this.#move();
  }

  #move(): void {
    const goal = this.#isOpen;
    this.#isMoving = true;
    this.#$element.toggleClass('open', goal);
    whenTransitionEnds(this.#$door, () => {
      this.#isMoving = false;
      // Only the last wish counts. A door that was closed and opened again during its opening is
      // already where it should be and doesn't move again.
      if (this.#isOpen !== goal) this.#move();
    });
  }

  /** Shows what the door was worth, in points or in time. */
  showEffect(kind: 'points' | 'loosetime', text: string | number, sound?: AudioClip): void {
    startTimeout(() => {
      sound?.play();
      // Comes after the sound, which is therefore heard even if there is nothing to show.
      if (!text || text === '0') return;
      const $effect = $new('b', `game1-effect game1-effect-${kind} number`, String(text)).appendTo(this.#$element);
      const remove = () => void $effect.remove();
      if (this.#isStill) startTimeout(remove, STILL_EFFECT);
      else whenAnimationEnds($effect, remove);
    }, EFFECT_AFTER);
  }
}

import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import type { LevelRewardDecorateView } from '../../../players/levels/LevelRewardDecorateView.ts';
import type { PetInCard } from './PetRole.ts';

/** The overlay has to stand before the caret is put into it. */
const SETTLED = 300;
/** So far the overlay moves out of the way of Android's keyboard. */
const RAISED = -220;

const PENCIL = '/pets/img/fenby_ui_spritesheet.png';
const { TESKU_LITE_LOCKED } = LevelRewardId;

/** An owner writes the name of a pet in its place. It is sent when they leave the field. */
export class NameField {
  readonly #shown: PetInCard;
  readonly #$field: ElementSet;
  readonly #padlock: LevelRewardDecorateView | undefined;
  /** What the field held when writing began, or what was sent last. */
  #name = '';

  constructor(shown: PetInCard) {
    this.#shown = shown;
    const { $element } = shown;
    this.#$field = $element.find('.pet-overlay-item-name-textfield');
    const $button = $element.find('.pet-overlay-item-name-edit-button').removeClass('notDisplayed');
    if ($button.length === 0) return; // the price stands here
    const rewards = LevelRewardController.get();
    this.#padlock = rewards.decorateElementView($button, TESKU_LITE_LOCKED, PENCIL, $button.find('.icon'));
    $button.on('click', () => {
      if (!rewards.eatsClick($button, TESKU_LITE_LOCKED)) this.edit(true);
    });
    this.#$field.on('focus', () => {
      if (ClientContext.get().getAccount().isTeskuLite()) this.#$field.get()?.blur();
    });
    this.#$field.on('click', () => this.edit(false));
    this.#$field.on('blur', () => this.#leave());
    this.#$field.on('keydown', (event) => {
      if ((event as KeyboardEvent).key !== 'Enter') return;
      this.#$field.get()?.blur();
      this.#shown.pet.renamePet(this.#$field.val());
    });
    this.show();
  }

  /** Whoever is writing keeps their words. */
  show(): void {
    if (this.#$field.get() === document.activeElement) return;
    this.#name = this.#shown.pet.getShownName();
    this.#$field.val(this.#name);
  }

  edit(focusField: boolean): void {
    if (ClientContext.get().getAccount().isTeskuLite()) return;
    const isAndroid = BrowserSupport.get().isAndroid();
    this.#name = this.#shown.pet.getShownName();
    startTimeout(() => {
      if (focusField) {
        this.#$field.get()?.focus();
        if (isAndroid) window.deviceBridge?.keyboard?.show?.();
      }
      this.#$field.setCursorPosition(this.#$field.val().length);
    }, SETTLED);
    if (isAndroid) this.#shown.overlay.$petOverlay.css({ position: 'relative', top: RAISED });
  }

  close(): void {
    this.#padlock?.closeView();
  }

  #leave(): void {
    const name = this.#$field.val();
    if (name !== this.#name) {
      this.#shown.pet.renamePet(name);
      this.#name = name;
    }
    if (BrowserSupport.get().isAndroid()) this.#shown.overlay.$petOverlay.css({ top: 0 });
  }
}

import type { ConsentRecord } from '../../../contract/consent.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { findInterests } from './findInterests.ts';

export const getInterestsTemplate$ = template('.interests');

const MOST = 10;
const SKIP = 1405;
const NEXT = 1421;
const REMOVE = 1015;

/** Players choose what they like. Those who are new take their choice along to the sign-up; for others each change is saved at once. */
export class InterestsController {
  static #instance: InterestsController | undefined;

  #all: readonly string[] = [];
  #chosen: string[] = [];
  #$picker: ElementSet | undefined;

  static get(): InterestsController {
    InterestsController.#instance ??= new InterestsController();
    return InterestsController.#instance;
  }

  openInterestsOverlay(): void {
    this.#open(() => undefined);
  }

  /** `result` gets the interests, if any were chosen and not left behind. */
  openForNewcomer(result: ConsentRecord, onClose: () => void): void {
    const overlay = this.#open(onClose, ($picker) => {
      part($picker, '.interests-submit').on('click', () => {
        if (this.#chosen.length > 0) result.interests = [...this.#chosen];
        overlay.closeAllAboveIncludingThis();
      });
    });
  }

  #open(onClose: () => void, bindSubmit?: ($picker: ElementSet) => void): FixedSizeOverlay {
    const $place = $new('div', 'interests-place').append($new('span', 'loading loading-large'));
    const overlay = new FixedSizeOverlay($place, {
      onClose: () => {
        this.#$picker = undefined;
        onClose();
      },
    });
    overlay.open();
    pavrin.getGlobalPage().pipeRequest(
      'interests.get.all',
      {},
      (_handle, { interests, accountinterests }) => {
        this.#all = interests.toSorted();
        if (accountinterests && ClientContext.get().isLoggedIn()) this.#chosen = accountinterests.toSorted();
        const $picker = getInterestsTemplate$();
        this.#$picker = $picker;
        if (bindSubmit) bindSubmit($picker);
        else part($picker, '.interests-submit').remove();
        part($picker, 'input').on('input', () => this.#search());
        for (const interest of this.#chosen) this.#showChosen(interest);
        this.#labelSubmit();
        $place.empty().append($picker);
        overlay.getHdl()?.repaintScrollBar();
      },
      () => void $place.empty(),
    );
    return overlay;
  }

  #search(): void {
    const $picker = this.#$picker;
    if (!$picker) return;
    const $found = part($picker, '.interests-found').empty();
    for (const interest of findInterests(part($picker, 'input').val(), this.#all, this.#chosen)) {
      $found.append($new('button', 'interests-match', interest).on('click', () => this.#add(interest)));
    }
  }

  #add(interest: string): void {
    if (EventUtil.clickSpam()) return;
    if (this.#chosen.length >= MOST) {
      showAlert(Lumt.get(3635));
      return;
    }
    if (this.#chosen.includes(interest)) return;
    if (ClientContext.get().isLoggedIn()) pavrin.getPage().pipeRequest('interests.set.account', { interest });
    this.#chosen.push(interest);
    this.#showChosen(interest);
    if (this.#$picker) part(this.#$picker, 'input').val('').get()?.focus();
    this.#search();
    this.#labelSubmit();
  }

  #showChosen(interest: string): void {
    if (!this.#$picker) return;
    const $chip = $new('span', 'chip', interest);
    const $remove = $new('button').attr('aria-label', `${Lumt.get(REMOVE)}: ${interest}`);
    part(this.#$picker, '.interests-chosen').append($chip.append($remove));
    $remove.on('click', () => {
      if (!this.#chosen.includes(interest)) return;
      if (ClientContext.get().isLoggedIn()) pavrin.getPage().pipeRequest('interests.delete.account', { interest });
      this.#chosen = this.#chosen.filter((other) => other !== interest);
      $chip.remove();
      this.#search();
      this.#labelSubmit();
    });
  }

  #labelSubmit(): void {
    this.#$picker?.find('.interests-submit').text(Lumt.get(this.#chosen.length > 0 ? NEXT : SKIP));
  }
}

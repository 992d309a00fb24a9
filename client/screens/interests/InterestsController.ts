/*
 * Lets players pick up to ten interests in an overlay with a search field, a row of chips and an
 * optional button. Both ways in share `#open`, which shows a loading sign, asks the server for the
 * names and then fills the picker. The single instance holds the choice, so it outlives the
 * overlay. `#add` and the chips' remove buttons change it, tell the server if somebody is logged
 * in, and then bring chips, matches and button text into line.
 */
import type { ConsentRecord } from '../../../contract/consent.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { friendFinder } from '../friendfinder/slot.ts';
import { findInterests } from './findInterests.ts';

export const getInterestsTemplate$ = template('.interests');

const MOST = 10;
const SKIP = 1405;
const NEXT = 1421;
const REMOVE = 1015;

interface PickerOptions {
  /** Leads on to others who like the same. */
  isFirstChoice?: boolean;
  /** Hears of each interest that comes or goes. */
  onChange?: (interest: string, isChosen: boolean) => void;
}

/** The button below the choice. */
interface Submit {
  /** What it says while nothing is chosen. */
  label: TextId;
  /**
   * Gets the function that closes the overlay; a handler that doesn't call it keeps the picker
   * open.
   */
  onPress: (close: () => void) => void;
}

/** Players choose what they like. Those who are new take their choice along to the sign-up; for others each change is saved at once. */
export class InterestsController {
  static #instance: InterestsController | undefined;

  #all: readonly string[] = [];
  #chosen: string[] = [];
  #$picker: ElementSet | undefined;
  #submit: Submit | undefined;
  #onChange: PickerOptions['onChange'];

  static get(): InterestsController {
    InterestsController.#instance ??= new InterestsController();
    return InterestsController.#instance;
  }

  /** Players who have never chosen begin with it; then `Next` leads to others who like the same things. */
  openInterestsOverlay({ isFirstChoice = false, onChange }: PickerOptions = {}): void {
    this.#onChange = onChange;
    const findFriends = (close: () => void) => {
      if (this.#chosen.length === 0) {
        showAlert(Lumt.get(3636));
        return;
      }
      close();
      friendFinder.current?.open({ forceNoReminder: true });
    };
    this.#open(() => undefined, isFirstChoice ? { label: NEXT, onPress: findFriends } : undefined);
  }

  /** `result` gets the interests, if any were chosen and not left behind. */
  openForNewcomer(result: ConsentRecord, onClose: () => void): void {
    this.#onChange = undefined;
    const hand = (close: () => void) => {
      // A copy, so that later changes to the choice don't reach the result.
      if (this.#chosen.length > 0) result.interests = [...this.#chosen];
      close();
    };
    this.#open(onClose, { label: SKIP, onPress: hand });
  }

  #open(onClose: () => void, submit?: Submit): void {
    this.#submit = submit;
    const $place = $new('div', 'interests-place').append($new('span', 'loading loading-large'));
    const overlay = new FixedSizeOverlay($place, {
      onClose: () => {
        // From here on `#search` and `#showChosen` return early instead of drawing into a closed
        // picker.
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
        // `toSorted` makes a new array, so `#add` can push to it without changing the answer.
        // Without a login the earlier choice stays.
        if (accountinterests && ClientContext.get().isLoggedIn()) this.#chosen = accountinterests.toSorted();
        const $picker = getInterestsTemplate$();
        // Set before the chips are drawn, since `#showChosen` does nothing without a picker.
        this.#$picker = $picker;
        const $submit = part($picker, '.interests-submit');
        if (submit) $submit.on('click', () => submit.onPress(() => overlay.closeAllAboveIncludingThis()));
        else $submit.remove();
        part($picker, 'input').on('input', () => this.#search());
        for (const interest of this.#chosen) this.#showChosen(interest);
        this.#labelSubmit();
        $place.empty().append($picker);
        overlay.getHdl()?.repaintScrollBar();
      },
      () => void $place.empty(),
    );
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
    // With ten chosen an eleventh is refused, before anything is sent or drawn.
    if (this.#chosen.length >= MOST) {
      showAlert(Lumt.get(3635));
      return;
    }
    if (this.#chosen.includes(interest)) return;
    if (ClientContext.get().isLoggedIn()) pavrin.getPage().pipeRequest('interests.set.account', { interest });
    this.#chosen.push(interest);
    this.#showChosen(interest);
    this.#onChange?.(interest, true);
    // Emptied before `#search` runs, which then finds nothing and clears the old matches; the
    // cursor stays ready for the next word.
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
      // A second press finds the interest gone and must not send or report the removal twice.
      if (!this.#chosen.includes(interest)) return;
      if (ClientContext.get().isLoggedIn()) pavrin.getPage().pipeRequest('interests.delete.account', { interest });
      this.#chosen = this.#chosen.filter((other) => other !== interest);
      $chip.remove();
      this.#onChange?.(interest, false);
      // What was just removed may match the typed word, so it can come back into the matches.
      this.#search();
      this.#labelSubmit();
    });
  }

  #labelSubmit(): void {
    // A newcomer's button says `SKIP` with nothing chosen, `NEXT` from the first interest on, and
    // `SKIP` again when the last one goes. Where `#open` got no submit, the button has been
    // removed and there is nothing to label.
    const label = this.#chosen.length > 0 ? NEXT : this.#submit?.label;
    if (label) this.#$picker?.find('.interests-submit').text(Lumt.get(label));
  }
}

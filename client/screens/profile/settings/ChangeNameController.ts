/*
 * Leads a player through buying a new name: an offer with the price, a form with the name typed
 * twice, a last question, the payment, and a reload at the end. Offer and form share one frame.
 * Typing and submitting both go through `#checkName`, which looks for faults on the client before
 * it asks the server; only a submit goes on to the purchase. Since answers may come late, they
 * count only while the field still holds the name they are about.
 */
import type { Refusal } from '../../../../contract/messages.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { affords, purchase } from '../../../players/accounts/purchase.ts';
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import type { FramedHdl } from '../../../framework/overlays/FramedOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { reload } from '../../../framework/start/reload.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';

export const getChangeNameOverlayTemplate$ = template('.changeName');

/** Diamonds, as texts 3148 and 3151 say. */
const PRICE = 30_000;

type NameRefusal = Refusal<'account.name.change'>;

/**
 * The server's own words come first, then the text whose number it names. With neither, the result
 * is empty and `#tellError` shows nothing.
 */
const wordsOf = ({ errorText, nameValidationReasonLumt: lumt }: NameRefusal): string =>
  errorText || (lumt ? Lumt.get(lumt as TextId) : '');

/** Sells a new name. While the player types, the field says what is wrong with it. */
export class ChangeNameController {
  static #instance: ChangeNameController | undefined;

  /**
   * Finds a character that a name may not have, so a match means a fault. Without the global flag,
   * `test` keeps no position between calls.
   */
  readonly #illegal = new RegExp(RealmUtil.get().getLegalCharactersRegExpString(), 'i');
  #hdl: FramedHdl | undefined;
  /**
   * The parts of the latest form; the next opening replaces them.
   */
  #$name: ElementSet | undefined;
  #$repeat: ElementSet | undefined;
  #$purchase: ElementSet | undefined;
  /** The question or the payment of one name; meanwhile there is no second. */
  #isBuying = false;

  static get(): ChangeNameController {
    ChangeNameController.#instance ??= new ChangeNameController();
    return ChangeNameController.#instance;
  }

  openOverlay(): void {
    const $pages = getChangeNameOverlayTemplate$();
    const [$offer, $form] = [part($pages, '.changeName-offer'), part($pages, '.changeName-form')];
    part($offer, '.changeName-tag').text(ClientContext.get().getAccountName());
    // The form is wired up while still outside the page; it takes the offer's place once the
    // player agrees.
    this.#initForm($form);
    this.#hdl = new FixedSizeOverlay($offer).open();

    const $yes = part($offer, '.changeName-yes').on('click', () => {
      $yes.off('click');
      if (affords({ diamonds: PRICE })) this.#hdl?.setNewOverlayContent($form);
    });
    part($offer, '.changeName-no').on('click', () => this.#hdl?.close());
  }

  #initForm($form: ElementSet): void {
    this.#$name = part($form, '.changeName-name').on('input', () => {
      startTimeout(() => this.#checkName(), 0); // the dialog takes the earlier error away first
    });
    this.#$repeat = part($form, '.changeName-repeat').on('input', () => this.#showPurchase());
    this.#$purchase = part($form, '.changeName-purchase');
    const labels = [Lumt.get(3146), Lumt.get(3147)] as const;
    this.#$name.attr('placeholder', labels[0]).attr('aria-label', labels[0]);
    this.#$repeat.attr('placeholder', labels[1]).attr('aria-label', labels[1]);
    $form.on('submit', (event) => {
      // Otherwise the browser would send the form itself and leave the page.
      event.preventDefault();
      this.#confirm();
    });
  }

  #isRepeated(): boolean {
    return this.#$name?.val() === this.#$repeat?.val();
  }

  /**
   * Two empty fields are equal as well, so the name must also hold something before the button
   * appears.
   */
  #showPurchase(): void {
    const isReady = this.#isRepeated() && Boolean(this.#$name?.val());
    this.#$purchase?.attr('hidden', isReady ? null : '');
  }

  #confirm(): void {
    // Submitting by the Enter key gets here without the button, so the conditions are tested
    // again.
    if (!this.#$name?.val() || this.#isBuying) return;
    if (this.#isRepeated()) this.#checkName((name) => this.#askLast(name));
    else if (this.#$repeat) this.#hdl?.showInputError(this.#$repeat, Lumt.get(3154));
  }

  /** What the client can judge comes first; names that pass go to the server. */
  #checkName(onGood?: (name: string) => void): void {
    const name = this.#$name?.val() ?? '';
    this.#showPurchase();
    if (!name) return;
    const fault = this.#faultOf(name);
    if (fault) {
      this.#tellError(Lumt.get(fault));
      return;
    }
    // If Fern has become Ferns by the time the answer for Fern arrives, it is dropped, be it good
    // or bad.
    const isStillThere = () => this.#$name?.val() === name;
    pavrin.getGlobalPage().pipeRequest(
      'account.create.name.validate',
      { name },
      () => {
        // Only a submit passes a callback; during typing a good name simply brings no error.
        if (isStillThere()) onGood?.(name);
      },
      (_handle, refusal) => {
        if (isStillThere()) this.#tellError(wordsOf(refusal));
      },
    );
  }

  /**
   * The first fault wins. A blank at either end gives 1185, two blanks in a row inside the name
   * give 1186. A name with a forbidden character gets 1170 whatever its blanks.
   */
  #faultOf(name: string): TextId | undefined {
    if (this.#illegal.test(name)) return 1170;
    if (/^\s/.test(name)) return 1185;
    if (/\s\s/.test(name)) return 1186;
    return /\s$/.test(name) ? 1185 : undefined;
  }

  #tellError(words: string): void {
    if (words && this.#$name) this.#hdl?.showInputError(this.#$name, words);
  }

  #askLast(name: string): void {
    // Two quick submits can both pass the test in `#confirm` while the server still checks the
    // name; the second one ends here.
    if (this.#isBuying) return;
    this.#isBuying = true;
    purchase({
      price: { diamonds: PRICE },
      name: 'account.name.change',
      fields: { name },
      question: { text: Lumt.get(3153).replace('$NAME$', () => filterHTML(name)), title: 2883, yes: 1073, no: 1074 },
      // Cancelling, success and refusal each have to clear the flag, or no further name could be
      // bought until a reload.
      onCancel: () => (this.#isBuying = false),
      onDone: () => {
        this.#isBuying = false;
        this.#celebrate(name);
      },
      onRefused: (refusal) => {
        this.#isBuying = false;
        // The dialog may be gone by now. The refusal then needs an alert of its own, as there is
        // no field left to show it at.
        if (this.#hdl?.isOpen()) this.#tellError(wordsOf(refusal));
        else showAlert(wordsOf(refusal));
      },
    });
  }

  #celebrate(name: string): void {
    AudioClip.AUDIOCLIP_DIAMONDS_SPEND.play();
    // The client's own record gets the new name at once, ahead of the reload that is handed to the
    // closing message.
    ClientContext.get().getAccount().setName(name);
    // The name is filtered as HTML before it joins the text, and the function keeps dollar signs
    // in it from being read as patterns.
    const words = Lumt.get(3152).replace('$NAME$', () => filterHTML(name));
    showAlertUsingSimpleTextOverlay(words, 1425, 1056, reload);
  }
}

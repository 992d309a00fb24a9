/*
 * Takes an address in two fields and passes it on once both agree and the server has not called it
 * blocked. Each input runs `#judge`, which marks the fields and shows or hides the button.
 * Submitting tests the fields afresh and then asks the server, one request at a time.
 */
import { UserTrackingType } from '../../../contract/codes/startUp.ts';
import { EMAIL_REGEXP } from '../../../contract/emailPattern.ts';
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { UserTrackingUtil } from '../../framework/util/UserTrackingUtil.ts';
import { textWithSupport } from '../rules/showRichText.ts';

/** Letters to this address came back. */
const BOUNCED = 2;

/** Asks for a parent's address, twice, so that no letter goes astray. */
export class ParentPage {
  readonly #$address: ElementSet;
  readonly #$repeat: ElementSet;
  readonly #$send: ElementSet;
  readonly #onAddress: (address: string) => void;
  /**
   * True while the server is being asked. Both callbacks clear it, or no second address could be
   * sent after a blocked one.
   */
  #isAsking = false;

  constructor($page: ElementSet, onAddress: (address: string) => void) {
    this.#onAddress = onAddress;
    this.#$address = part($page, '.consent-address');
    this.#$repeat = part($page, '.consent-repeat');
    this.#$send = part($page, '.consent-send').css('visibility', 'hidden');
    for (const $field of [this.#$address, this.#$repeat]) $field.on('input', () => this.#judge());
    part($page, 'form').on('submit', (event) => {
      // Without this the browser would submit the form itself and leave the page.
      event.preventDefault();
      // A form can also be submitted with the Enter key, so the hidden button alone does not keep
      // a wrong address back.
      if (this.#isGood()) this.#checkAddress(this.#$address.val().trim());
    });
  }

  #isGood(): boolean {
    const address = this.#$address.val().trim();
    // Blanks around either address do not matter, but capitals do: two spellings that differ in
    // case are not a repeat.
    return EMAIL_REGEXP.test(address) && address === this.#$repeat.val().trim();
  }

  /** A field that nobody has touched is not wrong yet. */
  #judge(): void {
    const [address, repeat] = [this.#$address.val().trim(), this.#$repeat.val().trim()];
    const isAddress = EMAIL_REGEXP.test(address);
    const isRepeated = repeat !== '' && repeat === address;
    this.#$address.attr('aria-invalid', String(address !== '' && !isAddress));
    this.#$repeat.attr('aria-invalid', String(repeat !== '' && !isRepeated));
    // With both fields empty neither is marked as wrong, yet the button stays hidden, because an
    // empty repeat does not count as repeated.
    this.#$send.css('visibility', isAddress && isRepeated ? 'visible' : 'hidden');
    if (isAddress) UserTrackingUtil.doTrackOnce(UserTrackingType.NEW_USER_PARENT_EMAIL_VALID);
    if (isRepeated) UserTrackingUtil.doTrackOnce(UserTrackingType.NEW_USER_PARENT_EMAIL_REPEAT_VALID);
  }

  #checkAddress(address: string): void {
    if (this.#isAsking) return;
    this.#isAsking = true;
    pavrin.getGlobalPage().pipeRequest(
      'account.email.isItBlocked',
      { email: address },
      (_handle, { blocked }) => {
        this.#isAsking = false;
        // Any value but a falsy one stops the address: 2 brings text 2957, others 2958. The page
        // stays open, so another address can be typed.
        if (blocked) showAlertUsingSimpleTextOverlay(textWithSupport(blocked === BOUNCED ? 2957 : 2958));
        else this.#onAddress(address);
      },
      () => {
        this.#isAsking = false;
        // If the question itself fails, the address is passed on as though it were not blocked, so
        // a failed request does not hold the player up.
        this.#onAddress(address);
      },
    );
  }
}

/*
 * Runs the consent dialog as a set of pages of which one is shown at a time. Newcomers go from the
 * terms to their age; others begin with the age, or with what follows from it if it is known.
 * `#judgeAge` picks the next page once `isUserMinor` has answered. The answers gather in
 * `#result`, and closing the overlay runs `#handOver`, which gives that record or null to the
 * caller.
 */
import { ConsentType } from '../../../contract/codes/accounts.ts';
import { UserTrackingType } from '../../../contract/codes/startUp.ts';
import type { ConsentRecord } from '../../../contract/consent.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { SimpleTextOverlay } from '../../framework/dialogs/SimpleTextOverlay.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import type { FramedHdl } from '../../framework/overlays/FramedOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { UserTrackingUtil } from '../../framework/util/UserTrackingUtil.ts';
import { InterestsController } from '../interests/InterestsController.ts';
import { textWithSupport } from '../rules/showRichText.ts';
import { isUserMinor } from './isUserMinor.ts';
import { ParentPage } from './ParentPage.ts';

export const getConsentOverlayTemplate$ = template('.consent-overlay');

/**
 * `#show` finds a page by the class `consent-` plus this name, so a new step needs such a page in
 * the template.
 */
type Step = 'terms' | 'age' | 'family' | 'own' | 'parent' | 'refused';

const HIGHEST_AGE = 99;
const ADULT = 18;
/** Delay in ms before the chosen age is read: the picker of an iPhone tells it late. */
const PICKER_DELAY = 500;

const { NO_CONSENT, USER_CONSENT, KWS_USER } = ConsentType;

/**
 * Asks for terms, age and consent, page by page. `onClose` gets what was answered, or null where somebody has said no
 * to the terms or may not come in.
 */
export class ConsentOverlay {
  readonly #onClose: (result: ConsentRecord | null) => void;
  /** Newcomers begin with the terms, and other rules hold for their age. */
  readonly #isSignUp: boolean;
  readonly #$pages = getConsentOverlayTemplate$();
  readonly #overlay: FixedSizeOverlay;
  readonly #hdl: FramedHdl;
  /**
   * Stays null until the terms are accepted or need no asking, and becomes null again after a no
   * on the family page. It is handed over as it stands, so closing the parent page without an
   * address still gives the age.
   */
  #result: ConsentRecord | null = null;
  /** Rises with each age that is chosen: an answer for an earlier one comes too late. */
  #ageChoice = 0;
  /** The one that is being looked up. */
  #askedAge: number | undefined;

  constructor(onClose: (result: ConsentRecord | null) => void, showTermsPageFirst: boolean) {
    this.#onClose = onClose;
    this.#isSignUp = showTermsPageFirst;
    this.#overlay = new FixedSizeOverlay(this.#$pages, { dimmerClickDisabled: true, onClose: () => this.#handOver() });
    this.#hdl = this.#overlay.open();
    this.#bindTerms();
    this.#bindAge();
    this.#bindAnswers();
    if (showTermsPageFirst) {
      this.#show('terms');
      return;
    }
    const age = ClientContext.get().getUserAge();
    // 0 counts as not known, just as in the list of ages, and leads to the question.
    if (age) {
      this.#result = {};
      this.#handleAge(age);
    } else this.#askAge();
  }

  #show(step: Step): void {
    this.#$pages
      .children()
      .each((page) => page.classList.toggle('isShown', page.classList.contains(`consent-${step}`)));
    const $title = part(this.#$pages, `.consent-${step}`).find('h2, p').eq(0);
    this.#$pages.closest('[role="dialog"]').attr('aria-label', $title.text());
    this.#hdl.showCloseBtn(step === 'parent' || step === 'refused');
    this.#hdl.setButtons(step === 'terms' ? this.#pageDownButton() : undefined);
    // The pages share one scrolling body; without this a page would begin where the last one was
    // left.
    this.#$pages.closest('.framed-body').get()?.scrollTo(0, 0);
    this.#hdl.repaintScrollBar();
  }

  #pageDownButton(): ElementSet {
    const $button = $new('button', 'button button-quiet consent-down').attr('aria-label', Lumt.get(1421));
    return $button.append($new('i', 'glyph glyph-next')).on('click', () => this.#overlay.pageDown());
  }

  #bindTerms(): void {
    const $page = part(this.#$pages, '.consent-terms');
    const $law = part($page, '.consent-law');
    insertInertMarkup($law, textWithSupport(2841));
    // The text brings its own headings; they stay in sight while the rest scrolls.
    const $title = $law.find('.title').eq(0);
    // Title and question are both looked up before anything is removed, then copied to their fixed
    // places. Taking them out of the text afterwards keeps them from standing there twice.
    const $question = $law.find('h6').eq(0);
    part($page, '.consent-terms-title').text($title.text());
    part($page, '.consent-terms-question').text($question.text());
    for (const $moved of [$title, $question, $law.find('.icon')]) $moved.remove();
    part($page, '.consent-yes').on('click', () => {
      UserTrackingUtil.doTrackOnce(UserTrackingType.NEW_USER_TERMS_ACCEPTED);
      this.#askAge();
    });
    part($page, '.consent-no').on('click', () => this.#askForTermsAgain());
  }

  /**
   * A no is asked about once more. Staying leaves the terms page as it is; leaving closes the
   * dialog while `#result` is still null, so the caller gets null.
   */
  #askForTermsAgain(): void {
    UserTrackingUtil.doTrackOnce(UserTrackingType.NEW_USER_TERMS_NOT_ACCEPTED);
    const stay = () => UserTrackingUtil.doTrackOnce(UserTrackingType.NEW_USER_CANCEL_TERMS_NOT_ACCEPTED);
    const leave = () => {
      UserTrackingUtil.doTrackOnce(UserTrackingType.NEW_USER_CONFIRM_TERMS_NOT_ACCEPTED);
      this.#overlay.closeOnlyThis();
    };
    SimpleTextOverlay.openOverlay({
      header: 2831,
      body: 2884,
      right: { label: 1073, onClick: stay },
      left: { label: 2931, onClick: leave },
      disableNormalClose: true,
    });
  }

  #askAge(): void {
    this.#result = {};
    this.#show('age');
  }

  #bindAge(): void {
    const support = BrowserSupport.get();
    const isIosApp = support.isDeviceApp() && support.isIos();
    const $ages = part(this.#$pages, '.consent-ages');
    const $done = part(this.#$pages, '.consent-done');
    for (let age = 0; age <= HIGHEST_AGE; age++) $ages.append($new('option', '', String(age)).attr('value', age));
    // Entry 0 means that nothing is chosen, and hides the button. In the iOS app the button shows
    // from the start, so a 0 can get as far as `#takeAge`, which turns it down.
    const showButton = () => $done.css('visibility', isIosApp || $ages.val() !== '0' ? 'visible' : 'hidden');
    showButton();
    $ages.on('change', () => {
      // Another age makes a lookup that is still running worthless, even before the button is
      // pressed again.
      this.#chooseAnew();
      showButton();
    });
    const delay = isIosApp && !support.isIpad() ? PICKER_DELAY : 0;
    // The list is read when the timeout ends and not at the press, so an age that the picker tells
    // late still counts. On an iPhone in the app that is 500 ms after the press, elsewhere the
    // delay is 0.
    $done.on('click', () => startTimeout(() => this.#takeAge(Number.parseInt($ages.val(), 10)), delay, true));
  }

  #takeAge(age: number): void {
    // Written as a negation so that NaN, which fails every comparison, gets the alert as well as
    // 0.
    if (!(age > 0)) showAlert(Lumt.get(2881));
    else if (!EventUtil.clickSpam()) this.#handleAge(age);
  }

  #handleAge(age: number): void {
    if (age === this.#askedAge) return; // a further press would only make everybody wait longer
    // Has to come before `#waitFor(age)`, because it also clears the age that is being asked for.
    const choice = this.#chooseAnew();
    // Adult newcomers are asked about their family without a lookup, so their record holds neither
    // age nor country.
    if (this.#isSignUp && age >= ADULT) {
      this.#show('family');
      return;
    }
    this.#waitFor(age);
    isUserMinor(age, (isMinor, country) => {
      // In a fresh dialog, picking 12 raises the counter to 1 and the press to 2. If the player
      // then picks 30 it stands at 3, and the answer for 12, which carries 2, is dropped.
      if (choice !== this.#ageChoice) return;
      this.#waitFor(undefined);
      this.#judgeAge(age, isMinor, country);
    });
  }

  #chooseAnew(): number {
    this.#waitFor(undefined);
    return ++this.#ageChoice;
  }

  #waitFor(age: number | undefined): void {
    this.#askedAge = age;
    part(this.#$pages, '.consent-done').attr('aria-busy', age === undefined ? null : 'true');
  }

  /**
   * Whoever is no minor answers for themselves, and a minor who is no newcomer goes to the parent
   * page. Among newcomers who are minors the country decides: 'US' or 'us' leads to the parent
   * page, while another or an unknown one closes the dialog at once with NO_CONSENT.
   */
  #judgeAge(age: number, isMinor: boolean, country?: string): void {
    const result: ConsentRecord = { ...this.#result, ...(country && { countryCode: country }), age };
    // The field and `result` are the same object, so what `Object.assign` adds below reaches the
    // field too.
    this.#result = result;
    if (!isMinor) this.#show('own');
    else if (!this.#isSignUp) this.#show('parent');
    else if (country?.toLowerCase() === 'us') {
      // Noted before the page is shown, since the answer of the parent page reads this type, and
      // closing that page hands the record over without an answer.
      Object.assign(result, { consentType: KWS_USER, underage: true });
      this.#show('parent');
    } else {
      Object.assign(result, { consentType: NO_CONSENT, underage: true });
      this.#overlay.closeOnlyThis();
    }
  }

  #bindAnswers(): void {
    const bind = (page: Step, button: string, action: () => void) =>
      part(this.#$pages, `.consent-${page} .consent-${button}`).on('click', action);
    bind('family', 'yes', () => {
      this.#result = { ...this.#result, isParent: true };
      this.#show('own');
    });
    bind('family', 'no', () => {
      // Drops the record that began with the accepted terms, so that a refused newcomer is
      // reported as null.
      this.#result = null;
      this.#show('refused');
    });
    const $own = part(this.#$pages, '.consent-own');
    insertInertMarkup(part($own, '.consent-law'), textWithSupport(2874));
    bind('own', 'yes', () => this.#finish({ consentType: USER_CONSENT }));
    bind('own', 'no', () => this.#finish({ consentType: NO_CONSENT }));
    bind('refused', 'close', () => this.#overlay.closeOnlyThis());
    new ParentPage(part(this.#$pages, '.consent-parent'), (parentEmail) => {
      // KWS_USER is there only if `#judgeAge` has set it for a newcomer from the US; for others
      // the address goes with NO_CONSENT.
      this.#finish({ parentEmail, consentType: this.#result?.consentType === KWS_USER ? KWS_USER : NO_CONSENT });
    });
  }

  /**
   * The answer is spread last, so its consent type replaces one that was noted earlier, while age
   * and country stay.
   */
  #finish(answer: ConsentRecord): void {
    this.#result = { ...this.#result, ...answer };
    this.#overlay.closeOnlyThis();
  }

  /** Newcomers then say what they like. */
  #handOver(): void {
    // Makes a running lookup outdated; its answer would otherwise change pages or close the
    // overlay after the dialog is gone.
    this.#ageChoice++;
    const result = this.#result;
    const isNewcomer = !ClientContext.get().isLoggedIn();
    // Somebody who is logged in, or who has said no, skips the interests. For the others
    // `#onClose` waits until that screen reports back, with the same record.
    if (result && isNewcomer && RealmUtil.get().getInterestsActive()) {
      InterestsController.get().openForNewcomer(result, () => this.#onClose(result));
    } else this.#onClose(result);
  }
}

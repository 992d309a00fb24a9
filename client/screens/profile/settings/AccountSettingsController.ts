/*
 * Runs the settings dialog: it opens a frame with a waiting sign, asks the server for the
 * account's data and then builds the main page out of sections. The sections share `data` and
 * `isTeskuLite` through this object; they change them, show their own views in the same frame and
 * come back by `showMain`. That method builds the page anew from the shared state, so a change has
 * to be stored before it is called.
 */
import { ConsentType } from '../../../../contract/codes/accounts.ts';
import type { AccountSettings } from '../../../../contract/settings.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { $new, type Elements } from '../../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import type { FramedHdl } from '../../../framework/overlays/FramedOverlay.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import { passwords } from '../../password/slot.ts';
import { AgeSettings } from './AgeSettings.ts';
import { ConsentSettings } from './ConsentSettings.ts';
import { CookieSettings } from './CookieSettings.ts';
import { EmailSettings } from './EmailSettings.ts';
import { fillSchoolSection } from './fillSchoolSection.ts';
import { makeLanguageSection$ } from './makeLanguageSection.ts';
import type { SettingsDialog } from './SettingsDialog.ts';

export const getMainSettingsOverlayTemplate$ = template('.accountSettings');

/**
 * Stands in until the server has answered: no consent, and 0 for an unknown age.
 */
const NONE: AccountSettings = { c: ConsentType.NO_CONSENT_PRE_GDPR, b: 0 };
/**
 * In these states of consent the age isn't offered for change.
 */
const RESTRICTED: ConsentType[] = [
  ConsentType.NO_CONSENT_PRE_GDPR,
  ConsentType.NO_CONSENT,
  ConsentType.CONSENT_WITHDRAWN,
];

/** Shows players what the server keeps about them, and lets them change it, one thing at a time. */
export class AccountSettingsController implements SettingsDialog {
  static #instance: AccountSettingsController | undefined;

  data: AccountSettings = NONE;
  isTeskuLite = false;
  #hdl: FramedHdl | undefined;
  /**
   * The sections are made once and kept with the controller, so they must read the data through
   * the dialog when they need it, and not keep a copy.
   */
  readonly #consent = new ConsentSettings(this);
  readonly #age = new AgeSettings(this);
  readonly #emails = new EmailSettings(this);
  readonly #cookies = new CookieSettings(this);

  static get(): AccountSettingsController {
    AccountSettingsController.#instance ??= new AccountSettingsController();
    return AccountSettingsController.#instance;
  }

  /** With `onlyConsent` it shows that section alone. */
  openSettingsOverlay(onlyConsent = false): void {
    this.isTeskuLite = ClientContext.get().getAccount().isTeskuLite(true);
    const $waiting = $new('div', 'accountSettings-waiting').append($new('span', 'loading loading-large'));
    // A dialog that is open already is used again, so there are never two frames of this
    // controller on top of each other.
    if (this.#hdl?.isOpen()) this.#hdl.setNewOverlayContent($waiting);
    else this.#hdl = new FixedSizeOverlay($waiting).open();
    // The player may close the dialog before the answer comes. The data is kept then, but
    // `showMain` shows nothing.
    pavrin.getGlobalPage().pipeRequest('account.settings.get.data', {}, (_handle, data) => {
      this.data = data;
      this.showMain(onlyConsent);
    });
  }

  /**
   * True for a lite account whatever its consent, and for a full one whose consent is missing or
   * withdrawn.
   */
  isRestricted(): boolean {
    return this.isTeskuLite || RESTRICTED.includes(this.data.c);
  }

  showMain(onlyConsent = false): void {
    if (!this.#hdl?.isOpen()) return;
    const $main = getMainSettingsOverlayTemplate$();
    const $consent = part($main, '.accountSettings-consent');
    // Accounts of this consent type see the section only when it was asked for by itself.
    if (onlyConsent || this.data.c !== ConsentType.KWS_USER) this.#consent.fill($consent, onlyConsent);
    else $consent.remove();
    // The template holds all sections, so one that isn't offered has to be taken out. With
    // `onlyConsent` that happens to whatever goes through here.
    const offer = (name: string, isOffered: boolean, fill: ($section: typeof $main) => void) => {
      const $section = part($main, `.accountSettings-${name}`);
      if (isOffered && !onlyConsent) fill($section);
      else $section.remove();
    };
    offer('age', !this.isRestricted(), ($section) => this.#age.fill($section));
    offer('emails', !this.isTeskuLite, ($section) => this.#emails.fill($section));
    const hasSchools = !RealmUtil.get().getInterestsActive();
    offer('school', !this.isTeskuLite && hasSchools, ($section) => fillSchoolSection($section, this.data.f));
    offer('cookies', true, ($section) => {
      if (RealmUtil.get().getRealmNameLowerCase() === 'en') $section.before(makeLanguageSection$());
      this.#cookies.fill($section);
    });
    offer('delete', true, ($section) => {
      // A function as replacement puts the name in as it is; in a plain string, signs such as `$&`
      // would be read as patterns.
      const title = Lumt.get(2961).replace('$NAME$', () => ClientContext.get().getAccountName());
      part($section, 'h3').text(title);
      part($section, '.accountSettings-edit').on('click', () => passwords.current?.openDelete());
    });
    this.#hdl.setNewOverlayContent($main);
  }

  /**
   * The frame takes the opposite flag, hence the negation. After the dialog was closed, a late
   * view is dropped.
   */
  showView($view: Elements, isClosable = true): void {
    if (this.#hdl?.isOpen()) this.#hdl.setNewOverlayContent($view, !isClosable);
  }
}

import { Dimensions } from '../../framework/Dimensions.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { PageHistory } from '../../framework/pages/PageHistory.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { refusalText } from '../../framework/start/loadingScreen.ts';
import { loadRest } from '../../framework/start/features.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { keep } from '../../framework/util/keep.ts';
import { passwords } from '../password/slot.ts';
import { addScenery } from './addScenery.ts';
import { LandingPageController } from './LandingPageController.ts';
import { login } from './login.ts';
import { dropNewName, readNewName } from './newName.ts';
import { versionLabel } from './versionLabel.ts';

const LAST_NAME = 'lastLoginName';
/** Delay before a field takes the focus, in ms: soft keyboards need it. */
const FOCUS_DELAY = 300;
const FADE_DELAY = 200;
/** Where the header of a phone ends, in px. */
const HEADER_END = 104;

type FieldName = 'name' | 'password';

/** The form on which a returning player logs in. What the server refuses is told at the field that it concerns. */
export class LoginPageController {
  readonly #$root: ElementSet;
  readonly #fields: Record<FieldName, ElementSet>;
  readonly #$loginButton: ElementSet;
  readonly #$progress: ElementSet;
  readonly #history = new PageHistory<'login'>((page) => this.#turnTo(page));
  #submitting = false;
  #isLeft = false;
  #recoveryOpening = false;

  constructor(root = $('.loginpage')) {
    this.#$root = root;
    this.#fields = { name: root.find('.login-box-name-input'), password: root.find('.login-box-password-input') };
    this.#$loginButton = root.find('.login-box-done-btn');
    this.#$progress = root.find('.loginProgressBar').hide();
    const phone = LayoutTarget.w320.isActive();
    if (phone) this.setMobileHeight(root.find('.login-centered-bg'), 40);
    addScenery(root, ['marel', 'fox']);
    this.#startClouds();
    root.find('.login-header').addClass(phone ? 'largeText' : 'extraLargeText');
    versionLabel(root.find('.version_info'), true);
    this.#bind();
    if (phone) this.#fadeIn();
    this.#focusFirst();
    this.#updateButton();
    this.#history.add('login');
  }

  /** On phones, places a box in the middle of the screen and `offset` px lower. */
  setMobileHeight(element: ElementSet, offset: number): void {
    const box = element.get();
    if (!box || !LayoutTarget.w320.isActive()) return;
    const top = (Dimensions.get().getContentAreaHeight() - box.offsetHeight) / 2 + offset;
    element.css('top', Math.max(HEADER_END, top)); // on its side, a phone is lower than the box
  }

  #startClouds(): void {
    const support = BrowserSupport.get();
    const clouds = this.#$root.find('.login-cloud-container');
    if (support.isAndroid()) {
      clouds.hide();
      return;
    }
    // These two cross the sky once.
    clouds.find('.login-cloud4, .login-cloud5').on(support.getAnimationEndEvent(), (_event, cloud) => {
      cloud.style.display = 'none';
    });
  }

  #fadeIn(): void {
    this.#$root.css('opacity', 0);
    startTimeout(() => this.#$root.css({ transition: 'opacity 500ms', opacity: 1 }), FADE_DELAY);
  }

  #focusFirst(): void {
    const { name, password } = this.#fields;
    const support = BrowserSupport.get();
    const newName = readNewName();
    dropNewName();
    if (newName) name.val(newName);
    if (support.isDeviceApp()) {
      startTimeout(() => {
        (newName ? password : name).get()?.focus();
        if (support.isAndroid()) window.deviceBridge?.keyboard?.show?.();
      }, FOCUS_DELAY);
      return;
    }
    const lastName = newName ?? localStorage.getItem(LAST_NAME);
    if (lastName) name.val(lastName);
    (lastName ? password : name).get()?.focus();
  }

  #bind(): void {
    const { name, password } = this.#fields;
    name.on('keyup input', () => this.#edited('name'));
    password.on('keyup change input', () => this.#edited('password'));
    name.on('keydown', (event) => {
      if ((event as KeyboardEvent).key !== 'Enter') return;
      event.preventDefault();
      startTimeout(() => password.get()?.focus(), FOCUS_DELAY);
    });
    this.#$root.find('form').on('submit', (event) => {
      event.preventDefault();
      this.#submit();
    });
    this.#$root.find('.login-back-btn').on('click', () => this.#back());
    // Its place is kept: the button below must not slip away from under a finger.
    const forgotten = this.#$root.find('.login-box-forgot-pwd-btn').css('visibility', 'hidden');
    forgotten.on('click', () => this.#openRecovery());
    const showForgotten = () => {
      if (passwords.current) forgotten.css('visibility', 'visible');
    };
    showForgotten();
    loadRest().then(showForgotten, (error: unknown) => console.error(error)); // help comes a moment later
  }

  #edited(field: FieldName): void {
    this.#showError(field);
    this.#updateButton();
  }

  #isFilled(): boolean {
    return this.#fields.name.val() !== '' && this.#fields.password.val() !== '';
  }

  #updateButton(): void {
    this.#$loginButton.css('visibility', this.#isFilled() && !this.#submitting ? 'visible' : 'hidden');
  }

  #submit(): void {
    if (this.#submitting || this.#recoveryOpening || !this.#isFilled()) return;
    this.#submitting = true;
    this.#updateButton();
    this.#$progress.show();
    this.#showError('name');
    this.#showError('password');
    const name = this.#fields.name.val();
    keep(localStorage, LAST_NAME, name);
    login(name, this.#fields.password.val(), (_handle, refusal) => {
      if (this.#isLeft) return;
      const { errorText } = refusal;
      this.#submitting = false;
      this.#$progress.hide();
      this.#updateButton();
      if (errorText === 'name') this.#showError('name', 1079);
      else if (errorText === 'password') this.#showError('password', 1078);
      else if (errorText) window.alert(refusalText(refusal));
    });
  }

  /** Shows a text at a field, or without one takes it away. */
  #showError(field: FieldName, lumt?: number): void {
    const input = this.#fields[field];
    this.#$root.find(`.login-box-${field}-errorbox-top`).html(lumt ? Lumt.get(lumt) : '');
    input.attr('aria-invalid', lumt ? 'true' : null);
    if (!lumt) return;
    input.get()?.focus();
    this.#$loginButton.css('visibility', 'hidden'); // until the next key
  }

  #openRecovery(): void {
    if (this.#submitting) return;
    this.#recoveryOpening = true;
    passwords.current?.openRecovery(() => {
      this.#recoveryOpening = false;
    }, this.#fields.name.val());
  }

  /** The browser has gone back or forward. What lies over this page stays. */
  #turnTo(page: 'login' | undefined): void {
    if (page) return;
    if (OverlayController.get().getLength() > 0) window.history.forward();
    else this.#back();
  }

  #back(): void {
    this.#history.leave();
    this.#isLeft = true;
    for (const field of Object.values(this.#fields)) field.get()?.blur();
    LandingPageController.get().showPage();
    LandingPageController.get().showSignupAndLoginField();
  }
}

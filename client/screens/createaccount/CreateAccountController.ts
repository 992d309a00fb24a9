/*
 * Leads a newcomer through three pages, from the figure over its clothes to name and password, and
 * then creates the account. One Outfit is shared by the pages, so a choice on one shows on the
 * others. Moving on adds an entry to PageHistory, and going back runs through the browser, which
 * reports to #turnTo. When the form is sent, the consent overlay comes first, and its record
 * travels with the request. Every regular end passes through #destroy, while a refusal returns to
 * the form.
 */
import { UserTrackingType } from '../../../contract/codes/startUp.ts';
import type { ConsentRecord } from '../../../contract/consent.ts';
import type { Answer } from '../../../contract/messages.ts';
import { ConsentOverlay } from '../consent/ConsentOverlay.ts';
import { openTeskuLiteOverlay, showLiteNotice } from '../consent/openTeskuLiteOverlay.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { PageHistory } from '../../framework/pages/PageHistory.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { UserTrackingUtil } from '../../framework/util/UserTrackingUtil.ts';
import { addScenery } from '../landingpage/addScenery.ts';
import { LandingPageController } from '../landingpage/LandingPageController.ts';
import { doLogin, keepLoginKey } from '../landingpage/login.ts';
import { dropNewName, keepNewName } from '../landingpage/newName.ts';
import { dropDraft, keepDraft, readDraft } from './draft.ts';
import { DressUpPage } from './DressUpPage.ts';
import { GenderPage } from './GenderPage.ts';
import { NewbieAvatarView } from './NewbieAvatarView.ts';
import { Outfit } from './Outfit.ts';
import { SignUpForm } from './SignUpForm.ts';

type PageName = 'gender' | 'dressup' | 'signup';

/** Delay before the name takes the focus, in ms. */
const FOCUS_DELAY = 500;

/** From a figure over its clothes, a name and a password to an account. Each visit begins anew, unless the last one was cut off. */
export class CreateAccountController {
  readonly #$root: ElementSet;
  readonly #outfit = new Outfit();
  readonly #dressUp: DressUpPage;
  readonly #preview: NewbieAvatarView;
  readonly #form: SignUpForm;
  /**
   * The arrow function puts off the use of this.#turnTo until the browser moves, when the
   * constructor is long done.
   */
  readonly #history = new PageHistory<PageName>((page) => this.#turnTo(page));

  constructor($root = $('.createaccount')) {
    this.#$root = $root;
    addScenery($root, []);
    $root.find('.createaccount-header').addClass(LayoutTarget.w320.isActive() ? 'largeText' : 'extraLargeText');
    this.#dressUp = new DressUpPage(this.#page('dressup'), this.#outfit);
    const genderPage = new GenderPage(this.#page('gender'), (gender) => {
      // setGender tells whether anything changed; choosing the same figure again must not empty
      // the shelves.
      if (this.#outfit.setGender(gender)) this.#dressUp.onGenderChanged();
    });
    this.#preview = new NewbieAvatarView(this.#outfit, part(this.#page('signup'), '.createaccount-stand'));
    this.#form = new SignUpForm(part(this.#page('signup'), 'form'), () => this.#askConsent());
    const draft = readDraft();
    if (draft) {
      // The clothes come along with the gender, so the figure looks as it did when the visit was
      // cut off.
      this.#outfit.setGender(draft.gender, draft.aiids);
      genderPage.show(draft.gender);
      this.#form.setName(draft.name);
    }
    // Comes after the draft has been put back. Bound earlier, the save set off by setGender would
    // store the name field before setName has filled it.
    this.#keepWhatIsMade();
    this.#bindWays();
    this.#goTo('gender');
  }

  #page(name: PageName): ElementSet {
    return part(this.#$root, `.createaccount-${name}`);
  }

  #keepWhatIsMade(): void {
    const save = () => {
      const gender = this.#outfit.getGender();
      const aiids = this.#outfit.getAiids();
      // Before a figure is chosen and dressed there is nothing worth keeping, and an older draft
      // stays as it is.
      if (gender && aiids.length > 0) keepDraft({ gender, aiids, name: this.#form.getName() });
    };
    this.#outfit.worn.addView({ updateAdded: save, updateRemoved: save, updateReset: save });
    part(this.#page('signup'), '.createaccount-name').on('input', save);
  }

  #bindWays(): void {
    const bind = (page: PageName, button: 'back' | 'next', action: () => void) =>
      part(this.#page(page), `.createaccount-${button}`).on('click', action);
    bind('gender', 'back', () => this.#leave());
    bind('gender', 'next', () => this.#goTo('dressup'));
    // Goes through the browser, so that its own back button and this one take the same path and no
    // new entry is added.
    bind('dressup', 'back', () => window.history.back());
    bind('dressup', 'next', () => {
      UserTrackingUtil.doTrackOnce(UserTrackingType.NEW_USER_DRESSUP_NEXT);
      this.#goTo('signup');
    });
    bind('signup', 'back', () => window.history.back());
  }

  #goTo(name: PageName): void {
    // Only steps forward come through here. #turnTo calls #display directly, as the browser has
    // already moved to the entry.
    this.#history.add(name);
    this.#display(name);
  }

  /** The browser has gone back or forward. While the consent is asked for and the account made, nobody turns back. */
  #turnTo(name: PageName | undefined): void {
    if (!this.#$root.hasClass('isWaiting')) {
      if (name) this.#display(name);
      else this.#leave();
    } else if (name !== 'signup') window.history.forward();
  }

  #display(name: PageName): void {
    this.#$root.attr('data-page', name);
    if (name === 'dressup') this.#dressUp.show();
    else this.#dressUp.hide();
    // The figure beside the form is painted on this page alone, which keeps changes of clothes on
    // the dress-up page quick.
    if (name !== 'signup') {
      this.#preview.hide();
      return;
    }
    this.#preview.show();
    startTimeout(() => {
      // Within the 500 ms the player may have gone back, and the focus would then go to a field on
      // a hidden page.
      if (this.#$root.attr('data-page') === 'signup') this.#form.focus();
    }, FOCUS_DELAY);
  }

  #askConsent(): void {
    // Set before the overlay opens, since #turnTo reads this class to hold the player on the page.
    // A refusal by the server takes it away again; a null from the overlay leaves sign-up
    // altogether.
    this.#$root.addClass('isWaiting');
    new ConsentOverlay((result) => (result ? this.#createAccount(result) : this.#leave()), true);
  }

  #createAccount(consentResult: ConsentRecord): void {
    const gender = this.#outfit.getGender();
    if (!gender) return;
    this.#$root.addClass('isCreating');
    // Kept only while the request is under way; both answers drop it again.
    keepNewName(this.#form.getName());
    pavrin.getPage().pipeRequest(
      'account.create.submit',
      {
        name: this.#form.getName(),
        password: this.#form.getPassword(),
        gender,
        aiids: this.#outfit.getAiids(),
        poseId: this.#outfit.getPoseId(),
        consentResult,
      },
      (_handle, answer) => {
        dropNewName();
        this.#$root.removeClass('isCreating');
        // Sign-up is cleared away before the login begins, and with it the draft, which has served
        // its purpose.
        this.#destroy();
        enter(answer, consentResult);
      },
      (_handle, refusal) => {
        dropNewName();
        // Without isWaiting the way back is open again, and the form can be sent once more with
        // another name or password.
        this.#$root.removeClass('isWaiting isCreating');
        const { isCustom, nameValidationReasonLumt, passwordValidationReasonLumt, errorText } = refusal;
        if (!isCustom) return;
        // One reason is shown at a time, the name before the password. The alert is for refusals
        // that belong to neither field.
        if (nameValidationReasonLumt) this.#form.refuse('name', nameValidationReasonLumt);
        else if (passwordValidationReasonLumt) this.#form.refuse('password', passwordValidationReasonLumt);
        else showAlert(errorText ?? '');
      },
    );
  }

  #leave(): void {
    // Has to come before #destroy, which ends the history.
    this.#history.leave();
    this.#destroy();
    LandingPageController.get().showPage();
    LandingPageController.get().showSignupAndLoginField();
  }

  #destroy(): void {
    // This is why a draft is found only after a visit that was cut off, such as by a reload: both
    // leaving and succeeding come through here.
    dropDraft();
    this.#history.end();
    this.#preview.destroy();
    this.#dressUp.destroy();
    this.#outfit.destroy();
  }
}

/** Whoever comes into Tesku Lite by an answer of their own first reads what that is. */
function enter(answer: Answer<'account.create.submit'>, { underage, parentEmail }: ConsentRecord): void {
  const { clientData, autologinKey } = answer;
  keepLoginKey(autologinKey); // the account is there, also for whoever doesn't read to the end
  const logIn = () => doLogin(clientData, autologinKey);
  // A child of 11 in Britain has underage set and goes straight in. A player of 14 in the US who
  // said no has neither underage nor an address, so notice 2940 comes first, and closing it logs
  // in.
  if (!clientData.account.lite || underage) logIn();
  else if (parentEmail) showLiteNotice(2927, logIn);
  else openTeskuLiteOverlay(2940, false, logIn);
}

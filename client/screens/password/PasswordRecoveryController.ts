/*
 * Walks a dialog from page to page until a new password is set. Answers to 'password.getResetCode'
 * replace #progress, pushes from the server are merged into it, and #showState picks a page for
 * the state it then holds. #page builds the pages, and their forms send through the one shared
 * #request, whose callbacks lead on to the next page. One instance serves every opening, so
 * openOverlay first takes the new name and gives up the old request, then sets #hdl, without which
 * a page has nowhere to appear.
 */
import { PasswordRecoveryState } from '../../../contract/codes/accounts.ts';
import type { FoundAccount } from '../../../contract/password.ts';
import type { Answer, Heard, Request } from '../../../contract/messages.ts';
import { EMAIL_REGEXP } from '../../../contract/emailPattern.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import type { FramedHdl } from '../../framework/overlays/FramedOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { checkPassword } from '../landingpage/checkPassword.ts';
import { FoundAccounts } from './FoundAccounts.ts';
import { OneRequest } from './OneRequest.ts';

export const getPasswordRecoveryOverlay$ = template('.password-recovery');

const { NOT_STARTED, READY_TO_RESET, RESET_EXPIRED, RESET_SUCCESSFUL, NO_OPTIONS_AVAILABLE, SHOW_OPTIONS } =
  PasswordRecoveryState;

/**
 * The end of a class in the template: 'found' stands for .recovery-found. Entering the code has no
 * name here, as #showCode rewords 'email'.
 */
type PageName = 'name' | 'remember' | 'found' | 'nobody' | 'unavailable' | 'options' | 'email' | 'change' | 'done';

type Progress = Partial<Answer<'password.getResetCode'>>;

const PUSH = 'pwRecovery.stateUpdated';

/**
 * Leads somebody who has forgotten the password to a new one: by name, e-mail address and code. How far they are is up to
 * the server. A player who is logged in sets a new one at once.
 */
export class PasswordRecoveryController {
  static #instance: PasswordRecoveryController | undefined;

  /**
   * Empty until the first answer, and kept when the dialog closes.
   */
  #progress: Progress = {};
  /** What somebody has typed so far as their name. */
  #defaultName = '';
  #hdl: FramedHdl | undefined;
  #$page = $([]);
  /**
   * A function, not a fixed set: every page brings its own button, so it must look in whatever
   * #$page holds at that moment.
   */
  readonly #request = new OneRequest(() => this.#$page.find('.recovery-send'));
  #found: FoundAccounts | undefined;
  /**
   * Kept in a field because removing the listener takes the very same function that was added.
   */
  readonly #hearPush = (_handle: string, push: Heard<typeof PUSH>) => this.#receiveState(push.state, push.accountName);

  static get(): PasswordRecoveryController {
    PasswordRecoveryController.#instance ??= new PasswordRecoveryController();
    return PasswordRecoveryController.#instance;
  }

  openOverlay(onOverlayOpen: (() => void) | undefined, name: string): void {
    this.#defaultName = name;
    this.#request.giveUp();
    const overlay = new FixedSizeOverlay($new('span', 'recovery-loading loading loading-large'), {
      onPostDomPreTransition: () => {
        pavrin.getGlobalPage().addPipeListener(PUSH, this.#hearPush);
        onOverlayOpen?.();
      },
      onOpenTransitionCompleted: () => {
        // Somebody logged in needs no code, so the server isn't asked how far they are.
        if (ClientContext.get().isLoggedIn()) this.#showChange();
        else this.#ask({}, () => this.#begin());
      },
      onClose: () => {
        pavrin.getGlobalPage().removePipeListener(PUSH, this.#hearPush);
        this.#found?.close();
        // An overlay that finishes closing after the next one has opened must not wipe the newer
        // handle.
        if (this.#hdl === hdl) this.#hdl = undefined;
      },
    });
    const hdl = overlay.open();
    this.#hdl = hdl;
  }

  // What the server knows

  #ask(
    fields: Request<'password.getResetCode'>,
    onProgress: () => void,
    onRefusal?: (errorText?: string) => void,
  ): void {
    this.#request.ask(
      'password.getResetCode',
      fields,
      (answer) => {
        // Replaces everything, so a name or options from an earlier answer are gone unless this
        // one repeats them. It comes before onProgress, which reads the new state.
        this.#progress = answer;
        onProgress();
      },
      ({ errorText }) => onRefusal?.(errorText),
    );
  }

  /** Where it was left, unless somebody else has forgotten theirs by now. */
  #begin(): void {
    // Case and outer spaces don't count: ' MIRA ' matches 'Mira', while 'Mira' against 'Lemon
    // Sock' starts again. If either name is empty, the progress stands.
    const [wanted, known] = [this.#defaultName, this.#progress.accountName].map((name) => name?.trim().toLowerCase());
    if (wanted && known && wanted !== known) this.#giveUp();
    this.#showState();
  }

  #giveUp(): void {
    pavrin.getPage().pipeRequest('password.resetFlow', {});
    // Set without waiting for the server, so that #showState shows the name page right after. The
    // known name and options go with it.
    this.#progress = { state: NOT_STARTED };
  }

  /**
   * A state that isn't listed leaves the present page as it is.
   */
  #showState(): void {
    const { state } = this.#progress;
    if (state === NOT_STARTED) this.#showName();
    else if (state === NO_OPTIONS_AVAILABLE) this.#page('unavailable');
    else if (state === SHOW_OPTIONS) this.#showOptions();
    else if (state === READY_TO_RESET) this.#showChange();
  }

  #receiveState(state: PasswordRecoveryState, accountName?: string): void {
    // Options survive a push, as it brings just a state and perhaps a name. A missing or empty
    // name doesn't overwrite the known one.
    this.#progress = { ...this.#progress, state, ...(accountName && { accountName }) };
    // Brings #progress up to date without changing the page, so it can't disturb somebody who is
    // typing.
    const refresh = () => this.#ask({}, () => undefined);
    if (state === RESET_SUCCESSFUL) {
      // Ends the flow on the server too, or the next opening could find the finished one. #giveUp
      // shows no page itself, so #showDone has to follow.
      this.#giveUp();
      this.#showDone();
    } else if (state === READY_TO_RESET) {
      refresh();
      this.#showState();
    } else if (state === RESET_EXPIRED) refresh();
  }

  // The pages

  /** Shows a fresh copy of a page, unless the dialog has closed meanwhile. */
  #page(name: PageName): ElementSet {
    const $page = part(getPasswordRecoveryOverlay$(), `.recovery-${name}`);
    this.#$page = $page;
    this.#hdl?.setNewOverlayContent($page);
    return $page;
  }

  /** The field of a page, and what its button does with the words in it. */
  #bindField($page: ElementSet, onWords: ($field: ElementSet, words: string) => void, emptyLumt: number): ElementSet {
    const $field = part($page, '.recovery-field');
    part($page, 'form').on('submit', (event) => {
      // Otherwise the browser would submit the form itself and load another page.
      event.preventDefault();
      // Words go on exactly as typed; blanks alone count as words, and just an empty field is
      // refused here.
      if ($field.val()) onWords($field, $field.val());
      else this.#refuse($field, emptyLumt);
    });
    return $field;
  }

  /** With words of the server where it wants no more tries for a while: then nothing is wrong with the field. */
  #refuse($field: ElementSet, lumt: number, words?: string): void {
    this.#hdl?.showInputError($field, Lumt.get(lumt));
    if (words) showAlert(words);
  }

  #close(): void {
    this.#hdl?.close();
  }

  #showName(): void {
    this.#request.giveUp(); // whoever has gone back is writing here when the answer comes
    const $page = this.#page('name');
    const lookUp = ($field: ElementSet, name: string) => {
      const found = () => {
        // #ask has already replaced #progress, so the name as typed wins over the one in the
        // answer: 'mira moon' over 'Mira Moon'.
        this.#progress.accountName = name;
        this.#showState();
      };
      this.#ask({ name }, found, (errorText) => {
        if (errorText === 'not found') this.#refuse($field, 1079);
        else if (errorText === 'deleted') this.#refuse($field, 1202);
      });
    };
    this.#bindField($page, lookUp, 1256).val(this.#defaultName);
    part($page, '.recovery-forgot').on('click', () => this.#showRemember());
  }

  #showRemember(): void {
    this.#request.giveUp();
    const $page = this.#page('remember');
    // Goes past #ask, because suggestions say nothing about the progress and must not replace it.
    const search = (_field: ElementSet, name: string) =>
      this.#request.ask(
        'account.name.forgot',
        { name },
        ({ suggestions }) => this.#showFound(suggestions),
        ({ errorText }) => handleError(errorText ?? ''),
      );
    const $field = this.#bindField($page, search, 1256).val(this.#defaultName);
    // Keeps the words for the way back, as #showName fills its field from #defaultName.
    $field.on('input', () => {
      this.#defaultName = $field.val();
    });
    part($page, '.recovery-back').on('click', () => this.#showName());
  }

  #showFound(found: readonly FoundAccount[]): void {
    // The answer may come after the dialog has closed; a list made then would miss the onClose
    // that closes it.
    if (!this.#hdl) return;
    const $page = this.#page(found.length > 0 ? 'found' : 'nobody');
    part($page, '.recovery-back').on('click', () => this.#showRemember());
    if (found.length === 0) return;
    this.#found?.close();
    this.#found = new FoundAccounts(part($page, '.recovery-accounts'), found, (name) => {
      // Setting a value fires no event, so 'input' is triggered for whatever listens to the log-in
      // field.
      $('#frame .login-box-name-input').val(name).trigger('input');
      this.#close();
    });
  }

  #showOptions(): void {
    const $page = this.#page('options');
    this.#sayWhose($page);
    const { options } = this.#progress;
    if (!options) return;
    const $way = part($page, '.recovery-way');
    const $mail = part($page, '.recovery-mail');
    // The parents' address goes first: with ['EMAIL', 'EMAIL_PARENT'] the page speaks of the
    // parents, and #showEmail words its field to match.
    const isParents = options.includes('EMAIL_PARENT');
    if (isParents || options.includes('EMAIL')) {
      if (isParents) $way.text(Lumt.get(3065));
      $mail.on('click', () => this.#showEmail(isParents));
      part($page, '.recovery-support').remove();
      return;
    }
    $way.text(Lumt.get(3064));
    part($page, '.recovery-option').addClass('isClosed');
    $mail.remove();
    part($page, '.recovery-support')
      .empty()
      .append($new('p', 'smallText', Lumt.get(3141)));
  }

  #showEmail(isParents: boolean): void {
    const $page = this.#page('email');
    const takeAddress = ($field: ElementSet, email: string) => {
      // Checked before asking, so 'test' gets its bubble without a request.
      if (!EMAIL_REGEXP.test(email.trim())) this.#refuse($field, 1594);
      else
        this.#ask(
          { email },
          () => this.#showCode(),
          (words) => this.#refuse($field, 3074, words),
        );
    };
    const $field = this.#bindField($page, takeAddress, 1594);
    if (isParents) $field.attr('placeholder', Lumt.get(2876)).attr('aria-label', Lumt.get(2876));
    part($page, '.recovery-back').on('click', () => this.#showOptions());
  }

  #showCode(): void {
    const $page = this.#page('email');
    part($page, '.recovery-words').text(Lumt.get(3073));
    const takeCode = ($field: ElementSet, code: string) =>
      this.#ask(
        { code },
        () => this.#showState(),
        (words) => this.#refuse($field, 1464, words),
      );
    const $field = this.#bindField($page, takeCode, 1464).addClass('recovery-code');
    // The input mode merely suggests a keyboard with digits; it keeps no letters out.
    $field.attr('placeholder', Lumt.get(3072)).attr('aria-label', Lumt.get(3072)).attr('inputmode', 'numeric');
    part($page, '.recovery-back').on('click', () => this.#showOptions());
  }

  #showChange(): void {
    const $page = this.#page('change');
    // A logged-in player has come without a flow, so there is neither a name to show nor anything
    // to stop.
    if (!ClientContext.get().isLoggedIn()) this.#sayWhose($page);
    const $new = part($page, '.recovery-new');
    const $repeat = part($page, '.recovery-repeat');
    for (const $field of [$new, $repeat]) {
      // Leaving a field checks the new password alone. A repeat that differs is tolerated until
      // the form is sent, as it may be half done.
      $field.on('change', () => $new.val() && this.#isGood($new, $repeat, false));
    }
    part($page, 'form').on('submit', (event) => {
      event.preventDefault();
      if (!this.#isGood($new, $repeat, true)) return;
      // The answer takes the same way as a push, so the done page comes through #receiveState in
      // both cases.
      this.#request.ask(
        'password.resetPassword',
        { password: $new.val() },
        ({ state }) => this.#receiveState(state),
        ({ isCustom, errorText }) => isCustom && showAlert(errorText ?? ''),
      );
    });
  }

  /**
   * Gives true just when nothing is refused and the repeat is filled in. On sending, 'paperkite7'
   * with 'paperkite' puts 3096 at the repeat and gives false; with isWritten false the same pair
   * passes.
   */
  #isGood($new: ElementSet, $repeat: ElementSet, isWritten: boolean): boolean {
    const broken = checkPassword($new.val(), '', isWritten);
    if (broken) this.#refuse($new, broken);
    else if (isWritten && $new.val() !== $repeat.val()) this.#refuse($repeat, 3096);
    else return $repeat.val() !== '';
    return false;
  }

  #showDone(): void {
    const $page = this.#page('done');
    if (ClientContext.get().isLoggedIn()) part($page, '.recovery-words').text(Lumt.get(1469));
    part($page, '.recovery-close').on('click', () => this.#close());
  }

  /** Whose password it is, and how to stop. */
  #sayWhose($page: ElementSet): void {
    // The group in the pattern keeps the link's words in the result: 'a<a>b</a>c' becomes 'a',
    // 'b', 'c'. The defaults cover a text without a link.
    const [before = '', link = '', after = ''] = Lumt.get(3080).split(/<a>(.*?)<\/a>/);
    // A function as replacement puts the name in literally; in a plain string, signs such as '$&'
    // would be read as patterns.
    const withName = (words: string) => words.replace('$NAME$', () => this.#progress.accountName ?? '');
    const $stop = $new('button', 'link', link).on('click', () => {
      this.#giveUp();
      this.#close();
    });
    const $words = [$new('span', '', withName(before)), $stop, $new('span', '', withName(after))];
    part($page, '.recovery-whose').append($words.flatMap((words) => [...words]));
  }
}

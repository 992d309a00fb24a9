import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part } from '../../framework/pages/template.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { checkPassword } from '../landingpage/checkPassword.ts';

/** Delay before the password takes the focus, in ms: soft keyboards need it. */
const FOCUS_DELAY = 300;

type FieldName = 'name' | 'password';

/** Name and password of somebody new. What speaks against them is told at their fields, while they are written. */
export class SignUpForm {
  readonly #$form: ElementSet;
  readonly #fields: Record<FieldName, ElementSet>;
  readonly #$checking: ElementSet;
  readonly #$done: ElementSet;
  readonly #isValid = { name: false, password: false };
  /** The server judges names only once the first one has been written to its end. */
  #hasLeftName = false;

  constructor($form: ElementSet, onDone: () => void) {
    this.#$form = $form;
    this.#fields = { name: part($form, '.createaccount-name'), password: part($form, '.createaccount-password') };
    this.#$checking = part($form, '.createaccount-checking').hide();
    this.#$done = part($form, '.createaccount-done');
    this.#showDone();
    const { name, password } = this.#fields;
    name.on('input', () => this.#checkName());
    name.on('blur', () => {
      this.#hasLeftName = true;
      this.#checkName();
    });
    name.on('keydown', (event) => {
      if ((event as KeyboardEvent).key !== 'Enter') return;
      event.preventDefault();
      startTimeout(() => password.get()?.focus(), FOCUS_DELAY);
    });
    password.on('input', () => this.#checkPassword(false));
    password.on('blur', () => this.#checkPassword(true));
    $form.on('submit', (event) => {
      event.preventDefault();
      this.#checkPassword(true);
      if (this.#isComplete()) onDone();
    });
  }

  getName(): string {
    return this.#fields.name.val();
  }

  /** A name written before; it is judged when its field is left. */
  setName(name: string): void {
    this.#fields.name.val(name);
  }

  getPassword(): string {
    return this.#fields.password.val();
  }

  /** Before anybody has written a name, its field waits for it. */
  focus(): void {
    if (!this.#hasLeftName) this.#fields.name.get()?.focus();
  }

  /** Shows a text at a field, which is then to be changed. */
  refuse(field: FieldName, lumt: number): void {
    this.#judge(field, false, lumt);
    this.#fields[field].get()?.focus();
  }

  #isComplete(): boolean {
    return this.#isValid.name && this.#isValid.password;
  }

  #judge(field: FieldName, isValid: boolean, lumt?: number): void {
    this.#isValid[field] = isValid;
    part(this.#$form, `.createaccount-${field}-error`).text(lumt ? Lumt.get(lumt) : '');
    this.#fields[field].attr('aria-invalid', lumt ? 'true' : null);
    this.#showDone();
  }

  #showDone(): void {
    this.#$done.css('visibility', this.#isComplete() ? 'visible' : 'hidden');
  }

  #checkName(): void {
    const name = this.getName();
    const forbidden = RealmUtil.get().getLegalCharactersRegExpString();
    const reason = () => {
      if (forbidden && new RegExp(forbidden, 'i').test(name)) return 1170;
      if (/^\s/.test(name)) return 1185;
      if (/\s\s/.test(name)) return 1186;
      return this.#hasLeftName && /\s$/.test(name) ? 1185 : undefined;
    };
    const broken = name ? reason() : undefined;
    if (broken || !name || !this.#hasLeftName) {
      this.#$checking.hide();
      this.#judge('name', false, broken);
    } else this.#askServer(name);
  }

  /** Until the answer comes the name is as good as it was; one for an older name changes nothing. */
  #askServer(name: string): void {
    this.#$checking.show();
    part(this.#$form, '.createaccount-name-error').text('');
    this.#fields.name.attr('aria-invalid', null);
    pavrin.getPage().pipeRequest(
      'account.create.name.validate',
      { name },
      (_handle, answer) => {
        if (answer.name !== this.getName()) return;
        this.#$checking.hide();
        this.#judge('name', true);
        this.#checkPassword(false);
      },
      (_handle, refusal) => {
        const { nameValidationReasonLumt: lumt } = refusal;
        if ((refusal.name ?? name) !== this.getName()) return;
        this.#$checking.hide();
        if (lumt) this.#judge('name', false, lumt);
      },
    );
  }

  #checkPassword(isWritten: boolean): void {
    const password = this.getPassword();
    const broken = password ? checkPassword(password, this.getName(), isWritten) : undefined;
    this.#judge('password', password !== '' && !broken, broken);
  }
}

import { randomInt } from 'node:crypto';
import { PasswordRecoveryState } from '../../contract/codes/accounts.ts';
import type { Answer } from '../../contract/messages.ts';
import { accountOf, type AccountRow, findAccount } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { findLogin } from '../landingpage/logins.ts';
import { printLetter } from '../letters/printLetter.ts';
import { addressesOf } from '../settings/addresses.ts';
import { wasDeleted } from '../createaccount/deletedAccounts.ts';

const { NOT_STARTED, READY_TO_RESET, SHOW_OPTIONS, WAITING_FOR_EMAIL_CODE } = PasswordRecoveryState;

type Progress = Answer<'password.getResetCode'>;

/** How long a code is good, and then the leave to set a password; in seconds. */
const VALID = 1800;
const MOST_TRIES = 10;
const LOWEST_CODE = 100_000;

const plain = (address: string | null): string => (address ?? '').trim().toLowerCase();

/** How far one client has come on the way to a new password for a forgotten one. */
export class Recovery {
  #player: number | undefined;
  #code: { words: string; until: number; triesLeft: number } | undefined;
  #mayResetUntil = 0;

  /** Without an account the way begins anew. */
  progress({ store, now }: Call): Progress {
    const account = this.#player === undefined ? undefined : findAccount(store, this.#player);
    if (!account) return { state: NOT_STARTED };
    const state = now < this.#mayResetUntil ? READY_TO_RESET : SHOW_OPTIONS;
    return { state, accountName: account.name, options: optionsOf(account) };
  }

  nameAccount(call: Call, name: string): Progress {
    if (wasDeleted(call.store, name)) throw refusal({ errorText: 'deleted' });
    const login = findLogin(call.store, name);
    if (login?.password === undefined) throw refusal({ errorText: 'not found' });
    this.forget();
    this.#player = login.id;
    return this.progress(call);
  }

  /** Sends a code, where the address is on file; an earlier code is void. */
  sendCode(call: Call, address: string): Progress {
    const account = this.#account(call);
    const all = [...addressesOf(call.store, account.id), account.parent_email];
    const known = all.find((one) => one !== null && plain(one) === plain(address));
    if (!known) throw refusal();
    const code = String(randomInt(LOWEST_CODE, LOWEST_CODE * 10));
    this.#code = { words: code, until: call.now + VALID, triesLeft: MOST_TRIES };
    this.#mayResetUntil = 0;
    const about = text(6243).replace('$NAME$', () => account.name);
    call.afterwards(() => printLetter({ to: known, about, code }));
    return { ...this.progress(call), state: WAITING_FOR_EMAIL_CODE };
  }

  takeCode(call: Call, words: string): Progress {
    const code = this.#code;
    const isRight = code && call.now < code.until && code.words === words.replaceAll(/\s/g, '');
    if (code && !isRight && --code.triesLeft === 0) this.#code = undefined;
    if (!isRight) throw refusal();
    this.#code = undefined;
    this.#mayResetUntil = call.now + VALID;
    return this.progress(call);
  }

  /** Whose password may be set now. */
  ready({ now }: Call): number {
    if (this.#player === undefined || now >= this.#mayResetUntil) throw refusal({ errorText: text(5940) });
    return this.#player;
  }

  forget(): void {
    this.#player = this.#code = undefined;
    this.#mayResetUntil = 0;
  }

  #account({ store }: Call): AccountRow {
    if (this.#player === undefined) throw refusal();
    return accountOf(store, this.#player);
  }
}

/** Where a code can go. */
const optionsOf = (account: AccountRow): string[] => [
  ...(account.email === null ? [] : ['EMAIL']),
  ...(account.parent_email === null ? [] : ['EMAIL_PARENT']),
];

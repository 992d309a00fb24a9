import { randomInt } from 'node:crypto';
import { PasswordRecoveryState } from '../../contract/codes/accounts.ts';
import type { Answer } from '../../contract/messages.ts';
import { accountOf, type AccountRow, findAccount } from '../accounts/accounts.ts';
import { wasDeleted } from '../createaccount/deletedAccounts.ts';
import { Allowance } from '../framework/Allowance.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { findLogin } from '../landingpage/logins.ts';
import { sendLetter } from '../letters/sendLetter.ts';
import { addressesOf } from '../settings/addresses.ts';

const { NOT_STARTED, READY_TO_RESET, SHOW_OPTIONS, WAITING_FOR_EMAIL_CODE } = PasswordRecoveryState;

type Progress = Answer<'password.getResetCode'>;

/**
 * One code for each account, whoever asks for it: all letters of an hour bring the same. So a child can open any of them,
 * also where somebody else has asked for more.
 */
export const codeTable = `
  create table reset_codes (
    player integer primary key references accounts on delete cascade,
    code text not null,
    until integer not null
  ) strict`;

const HOUR = 3600;
/** How long a new password can be set once the code was right, in seconds. */
const LEAVE = 1800;
const LOWEST_CODE = 100_000;

/** These count for the account, over all connections. */
const wrongCodes = new Allowance('wrong codes for a new password', 10, HOUR);
const wrongAddresses = new Allowance('wrong addresses for a new password', 10, HOUR);

const plain = (address: string | null): string => (address ?? '').trim().toLowerCase();

/** How far one client has come on the way to a new password for a forgotten one. */
export class Recovery {
  #player: number | undefined;
  /** Whoever knows no address of the account has got no code, and uses up nobody's tries. */
  #knowsAddress = false;
  /** After too many wrong addresses all are answered alike, and so are their codes: nothing tells which one is right. */
  #isDiscreet = false;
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

  /**
   * Sends the code, where the address is on file. After ten wrong addresses the answer is the same for all of them: then
   * nobody finds out any more, and the child still gets its letter.
   */
  sendCode(call: Call, address: string): Progress {
    const account = this.#account(call);
    const all = [...addressesOf(call.store, account.id), account.parent_email];
    const known = all.find((one) => one !== null && plain(one) === plain(address));
    this.#isDiscreet = wrongAddresses.isUsedUp(call, account.id);
    if (known) {
      this.#knowsAddress = true;
      if (!writeCode(call, account, known) && !this.#isDiscreet) throw refusal({ errorText: text(5949) });
    } else {
      wrongAddresses.use(call, account.id);
      if (!this.#isDiscreet) throw refusal();
    }
    this.#mayResetUntil = 0;
    return { ...this.progress(call), state: WAITING_FOR_EMAIL_CODE };
  }

  takeCode(call: Call, words: string): Progress {
    const { store, now } = call;
    const { id } = this.#account(call);
    const isUsedUp = wrongCodes.isUsedUp(call, id);
    if (this.#knowsAddress && isUsedUp && !this.#isDiscreet) throw refusal({ errorText: text(5949) });
    if (!this.#knowsAddress || isUsedUp) throw refusal();
    const sql = 'delete from reset_codes where player = ? and code = ? and until > ?';
    if (store.run(sql, id, words.replaceAll(/\s/g, ''), now).changes === 0) {
      wrongCodes.use(call, id);
      throw refusal();
    }
    wrongCodes.renew(call, id);
    this.#mayResetUntil = now + LEAVE;
    return this.progress(call);
  }

  /** Whose password may be set now. */
  ready({ now }: Call): number {
    if (this.#player === undefined || now >= this.#mayResetUntil) throw refusal({ errorText: text(5940) });
    return this.#player;
  }

  forget(): void {
    this.#player = undefined;
    this.#knowsAddress = this.#isDiscreet = false;
    this.#mayResetUntil = 0;
  }

  #account({ store }: Call): AccountRow {
    if (this.#player === undefined) throw refusal();
    return accountOf(store, this.#player);
  }
}

/**
 * Writes to an address of the account. Where it has had enough letters, the code of the last one is still good; returns false
 * where there is none.
 */
function writeCode(call: Call, { id, name }: AccountRow, to: string): boolean {
  const { store, now } = call;
  const sql = 'select code from reset_codes where player = ? and until > ?';
  const last = store.row<{ code: string }>(sql, id, now)?.code;
  const code = last ?? String(randomInt(LOWEST_CODE, LOWEST_CODE * 10));
  const about = text(6243).replace('$NAME$', () => name);
  if (!sendLetter(call, { to, about, code }) && last === undefined) return false;
  store.run('insert or replace into reset_codes values (?, ?, ?)', id, code, now + HOUR);
  return true;
}

/** Where a code can go. */
const optionsOf = (account: AccountRow): string[] => [
  ...(account.email === null ? [] : ['EMAIL']),
  ...(account.parent_email === null ? [] : ['EMAIL_PARENT']),
];

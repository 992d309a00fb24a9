/*
 * Answers requests about forgotten, changed and checked passwords, and deletes accounts. The way
 * back from a forgotten password is kept in one Recovery for each session: 'password.getResetCode'
 * moves it on by name, address and code, and 'password.resetPassword' asks it whose password may
 * be set. Handlers that have to wait for proving or hashing return a function, and the change to
 * the account is made in there, after the waiting.
 */
import { PasswordRecoveryState } from '../../contract/codes/accounts.ts';
import type { PasswordMessages } from '../../contract/password.ts';
import { accountOf } from '../accounts/accounts.ts';
import { deleteAccount } from '../createaccount/deletedAccounts.ts';
import { judgePassword } from '../createaccount/signUp.ts';
import { Allowance } from '../framework/Allowance.ts';
import type { Call } from '../framework/Call.ts';
import { optional, stringUpTo } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { perRealm } from '../framework/perRealm.ts';
import type { Session } from '../framework/pipe/Session.ts';
import { refusal } from '../framework/Refusal.ts';
import { text, type TextId } from '../framework/text.ts';
import { findLogin, revokeOtherKeys } from '../landingpage/logins.ts';
import { hashPassword } from '../landingpage/passwords.ts';
import { provePassword } from '../landingpage/provePassword.ts';
import { giveAddresses } from './giveAddresses.ts';
import { namesLike } from './namesLike.ts';
import { codeTable, Recovery } from './Recovery.ts';

/**
 * Kept in memory by session and not in the store: an entry can go once its session is gone, and a
 * new session starts without any progress.
 */
const recoveries = perRealm(() => new WeakMap<Session, Recovery>());

function recoveryOf({ realm, session }: Call): Recovery {
  const known = recoveries(realm).get(session) ?? new Recovery();
  recoveries(realm).set(session, known);
  return known;
}

const words = stringUpTo(300);

/** Of all together: who asks for a name has none yet, and can come over a new connection each time. */
const questions = new Allowance('questions for names', 30, 300);

/**
 * Takes the finished hash, never the password itself. Both ways to a new password end here, so
 * neither can leave out revoking the other keys.
 */
function setPassword(call: Call, player: number, hashed: string): void {
  call.store.run('update accounts set password = ? where id = ?', hashed, player);
  revokeOtherKeys(call, player);
}

/** The player's own password; a wrong one counts as at the log-in. */
async function isOwnPassword(call: Call, password: string): Promise<boolean> {
  // findLogin goes by name, so the id is turned into the account's name first.
  const { player, store } = call;
  return provePassword(call, player, password, findLogin(store, accountOf(store, player).name)?.password);
}

const handlers: Handlers<PasswordMessages> = {
  'password.getResetCode': {
    takes: { name: optional(words), email: optional(words), code: optional(words) },
    withoutLogin: true,
    answer({ name, email, code }, call) {
      const recovery = recoveryOf(call);
      // Only the first field given counts, in this order. A name together with a code starts anew,
      // as nameAccount forgets all earlier progress; a request with no field just reports how far
      // it has come.
      if (name !== undefined) return recovery.nameAccount(call, name);
      if (email !== undefined) return recovery.sendCode(call, email);
      if (code !== undefined) return recovery.takeCode(call, code);
      return recovery.progress(call);
    },
  },
  'account.name.forgot': {
    takes: { name: words },
    withoutLogin: true,
    answer({ name }, call) {
      if (questions.isUsedUp(call, 'all')) throw refusal({ errorText: text(5941) });
      // Counted before the search, so a question that finds no names costs as much as one that
      // does.
      questions.use(call, 'all');
      return { suggestions: namesLike(call.store, name) };
    },
  },
  'password.resetPassword': {
    takes: { password: words },
    withoutLogin: true,
    async answer({ password }, call) {
      const recovery = recoveryOf(call);
      const whose = () => call.playerIfAny ?? recovery.ready(call);
      // Called for its refusal alone: whoever may set no password is turned away before the costly
      // hashing.
      whose();
      const reason = judgePassword(password);
      if (reason) throw refusal({ errorText: text(reason as TextId) });
      const hashed = await hashPassword(password);
      return () => {
        // Asks again, since the leave may have run out or 'password.resetFlow' may have ended it
        // while the hash was made.
        setPassword(call, whose(), hashed);
        // Ends the leave, so one right code is good for one new password and not for more within
        // its 1800 seconds.
        recovery.forget();
        return { state: PasswordRecoveryState.RESET_SUCCESSFUL };
      };
    },
  },
  'password.resetFlow': { takes: {}, withoutLogin: true, answer: (_request, call) => recoveryOf(call).forget() },

  'account.check.password': {
    takes: { password: words },
    async answer({ password }, call) {
      if (!(await isOwnPassword(call, password))) throw refusal({ errorText: text(1078) });
      // There is nothing to change or tell: not being refused is the answer.
      return () => undefined;
    },
  },
  'account.delete': {
    takes: { password: words },
    async answer({ password }, call) {
      const { player } = call;
      if (!(await isOwnPassword(call, password))) throw refusal({ errorText: text(1078) });
      return () => deleteAccount(call, player);
    },
  },
  'account.change.password': {
    takes: { password: words, newpassword: words },
    async answer({ password, newpassword }, call) {
      const { player, store } = call;
      // The old password is proved first, so nothing is said about the new one until it is right.
      // The key of each refusal, oldpass or newpass, names the field it is about.
      if (!(await isOwnPassword(call, password))) {
        throw refusal<'account.change.password'>({ oldpass: text(1078) });
      }
      const reason = judgePassword(newpassword, accountOf(store, player).name);
      if (reason) throw refusal<'account.change.password'>({ newpass: text(reason as TextId) });
      const hashed = await hashPassword(newpassword);
      return () => setPassword(call, player, hashed);
    },
  },
};

/** Forgotten, changed and asked-for passwords. */
export const password = {
  name: 'password',
  steps: [giveAddresses, (store) => store.exec(codeTable)],
  handlers,
} satisfies Feature;

import type { LandingPageMessages } from '../../contract/landingpage.ts';
import { accountOf, isStaff } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { orNull, string } from '../framework/checks.ts';
import type { Handlers } from '../framework/handlers.ts';
import { perRealm } from '../framework/perRealm.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { findLogin, logIn, makeKey, playerOfKey, revokeKey } from './logins.ts';
import { isPassword } from './passwords.ts';

/** Number of wrong passwords, within TRY_PERIOD seconds, that close an account for a while. */
const MOST_TRIES = 10;
const TRY_PERIOD = 300;

/** When wrong passwords were tried, by account. */
const wrongTries = perRealm(() => new Map<number, number[]>());

const recentTries = ({ realm, now }: Call, player: number): number[] =>
  (wrongTries(realm).get(player) ?? []).filter((time) => Math.abs(now - time) < TRY_PERIOD);

const mayComeIn = ({ realm, store }: Call, player: number): boolean =>
  realm.isOpen || isStaff(accountOf(store, player));

export const landingPage: Handlers<LandingPageMessages> = {
  'landingpage.check': {
    takes: { autologinKey: orNull(string) },
    withoutLogin: true,
    answer({ autologinKey }, call) {
      const player = autologinKey === null ? undefined : playerOfKey(call.store, autologinKey);
      const known = player !== undefined && mayComeIn(call, player) && { clientData: logIn(call, player) };
      if (!call.realm.isOpen) return { ...known, isSleeping: true, sleepPageMessage: text(5742) };
      return known || { allowSignup: false, allowSignupErrorText: text(1189) };
    },
  },

  'landingpage.login': {
    takes: { loginName: string, loginPassword: string },
    withoutLogin: true,
    async answer({ loginName, loginPassword }, call) {
      const login = findLogin(call.store, loginName);
      if (!login) throw refusal<'landingpage.login'>({ errorText: 'name' });
      const { id, password } = login;
      const tries = recentTries(call, id);
      if (tries.length >= MOST_TRIES) throw refusal<'landingpage.login'>({ errorText: text(5941) });
      // Each counts as wrong until it has proved right: others may be tried at the same moment.
      wrongTries(call.realm).set(id, [...tries, call.now]);
      if (password === undefined || !(await isPassword(loginPassword, password))) {
        throw refusal<'landingpage.login'>({ errorText: 'password' });
      }
      return () => {
        wrongTries(call.realm).delete(id);
        if (!mayComeIn(call, id)) throw refusal<'landingpage.login'>({ errorText: text(5742) });
        return { clientData: logIn(call, id), autologinKey: makeKey(call.store, id, call.now) };
      };
    },
  },

  'landingpage.logout': {
    takes: { autologinkey: orNull(string) },
    withoutLogin: true,
    answer({ autologinkey }, call) {
      if (autologinkey !== null) revokeKey(call.store, autologinkey);
      call.tellAsker('pipe.loggedOut', {});
      call.afterwards(() => {
        call.session.isOver = true;
      });
    },
  },
};

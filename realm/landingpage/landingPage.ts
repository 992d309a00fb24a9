/*
 * Lets players in by key or by password, and out again. Either way in has to pass two gates, the
 * opening hours and a possible time-out, and ends in `logIn`, which queues the change of the
 * session and returns the client's data. A login by password also hands out the key that
 * `landingpage.check` takes next time.
 */
import type { LandingPageMessages } from '../../contract/landingpage.ts';
import { accountOf, isStaff } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { orNull, string } from '../framework/checks.ts';
import type { Handlers } from '../framework/handlers.ts';
import { perRealm } from '../framework/perRealm.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { timeOutRefusal } from '../moderation/timeOuts.ts';
import { findLogin, giveKey, logIn, noteKey, playerOfKey, revokeKey } from './logins.ts';
import { provePassword } from './provePassword.ts';

const mayComeIn = ({ realm, store }: Call, player: number): boolean =>
  realm.isOpen || isStaff(accountOf(store, player));

/** Keys whose owners have just read that they have a time-out. */
const refusedKeys = perRealm(() => new Set<string>());

/**
 * Who logs in by this key. During a time-out nobody does: they are told so, upon which the client asks once more. Then it
 * gets its first page, where others of the family can log in.
 */
function ownerOf({ realm, store, now }: Call, key: string): number | undefined {
  const player = playerOfKey(store, key);
  const timeOut = player !== undefined && timeOutRefusal(store, player, now);
  if (!timeOut) return player;
  // `delete` is true only if the key was in the set, so the answers alternate: the first try
  // throws the time-out, the second returns undefined, a third would throw again.
  if (refusedKeys(realm).delete(key)) return undefined;
  refusedKeys(realm).add(key);
  throw timeOut;
}

export const landingPage: Handlers<LandingPageMessages> = {
  'landingpage.check': {
    takes: { autologinKey: orNull(string) },
    withoutLogin: true,
    answer({ autologinKey }, call) {
      const player = autologinKey === null ? undefined : ownerOf(call, autologinKey);
      // `known` is either the client data or false; spreading false adds nothing, so a closed
      // realm answers strangers with the sleeping page alone.
      const known = player !== undefined && mayComeIn(call, player) && { clientData: logIn(call, player) };
      // `revokeOtherKeys` spares the key noted here when the player sets a new password.
      if (known && autologinKey !== null) noteKey(call, autologinKey);
      if (!call.realm.isOpen) return { ...known, isSleeping: true, sleepPageMessage: text(5742) };
      return known || { allowSignup: true };
    },
  },

  'landingpage.login': {
    takes: { loginName: string, loginPassword: string },
    withoutLogin: true,
    async answer({ loginName, loginPassword }, call) {
      const login = findLogin(call.store, loginName);
      if (!login) throw refusal<'landingpage.login'>({ errorText: 'name' });
      const { id, password } = login;
      // An account without a hash fails here like a wrong password, and counts as one.
      if (!(await provePassword(call, id, loginPassword, password))) {
        throw refusal<'landingpage.login'>({ errorText: 'password' });
      }
      // Proving a password takes time, in which the realm may close or a time-out begin. Both are
      // therefore looked up only now.
      return () => {
        if (!mayComeIn(call, id)) throw refusal<'landingpage.login'>({ errorText: text(5742) });
        const timeOut = timeOutRefusal(call.store, id, call.now);
        if (timeOut) throw timeOut;
        return { clientData: logIn(call, id), autologinKey: giveKey(call, id) };
      };
    },
  },

  'landingpage.logout': {
    takes: { autologinkey: orNull(string) },
    withoutLogin: true,
    answer({ autologinkey }, call) {
      // Only the key of this device goes; the player's other devices still log in by themselves.
      if (autologinkey !== null) revokeKey(call.store, autologinkey);
      call.tellAsker('pipe.loggedOut', {});
      call.afterwards(() => {
        call.session.isOver = true;
      });
    },
  },
};

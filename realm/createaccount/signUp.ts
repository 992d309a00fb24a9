/*
 * Turns a sign-up form into a stored account and a logged-in player. Whatever can refuse the form
 * here, a closed realm or a judged name, comes before createAccount, so a refusal leaves no
 * account behind. Consent, interests and the tour are stored under the new player's id and
 * therefore follow it, and the log-in comes last. signUp takes a password that is already hashed,
 * so judgePassword has to be asked before that, on the plain one.
 */
import { ConsentType } from '../../contract/codes/accounts.ts';
import { brokenPasswordRule } from '../../contract/passwordRules.ts';
import type { Answer, Request } from '../../contract/messages.ts';
import { createAccount } from '../accounts/accounts.ts';
import { mayAnswerAlone } from '../consent/ages.ts';
import { keepConsent } from '../consent/consents.ts';
import { isAddress } from '../consent/isAddress.ts';
import { askParent } from '../consent/parentLetter.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { keepInterests } from '../interests/interests.ts';
import { giveKey, logIn } from '../landingpage/logins.ts';
import { showAround } from '../newbie/pagesSeen.ts';
import { SETTINGS } from '../realmData/feature.ts';
import { freshId } from './deletedAccounts.ts';
import { judgeName } from './judgeName.ts';
import { newcomersAvatar } from './starterItems.ts';

/** Text id of what is wrong with a new password. */
export const judgePassword = (password: string, username?: string): number | undefined =>
  brokenPasswordRule(password, {
    forbidden: SETTINGS.legalCharactersPassword,
    wordForPassword: text(1001),
    ...(username !== undefined && { username }),
  });

/** Makes an account out of a form, and logs the newcomer in. */
export function signUp(
  call: Call,
  { name, gender, aiids, poseId, consentResult = {} }: Request<'account.create.submit'>,
  hashed: string,
): Answer<'account.create.submit'> {
  const { store, now, realm } = call;
  if (!realm.isOpen) throw refusal({ errorText: text(5742) });
  const reason = judgeName(store, name);
  if (reason) throw refusal<'account.create.submit'>({ nameValidationReasonLumt: reason });
  const avatar = newcomersAvatar(gender, aiids, poseId);
  const player = createAccount(store, now, {
    id: freshId(store),
    name,
    password: hashed,
    gender,
    avatar,
    born: 0,
    lite: 1,
  });
  const { consentType, age, countryCode: country, isParent, parentEmail, interests = [] } = consentResult;
  // Only USER_CONSENT is turned into NO_CONSENT, when mayAnswerAlone says no for this age and
  // country; other types are kept as sent. Without a consentResult the type is undefined, and
  // keepConsent is still called with it.
  const isTooYoung = consentType === ConsentType.USER_CONSENT && !mayAnswerAlone(0, { age, country, isParent });
  keepConsent(store, player, now, { type: isTooYoung ? ConsentType.NO_CONSENT : consentType, age, country, isParent });
  // A parent who has just had many letters is asked later, from the settings: the child can play in the meantime.
  if (parentEmail !== undefined && isAddress(parentEmail)) askParent(call, player, parentEmail.trim());
  keepInterests(store, player, interests);
  showAround(store, player);
  return { clientData: logIn(call, player), autologinKey: giveKey(call, player) };
}

/*
 * Answers a landing page check, with a key or with null, by the same reply: no sign-up, and text
 * 1189 as the reason.
 */
import { fields, orNull, text as isText } from '../framework/checks.ts';
import type { Handlers } from '../framework/handlers.ts';
import { text } from '../texts/text.ts';
import type { EntryMessages } from '../../contract/entry.ts';

export const landingPage: Handlers<Pick<EntryMessages, 'landingpage.check'>> = {
  'landingpage.check': {
    takes: fields({ autologinKey: orNull(isText) }),
    withoutLogin: true,
    answer: () => ({ allowSignup: false, allowSignupErrorText: text(1189) }),
  },
};

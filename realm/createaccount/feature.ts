/*
 * Serves signing up: it lists the starter items, judges a wished name and turns a filled-in form
 * into an account. None of these messages needs a login, as the sender has no account yet. Names
 * and passwords are checked twice, first for shape and length by `takes`, then by judges whose
 * reason goes back in the refusal.
 */
import { POSE_IDS } from '../../contract/avatarString.ts';
import { AvatarGender } from '../../contract/codes/items.ts';
import type { ConsentRecord } from '../../contract/consent.ts';
import type { SignUpMessages } from '../../contract/createaccount.ts';
import { OWN_ANSWERS } from '../consent/consents.ts';
import { LONGEST_ADDRESS } from '../consent/isAddress.ts';
import { type Check, fields, listOf, oneOf, optional, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { hashPassword } from '../landingpage/passwords.ts';
import { deletedTable } from './deletedAccounts.ts';
import { judgeName } from './judgeName.ts';
import { judgePassword, signUp } from './signUp.ts';
import { STARTER_ITEMS } from './starterItems.ts';

const { GIRL, BOY } = AvatarGender;

/** Far more than the form takes; what is too long is told with a reason. */
const name = stringUpTo(100);

/**
 * A false does not pass; a field that does not apply is left out instead.
 */
const isTrue: Check<true> = oneOf([true as const]);

/**
 * All fields may be absent. As the type comes from OWN_ANSWERS, a form cannot claim that a parent
 * has said yes by letter.
 */
const consent = fields<ConsentRecord>({
  countryCode: optional(stringUpTo(10)),
  age: optional(whole),
  isParent: optional(isTrue),
  consentType: optional(oneOf(OWN_ANSWERS)),
  underage: optional(isTrue),
  parentEmail: optional(stringUpTo(LONGEST_ADDRESS)),
  interests: optional(listOf(stringUpTo(100))),
});

const handlers: Handlers<SignUpMessages> = {
  'newbie.items.get': { takes: {}, withoutLogin: true, answer: () => ({ nItems: [...STARTER_ITEMS] }) },
  'account.create.name.validate': {
    takes: { name },
    withoutLogin: true,
    // Both outcomes carry the wished name back; a refusal adds the reason.
    answer({ name: wished }, { store }) {
      const reason = judgeName(store, wished);
      if (reason) {
        throw refusal<'account.create.name.validate'>({ nameValidationReasonLumt: reason, name: wished });
      }
      return { name: wished };
    },
  },
  'account.create.submit': {
    takes: {
      name,
      password: stringUpTo(100),
      gender: oneOf<AvatarGender>([GIRL, BOY]),
      aiids: listOf(whole),
      poseId: oneOf(Array.from({ length: POSE_IDS.last }, (_, i) => i + POSE_IDS.first)),
      consentResult: optional(consent),
    },
    withoutLogin: true,
    // Works in two parts, because hashing has to be awaited: the account is made not here but in
    // the function that is returned, once the hash is ready.
    async answer(form, call) {
      const reason = judgePassword(form.password, form.name);
      // Comes before the hashing, so a refused password is never hashed.
      if (reason) throw refusal<'account.create.submit'>({ passwordValidationReasonLumt: reason });
      const hashed = await hashPassword(form.password);
      return () => signUp(call, form, hashed);
    },
  },
};

/** From a name and a figure to an account, and back to nothing. */
export const createaccount = {
  name: 'sign-up',
  steps: [(store) => store.exec(deletedTable)],
  handlers,
} satisfies Feature;

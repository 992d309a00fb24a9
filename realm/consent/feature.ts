/*
 * Takes what a player answers about consent, checks address and age, then stores it and, if an
 * address came along, writes to a parent. The parent's page and the age service are served here,
 * too. The table of consents has to be there before askTheFirst fills it.
 */
import { ConsentType } from '../../contract/codes/accounts.ts';
import type { ConsentMessages } from '../../contract/consent.ts';
import { flag, oneOf, optional, stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { ageOf, mayAnswerAlone } from './ages.ts';
import { judgeAge } from './ageService.ts';
import { askTheFirst, changeConsent, consentOf, consentTable, OWN_ANSWERS } from './consents.ts';
import { forgetPerson } from './forgetPerson.ts';
import { isAddress, LONGEST_ADDRESS } from './isAddress.ts';
import { askParent, linkTable, PARENT_PAGE, parentPage } from './parentLetter.ts';

const handlers: Handlers<ConsentMessages> = {
  'account.email.isItBlocked': {
    takes: { email: stringUpTo(LONGEST_ADDRESS) },
    withoutLogin: true,
    answer: () => ({}),
  },
  'account.change.consent': {
    takes: {
      nct: optional(oneOf(OWN_ANSWERS)),
      a: optional(whole),
      p: optional(stringUpTo(LONGEST_ADDRESS)),
      c: optional(stringUpTo(10)),
      pp: optional(flag),
    },
    answer({ nct, a, p, c, pp }, call) {
      const { player, store, now } = call;
      // Without a country in the message the stored one decides the age limit.
      const change = { type: nct, age: a, country: c ?? consentOf(store, player).country ?? undefined, isParent: pp };
      if (p !== undefined && !isAddress(p)) throw refusal({ errorText: text(1594) });
      // Only a yes of one's own is checked. A known age beats the told one: known 12 and told 15
      // in the US is refused, as 12 < 13.
      if (nct === ConsentType.USER_CONSENT && !mayAnswerAlone(ageOf(store, player, now), change)) {
        throw refusal({ errorText: text(7000) });
      }
      changeConsent(call, player, change);
      // Comes after the change is stored, because that may have written an age from this very
      // message, which has to go as well.
      if (nct === ConsentType.CONSENT_WITHDRAWN) forgetPerson(call, player);
      if (p !== undefined && !askParent(call, player, p.trim())) throw refusal({ errorText: text(5950) });
    },
  },
};

/** Who has said yes to what, and how parents are asked. */
export const consent = {
  name: 'consent',
  steps: [(store) => store.exec(consentTable), (store) => store.exec(linkTable), askTheFirst],
  handlers,
  addresses: { '/v1/countries/child-age': { get: judgeAge }, [PARENT_PAGE]: parentPage },
} satisfies Feature;

import { ageOn } from '../../contract/age.ts';
import { accountOf } from '../accounts/accounts.ts';
import { SETTINGS } from '../realmData/feature.ts';
import type { Store } from '../store.ts';
import { type ConsentChange, consentOf } from './consents.ts';

const YEAR = 365.25 * 86_400;

/** From this age on a child may answer alone, by country; elsewhere the realm's own age holds. */
const CONSENT_AGES: Record<string, number> = { US: 13 };

export const consentAgeIn = (country: string | null | undefined): number =>
  CONSENT_AGES[country ?? ''] ?? SETTINGS.selfConsentAge;

/** Whoever has told an age gets older, too; 0 where nobody knows. */
export function ageAsTold(store: Store, player: number, now: number): number {
  const { age, given } = consentOf(store, player);
  return age ? age + Math.floor((now - given) / YEAR) : 0;
}

/** In years: by the date of birth, else as it was told. */
export function ageOf(store: Store, player: number, now: number): number {
  const { born } = accountOf(store, player);
  return born ? ageOn(new Date(now * 1000), new Date(born * 1000)) : ageAsTold(store, player, now);
}

/** Whether a yes of one's own counts. What is known of the age goes before what comes with the answer. */
export function mayAnswerAlone(known: number, { age, country, isParent }: ConsentChange): boolean {
  const years = known || age;
  return years ? years >= consentAgeIn(country) : isParent === true;
}

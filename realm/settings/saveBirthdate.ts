/*
 * Checks and stores a birthdate, then takes back a consent that the player was too young to give.
 */
import { ageOn } from '../../contract/age.ts';
import { ConsentType } from '../../contract/codes/accounts.ts';
import { consentAgeIn } from '../consent/ages.ts';
import { changeConsent, consentOf } from '../consent/consents.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';

const OLDEST = 99;

/** Keeps a date of birth. Whoever was too young for a yes of their own plays in Tesku Lite from now on. */
export function saveBirthdate(call: Call, day: string): { lite?: boolean } {
  const { store, player, realm } = call;
  const birth = new Date(day);
  const today = new Date(realm.clock.now());
  // Date reads many other notations, so the pattern fixes the form first. The second test catches
  // what has the form but is no date, such as 2010-13-01.
  const isDay = /^\d{4}-\d\d-\d\d$/.test(day) && !Number.isNaN(birth.getTime());
  if (!isDay || birth > today || ageOn(today, birth) > OLDEST) throw refusal({ errorText: text(2869) });
  // A bare date is read as midnight UTC. It is stored in seconds, and is negative before 1970.
  store.run('update accounts set born = ? where id = ?', birth.getTime() / 1000, player);

  const { type, country } = consentOf(store, player);
  // The date is stored by now, whatever follows. Other kinds of consent stay untouched, and so
  // does a yes given at or above the country's age.
  if (type !== ConsentType.USER_CONSENT || ageOn(today, birth) >= consentAgeIn(country)) return {};
  changeConsent(call, player, { type: ConsentType.NO_CONSENT });
  call.tellAsker('consent.change', { lite: 1, c: ConsentType.NO_CONSENT });
  return { lite: true };
}

import { ageOn } from '../../contract/age.ts';
import type { ChildAgeReply } from '../../contract/consent.ts';
import type { Realm } from '../framework/Realm.ts';
import { clientOf } from '../framework/web/clientOf.ts';
import { type Exchange, HttpError } from '../framework/web/Exchange.ts';
import { consentAgeIn } from './ages.ts';

/** Region of the first language that a browser asks for, such as US in "en-US,en;q=0.9". */
const countryOf = (languages = ''): string | undefined =>
  /^\s*[a-z]{2,3}(?:-[a-z]{4})?-([a-z]{2})\b/i.exec(languages)?.[1];

/** Stands in for the service that knows where somebody is, and who is a child there. */
export async function judgeAge(exchange: Exchange, realm: Realm): Promise<void> {
  const born = exchange.query.get('dob') ?? '';
  const birth = new Date(born);
  if (!/^\d{4}-\d\d-\d\d$/.test(born) || Number.isNaN(birth.getTime())) throw new HttpError(400, 'dob is no date');
  const country = countryOf(exchange.request.headers['accept-language'])?.toUpperCase();
  const reply: ChildAgeReply = country
    ? {
        country,
        isMinor: ageOn(new Date(realm.clock.now()), birth) < consentAgeIn(country),
      }
    : {};
  const client = clientOf(realm, exchange.request);
  await exchange.sendJson(realm.meddler?.alters(client, exchange.path, reply) ?? reply, {
    'access-control-allow-origin': '*',
  });
}

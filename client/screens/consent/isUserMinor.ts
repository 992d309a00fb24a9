import type { ChildAgeReply } from '../../../contract/consent.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { http } from '../../framework/http.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { serverOrigin } from '../../framework/addresses.ts';
import { settings } from '../../framework/start/settings.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';

/** Without the service the realm's own age holds; nobody should wait for it longer, in ms. */
const PATIENCE = 10_000;

/** A birthday for somebody of this age. */
function bornBefore(years: number): Date {
  const day = new Date();
  day.setFullYear(day.getFullYear() - years);
  return day;
}

/** Asks the age service whether somebody is a minor where they are. Where nobody knows the country, the realm's own age decides. */
export function isUserMinor(age: number, onAnswer: (isMinor: boolean, country?: string) => void): void {
  const birth = ClientContext.get().getUserBTS();
  const born = birth ? new Date(birth * 1000) : bornBefore(age);
  const day = born.toISOString().slice(0, 10);
  const hear = (body: string) => {
    const { country, isMinor } = readReply(body);
    if (country && typeof country === 'string') onAnswer(Boolean(isMinor), country);
    else onAnswer(age < RealmUtil.get().getSelfConsentAge());
  };
  http(
    `${settings.ageService || serverOrigin(pavrin.getHostName())}/v1/countries/child-age?dob=${day}`,
    { timeout: PATIENCE },
    ({ text }) => hear(text),
    ({ status, body }) => {
      console.warn(`The age service answers with status ${status}`);
      hear(body);
    },
  );
}

function readReply(body: string): ChildAgeReply {
  try {
    return (JSON.parse(body) as ChildAgeReply | null) ?? {};
  } catch {
    return {};
  }
}

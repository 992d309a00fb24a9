/*
 * Turns Unix times and spans, both in seconds, into texts for the player. The functions for an age
 * ask first whether the time fell on yesterday's date, then go up from the smallest unit and end
 * at the plain date. The one for time left goes down from days instead. Ages are rounded to the
 * nearest unit, while time left is cut down to whole units.
 */
import { Lumt } from '../texts/Lumt.ts';
import type { TextId } from '../texts/TextId.ts';

const MINUTE = 60;
const HOUR = 60 * MINUTE;
const DAY = 24 * HOUR;

const DAYS = 1060;
const ONE_DAY = 1061;
const MINUTES = 1062;
const HOURS = 1063;
const SECONDS = 1064;

const withNumber = (lumtId: TextId, number: number): string => Lumt.get(lumtId).replace('$TIMESTAMP$', String(number));

const secondsSince = (unixSeconds: number): number => Date.now() / 1000 - unixSeconds;

/** The calendar decides: at half past midnight, ten o'clock was yesterday. */
function wasYesterday(unixSeconds: number): boolean {
  const now = new Date();
  // On the first of a month the day becomes 0, which `Date` turns into the last day of the month
  // before.
  const yesterday = new Date(now.getFullYear(), now.getMonth(), now.getDate() - 1);
  return new Date(unixSeconds * 1000).toDateString() === yesterday.toDateString();
}

/** "3/4/2021", the day first. */
export function formatUnixtimestamp(unixSeconds: number, separator?: string): string {
  const date = new Date(unixSeconds * 1000);
  return [date.getDate(), date.getMonth() + 1, date.getFullYear()].join(separator || '/');
}

/** "3/4/2021 - 9:05" */
export function formatUnixtimestampDateTime(unixSeconds: number, separator?: string): string {
  const date = new Date(unixSeconds * 1000);
  const minutes = String(date.getMinutes()).padStart(2, '0');
  return `${formatUnixtimestamp(unixSeconds, separator)} - ${date.getHours()}:${minutes}`;
}

/** How long ago somebody was last online. */
export function formatUnixTimestampForOnlineStatus(unixSeconds: number): string {
  if (wasYesterday(unixSeconds)) return Lumt.get(1427);
  const age = secondsSince(unixSeconds);
  if (age < MINUTE) return withNumber(1428, Math.max(1, Math.ceil(age))); // this device's clock may be slow
  // 90 seconds are 1.5 minutes and are told as 2.
  if (age < HOUR) return withNumber(1429, Math.round(age / MINUTE));
  if (age < DAY) return withNumber(1430, Math.round(age / HOUR));
  return formatUnixtimestamp(unixSeconds);
}

/** How old a post or a message is. */
export function formatUnixTimestampSinceMoreThanAMinute(unixSeconds: number, shortFormat = false): string {
  if (wasYesterday(unixSeconds)) return Lumt.get(1066);
  const age = secondsSince(unixSeconds);
  // A time slightly in the future has a negative age and ends here too. Only the short form tells
  // the first minute from the second.
  if (age < 2 * MINUTE) {
    if (!shortFormat) return Lumt.get(1133);
    return age < MINUTE ? '' : Lumt.get(1134);
  }
  if (age < HOUR) return withNumber(shortFormat ? 1132 : 1131, Math.round(age / MINUTE));
  if (age >= DAY) return formatUnixtimestamp(unixSeconds);
  // At least 1, since anything under an hour has returned above. 5399 seconds still round to 1,
  // while 5400 are 1.5 hours and give 2.
  const hours = Math.round(age / HOUR);
  if (hours === 1) return Lumt.get(shortFormat ? 1130 : 1129);
  return withNumber(shortFormat ? 1128 : 1127, hours);
}

/** What is left of a time, in one unit or two neighbouring ones. */
export function formatTimeUntil(seconds: number, excludeHoursFromDays = false): string {
  // The second unit appears only with a rest above 0, so its default is never shown.
  const units = (value: number, unit: TextId, rest = 0, smallerUnit = unit) =>
    `${value} ${Lumt.get(unit)}${rest > 0 ? ` ${rest} ${Lumt.get(smallerUnit)}` : ''}`;
  const whole = (length: number) => Math.floor(seconds / length);

  if (seconds >= DAY) {
    // 93600 seconds are one day with 7200 left, hence 2 hours; minutes beyond that are dropped.
    const hours = excludeHoursFromDays ? 0 : Math.floor((seconds % DAY) / HOUR);
    return units(whole(DAY), whole(DAY) === 1 ? ONE_DAY : DAYS, hours, HOURS);
  }
  if (seconds >= HOUR) return units(whole(HOUR), HOURS, Math.floor((seconds % HOUR) / MINUTE), MINUTES);
  if (seconds >= MINUTE) return units(whole(MINUTE), MINUTES, seconds % MINUTE, SECONDS);
  // A time that has already run out counts as 0 seconds.
  return units(Math.max(0, seconds), SECONDS);
}

/** How old somebody is on a day, in years. */
export function ageOn(now: Date, birth: Date): number {
  const years = now.getUTCFullYear() - birth.getUTCFullYear();
  const birthday = Date.UTC(now.getUTCFullYear(), birth.getUTCMonth(), birth.getUTCDate());
  return now.getTime() < birthday ? years - 1 : years;
}

import { GRADES } from '../../../../contract/badges.ts';

/** How far somebody is on the way to the next grade, from 0 to 1. */
export function calcProgress(id: number, count = 0): number {
  const grades = GRADES[id];
  if (!grades) return count >= 1 ? 1 : 0;
  const next = grades.findIndex((needed) => count < needed);
  if (next < 0) return 1;
  const from = grades[next - 1] ?? 0;
  return (count - from) / ((grades[next] ?? 1) - from);
}

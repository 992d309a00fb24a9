import { FIXED } from './catalogue/fixed.ts';
import type { Item } from './catalogue/item.ts';
import { planRuns, type Run } from './catalogue/runs.ts';

/** Ids that no item has. */
const GAPS = [1105, 2160, 3691, 3692, 3697, 3699, 16200, 16201, 16202];

const isTaken = (id: number): boolean => FIXED.has(id) || GAPS.includes(id);

/** The client ships with the items up to this one; the realm has those above. */
export const LAST_SHIPPED = 19_999;
const LAST = 20_999;

/** Everything that comes in several colours. */
export const RUNS: readonly Run[] = [
  ...planRuns(1, LAST_SHIPPED, isTaken),
  ...planRuns(LAST_SHIPPED + 1, LAST, isTaken),
];

const runOf = new Map(RUNS.flatMap((run) => run.ids.map((id) => [id, run])));

export function itemOf(id: number): Item | undefined {
  const run = runOf.get(id);
  return run ? { ...run, cloth: run.clothOf(id) } : FIXED.get(id);
}

/** Every id that is an item, in order. */
export const ITEM_IDS: readonly number[] = [...runOf.keys(), ...FIXED.keys()].toSorted((a, b) => a - b);

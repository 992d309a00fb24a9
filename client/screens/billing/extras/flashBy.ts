import type { ThingRef } from '../../../../contract/market.ts';
import { startTimeout, type TimerKeeper } from '../../../framework/pages/timers.ts';
import { paintThing } from '../../../players/market/kinds.ts';

/** In ms: two others, and then the new item. A row settles one after the other. */
const [FIRST, SECOND, SETTLED] = [300, 600, 900];
const NEXT_PLACE = 800;

/** What flashed by last is never the first thing again. */
let last = 0;

const anyBut = (pool: readonly ThingRef[], id: number): ThingRef | undefined => {
  const others = pool.filter(([other]) => other !== id);
  return others[Math.floor(others.length * Math.random())];
};

export interface Swap {
  /** How many places of the same row settle before this one. */
  turn: number;
  /** What may flash by. */
  pool: readonly ThingRef[];
  item: ThingRef;
  timers: TimerKeeper;
  show: (thing: ThingRef) => void;
  onSettled: () => void;
}

/** Two others flash by, and then the new item settles. Where there are too few others, it is there at once. */
export function flashBy({ turn, pool, item, timers, show, onSettled }: Swap): void {
  const first = anyBut(pool, last);
  const second = first && anyBut(pool, first[0]);
  if (!second) {
    show(item);
    onSettled();
    return;
  }
  for (const thing of [first, second, item]) paintThing(thing); // so that their pictures are there in time
  const later = (ms: number, action: () => void) => startTimeout(action, ms + turn * NEXT_PLACE, timers);
  const flash = (thing: ThingRef) => {
    last = thing[0];
    show(thing);
  };
  later(FIRST, () => flash(first));
  later(SECOND, () => flash(second));
  later(SETTLED, () => {
    show(item);
    onSettled();
  });
}

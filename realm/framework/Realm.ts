import type { Store } from '../store.ts';
import { Clock } from './Clock.ts';
import type { Journal } from './Journal.ts';
import type { Meddler } from './Meddler.ts';
import { Sessions } from './pipe/Sessions.ts';
import { Turn } from './Turn.ts';

/** What every feature stands on. */
export class Realm {
  readonly clock = new Clock();
  readonly sessions = new Sessions();
  readonly store: Store;
  readonly journal: Journal;
  /** Only there with the control door. */
  meddler: Meddler | undefined;

  constructor(store: Store, journal: Journal) {
    this.store = store;
    this.journal = journal;
  }

  /** Changes the world without anybody having asked. */
  act<Result>(body: (turn: Turn) => Result): Result {
    const turn = new Turn(this);
    const result = this.store.transaction(() => body(turn));
    turn.finish();
    return result;
  }
}

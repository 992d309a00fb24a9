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

  /** Where browsers find it, for links in letters; known once it is open. */
  address = '';

  /** Aborted when the realm stops: what runs beside it stops, too. */
  readonly isOver = new AbortController();
  /** Folder of what is too big for the store. */
  readonly folder: string;

  constructor(store: Store, journal: Journal, folder: string) {
    this.store = store;
    this.journal = journal;
    this.folder = folder;
  }

  /** Account ids of the realm's own players that are awake. */
  readonly awake = new Set<number>();
  /** Whether the realm's own players come, go and answer by themselves. */
  isLively = true;
  /** At night and during repairs only staff comes in. */
  isOpen = true;
  /** Players find friends by what they like; without it, by their school. */
  hasInterests = true;

  /** People who are there. A turn asks for each account that it tells of, and looks once. */
  #present: Set<number> | undefined;

  /** Everybody who is there now, people and the realm's own players. */
  online(): Set<number> {
    return new Set([...this.#people(), ...this.awake]);
  }

  isOnline(player: number): boolean {
    return this.awake.has(player) || this.#people().has(player);
  }

  /** Somebody may have come or gone. */
  lookAgain(): void {
    this.#present = undefined;
  }

  #people(): Set<number> {
    if (!this.#present) {
      this.#present = this.sessions.present();
      queueMicrotask(() => this.lookAgain()); // lines come and go between turns
    }
    return this.#present;
  }

  /** Changes the world without anybody having asked. */
  act<Result>(body: (turn: Turn) => Result): Result {
    const turn = new Turn(this);
    const result = this.store.transaction(() => body(turn));
    turn.finish();
    return result;
  }
}

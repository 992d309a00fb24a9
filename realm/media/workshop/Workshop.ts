import { fork } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Realm } from '../../framework/Realm.ts';
import type { FilmOrder, FilmResult } from './program.ts';

const PROGRAM = fileURLToPath(new URL('program.ts', import.meta.url));

/** Five minutes: a film that takes longer never ends. */
const PATIENCE = 300_000;

/** Makes films, one after the other, beside the realm, which goes on answering meanwhile. */
class Workshop {
  readonly #realm: Realm;
  #last: Promise<unknown> = Promise.resolve();
  #waiting = 0;

  constructor(realm: Realm) {
    this.#realm = realm;
  }

  isIdle(): boolean {
    return this.#waiting === 0;
  }

  /** Nothing where no film came of it. A realm that stops meanwhile never hears. */
  make(order: FilmOrder): Promise<FilmResult | undefined> {
    this.#waiting++;
    const made = this.#last.then(() => this.#run(order));
    this.#last = made.then(() => this.#waiting--);
    return made;
  }

  #run(order: FilmOrder): Promise<FilmResult | undefined> {
    const { signal } = this.#realm.isOver;
    return new Promise((resolve) => {
      if (signal.aborted) return;
      const child = fork(PROGRAM, { execArgv: ['--import', 'tsx'], signal, killSignal: 'SIGKILL', timeout: PATIENCE });
      if (child.pid) setPriority(child.pid, constants.priority.PRIORITY_BELOW_NORMAL);
      let result: FilmResult | undefined;
      child.on('message', (message) => (result = message as FilmResult));
      child.on('error', (error) => {
        if (!signal.aborted) this.#realm.journal.fault('A film could not be made', error);
      });
      child.on('exit', () => {
        if (!signal.aborted) resolve(result?.covers ? result : undefined);
      });
      child.send(order);
    });
  }
}

const workshops = new WeakMap<Realm, Workshop>();

/** The workshop of a realm. */
export function workshopOf(realm: Realm): Workshop {
  const workshop = workshops.get(realm) ?? new Workshop(realm);
  workshops.set(realm, workshop);
  return workshop;
}

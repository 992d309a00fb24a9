import { type ChildProcess, fork } from 'node:child_process';
import { constants, setPriority } from 'node:os';
import { fileURLToPath } from 'node:url';
import type { Realm } from '../../framework/Realm.ts';
import type { FilmOrder, FilmResult } from './program.ts';

const PROGRAM = fileURLToPath(new URL('program.ts', import.meta.url));

/** Five minutes: a film that takes longer never ends. */
const PATIENCE = 300_000;
/** A minute without a film, and its program ends. */
const REST = 60_000;

/** Makes films, one after the other, beside the realm, which goes on answering meanwhile. */
class Workshop {
  readonly #realm: Realm;
  #last: Promise<unknown> = Promise.resolve();
  #waiting = 0;
  #program: ChildProcess | undefined;
  #rest: NodeJS.Timeout | undefined;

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

  /** Starts the program, which takes it seconds: whoever knows that a film will come does so ahead. */
  open(): ChildProcess | undefined {
    const { signal } = this.#realm.isOver;
    if (signal.aborted) return undefined;
    clearTimeout(this.#rest);
    this.#rest = setTimeout(() => this.#close(), REST).unref();
    if (this.#program?.connected) return this.#program;
    const program = fork(PROGRAM, { execArgv: ['--import', 'tsx'], signal, killSignal: 'SIGKILL' });
    if (program.pid) setPriority(program.pid, constants.priority.PRIORITY_BELOW_NORMAL);
    program.on('error', (error) => {
      if (!signal.aborted) this.#realm.journal.fault('A film could not be made', error);
    });
    this.#program = program;
    return program;
  }

  #close(): void {
    if (!this.isIdle()) return;
    this.#program?.kill('SIGKILL');
    this.#program = undefined; // it takes a moment to die, and must get no film any more
  }

  #run(order: FilmOrder): Promise<FilmResult | undefined> {
    return new Promise((resolve) => {
      const program = this.open();
      if (!program) return;
      const patience = setTimeout(() => program.kill('SIGKILL'), PATIENCE);
      const end = (result?: FilmResult) => {
        clearTimeout(patience);
        program.off('message', end).off('exit', fail);
        if (this.#realm.isOver.signal.aborted) return;
        this.open(); // it rests from now on
        resolve(result?.covers ? result : undefined);
      };
      const fail = () => end();
      program.on('message', end).on('exit', fail);
      program.send(order);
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

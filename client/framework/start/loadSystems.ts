import { startTimeout, stopTimer } from '../pages/timers.ts';
import { pavrin } from '../pavrin.ts';
import { Lumt } from '../texts/Lumt.ts';
import { Utils } from '../util/Utils.ts';
import { build } from './build.ts';
import type { BootSystem } from './Feature.ts';
import { runState } from './runState.ts';

const WATCHDOG = 45_000;
/** Time for which the bar shows 100 % before the next step, in ms. */
const HOLD = 250;

export interface SystemsCallbacks {
  onProgress(fraction: number): void;
  onAllSuccess(): void;
  onError(text: string): void;
}

/**
 * Starts long-lived services, all at once, and goes on when each has answered.
 * None may rely on another of the same list; developers' builds shuffle them to bring such reliance to light.
 */
export function loadSystems(systems: BootSystem[], callbacks: SystemsCallbacks): void {
  if (build.isDebugTarget) Utils.shuffleArray(systems);
  const serial = build.isDebugTarget && sessionStorage.getItem('serial') !== null;
  new SystemLoader(systems, callbacks, serial).start();
}

/** As `loadSystems`, for those that come last: the bar doesn't wait for them, and no watchdog counts their time. */
export function startSystemsAtLast(
  systems: readonly BootSystem[],
  onAllSuccess: () => void,
  onError: (name: string) => void,
): void {
  const waiting = new Set(systems);
  if (waiting.size === 0) onAllSuccess();
  for (const system of systems) {
    const [service, name] = system;
    const onSuccess = () => {
      if (waiting.delete(system) && waiting.size === 0) onAllSuccess();
    };
    service.init(onSuccess, () => onError(name));
  }
}

class SystemLoader {
  readonly #systems: BootSystem[];
  readonly #callbacks: SystemsCallbacks;
  readonly #serial: boolean;
  readonly #began = Date.now();
  #answered = 0;
  #failed = false;

  constructor(systems: BootSystem[], callbacks: SystemsCallbacks, serial: boolean) {
    this.#systems = systems;
    this.#callbacks = callbacks;
    this.#serial = serial;
  }

  start(): void {
    if (this.#systems.length === 0) {
      this.#callbacks.onAllSuccess();
    } else if (this.#serial) {
      this.#startNext(0);
    } else {
      this.#systems.every((system, i) => this.#startOne(system, i, () => undefined));
    }
  }

  /** One after the other, to find out which of them is slow. */
  #startNext(i: number): void {
    const system = this.#systems[i];
    if (system) this.#startOne(system, i, () => startTimeout(() => this.#startNext(i + 1), 0, true));
  }

  /** What a player reads. By the code others find the system, whose name stands in the console. */
  #tell(lumt: 1990 | 6906, place: number): void {
    this.#callbacks.onError(`${Lumt.get(lumt)}\n\n(code ${place}/${this.#systems.length})`);
  }

  /** False when the system could not even be started: then the others are not either. */
  #startOne([system, name]: BootSystem, place: number, onSuccess: () => void): boolean {
    let answered = false;
    const began = Date.now();
    const watchdog = startTimeout(() => {
      if (answered || runState.reloadAlertShown) return;
      console.log(`Timeout during boot init: ${name} ${Date.now() - began}`);
      this.#tell(1990, place);
    }, WATCHDOG);
    const fail = (text?: string) => {
      this.#failed = true;
      console.error(`Error initializing subsystem:\n${name}${text ? `: ${text}` : ''}`);
      this.#tell(6906, place);
    };
    const isFirstAnswer = () => {
      stopTimer(watchdog);
      const first = !answered;
      answered = true;
      if (!first) fail('System has already responded');
      return first;
    };
    try {
      system.init(
        () => {
          if (!isFirstAnswer() || this.#failed) return;
          this.#progress();
          onSuccess();
        },
        (text) => {
          if (isFirstAnswer()) fail(text);
        },
      );
    } catch (error) {
      answered = true;
      console.error(error);
      fail(error instanceof Error ? error.message : String(error));
      return false;
    }
    return true;
  }

  #progress(): void {
    this.#answered++;
    this.#callbacks.onProgress(this.#answered / this.#systems.length);
    if (this.#answered === this.#systems.length) this.#finish();
  }

  #finish(): void {
    if (build.isDebugTarget) console.log(`${this.#systems.length} systems started in ${Date.now() - this.#began} ms`);
    startTimeout(() => this.#callbacks.onAllSuccess(), HOLD, pavrin.getGlobalPage());
  }
}

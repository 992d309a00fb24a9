import { pavrin } from '../pavrin.ts';

type Callback = () => void;

const ignore = (): true => true;

/** Whether the phone app is in the foreground, and who wants to know. In a browser it always is. */
class DevicePause {
  #paused = false;
  readonly #onPause: Callback[] = [];
  readonly #onResume: Callback[] = [];
  #onNextResume: Callback[] = [];

  /** A reload that was asked for during a pause; at the resume nothing else matters then. */
  reloadAtResume: Callback | undefined;

  isPaused(): boolean {
    return this.#paused;
  }

  addPauseListener(callback: Callback): void {
    this.#onPause.push(callback);
  }

  addResumeListener(callback: Callback): void {
    this.#onResume.push(callback);
  }

  /** Runs once, at the first resume from now on. */
  addNextResumeListener(callback: Callback): void {
    this.#onNextResume.push(callback);
  }

  onPause(): void {
    this.#paused = true;
    this.#tellServer(true); // before the transport hears of it and stops sending
    for (const callback of this.#onPause) callback();
  }

  onResume(): void {
    this.#paused = false;
    this.#tellServer(false); // leaves when the transport's own listener sends its queue
    if (this.reloadAtResume) {
      setTimeout(this.reloadAtResume, 0);
      return;
    }
    for (const callback of this.#onResume) callback();
    const once = this.#onNextResume;
    this.#onNextResume = [];
    for (const callback of once) callback();
  }

  #tellServer(value: boolean): void {
    // Before start-up has made the loader there is nobody to tell.
    (pavrin as typeof pavrin | undefined)?.getGlobalPage().pipeRequest('app.paused', { value }, ignore, ignore);
  }
}

export const DeviceBoot = new DevicePause();

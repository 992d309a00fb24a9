import { DEVICE_EVENTS } from '../device/bridge.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';

const KEY = 'appRunning';

/** Leaves a mark while the app runs; a mark found at the start means that the run before ended in a crash. */
export class CrashReportController {
  static #instance: CrashReportController | undefined;

  #crashed = localStorage.getItem(KEY) !== null;

  static get(): CrashReportController {
    CrashReportController.#instance ??= new CrashReportController();
    return CrashReportController.#instance;
  }

  private constructor() {
    this.#mark();
    document.addEventListener(DEVICE_EVENTS.pause, () => this.reloadApp());
    document.addEventListener(DEVICE_EVENTS.resume, () => {
      this.#crashed = false;
      this.#mark();
    });
  }

  /** Only phones can tell: a browser tab may be closed at any time. */
  didRecoverFromCrash(): boolean {
    return BrowserSupport.get().isMobileDevice() && this.#crashed;
  }

  /** The run ends in good order. */
  reloadApp(): void {
    this.#crashed = false;
    localStorage.removeItem(KEY);
  }

  #mark(): void {
    try {
      localStorage.setItem(KEY, 'true');
    } catch {
      // A full storage only costs the crash report of this run.
    }
  }
}

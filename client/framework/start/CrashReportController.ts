import { DEVICE_EVENTS } from '../device/bridge.ts';
import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { keep } from '../util/keep.ts';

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
    keep(localStorage, KEY, 'true');
    document.addEventListener(DEVICE_EVENTS.pause, () => this.reloadApp());
    document.addEventListener(DEVICE_EVENTS.resume, () => {
      this.#crashed = false;
      keep(localStorage, KEY, 'true');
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
}

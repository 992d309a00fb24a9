import { BrowserSupport } from './BrowserSupport.ts';

const KEY = 'LayoutTargetName';

/** One of the three screen layouts. Exactly one is active for the whole run. */
export class LayoutTarget {
  /** Tablets. */
  static readonly w768 = new LayoutTarget('w768', 768);
  /** Phones. */
  static readonly w320 = new LayoutTarget('w320', 320);
  /** Desktop browsers. */
  static readonly browser = new LayoutTarget('browser', 1366);

  static #current: LayoutTarget | undefined;
  static _overwritten = false;

  readonly #name: string;
  readonly #width: number;

  private constructor(name: string, width: number) {
    this.#name = name;
    this.#width = width;
  }

  /** The active layout, decided at the first call: the style sheet and the viewport depend on it. */
  static get(): LayoutTarget {
    LayoutTarget.#current ??= LayoutTarget.#decide();
    return LayoutTarget.#current;
  }

  static #decide(): LayoutTarget {
    const detected = LayoutTarget._detect();
    const wanted = BrowserSupport.get().supportsLocalStorage() ? sessionStorage.getItem(KEY) : null;
    if (!wanted) return detected;
    const forced = LayoutTarget.all().find((layout) => layout.getName() === wanted);
    if (!forced) {
      console.log(`Unknown layout in session storage: ${wanted}`);
      return detected;
    }
    if (forced !== detected) console.log(`Layout ${detected.getName()} is overridden by ${wanted}`);
    LayoutTarget._overwritten = true;
    return forced;
  }

  /** What the surroundings alone ask for. */
  static _detect(): LayoutTarget {
    const support = BrowserSupport.get();
    if (support.isDeviceApp()) {
      const { userAgent } = navigator;
      const phone = /iPhone|iPod/.test(userAgent) || (userAgent.includes('Android') && userAgent.includes('Mobile'));
      return phone ? LayoutTarget.w320 : LayoutTarget.w768;
    }
    if (support.isMobileBrowser()) return LayoutTarget.w320;
    return support.isIpad() || support.isIpadInDisguise() ? LayoutTarget.w768 : LayoutTarget.browser;
  }

  static all(): LayoutTarget[] {
    return [LayoutTarget.w768, LayoutTarget.w320, LayoutTarget.browser];
  }

  /** Forces a layout for as long as the tab lives, or with "" none. It counts from the next start: reload after it. */
  static store(layoutTargetName: string): boolean {
    if (!BrowserSupport.get().supportsLocalStorage()) {
      console.log('Without session storage the layout cannot be chosen');
      return false;
    }
    if (layoutTargetName) sessionStorage.setItem(KEY, layoutTargetName);
    else sessionStorage.removeItem(KEY);
    return true;
  }

  getName(): string {
    return this.#name;
  }

  getWidth(): number {
    return this.#width;
  }

  isActive(): boolean {
    return LayoutTarget.get() === this;
  }
}

import { Browser } from '../../../contract/codes/startUp.ts';
import { type DetectedBrowser, detectBrowser, isPhoneBrowser, isSupported, type Traits } from './detectBrowser.ts';
import { isZoomedTooFar } from './zoom.ts';

interface EventNames {
  transitionEnd: string;
  animationEnd: string;
  transform: string;
}

const WEBKIT: EventNames = {
  transitionEnd: 'webkitTransitionEnd',
  animationEnd: 'webkitAnimationEnd',
  transform: 'webkitTransform',
};
const STANDARD: EventNames = { transitionEnd: 'transitionend', animationEnd: 'animationend', transform: 'transform' };
const NAMES: Partial<Record<Browser, EventNames>> = {
  [Browser.SAFARI]: WEBKIT,
  [Browser.CHROME]: WEBKIT,
  [Browser.ANDROID]: WEBKIT,
  [Browser.FIREFOX]: { ...STANDARD, transform: 'MozTransform' },
};

function traitsOfWindow(): Traits {
  const engine = window as unknown as Record<string, unknown>;
  const { userAgent, vendor } = navigator;
  return {
    userAgent,
    vendor,
    chromeObject: Boolean(engine['chrome']),
    operaObject: Boolean(engine['opera']),
    installTrigger: 'InstallTrigger' in engine,
    safariElements: /Version\/.+Safari\//.test(userAgent) && !/Chrom|Android|Edge/.test(userAgent),
  };
}

function hasLocalStorage(): boolean {
  try {
    return Boolean(window.localStorage);
  } catch {
    return false; // switched off by the user
  }
}

function usesHighResolution(): boolean {
  const forced = hasLocalStorage() ? sessionStorage.getItem('useHighResGfx') : null;
  return forced ? forced === 'true' : window.devicePixelRatio > 1;
}

/**
 * Where the client runs. What the browser tells of itself is read once, at the first use;
 * what the phone app brings is asked anew each time, since its bridge appears only at device ready.
 */
export class BrowserSupport {
  static #instance: BrowserSupport | undefined;

  readonly #traits: Traits;
  readonly #browser: DetectedBrowser;
  readonly #phoneBrowser: boolean;
  readonly #highResolution = usesHighResolution();
  readonly #localStorage = hasLocalStorage();
  readonly #touch = 'ontouchstart' in window;

  static get(): BrowserSupport {
    BrowserSupport.#instance ??= new BrowserSupport();
    return BrowserSupport.#instance;
  }

  constructor(traits = traitsOfWindow()) {
    this.#traits = traits;
    this.#browser = detectBrowser(traits);
    this.#phoneBrowser = !window.isDeviceApp && isPhoneBrowser(traits);
    if (this.#browser.chrome || this.#browser.firefox) this.insertSpecialCss();
  }

  // The phone app

  /** The phone app's bridge is there. */
  isMobileDevice(): boolean {
    return window.deviceBridge !== undefined;
  }

  isDeviceApp(): boolean {
    return window.isDeviceApp === true;
  }

  isBrowserClient(): boolean {
    return window._browser_client === true;
  }

  isIos(): boolean {
    return window.deviceBridge?.device?.platform === 'iOS';
  }

  isIosVersionEqualsorGreater(iosMajorVersion: number): boolean {
    return this.isIos() && Number.parseInt(window.deviceBridge?.device?.version ?? '', 10) >= iosMajorVersion;
  }

  isAndroidChromeWebview(): boolean {
    return this.#browser.android && this.isDeviceApp() && this.#browser.chromeInUserAgent;
  }

  isHuawei(): boolean {
    return false;
  }

  // The browser

  isAndroid = () => this.#browser.android;
  isIpad = () => this.#browser.ipad;
  /** Today's iPads pass for a Macintosh; no real one has a touch screen. */
  isIpadInDisguise = () => this.#browser.macintosh && this.#touch;
  isMobileBrowser = () => this.#phoneBrowser;
  isIe = () => this.#browser.ie;
  isOldIe = () => this.#browser.oldIe;
  isEdge = () => this.#browser.edge;
  isMacintosh = () => this.#browser.macintosh;
  isFirefox = () => this.#browser.firefox;
  isChrome = () => this.#browser.chrome;
  isSafari = () => this.#browser.safari;
  isOpera = () => this.#browser.opera;
  hasTouch = () => this.#touch;
  supportsLocalStorage = () => this.#localStorage;
  useHighResGfx = () => this.#highResolution;
  isCssFiltersSupported = () => !this.#browser.ie && !this.#browser.edge;

  getCurrentBrowser(): Browser | undefined {
    return this.#browser.kind;
  }

  /** Browsers fire an event under its old and its new name, but a listener for both gets only one: ask here. */
  getTransitionEndEvent(): string {
    return this.#names().transitionEnd;
  }

  getAnimationEndEvent(): string {
    return this.#names().animationEnd;
  }

  getCssTransformScriptingStyle(): string {
    return this.#names().transform;
  }

  isBrowserSupported(): boolean {
    return isSupported(this.#browser, this.#traits.userAgent);
  }

  /** Text that asks to reset the browser's zoom, where it is in the way. */
  getUserZoomedInLumt(): number | undefined {
    if (this.isDeviceApp() || withoutPageValues(window.location.href).indexOf('noZoomWarn') > 0) return undefined;
    // Phones and tablets fit the page to the screen themselves, and have no keys to press.
    const fitsItself = this.isIpad() || this.isIpadInDisguise() || this.isAndroid() || this.isMobileBrowser();
    if (fitsItself) return undefined;
    const { deviceXDPI, logicalXDPI } = window.screen as unknown as Record<string, number | undefined>;
    const sizes = {
      outerWidth: window.outerWidth,
      innerWidth: window.innerWidth,
      innerHeight: window.innerHeight,
      devicePixelRatio: window.devicePixelRatio,
      deviceDpi: deviceXDPI,
      logicalDpi: logicalXDPI,
    };
    if (!isZoomedTooFar(this.#browser.kind, sizes)) return undefined;
    return this.isMacintosh() ? 1724 : 1723;
  }

  /** Whether optional effects are left out. No device that runs today's client is that slow. */
  isDeviceEstimatedAsGfxSlow(): boolean {
    return false;
  }

  shouldDeviceIgnoreExtendedSounds(): boolean {
    return this.isDeviceEstimatedAsGfxSlow();
  }

  /** Rows of class "distribute" leave the same gap everywhere, where the web view can do that. */
  insertSpecialCss(): void {
    const style = document.createElement('style');
    style.textContent = '.distribute { justify-content: space-evenly !important; }';
    document.head.append(style);
  }

  #names(): EventNames {
    const { kind } = this.#browser;
    return (kind !== undefined && NAMES[kind]) || STANDARD;
  }
}

/**
 * The page's address without what players typed: "&hashtag=comet" must not switch anything on,
 * while the bare words that developers add to the address still do.
 */
export function withoutPageValues(address: string): string {
  return address.replace(/(&[^&=#]+)=[^&#]*/g, '$1=');
}

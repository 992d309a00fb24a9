/*
 * Turns the user agent and a few engine marks into a set of flags and one browser kind, and judges
 * from the flags whether a desktop browser is recent enough. The flags may overlap, so `kind`
 * takes the first fit from an ordered list, and the support check asks its questions in a fixed
 * order too. The phone test stands apart and needs only the raw traits.
 */
import { Browser } from '../../../contract/codes/startUp.ts';

/** What a web view tells of itself. */
export interface Traits {
  userAgent: string;
  vendor?: string;
  /** Marks of the engine: objects that only one browser family has. */
  chromeObject?: boolean;
  operaObject?: boolean;
  installTrigger?: boolean;
  safariElements?: boolean;
}

export interface DetectedBrowser {
  edge: boolean;
  opera: boolean;
  firefox: boolean;
  safari: boolean;
  chrome: boolean;
  chromeInUserAgent: boolean;
  oldIe: boolean;
  ie: boolean;
  macintosh: boolean;
  iosByUserAgent: boolean;
  ipad: boolean;
  android: boolean;
  kind: Browser | undefined;
}

export function detectBrowser(traits: Traits): DetectedBrowser {
  const { userAgent } = traits;
  const edge = userAgent.includes('Edge/');
  const opera = Boolean(traits.operaObject) || userAgent.includes(' OPR/');
  const firefox = Boolean(traits.installTrigger) || /\bfirefox\//i.test(userAgent); // newer ones have no trigger
  const safari = Boolean(traits.safariElements);
  // Opera and Edge can carry the same object. Without the two exclusions they would be taken for
  // Chrome, which comes before both in `kinds`.
  const chrome = Boolean(traits.chromeObject) && !opera && !edge;
  const ie = userAgent.includes('Trident/');
  const iphone = /iPhone|iPod/i.test(userAgent);
  const iosByUserAgent = iphone || /iPad|CFNetwork/i.test(userAgent);
  const android = /Android/i.test(userAgent);

  // The order decides, because the first pair that fits wins. An Android phone with the chrome
  // object becomes CHROME, and ANDROID is left for those without it. An iPhone that shows no
  // Safari elements still becomes SAFARI through its user agent.
  const kinds: [boolean, Browser][] = [
    [safari, Browser.SAFARI],
    [chrome, Browser.CHROME],
    [firefox, Browser.FIREFOX],
    [ie, Browser.IE],
    [opera, Browser.OPERA],
    [iosByUserAgent, Browser.SAFARI],
    [android, Browser.ANDROID],
    [edge, Browser.EDGE],
  ];
  return {
    edge,
    opera,
    firefox,
    safari,
    chrome,
    chromeInUserAgent: /\bChrome\//.test(userAgent),
    oldIe: /MSIE (?:[6-9]|10)\b/.test(userAgent),
    ie,
    macintosh: userAgent.includes('Macintosh'),
    iosByUserAgent,
    ipad: !iphone && iosByUserAgent && /iPad|Mobile/i.test(userAgent),
    android,
    kind: kinds.find(([fits]) => fits)?.[1],
  };
}

/** Desktop browsers that are too old; phone apps never ask. */
export function isSupported(browser: DetectedBrowser, userAgent: string): boolean {
  // "Firefox/115.0" is lowered and split at "fox/", which leaves "115.0" and so 115. Without the
  // mark the result is NaN, and as NaN >= 6 is false, such a browser counts as too old. Marks must
  // be in lower case.
  const majorAfter = (mark: string) => Number.parseInt(userAgent.toLowerCase().split(mark)[1] ?? '', 10);
  if (browser.chrome) return true;
  if (browser.oldIe) {
    console.log('Internet Explorer below 11 is not supported');
    return false;
  }
  if (browser.ie) return true;
  if (browser.firefox) return majorAfter('fox/') >= 6;
  if (browser.safari) return majorAfter('version/') >= 6;
  return true;
}

const PHONE_WORDS =
  /android.+mobile|iphone|ipod|windows phone|blackberry|bb\d+.+mobile|opera (?:mini|mobi)|iemobile|kindle|silk\/|maemo|meego|symbian|palm|webos|fennec|mobile.+firefox|netfront|up\.browser|up\.link|wap\b|midp|docomo|kddi/i;

/** Whether a browser runs on a phone; tablets don't count. */
export const isPhoneBrowser = ({ userAgent, vendor = '' }: Traits): boolean => PHONE_WORDS.test(userAgent || vendor);

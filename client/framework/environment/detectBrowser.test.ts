/*
 * Feeds made-up browser traits to the detection and checks what follows from them: the kind of
 * browser, whether it is supported, the layout and the warning about zoom. The table of agents
 * serves both the detection and the zoom tests, which look it up by name. The last test checks
 * which parts of an address can switch on developer options.
 */
import { describe, expect, test, vi } from 'vitest';
import { Browser } from '../../../contract/codes/startUp.ts';
import { BrowserSupport, withoutPageValues } from './BrowserSupport.ts';
import { detectBrowser, isPhoneBrowser, isSupported, type Traits } from './detectBrowser.ts';
import { LayoutTarget } from './LayoutTarget.ts';
import { isZoomedTooFar } from './zoom.ts';

/**
 * Some entries differ in one point that decides: the Android tablet lacks the word Mobile, and
 * Firefox 5 is just too old where 6 will do. The iPad says Mobile too and is still no phone, and
 * opera names Chrome as well.
 */
const AGENTS: Record<string, Traits> = {
  chrome: {
    userAgent: 'Mozilla/5.0 (Windows NT 10.0) AppleWebKit/537.36 Chrome/156.0 Safari/537.36',
    chromeObject: true,
  },
  'Android phone': {
    userAgent: 'Mozilla/5.0 (Linux; Android 14) Chrome/156.0 Mobile Safari/537.36',
    chromeObject: true,
  },
  'Android tablet': { userAgent: 'Mozilla/5.0 (Linux; Android 14) Chrome/156.0 Safari/537.36', chromeObject: true },
  iPhone: { userAgent: 'Mozilla/5.0 (iPhone; CPU iPhone OS 17_0) AppleWebKit Version/17.0 Mobile/15E Safari/604.1' },
  iPad: { userAgent: 'Mozilla/5.0 (iPad; CPU OS 16_0) AppleWebKit Version/16.0 Mobile/15E Safari/604.1' },
  'Firefox 6': { userAgent: 'Mozilla/5.0 (X11) Gecko Firefox/6.0' },
  'Firefox 5': { userAgent: 'Mozilla/5.0 (X11) Gecko Firefox/5.0' },
  'Safari 5': { userAgent: 'Mozilla/5.0 (Macintosh) Version/5.1 Safari/534', safariElements: true },
  opera: { userAgent: 'Mozilla/5.0 Chrome/120 Safari/537 OPR/106', chromeObject: true },
};

test.each([
  ['chrome', Browser.CHROME, false, false, true],
  ['Android phone', Browser.CHROME, true, false, true],
  ['Android tablet', Browser.CHROME, false, false, true],
  ['iPhone', Browser.SAFARI, true, false, true],
  ['iPad', Browser.SAFARI, false, true, true],
  ['Firefox 6', Browser.FIREFOX, false, false, true],
  ['Firefox 5', Browser.FIREFOX, false, false, false],
  ['Safari 5', Browser.SAFARI, false, false, false],
  ['opera', Browser.OPERA, false, false, true],
])('%s', (name, kind, phone, ipad, supported) => {
  const traits = AGENTS[name]!;
  const detected = detectBrowser(traits);
  expect([detected.kind, isPhoneBrowser(traits), detected.ipad, isSupported(detected, traits.userAgent)]).toEqual([
    kind,
    phone,
    ipad,
    supported,
  ]);
});

test.each([
  [true, 'w768'],
  [false, 'browser'],
])('what passes for a Macintosh, with a touch screen %s, gets the layout %s', (touch, layout) => {
  // The value is null, so the mere presence of the property has to tell of a touch screen.
  if (touch) vi.stubGlobal('ontouchstart', null);
  const userAgent = 'Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7) AppleWebKit Version/18.0 Safari/605.1';
  vi.spyOn(BrowserSupport, 'get').mockReturnValue(new BrowserSupport({ userAgent, safariElements: true }));
  // Not get(), which keeps its first decision for the whole run and would give both rows the same
  // layout.
  expect(LayoutTarget._detect().getName()).toBe(layout);
  vi.unstubAllGlobals();
});

describe('zoom', () => {
  const sizes = (ratio: number, innerHeight: number) => ({
    outerWidth: 1000 * ratio,
    innerWidth: 1000,
    innerHeight,
    devicePixelRatio: 1,
  });
  // At a ratio of 1.1 the height decides: 880 is too low, 900 is enough. A ratio of 1.03 passes
  // even at 700.
  test.each([
    [1.03, 700, false], // a scroll bar
    [1.1, 900, false], // there is room enough
    [1.1, 880, true],
  ])('of %d at a height of %d', (ratio, height, tooFar) => {
    expect(isZoomedTooFar(Browser.CHROME, sizes(ratio, height))).toBe(tooFar);
  });

  test.each([
    ['chrome', 1723],
    ['Android phone', undefined],
    ['iPhone', undefined],
    ['iPad', undefined],
  ])('is told on %s: %s', (name, text) => {
    // Taken from the real inner width, so that the ratio is 1.3 however large the test window is.
    vi.stubGlobal('outerWidth', window.innerWidth * 1.3);
    vi.stubGlobal('innerHeight', 700);
    expect(new BrowserSupport(AGENTS[name]).getUserZoomedInLumt()).toBe(text);
    vi.unstubAllGlobals();
  });
});

// As the value of hashtag in a page's address, comet is just what somebody typed and is dropped.
// Behind the # it stays, even after such an address.
test.each([
  ['http://x/?comet', true],
  ['http://x/?/walls/wallg.fjor&hashtag=comet', false],
  ['http://x/?/walls/wallg.fjor&hashtag=a#comet', true],
])('developers switch things on in %s, players by chance never do', (address, on) => {
  expect(withoutPageValues(address).includes('comet')).toBe(on);
});

/*
 * Checks the film player by what it tells others. Listener, ads slot, tag and film all write into
 * `heard`, so one comparison covers both the calls and their order; packets to our own server are
 * read from the fake socket instead. `play` starts a film and returns `tell`, which sends a media
 * event with chosen element state, and `watch`, which sends progress. Nothing is really played:
 * the tests supply each media event themselves.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import textTemplate from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { LinkButtonUtil } from '../../../players/links/LinkButtonUtil.ts';
import { logIn } from '../../../testing/logIn.ts';
import { type Ads, ads } from '../../ads/slot.ts';
import type { AdFilm } from '../AdFilm.ts';
import { VideoPlayer } from './VideoPlayer.ts';
import type { VastParser } from '../tags/VastParser.ts';

/** Everything that others hear, in order. */
let heard: string[];

/**
 * Makes a function that records its name and arguments as one string: `note('active')(true)` adds
 * "active true", a call without arguments just the name.
 */
const note =
  (name: string) =>
  (...words: unknown[]) =>
    void heard.push([name, ...words].join(' '));

beforeEach(async () => {
  await logIn();
  useTemplates(textTemplate);
  heard = [];
  ads.current = { setVideoActive: note('active') } as Partial<Ads> as Ads;
  // The player branches on `paused`, so the replaced methods must change it. An own property on
  // the element hides the getter of the prototype.
  vi.spyOn(HTMLMediaElement.prototype, 'play').mockImplementation(function (this: HTMLMediaElement) {
    Object.defineProperty(this, 'paused', { configurable: true, value: false });
    return Promise.resolve();
  });
  vi.spyOn(HTMLMediaElement.prototype, 'pause').mockImplementation(function (this: HTMLMediaElement) {
    Object.defineProperty(this, 'paused', { configurable: true, value: true });
  });
  // Vitest runs a function returned from `beforeEach` as cleanup after the test.
  return () => (ads.current = undefined);
});

const vast = {
  // The code is added only where there is one: "tag Error 405", but "tag midpoint". Nothing is
  // cleared here, so repeated calls show up.
  trackAndClear: (event: string, code?: number) => note('tag')(event, ...(code ? [code] : [])),
  getVideoUrl: () => 'data:video/mp4,',
  getClickThrough: () => 'https://museum/',
} as Partial<VastParser> as VastParser;

function play({ inBox = false, isPartner = false, address = 'data:video/mp4,' } = {}) {
  const film: AdFilm = {
    getVastAndReload: () => (isPartner ? vast : undefined),
    getVideoUrl: () => address,
    getClickBlockerUrl: () => undefined,
    // The 0 of a partner's film makes the alert fall back to the source id, as in "a12.405".
    getSponsoredVideoId: () => (isPartner ? 0 : 8),
    getAffiliateVastSourceId: () => (isPartner ? 12 : undefined),
    isAffiliateVast: () => isPartner,
    incrementViews: note('view'),
    reportError: note('partner error'),
  };
  // `map` also passes index and array, which `note` ignores.
  const [onVideoComplete, onError, onClose, onClicked] = ['complete', 'error', 'closed', 'clicked'].map(note);
  const listener = { onVideoComplete, onError, onClose, onClicked } as object;
  const $box = inBox ? $new('div').css({ width: 300, height: 200 }).appendTo('#contentarea') : undefined;
  new VideoPlayer(film, listener, $box);
  const element = $('video').get() as HTMLVideoElement;
  const tell = (event: string, state: object = {}) => {
    // `currentTime`, `duration` and `error` cannot simply be assigned to arbitrary values, so own
    // properties cover them.
    for (const [name, value] of Object.entries(state))
      Object.defineProperty(element, name, { configurable: true, value });
    element.dispatchEvent(new Event(event));
  };
  const watch = (...seconds: number[]) => {
    // With a length of 20 seconds the quarters begin at 5, 10 and 15.
    for (const currentTime of seconds) tell('timeupdate', { currentTime, duration: 20 });
  };
  return { element, tell, watch };
}

const button = (name: string) => $(`.${name}`);
const tracked = () => FakeSocket.last.sent.flat().flatMap((packet) => ('type' in packet ? [packet.type] : []));

it('a film that is seen to its end tells each ad server once, and is closed after that', () => {
  const { tell, watch } = play({ isPartner: true });
  // Second 1 lies before the first quarter and adds nothing. The pairs 5 and 6, 10 and 11, 15 and
  // 19 each fall into one quarter, hence every name twice in the list below.
  watch(1, 5, 6, 10, 11, 15, 19);
  tell('ended');
  // The second event must add nothing, since the film has already been removed.
  tell('ended');
  const quarters = ['firstQuartile', 'firstQuartile', 'midpoint', 'midpoint', 'thirdQuartile', 'thirdQuartile'];
  const events = ['Impression', 'creativeView', 'start', ...quarters, 'complete'].map((event) => `tag ${event}`);
  expect(heard).toEqual(['view', 'active true', ...events, 'complete', 'closed']);
  // A partner's film sends no view packets to our own server, and neither the element nor an
  // overlay is left behind.
  expect([tracked(), $('video').length, OverlayController.get().closeTop()]).toEqual([[], 0, false]);
});

describe('whoever has seen enough can leave', () => {
  it.each([
    ['by the button', () => button('playerContainer-closeBtn').trigger('click')],
    ['by the key', () => document.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }))],
  ])('%s, after three seconds and also on the next page', (_name, leave) => {
    const { watch } = play();
    // 11 of 20 seconds is past the half, so a single Q2 is reported on leaving, with no Q1 before
    // it.
    watch(11);
    leave();
    expect(heard).toHaveLength(2);
    // The timer that brings the close button has to survive this change of page; otherwise the
    // second attempt to leave would fail too.
    pavrin.getPage().doUnload();
    vi.advanceTimersByTime(3000);
    leave();
    expect(heard.slice(2)).toEqual(['active false', 'closed']);
    expect(tracked()).toEqual(['GENERAL_VIDEO_VIEW_Q2']);
  });

  it('before a clip after five seconds', () => {
    const { watch } = play({ inBox: true });
    const words = () => [button('video-skip-btn').text(), button('video-end-desc').text()];
    // 5 - 3.9 is truncated to 1, so the countdown still runs and the click does nothing.
    watch(3.9);
    button('video-skip-btn').trigger('click');
    expect([words(), heard.slice(2)]).toEqual([['[2253]', '[2252]'], []]);
    // At 4.5 the rest is truncated to 0 and the button becomes usable. The later two events must
    // not attach a second click handler.
    watch(4.5, 5.2, 6);
    expect(words()[0]).toBe('[2254]');
    button('video-skip-btn').trigger('click');
    expect([heard.slice(2), tracked()]).toEqual([['closed'], ['GENERAL_VIDEO_VIEW_Q1']]);
  });
});

const alert = () => $('#overlayContainer .dialog').text();
/**
 * The value of `NETWORK_LOADING` in the media element standard.
 */
const NETWORK = 2;

describe('a film that does not play', () => {
  it.each([
    [
      'of a partner',
      { isPartner: true },
      'error',
      { error: { code: 3 } },
      ['tag Error 405', 'partner error'],
      'a12.405',
    ],
    ['of the realm', {}, 'error', { error: { code: 4, message: '<b>' } }, ['partner error'], '8.4,<b>'],
    ['that stalls', {}, 'stalled', { currentTime: 0, networkState: NETWORK }, [], '8.402'],
  ] as const)('%s is closed and told', (_name, kind, event, state, others, code) => {
    const { tell } = play(kind);
    // Leaves out what the start has already written, which differs between partner films and our
    // own.
    const before = heard.length;
    tell(event, state);
    // Repeated on purpose: a film may fail only once, so the lists hold each call a single time.
    tell(event, state);
    expect(heard.slice(before)).toEqual([...others, 'active false', 'error']);
    expect(alert()).toContain(`[2621] - ${code}`);
  });

  it('because there is none is an error like any other', () => {
    play({ address: '' });
    // No "view" and no "active true": without an address the constructor gives up before the film
    // is started.
    expect(heard).toEqual(['active false', 'error']);
    expect(alert()).toContain('[2621] - 8.401');
  });

  it('before a clip makes way for it without a word', () => {
    play({ inBox: true }).tell('error', { error: { code: 4, message: '' } });
    expect([heard.slice(-2), alert()]).toEqual([['active false', 'error'], '']);
  });

  it('for a moment only goes on', () => {
    // Past the beginning and still loading counts as buffering, so the film is not ended.
    play().tell('stalled', { currentTime: 7, networkState: NETWORK });
    expect(heard).toEqual(['view', 'active true']);
  });
});

it('a tap on the film leads to the advertiser, and the next one back into the film', () => {
  const opened = vi.spyOn(LinkButtonUtil, 'openUrl').mockReturnValue();
  const { element } = play({ isPartner: true });
  const before = heard.length;
  element.click();
  expect([heard.slice(before), element.paused]).toEqual([['tag ClickTracking', 'clicked'], true]);
  // This tap finds the film paused and resumes it; from then on taps are ignored, so the third
  // neither opens the address again nor pauses.
  element.click();
  element.click();
  expect([heard.length, element.paused]).toEqual([before + 2, false]);
  expect(opened.mock.calls).toEqual([['https://museum/']]);
});

import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AdAvailability, RewardVideoAffiliateType, RewardVideoEventType } from '../../../../contract/codes/ads.ts';
import { adNetworks } from '../../../../device/adNetworks.ts';
import type { AdMobAd } from '../../../framework/device/bridge.ts';
import { startPipe } from '../../../framework/testing/startPipe.ts';
import { logIn } from '../../../testing/logIn.ts';
import { Partners } from './Partners.ts';
import { Projector } from './Projector.ts';
import { SponsoredVideoController } from './SponsoredVideoController.ts';

const { ADMOB, KIDOZ, VUNGLE, SPONSORED_VIDEO, FLURRY } = RewardVideoAffiliateType;
const { READY, NONE_LEFT, NOT_READY, NOT_INITED } = AdAvailability;

let partners: Partners;
let projector: Projector | undefined;
let told: [partner: number, event: number][];

const behave = (moods: string) => sessionStorage.setItem('standInAds', moods);
const start = (...order: RewardVideoAffiliateType[]) =>
  partners.start(order, (partner, event) => {
    // Comes first, so that the projector finds the new state when it hears the event.
    partners.take(partner, event);
    projector?.hear(partner, event);
    told.push([partner, event]);
  });
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);
const states = () => [ADMOB, KIDOZ, VUNGLE].map((partner) => partners.stateOf(partner));

beforeEach(() => {
  startPipe();
  // Partners starts a network only in the device app and where it is present, so both are set
  // before any `start`.
  window.isDeviceApp = true;
  window.deviceBridge = { adNetworks: adNetworks() };
  partners = new Partners(SponsoredVideoController.start([], []));
  projector = undefined;
  told = [];
});

afterEach(() => {
  delete window.isDeviceApp;
  delete window.deviceBridge;
  sessionStorage.clear();
});

it('networks start one after the other; one that is silent or has nothing holds up no other', async () => {
  behave('adMob:silent,kidoz:empty');
  start(ADMOB, SPONSORED_VIDEO, KIDOZ, FLURRY, VUNGLE);
  await pass(29);
  expect(states()).toEqual([NOT_INITED, NOT_INITED, NOT_INITED]);
  await pass(33);
  // AdMob starts at 30 seconds and Kidoz at 60. Flurry takes up the turn at 90 whether or not it
  // can start, which leaves Vungle 120. The realm's own films have a separate 5 second start and
  // delay nobody.
  expect(states()).toEqual([NOT_READY, NONE_LEFT, NOT_INITED]);
  await pass(60);
  expect(states()).toEqual([NOT_READY, NONE_LEFT, READY]);
});

it('a network that says nothing when it should show its film has failed', async () => {
  start(VUNGLE);
  await pass(32);
  // Set only now, since the network had to start normally and report a film first.
  behave('vungle:silent');
  partners.play(VUNGLE);
  await pass(29);
  expect(told.at(-1)).toEqual([VUNGLE, RewardVideoEventType.VIDEO_READY]);
  await pass(2);
  // Nothing came from the network itself: `play` set a 30 second timer that tells ERROR in its
  // place.
  expect(told.at(-1)).toEqual([VUNGLE, RewardVideoEventType.ERROR]);
});

it('a film whose end nobody tells is over after five minutes', async () => {
  start(VUNGLE);
  await pass(32);
  partners.play(VUNGLE);
  // The start of the film swaps the 30 second limit for one of 300 seconds, which ends in
  // VIDEO_CLOSED instead of ERROR.
  document.querySelector('video')?.dispatchEvent(new Event('playing'));
  await pass(299);
  expect(told.at(-1)).toEqual([VUNGLE, RewardVideoEventType.VIDEO_STARTED]);
  await pass(2);
  expect(told.at(-1)).toEqual([VUNGLE, RewardVideoEventType.VIDEO_CLOSED]);
});

it('where one network fails the next in the order plays, until none is left', async () => {
  await logIn();
  const seen: string[] = [];
  projector = new Projector(partners, {
    onAsk: (partner) => seen.push(`ask ${partner}`),
    onBegin: () => seen.push('begin'),
    onNone: () => seen.push('none'),
  });
  start(VUNGLE, KIDOZ);
  // The second network starts at 60 seconds, so by now both have had their turn.
  await pass(62);
  behave('vungle:fails,kidoz:silent');
  projector.play([VUNGLE, KIDOZ], () => true);
  await pass(29);
  // Vungle fails at once and Kidoz is asked, whose own 30 seconds of silence are not over yet.
  expect([seen, projector.isLooking()]).toEqual([[`ask ${VUNGLE}`, `ask ${KIDOZ}`], true]);
  await pass(2);
  expect([seen.at(-1), projector.isBusy()]).toEqual(['none', false]);
});

it('where AdMob has no rewarded ad, its other kind stands in', async () => {
  const shown: string[] = [];
  // Read at every load, so adding a kind later empties it for the next attempt.
  const hasNone = new Set(['rewarded']);
  const createAd = (kind: string): AdMobAd => ({
    // oxlint-disable-next-line typescript/prefer-promise-reject-errors -- this is what the plugin rejects with
    load: () => (hasNone.has(kind) ? Promise.reject({ code: 3 }) : Promise.resolve()),
    isLoaded: () => !hasNone.has(kind),
    show: () => Promise.resolve(void shown.push(kind)),
  });
  window.deviceBridge = { adNetworks: { adMob: { start: () => Promise.resolve(), createAd } } };
  start(ADMOB);
  await pass(31);
  expect(partners.stateOf(ADMOB)).toBe(READY);
  partners.play(ADMOB);
  expect(shown).toEqual(['rewardedi']);
  hasNone.add('rewardedi');
  // Once the film is dismissed AdMob looks for another, and now both kinds refuse.
  document.dispatchEvent(new Event('admob.rewardedi.dismiss'));
  await pass(1);
  expect(partners.stateOf(ADMOB)).toBe(NONE_LEFT);
});

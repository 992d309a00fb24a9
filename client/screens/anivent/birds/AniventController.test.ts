/*
 * Tests when birds may fly, what a caught one pays and how a tap differs from a scroll. `start`
 * logs in, adds the container and lets the controller listen; `push` then plays the server that
 * sends a bird. Birds are counted and tapped in the page, and claims are read from the fake
 * socket. `isBirdUnlocked` stands for the level reward that the mocked controller would otherwise
 * decide.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import type { AniventRecord } from '../../../../contract/anivent.ts';
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import type { ClientData } from '../../../players/accounts/ClientData.ts';
import { LevelRewardController } from '../../../players/levels/LevelRewardController.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import { ads, type Ads } from '../../ads/slot.ts';
import { birds } from '../slot.ts';
import { AniventController } from './AniventController.ts';

let clientData: ClientData;
let isBirdUnlocked: boolean;

/**
 * The default level is above 1, because on the first level no bird flies at all.
 */
const start = async (level = 3) => {
  clientData = await logIn({ account: accountRecord(1, { level }) });
  $('#frame').append($new('div').attr('id', 'aniventContainer'));
  vi.spyOn(LevelRewardController, 'get').mockReturnValue({
    decorateElement: () => undefined,
    // Swallows the click while the reward is locked, which keeps the controller from paying.
    eatsClick: (_bird: unknown, id: number) => id === LevelRewardId.REWARD_KIVOS && !isBirdUnlocked,
  } as unknown as LevelRewardController);
  AniventController.start();
};

const push = (more: Partial<AniventRecord> = {}) => {
  // In seconds, like the server's time, and far enough ahead of the shortest stay of 4.
  const validUntil = Date.now() / 1000 + 30;
  const bird = { aniventId: 3, aniventLogId: 70, aniventFullPrize: 12, aniventLevel: 1, validUntil, ...more };
  FakeSocket.last.push('anivent.push', bird);
};
/**
 * A bird is in the container from its launch on, though hidden until it sets out, so tests can
 * count and tap it without moving the clock.
 */
const flying = () => $('#aniventContainer .anivent').length;
const tap = () => $('#aniventContainer .anivent').trigger('click');
const claims = () => FakeSocket.last.names().filter((name) => name === 'anivent.claim.prize').length;

beforeEach(() => {
  isBirdUnlocked = true;
  ads.current = undefined;
});

// Each case prepares one obstacle. For the fourth, the time left is at most 4 seconds because of
// the rounding down, and a bird needs more than 4.
it.each<[string, () => unknown, Partial<AniventRecord>?]>([
  ['on the first level', () => clientData.getAccount().setLevel(1)],
  ['over a dialog', () => OverlayController.get().openOverlay($new('div'), DimmingMode.ALL)],
  ['over a film', () => (ads.current = { isVideoActive: () => true } as Ads)],
  ['when there is no time left to see it', () => undefined, { validUntil: Math.floor(Date.now() / 1000) + 4 }],
  ['of a kind that nobody knows', () => undefined, { aniventId: 55 }],
])('no bird flies %s, nor later', async (_when, prepare, bird) => {
  await start();
  prepare();
  push(bird);
  expect(flying()).toBe(0);
  // With the dialog gone nothing would hold a bird back; the minute that follows shows that the
  // refused one was dropped and not queued.
  OverlayController.get().closeAll();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(flying()).toBe(0);
});

it('a bird pays at once, and once; what the server refuses goes off again', async () => {
  await start();
  push();
  tap();
  // The first tap has taken the handlers off, so this one neither pays nor claims: 100 + 12 = 112,
  // with one claim.
  tap();
  expect([clientData.getCurrency(), claims()]).toEqual([112, 1]);
  // The refusal takes the same 12 off again.
  FakeSocket.last.answer('anivent.claim.prize', { errorType: 1, isCustom: true });
  expect(clientData.getCurrency()).toBe(100);
});

it('before its level has come a tap explains the padlock, and pays nothing', async () => {
  isBirdUnlocked = false;
  // Level 2 is enough for the bird to fly, so it is the lock that stops the payment here.
  await start(2);
  push();
  tap();
  expect([clientData.getCurrency(), claims()]).toEqual([100, 0]);
});

it('Kivo makes his offer to a finger that taps, not to one that scrolls', async () => {
  await start();
  let offers = 0;
  ads.current = { getCanEarnSapphires: () => true, claimAdKivo: () => offers++ } as Partial<Ads> as Ads;
  birds.current?.launchAdKivo();
  const touch = (type: string, clientY: number) =>
    $('#aniventContainer .kivo')
      .get()
      ?.dispatchEvent(new PointerEvent(type, { pointerType: 'touch', clientX: 90, clientY }));
  touch('pointerdown', 90);
  // The finger has moved 110 px, more than the 12 allowed, so this is a scroll and the bird can
  // still be caught.
  touch('pointerup', 200);
  touch('pointerdown', 90);
  // Also shows that a touch coming down does not yet count for Kivo, as it would for a bird with
  // diamonds.
  expect(offers).toBe(0);
  // Only 3 px from where the finger came down: a tap.
  touch('pointerup', 93);
  expect(offers).toBe(1);
});

/*
 * Checks how owned creatures rest, get ready, are sent and are woken for diamonds, with a fake
 * socket in the server's place. Each test logs a player in, loads a fresh store through `load`,
 * acts on the controller or the store, and then answers the pending request by hand. That makes
 * the state before an answer as visible as the state after it. Time moves only by advancing the
 * timers.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { LevelRewardType } from '../../../contract/accounts.ts';
import { writeLevelRewardBits } from '../../../contract/levelRewardBits.ts';
import type { OwnedPilu } from '../../../contract/pilus.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { FakeTopbar } from '../../testing/FakeTopbar.ts';
import { logIn } from '../../testing/logIn.ts';
import { rewardRecord } from '../../testing/records.ts';
import { topbar } from '../topbar/slot.ts';
import { PiluController } from './PiluController.ts';
import { PiluDataStore } from './PiluDataStore.ts';
import type { PiluItemData } from './PiluItemData.ts';
import { pilus } from './feature.ts';
import { pilus as slot } from './slot.ts';

let player: ClientData;
let now: number;
const setPokesReady = vi.fn();

/**
 * With 25 points a sender gains 10, since the share is 0.4.
 */
const type = (id: number, more = {}) => ({
  id,
  cooldown: 3600,
  cooldownCost: 10,
  points: 25,
  levelRewardId: id,
  ...more,
});
/**
 * The record's own id differs from its type, because creatures are looked up by type. Null gives
 * the timestamp 0, which means never used and therefore ready.
 */
const owned = (id: number, usedAgo: number | null, cooldownTime = 3600): OwnedPilu => ({
  id: id + 500,
  type: id,
  lastUsedTimestamp: usedAgo === null ? 0 : now - usedAgo,
  cooldownTime,
});

/**
 * The types must be answered first: the store asks for the owned creatures only once it has them.
 * The check of `onSuccess` also catches an `init` that the optional chaining skipped.
 */
function load(...ownedPilus: OwnedPilu[]): void {
  const onSuccess = vi.fn();
  pilus.afterLogin?.PiluDataStore?.init(onSuccess, vi.fn());
  FakeSocket.last.answer('pilus.get.pilutypes', { piluTypes: [type(1), type(2, { cooldownCost: 60 }), type(3)] });
  FakeSocket.last.answer('pilus.get.ownedpilus', { ownedPilus });
  expect(onSuccess).toHaveBeenCalledOnce();
}

const getOwned = (id: number) => PiluDataStore.get().getOwnedPiluFromId(id) as PiluItemData;

beforeEach(async () => {
  const { FEATURE } = LevelRewardType;
  // Three rewards exist but only 25 and 28 are granted. The better of these leaves 70 % of a rest,
  // so 3600 s become 2520; the ungranted 30 must not count.
  player = await logIn({
    levelRewards: [rewardRecord(25, FEATURE, 90), rewardRecord(28, FEATURE, 70), rewardRecord(30, FEATURE, 20)],
    levelRewardBits: writeLevelRewardBits([25, 28]),
  });
  now = RealmUtil.get().getServerTimeSecs();
  Object.assign(FakeTopbar.start(), { setPokesReady });
  // The mock is shared by all tests, so calls from the one before have to go.
  setPokesReady.mockClear();
  // Vitest runs the returned function after each test.
  return () => (topbar.current = undefined);
});

describe('the creatures that a player owns', () => {
  // After 900 of 3600 s, 2700 are left: 75 %, and 10 * 0.75 rounds up to 8 diamonds. In the last
  // row 31 of 60 s are left. Dividing first and then multiplying by 60 lands a hair above 31 in
  // floating point, so the price rounds up to 32.
  it.each<[usedAgo: number | null, cooldownTime: number, typeId: number, percentage: number, price: number]>([
    [null, 3600, 1, 0, 0],
    [900, 3600, 1, 75, 8],
    [3599, 3600, 1, 1, 1],
    [3600, 3600, 1, 0, 0],
    [29, 60, 2, 52, 32], // as the realm rounds
  ])('used %s s ago, with %s s of rest', (usedAgo, cooldownTime, typeId, percentage, price) => {
    load(owned(typeId, usedAgo, cooldownTime));
    const pilu = getOwned(typeId);
    expect([pilu.getPercentageOfTimeLeft(), pilu.getCurrentCooldownPrice(), pilu.isReady()]).toEqual([
      percentage,
      price,
      price === 0,
    ]);
  });

  it('are one of each known type, the newest first, and rest as the best reward says that was really given', () => {
    vi.spyOn(console, 'warn').mockReturnValue();
    // Type 99 is unknown and is dropped with a warning. The second creature of type 1 replaces the
    // first and moves to the front, so 3600 - 50 = 3550 s are left.
    load(owned(1, 100), owned(2, null), owned(99, null), owned(1, 50));
    const view = { updateAdded: vi.fn() };
    PiluDataStore.get().getOwnedPilusCollection().addView(view);
    slot.current?.addPilu(3);
    const ids = PiluDataStore.get()
      .getOwnedPilusCollection()
      .getCollection()
      .map((pilu) => pilu.getContentId());
    expect([ids, getOwned(1).getTimeLeft()]).toEqual([[3, 1, 2], 3550]);
    expect(view.updateAdded).toHaveBeenCalledExactlyOnceWith(getOwned(3));
    // A new creature has never been used, so its rest has to be started before its length shows.
    getOwned(3).notifyOfServerResponse(now);
    expect(getOwned(3).getTimeLeft()).toBe(2520);
  });

  it('tell their tiles every second how they rest, on the next page as well, until the last is closed', () => {
    load(owned(1, 100));
    const tile = { updateView: vi.fn() };
    getOwned(1).addView(tile);
    PiluDataStore.get().addToUpdateJob(getOwned(1));
    // Adding it twice must not double the ticks: three seconds give three updates, not six.
    PiluDataStore.get().addToUpdateJob(getOwned(1));
    vi.advanceTimersByTime(3000);
    expect(tile.updateView).toHaveBeenCalledTimes(3);
    // Without a view the creature is dropped at the next tick and the timer stops. Adding it again
    // has to start a new one, which brings the fourth update.
    getOwned(1).removeView(tile);
    vi.advanceTimersByTime(3000);
    getOwned(1).addView(tile);
    PiluDataStore.get().addToUpdateJob(getOwned(1));
    vi.advanceTimersByTime(1000);
    expect(tile.updateView).toHaveBeenCalledTimes(4);
  });
});

describe('sending a creature', () => {
  it('counts it out at once and in again when it has rested, and brings its sender points', () => {
    load(owned(1, null), owned(2, 3599));
    PiluController.get().updateTopbarWithPilusReady();
    // The creature stops counting as ready before the server answers, hence the 0 in the calls
    // below.
    PiluController.get().sendPilu(1, 42);
    expect(FakeSocket.last.packet('pilus.send.pilu')).toMatchObject({ piluTypeId: 1, recepient: 42 });
    expect(setPokesReady.mock.calls).toEqual([
      [1, false],
      [0, false],
    ]);
    FakeSocket.last.answer('pilus.send.pilu', { lastUsedTimestamp: now });
    expect([player.getPoints(), getOwned(1).getTimeLeft()]).toEqual([10, 3600]);
    // Type 2 had one second of rest left. The controller's count, made every second, notices the
    // change and lets the top bar blink.
    vi.advanceTimersByTime(2000);
    expect(setPokesReady).toHaveBeenLastCalledWith(1, true);
  });

  it('leaves it ready when the server refuses', () => {
    load(owned(1, null));
    const onError = vi.fn();
    PiluController.get().sendPilu(1, 42, vi.fn(), onError);
    FakeSocket.last.answer('pilus.send.pilu', { errorType: 1, isCustom: true });
    expect([onError.mock.calls.length, getOwned(1).isReady(), player.getPoints()]).toEqual([1, true, 0]);
  });
});

describe('waking a creature', () => {
  // The diamonds come back in each case, but an alert appears only where a reason is given.
  const refusals: [what: string, answer: object, alerts: number][] = [
    ['an answer that says no', { success: false, lastUsedTimestamp: 0, reason: 'Too cheap' }, 1],
    ['an answer without a reason', { success: false }, 0],
    ['an error', { errorType: 1, isCustom: true, reason: 'Too cheap' }, 1],
  ];
  it.each(refusals)('gives the diamonds back after %s', (_what, answer, alerts) => {
    const alert = vi.spyOn(console, 'error').mockReturnValue(); // each is logged when it is shown
    load(owned(1, 900));
    const onError = vi.fn();
    // The caller pays before asking, so the refund must bring the balance back to 100.
    player.subtractDiamonds(8);
    PiluController.get().buyoutPilu(1, 8, onError);
    expect(getOwned(1).isAwaitingServerResponse()).toBe(true);
    FakeSocket.last.answer('pilus.buyout.pilu', answer);
    expect([player.getCurrency(), onError.mock.calls.length]).toEqual([100, 1]);
    expect([getOwned(1).isAwaitingServerResponse(), alert.mock.calls.length]).toEqual([false, alerts]);
  });

  it('makes it ready for its price', () => {
    load(owned(1, 900));
    player.subtractDiamonds(8);
    PiluController.get().buyoutPilu(1, 8);
    // The timestamp 0 ends the rest, as if the creature had never been used.
    FakeSocket.last.answer('pilus.buyout.pilu', { success: true, lastUsedTimestamp: 0 });
    expect([player.getCurrency(), getOwned(1).isReady()]).toEqual([92, true]);
  });
});

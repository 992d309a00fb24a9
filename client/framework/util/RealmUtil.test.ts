/*
 * Fetches the realm settings over a fake socket, with answers of a few fields at most, and reads
 * them through the getters. What an answer lacks comes from the defaults. The clock is set before
 * the question goes out, since the offset depends on when it was asked.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import type { RealmData } from '../../../contract/realmData.ts';
import { FakeSocket } from '../testing/FakeSocket.ts';
import { startPipe } from '../testing/startPipe.ts';
import { RealmUtil } from './RealmUtil.ts';

function connect(data: Partial<RealmData>): RealmUtil {
  const onSuccess = vi.fn();
  RealmUtil.init(onSuccess, vi.fn());
  vi.advanceTimersByTime(2000);
  FakeSocket.last.answer('realmData.get', data);
  expect(onSuccess).toHaveBeenCalledOnce();
  return RealmUtil.get();
}

describe('RealmUtil', () => {
  beforeEach(() => {
    startPipe();
    vi.setSystemTime(1000);
    FakeSocket.last.connect();
  });

  it('reads the clock of the server half-way between question and answer', () => {
    // Asked at 1000 and answered at 3000, so the middle is 2000 and the offset 10000 - 2000 =
    // 8000. At 5000 the server's clock shows 13000 ms, which is 13 s.
    const realm = connect({ serverTime: 10_000 });
    expect(console.log).toHaveBeenCalledWith('Warning, serverTime is inaccurate: 8000ms');
    vi.setSystemTime(5000);
    expect(realm.getServerTimeSecs()).toBe(13);
  });

  it('keeps things apart by realm and account', () => {
    const realm = connect({ realmName: 'dk' });
    const key = (accountId?: number) => realm.getLocalStorageKey('lastVisitedPage', accountId);
    expect([key(42), key(0), key()]).toEqual(['dk_42_lastVisitedPage', 'dk_lastVisitedPage', 'dk_lastVisitedPage']);
  });

  it('finds a value for every round and level of the pet games', () => {
    const tuned = connect({ game1mech: [[3000, 2500, 2000], 7], petTreatPoints: [[1], [2, 3]] });
    // Round 9 lies beyond the three entries and takes the last one.
    expect([0, 1, 2, 9].map((round) => tuned.getGame1Mechanics(0, round))).toEqual([3000, 2500, 2000, 2000]);
    expect(tuned.getGame1Mechanics(1, 5)).toBe(7);
    // The answer has no entry 3, so the default of 5 steps in.
    expect(tuned.getGame1Mechanics(3)).toBeGreaterThan(0);
    // Rows go by pet level, columns by account level; 80 is past both ends and gives the last
    // entry of the last row.
    expect([tuned.getPetTreatPoints(0, 0), tuned.getPetTreatPoints(80, 80)]).toEqual([1, 3]);
    expect(connect({}).getPetTreatPoints(5, 5)).toBeGreaterThan(0);
  });

  it('starts without fields that a server leaves out', () => {
    const realm = connect({});
    expect([realm.getAssetServers(), realm.getSeasonalLookBgs(), realm.forcedShopVideos()]).toEqual([
      [''],
      [''],
      false,
    ]);
  });
});

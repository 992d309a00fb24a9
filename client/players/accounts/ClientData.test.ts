/*
 * Checks the player's diamonds and levels with a fake socket and a fake top bar. The balance
 * changes at once while the counter in the bar runs after it, so the tests let the bar finish
 * counting before they compare the two. The player from the log-in before every test starts with
 * 100 diamonds, on which the totals build.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { FakeTopbar } from '../../testing/FakeTopbar.ts';
import { logIn } from '../../testing/logIn.ts';
import type { ClientData } from './ClientData.ts';

let player: ClientData;

beforeEach(async () => {
  player = await logIn();
});

describe('diamonds', () => {
  it('count at once where there is no top bar yet, and are not counted again when it comes', () => {
    const onDone = vi.fn();
    // 100 from the log-in and 30 received, less 10 spent, make 120.
    FakeSocket.last.push('receive.currency', { amount: 30, diamonds: 1, sapphires: 1 });
    player.subtractDiamonds(10, onDone);
    expect([player.getCurrency(), player.getSapphires()]).toEqual([120, 10]);
    expect(onDone).toHaveBeenCalledOnce();
    // The bar starts after both changes. If they were played to it again, the counter would end at
    // 140 instead of 120.
    const bar = FakeTopbar.start();
    vi.advanceTimersByTime(10_000);
    bar.count();
    expect(bar.diamonds).toBe(120);
  });

  it.each<[what: string, change: (bar: FakeTopbar) => void, total: number]>([
    ['are spent while a gain still climbs', () => (player.addDiamonds(50), player.subtractDiamonds(120)), 30],
    ['come back when the server refuses', () => (player.subtractDiamonds(60), player.addDiamonds(60)), 100],
    [
      'come while the counters roll down',
      (bar) => {
        vi.spyOn(LayoutTarget.w320, 'isActive').mockReturnValue(true);
        // 100 + 5 - 20 + 7 = 92, where the last gain arrives after the roll down has begun.
        player.addDiamonds(5);
        player.subtractDiamonds(20);
        bar.rollDown();
        player.addDiamonds(7);
      },
      92,
    ],
  ])('%s: in the end the counter shows what the player has', (_what, change, total) => {
    const bar = FakeTopbar.start();
    change(bar);
    bar.count();
    // Both are held against the same total, so a change that is lost or counted twice on either
    // side shows up.
    expect([player.getCurrency(), bar.diamonds]).toEqual([total, total]);
  });
});

// The pairs lie on both sides of a threshold: 99 is still level 1 and 100 is level 2, likewise 249
// and 250. Negative points stay on level 1.
it.each([
  [-5, 1],
  [99, 1],
  [100, 2],
  [249, 2],
  [250, 3],
  [10_000, 4],
])('%i points are worth level %i', (points, level) => {
  expect(player.getLevelByPoints(points).getLevelNumber()).toBe(level);
});

it('there is no level below the first and none above the last', () => {
  expect(() => player.getLevelByNumber(0)).toThrow('No level with level number 0');
  expect(() => player.getLevelByNumber(5)).toThrow('No level with level number 5');
  // On the last level, 4, the next one is null, whereas asking for number 5 outright throws.
  player.setLevelFromServer(4);
  expect(player.getNextLevel()).toBeNull();
});

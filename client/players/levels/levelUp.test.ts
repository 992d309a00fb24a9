/*
 * Plays levelling up from the points a player wins to the last basket of the celebration. A fake
 * socket stands for the server: a test reads from it what was asked and decides when and what it
 * answers. Time passes only through wait, so the delays of the overlay have to be stepped over by
 * hand. The queue of celebrations is shared by all tests, which is why each one has to leave it
 * empty.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LevelRewardType } from '../../../contract/accounts.ts';
import { DimmingMode } from '../../../contract/codes/interface.ts';
import { writeLevelRewardBits } from '../../../contract/levelRewardBits.ts';
import type { ClientData } from '../accounts/ClientData.ts';
import { DeviceBoot } from '../../framework/device/DeviceBoot.ts';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { logIn } from '../../testing/logIn.ts';
import { playerRecord, rewardRecord } from '../../testing/records.ts';
import rewardTemplate from './LevelReward.overlayTemplate.fjor?raw';
import { LevelRewardController } from './LevelRewardController.ts';
import levelUpTemplate from './LevelUp.template.fjor?raw';
import { LevelUpController } from './LevelUpController.ts';

const REQUEST = 'account.levelup.request';
const DIAMONDS = 20;
const SAPPHIRES = 3;

const reward = (id: number, type: LevelRewardType) => rewardRecord(id, type, SAPPHIRES);
const [GEMS, FEATURE, PILU] = [46, 33, 2];
/**
 * Id 77 is left out on purpose: a test below uses it as a reward that the client does not know.
 */
const levelRewards = [
  reward(0, LevelRewardType.FEATURE),
  reward(GEMS, LevelRewardType.SAPPHIRES),
  reward(FEATURE, LevelRewardType.FEATURE),
  reward(PILU, LevelRewardType.PILU),
];

/** Level 2 brings these, the levels above it nothing but diamonds. */
const levels = (...levelRewardIds: number[]) =>
  [0, 100, 250, 500].map((requiredPoints, i) => ({
    level: i + 1,
    requiredPoints,
    currencyGained: DIAMONDS,
    ...(i === 1 && { levelRewardIds }),
  }));

const requests = () => FakeSocket.last.names().filter((name) => name === REQUEST).length;
const celebration = () => $('.levelup-overlay');
const press = (part: string) => celebration().find(`.levelup-overlay-${part}`).trigger('click');
const wait = (ms: number) => vi.advanceTimersByTime(ms);

/**
 * The star appears after two steps of 500 ms, hence 1100. The second wait covers the 500 ms after
 * which the guide's words change.
 */
function openStar(): void {
  wait(1100);
  press('star');
  wait(600);
}

/**
 * The second press on basket2 must not count, or the prize would come out of it and basket1 would
 * pay once more. Starting with basket2 also shows that the order of opening decides what a basket
 * holds. The last wait outlasts the slowest ending, 3000 ms after the second diamonds.
 */
function celebrate(): void {
  openStar();
  press('basket2');
  press('basket2');
  press('basket1');
  wait(4000);
}

const closeReward = () => {
  $('.levelreward-overlay-closebtn').trigger('click');
  wait(2000);
};

let player: ClientData;
const play = async (rewardIds: number[] = [], owned: number[] = []) => {
  const levelRewardBits = writeLevelRewardBits(owned);
  player = await logIn({ levels: levels(...rewardIds), levelRewards, levelRewardBits });
  useTemplates(levelUpTemplate + rewardTemplate);
  // The controller is normally kept for the life of the module, and with it a request still under
  // way, which would block those of the next test. One new controller is made here and returned to
  // every caller within the test.
  vi.spyOn(LevelUpController, 'get').mockReturnValue(new LevelUpController());
  vi.spyOn(console, 'warn').mockImplementation(() => undefined);
};

// Finishes whatever celebrations a test has left. A level with a reward ends in a dialog, and the
// next celebration opens only when that is closed, so both steps are repeated until none is left.
afterEach(() => {
  while (celebration().length > 0) {
    celebrate();
    closeReward();
  }
});

describe('the next level', () => {
  beforeEach(() => play());

  it('is asked for once, and each one gained is celebrated in its turn', () => {
    // 260 points reach level 3, which needs 250. The 5 points that follow queue a second request
    // while the first is under way; it also expects level 3 and is dropped once the answer has
    // brought that level.
    player.addPoints(260);
    player.addPoints(5);
    expect(requests()).toBe(1);
    FakeSocket.last.answer(REQUEST, { level: 3, points: 265 });
    expect([requests(), player.getLevelNumber()]).toEqual([1, 3]);
    for (const level of ['2', '3']) {
      expect(celebration().find('.pointBar-level').text()).toBe(level);
      celebrate();
    }
    expect(celebration().length).toBe(0);
    // Two levels with two baskets each pay 4 * 20 = 80 on top of the 100 at the start.
    expect(player.getCurrency()).toBe(100 + 4 * DIAMONDS);
  });

  // The client expects level 3 in each case. In the first two its points are still the 260 it
  // asked with, so it takes over the server's count. In the third it has 263 by then, so the
  // answer is ignored and level and points stay as they are.
  it.each<[what: string, answer: { level: number; points: number }, more: number, level: number, points: number]>([
    ['the server counts fewer points', { level: 2, points: 130 }, 0, 2, 130],
    ['the server sees no new level', { level: 1, points: 90 }, 0, 1, 90],
    ['the player has won more since', { level: 2, points: 130 }, 3, 1, 263],
  ])('waits for the server: %s', (_what, answer, more, level, points) => {
    player.addPoints(260);
    player.addPoints(more);
    FakeSocket.last.answer(REQUEST, answer);
    expect([player.getLevelNumber(), player.getPoints()]).toEqual([level, points]);
    expect(celebration().length).toBe(level - 1);
  });

  // The record is pushed both before and after the answer. Were level 4 believed early, level 3
  // would seem reached and nothing would be celebrated; were level 1 believed late, the next point
  // would send a second request.
  it.each([1, 4])('comes by levelling up alone, whatever a record of the player says: level %i', (level) => {
    player.addPoints(250);
    FakeSocket.last.push('account.update', { account: { ...playerRecord.account, level } });
    FakeSocket.last.answer(REQUEST, { level: 3, points: 250 });
    FakeSocket.last.push('account.update', { account: { ...playerRecord.account, level } });
    player.addPoints(1);
    expect([player.getLevelNumber(), requests()]).toEqual([3, 1]);
    expect(celebration().find('.pointBar-level').text()).toBe('2');
  });

  it('is asked for again after a refusal, with the next points', () => {
    player.addPoints(100);
    // A refusal has to clear the mark that a request is under way, or the next point could not
    // send one.
    FakeSocket.last.answer(REQUEST, { errorType: 1, isCustom: true });
    player.addPoints(1);
    FakeSocket.last.answer(REQUEST, { level: 2, points: 101 });
    expect(player.getLevelNumber()).toBe(2);
  });
});

describe('the two baskets hold what the realm has paid:', () => {
  // Sapphires are expected even when the reward is already owned, unlike the feature. With several
  // rewards the last one fills the second basket, so [FEATURE, GEMS] gives sapphires.
  it.each<[what: string, rewardIds: number[], owned: number[], diamonds: number, sapphires: number]>([
    ['diamonds twice without a reward', [], [], 2 * DIAMONDS, 0],
    ['diamonds twice for the diamonds reward', [0], [], 2 * DIAMONDS, 0],
    ['diamonds twice for a reward that is unknown', [77], [], 2 * DIAMONDS, 0],
    ['diamonds twice for a reward owned before', [FEATURE], [FEATURE], 2 * DIAMONDS, 0],
    ['diamonds and a new reward', [FEATURE], [], DIAMONDS, 0],
    ['diamonds and sapphires, as often as they come', [GEMS], [GEMS], DIAMONDS, SAPPHIRES],
    ['diamonds and the last of several rewards', [FEATURE, GEMS], [], DIAMONDS, SAPPHIRES],
  ])('%s', async (_what, rewardIds, owned, diamonds, sapphires) => {
    await play(rewardIds, owned);
    player.addPoints(100);
    FakeSocket.last.answer(REQUEST, { level: 2, points: 100 });
    celebrate();
    expect(celebration().length).toBe(0);
    closeReward();
    // The player starts with 100 diamonds and 10 sapphires, which are taken off to leave the gain.
    expect([player.getCurrency() - 100, player.getSapphires() - 10]).toEqual([diamonds, sapphires]);
  });
});

describe('a celebration', () => {
  beforeEach(() => play([PILU]));

  // 250 points make the client expect level 3. An answer of 2 therefore corrects it and leaves a
  // single celebration, while 3 leaves two.
  const reach = (level: number) => {
    player.addPoints(250);
    FakeSocket.last.answer(REQUEST, { level, points: 250 });
  };

  it('goes on when the page changes, and when the app sleeps', () => {
    reach(3);
    // Stops short of the first step at 500 ms, so that the page unloads while a timer is still
    // waiting.
    wait(400);
    pavrin.getPage().doUnload();
    vi.spyOn(DeviceBoot, 'isPaused').mockReturnValue(true);
    celebrate();
    pavrin.getPage().doUnload();
    // Level 2 has closed and its reward dialog is open; level 3 may come only after that.
    expect(celebration().length).toBe(0);
    closeReward();
    expect(celebration().find('.pointBar-level').text()).toBe('3');
  });

  it('leaves open what lies beneath it, such as the chat of a phone', () => {
    const chat = OverlayController.get().openOverlay($new('div'), DimmingMode.NO_DIM);
    wait(1000);
    reach(2);
    wait(1100);
    // Both events bubble up to where presses outside an overlay are noticed; the celebration has
    // to be exempt from that, or the chat would close.
    for (const type of ['mousedown', 'click']) {
      celebration()
        .get()
        ?.dispatchEvent(new MouseEvent(type, { bubbles: true }));
    }
    expect(OverlayController.get().isOpen(chat)).toBe(true);
    chat.close();
  });

  it('stays when a reward that was open beneath it is closed', () => {
    LevelRewardController.get().showLevelRewardOverlay(PILU);
    reach(3);
    // Closing the older dialog asks the queue for the next celebration, which must not open level
    // 3 while level 2 is still showing.
    closeReward();
    celebrate();
    closeReward();
    celebrate();
    expect(celebration().length).toBe(0);
    LevelUpController.get().openOverlay();
    expect(celebration().length).toBe(0);
  });
});

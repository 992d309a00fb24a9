/*
 * Plays the game through its real templates, with a fake socket whose answers each test gives by
 * hand and a clock that it moves itself. `begin` brings a game to the point where one bird is
 * caught; from there the tests check the balance, the number of claims sent and the score left on
 * the device. Every test starts with a new log-in and empty storage, and ends with all overlays
 * closed.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import dialogs from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import type { ClientData } from '../../../players/accounts/ClientData.ts';
import { logIn } from '../../../testing/logIn.ts';
import house from '../../birdhouse/Birdhouse.template.fjor?raw';
import scores from '../../games/ScoreBoard.template.fjor?raw';
import { takeLostScore } from '../savedScore.ts';
import { DailyGiftGame } from './DailyGiftGame.ts';
import result from './Game.overlayTemplate.fjor?raw';

let player: ClientData;
const on = (selector: string) => $(`#overlayContainer ${selector}`);
const wait = (ms: number) => vi.advanceTimersByTime(ms);
/**
 * Hits every hole at once, so no test has to know where the bird or the clock is.
 */
const press = () =>
  on('.dailyGiftGame-mole').each((hole) => void hole.dispatchEvent(new PointerEvent('pointerdown', { bubbles: true })));
const claims = () => FakeSocket.last.names().filter((name) => name === 'dailygift.claim.game.prize').length;

beforeEach(async () => {
  // Saved scores live here, and one left over from another test would be found by `takeLostScore`.
  localStorage.clear();
  player = await logIn();
  // The game reports its start to the tracker, which gets a callback that does nothing.
  FeatureUsageTracker.init(() => undefined);
  useTemplates(house + scores + result + dialogs);
  vi.spyOn(Math, 'random').mockReturnValue(0.99); // a bird out of the last hole, a clock beside it, then one bird a wave
});
afterEach(() => {
  // Closing also frees the single place for a game; without it the next `open` would just log and
  // return.
  OverlayController.get().closeAll();
  wait(1000);
});

/** Opens a game and ends its lesson, with the first bird caught. */
async function begin(): Promise<void> {
  DailyGiftGame.open();
  FakeSocket.last.answer('dailygift.play.game.allowed', { game_balance: 1 });
  // Awaited, since the game isn't in the page right after the answer.
  await vi.waitFor(() => expect(on('.dailyGiftGame-birdhouse').length).toBe(1));
  wait(1500);
  press();
  wait(1500);
  press();
}

// The second round is the point: had the refusal kept the place, no second question would be sent
// and the count would be 1.
it('whoever has no game left reads so, and can ask again', () => {
  for (const _ of ['once', 'twice']) {
    DailyGiftGame.open();
    FakeSocket.last.answer('dailygift.play.game.allowed', { game_balance: 0 });
    expect(on('.simpleText-content').text()).toContain('[1653]');
    OverlayController.get().closeAll();
    wait(1000);
  }
  expect(FakeSocket.last.names().filter((name) => name === 'dailygift.play.game.allowed')).toHaveLength(2);
});

it('what was caught is paid once, however often one presses', async () => {
  await begin();
  expect(on('.pet-game-clock-text').text()).toBe('1:12');
  // The second press also took the clock beside the bird: 72 seconds become 77.
  wait(300);
  expect(on('.pet-game-clock-text').text()).toBe('1:17');
  // Longer than the 77 seconds left, so the round is over: one bird, 2 diamonds.
  wait(78_000);
  expect(on('.dailyGiftGame-resultScore .number').text()).toBe('2');
  // Past the 2000 ms after which the buttons show.
  wait(2500);
  on('.dailyGiftGame-ok, .dailyGiftGame-close').trigger('click');
  // Both buttons were pressed, yet 100 became 102 and one claim went out.
  expect([player.getCurrency(), claims()]).toEqual([102, 1]);
  expect(takeLostScore()).toBe(0); // whoever starts anew now has claimed it already
  FakeSocket.last.answer('dailygift.claim.game.prize', {});
  wait(1000);
  expect(on('.dailyGiftGame-overlay').length).toBe(0);
});

it('what the server refuses goes off again and is kept, as is that of a game that is broken off', async () => {
  await begin();
  // Covers the 77 seconds of the round and the 2 until the buttons show.
  wait(80_500);
  on('.dailyGiftGame-ok').trigger('click');
  FakeSocket.last.answer('dailygift.claim.game.prize', { errorType: 1, isCustom: true });
  // Back from 102 to 100, with the 2 kept. Taking the score also removes it, so the 2 checked at
  // the end comes from the second game.
  expect([player.getCurrency(), takeLostScore()]).toEqual([100, 2]);
  wait(1000);
  await begin();
  OverlayController.get().closeAll();
  wait(1000);
  // Still the one claim of the first game: breaking off sends none, and the score saved during
  // play remains.
  expect([claims(), takeLostScore()]).toEqual([1, 2]);
});

/*
 * Plays the sending of creatures through the real dialog, with a fake socket in place of the
 * server and timers moved by hand. The setup logs in, starts the systems of the feature, answers
 * their requests and opens the dialog; the tests then press tiles, players and buttons and check
 * packets, points, diamonds and what is shown. Since a request stays out until a test answers or
 * refuses it, the states between a click and its answer can be checked, too.
 */
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { LevelRewardType } from '../../../contract/accounts.ts';
import { writeLevelRewardBits } from '../../../contract/levelRewardBits.ts';
import type { ClientData } from '../../players/accounts/ClientData.ts';
import dialogs from '../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, $new } from '../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../framework/overlays/OverlayController.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../framework/testing/useTemplates.ts';
import { EventUtil } from '../../framework/util/EventUtil.ts';
import { RealmUtil } from '../../framework/util/RealmUtil.ts';
import { FakeTopbar } from '../../testing/FakeTopbar.ts';
import { logIn } from '../../testing/logIn.ts';
import { accountRecord, rewardRecord } from '../../testing/records.ts';
import { topbar } from '../topbar/slot.ts';
import { pilus } from './feature.ts';
import templates from './Pilus.template.fjor?raw';
import { TopbarPokeFlow } from './TopbarPokeFlow.ts';

let player: ClientData;
let bar: FakeTopbar;

const wait = (ms: number) => vi.advanceTimersByTime(ms);
const press = (selector: string) => {
  wait(600);
  $(`#overlayContainer ${selector}`).eq(0).trigger('click');
  wait(100);
};
/**
 * A tile is found by its creature type, so its place in the order does not matter.
 */
const pressTile = (typeId: number) => {
  wait(600);
  $(`#overlayContainer .piluViewWrapper:has(.pilutype${typeId}) button`).trigger('click');
  wait(100);
};
const sent = (name: string) => FakeSocket.last.names().filter((other) => other === name).length;
const choosesPlayer = () => $('#overlayContainer .pokeSuggestionItem').length > 0;
const refuse = (name: string) => FakeSocket.last.answer(name, { errorType: 'refused', isCustom: true });

/** Types 1 and 3 are ready, 2 rests for another half of its hour, a level will bring 4. */
beforeEach(async () => {
  // One number serves as creature type and as reward id alike; the bits below leave out 4, which
  // is therefore not brought yet.
  const ids = [1, 2, 3, 4];
  player = await logIn({
    levelRewards: ids.map((id) => rewardRecord(id, LevelRewardType.PILU, id)),
    levelRewardBits: writeLevelRewardBits([1, 2, 3]),
  });
  bar = FakeTopbar.start();
  useTemplates(templates + dialogs);
  $new('style', '', '.slist { overflow: auto; height: 500px; }').appendTo('#pavrin_content');
  // Starting the systems sends the requests that are answered below, so it has to come first.
  for (const system of Object.values(pilus.afterLogin ?? {})) system.init(vi.fn(), vi.fn());
  const piluTypes = ids.map((id) => ({ id, cooldown: 3600, cooldownCost: 20, points: 25, levelRewardId: id }));
  FakeSocket.last.answer('pilus.get.pilutypes', { piluTypes });
  // 1800 of 3600 seconds are left, so waking type 2 costs half of 20, which is 10.
  const halfAnHourAgo = RealmUtil.get().getServerTimeSecs() - 1800;
  const ownedPilus = [1, 2, 3].map((type) => ({
    id: type,
    type,
    lastUsedTimestamp: type === 2 ? halfAnHourAgo : 0,
    cooldownTime: 3600,
  }));
  FakeSocket.last.answer('pilus.get.ownedpilus', { ownedPilus });
  FakeSocket.last.answer('pilus.suggestions.get', { accounts: [accountRecord(7), accountRecord(8)] });
  // The buyout click asks this first and would stop at true.
  vi.spyOn(EventUtil, 'clickSpam').mockReturnValue(false);
  TopbarPokeFlow.openPokeFlow();
  wait(600);
});

afterEach(() => {
  OverlayController.get().closeAll();
  wait(1000);
  // The slot is module state and would carry this bar into the next test.
  topbar.current = undefined;
});

it('a Pilu goes to whom one picks, once, and brings its points', () => {
  pressTile(1);
  press('.pokeSuggestionItem');
  // A second player is clicked while the answer is out. The step is no longer SELECT_USER, so no
  // packet follows.
  $('#overlayContainer .pokeSuggestionItem').eq(1).trigger('click');
  wait(100);
  expect(sent('pilus.send.pilu')).toBe(1);
  expect(FakeSocket.last.packet('pilus.send.pilu')).toMatchObject({ piluTypeId: 1, recepient: 7 });
  FakeSocket.last.answer('pilus.send.pilu', { lastUsedTimestamp: RealmUtil.get().getServerTimeSecs() });
  bar.count();
  expect([player.getPoints(), choosesPlayer()]).toEqual([10, false]);
});

describe('after a refusal', () => {
  it('another Pilu can be sent, and it is told once', () => {
    const alert = vi.spyOn(console, 'error').mockReturnValue(); // each is logged when it is shown
    pressTile(1);
    press('.pokeSuggestionItem');
    refuse('pilus.send.pilu');
    expect([choosesPlayer(), alert.mock.calls.length]).toEqual([false, 1]);
    pressTile(3);
    expect(choosesPlayer()).toBe(true);
  });

  it('the diamonds for waking one are back, and another can be picked', () => {
    pressTile(2);
    press('.dialog-buttons > :last-child');
    // The 10 are taken from 100, and the players are shown, before the server has answered.
    expect([player.getCurrency(), choosesPlayer()]).toEqual([90, true]);
    expect(FakeSocket.last.packet('pilus.buyout.pilu')).toMatchObject({ piluTypeId: 2, price: 10 });
    refuse('pilus.buyout.pilu');
    expect([player.getCurrency(), choosesPlayer()]).toEqual([100, false]);
    pressTile(1);
    expect(choosesPlayer()).toBe(true);
  });
});

it('one that is being woken is not paid again, also when the dialog was closed meanwhile', () => {
  pressTile(2);
  press('.dialog-buttons > :last-child');
  OverlayController.get().closeTop();
  wait(1000);
  TopbarPokeFlow.openPokeFlow();
  wait(600);
  pressTile(2);
  // No question and no second payment: the creature still counts as being woken, though the dialog
  // is a new one.
  expect([$('#overlayContainer .dialog-buttons').length, player.getCurrency()]).toEqual([0, 90]);
  FakeSocket.last.answer('pilus.buyout.pilu', { success: true, lastUsedTimestamp: 0 });
  // The answer has ended the rest, so the tile is picked at once, with no further buyout.
  pressTile(2);
  expect([sent('pilus.buyout.pilu'), choosesPlayer()]).toEqual([1, true]);
});

it('one that rests shows what waking it costs now; those of higher levels follow, until the level brings them', () => {
  const tiles = () =>
    [...$('#overlayContainer .piluViewWrapper')].map(
      (tile) => tile.querySelector('.pilu')?.className.split('pilutype')[1],
    );
  const badge = () => $('.piluView-buttonArea-timebar:not(.notDisplayed)').text();
  expect([tiles(), badge()]).toEqual([['3', '2', '1', '4'], '10']);
  // Six minutes on, 1440 of 3600 seconds are left: 20 * 0.4 = 8.
  wait(360_000);
  expect(badge()).toBe('8');
});

it('closing the dialog lets the chosen one be picked again', () => {
  pressTile(1);
  OverlayController.get().closeTop();
  wait(1000);
  TopbarPokeFlow.openPokeFlow();
  wait(600);
  // Works because closing has let go of the creature that was picked but not sent.
  pressTile(1);
  expect(choosesPlayer()).toBe(true);
});

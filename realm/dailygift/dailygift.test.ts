/*
 * Plays the daily eggs and the bird game as a client, with the realm's clock moved by hand. Each
 * test starts from newcomer, whose helpers share one realm and one player, so the calls in a test
 * build on each other and their order matters. Balances are read from the store and compared with
 * those from before.
 */
import { expect, test } from 'vitest';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Egg } from '../../contract/dailygift.ts';
import { accountOf } from '../accounts/accounts.ts';
import { text } from '../framework/text.ts';
import { freshRealm } from '../testing/freshRealm.ts';
import { TestClient } from '../testing/TestClient.ts';
import { invitesToGame } from './invitesToGame.ts';

/** Somebody to whom eggs are new, on a Friday. */
async function newcomer() {
  const { port, realm } = await freshRealm();
  // The first of January 2027 is a Friday, hence week_day 5 below. Noon leaves twelve hours to
  // midnight, which pass(24) and then pass(13) make use of.
  realm.clock.ahead = Date.UTC(2027, 0, 1, 12) - Date.now();
  const owl = await TestClient.play(port, 'Pocket Owl');
  const state = () => owl.ask('dailygift.get.state', {});
  // The days not asked for are filled with "e", as pickEgg reads only the place that follows the
  // row so far.
  const pick = (letter: Egg | 'x', day = 1) =>
    owl.ask('dailygift.click.egg', { egg_jso: JSON.stringify({ d1: 'e', d2: 'e', d3: 'e', [`d${day}`]: letter }) });
  const pass = (hours: number) => (realm.clock.ahead += hours * 3_600_000);
  const claim = (caught: number) => owl.ask('dailygift.claim.game.prize', { daily_gift_game_prize: caught });
  const has = () => accountOf(realm.store, owl.player);
  return { realm, owl, state, pick, pass, claim, has };
}

test('one egg a day; the third in a row brings a game, then a new row begins, as after a day without', async () => {
  const { state, pick, pass, has } = await newcomer();
  expect(await state()).toEqual({ streak_count: 0, week_day: 5, bonus_balance: 0 });
  const before = has();
  const { t: isDiamonds, v: amount } = await pick('a');
  const now = has();
  expect(isDiamonds ? now.diamonds - before.diamonds : now.points - before.points).toBe(amount);
  expect(await pick('b')).toMatchObject({ errorText: text(6703) });
  expect(await state()).toEqual({ no_gift: true });

  pass(24);
  expect(await state()).toMatchObject({ streak_count: 1, egg_jso: '{"d1":"a","d2":"","d3":""}' });
  // A letter that is no egg is refused before anything is written, so Saturday's egg can still be
  // opened afterwards.
  expect(await pick('x', 2)).not.toHaveProperty('v');
  pass(13); // past midnight it is still Saturday's egg
  await pick('b', 2);
  expect(await state()).toMatchObject({ streak_count: 2, week_day: 0, egg_jso: '{"d1":"a","d2":"b","d3":""}' });
  await pick('c', 3);
  pass(24);
  expect(await state()).toMatchObject({ streak_count: 0, bonus_balance: 1 });
  await pick('a');
  pass(48);
  expect(await state()).toMatchObject({ streak_count: 0 });
});

test('each game pays once, and nobody catches more than there is', async () => {
  const { realm, owl, claim, has } = await newcomer();
  const before = has().diamonds;
  expect(await claim(40)).toMatchObject({ errorText: text(1653) });
  realm.store.insert('marel_told', { player: owl.player, topic: 'hello', told: realm.clock.seconds() - 86_400 });
  const invite = () => realm.act((turn) => invitesToGame.act(turn, owl.player));
  expect(invite()).toBe(true);
  // The first invitation has just set invited to now, which is less than a week ago.
  expect(invite()).toBe(false);
  const { message } = await owl.until(() => owl.pushes('friendbar.messages.newMessage')[0]);
  expect(message.type).toBe(ChatMessageType.DAILY_GIFT_ONE_TRY);
  expect(await owl.ask('dailygift.play.game.allowed', {})).toEqual({ game_balance: 1 });
  await claim(99_999);
  await claim(99_999);
  // The first claim is cut from 99,999 to 500 and uses up the only game; the second is refused and
  // adds nothing.
  expect(has().diamonds - before).toBe(500);
});

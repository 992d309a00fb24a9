import type { DailyGiftMessages } from '../../contract/dailygift.ts';
import { stringUpTo, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import type { Store } from '../store.ts';
import { eggsOf, eggTable, payGame, pickEgg, stateOf } from './eggs.ts';
import { invitesToGame } from './invitesToGame.ts';

const DAY = 86_400;

const handlers: Handlers<DailyGiftMessages> = {
  'dailygift.get.state': { takes: {}, answer: (_request, call) => stateOf(call, call.player) },
  'dailygift.click.egg': {
    takes: { egg_jso: stringUpTo(200) },
    answer: ({ egg_jso: row }, call) => pickEgg(call, call.player, row),
  },
  'dailygift.play.game.allowed': {
    takes: {},
    answer: (_request, { store, player }) => ({ game_balance: eggsOf(store, player).games }),
  },
  'dailygift.claim.game.prize': {
    takes: { daily_gift_game_prize: whole },
    answer: ({ daily_gift_game_prize: caught }, call) => payGame(call, call.player, caught),
  },
};

/**
 * Visitors play Teal Fox first: she has opened an egg on each of the last two days, so that today's leads to the golden
 * one. Marel has another game for her on the second evening.
 */
function openFirstEggs(store: Store, now: number): void {
  const fox = store.row<{ id: number }>("select id from accounts where name = 'Teal Fox'");
  if (!fox) return; // a world with other people in it
  const picked = Math.floor(now / DAY) - 1;
  store.insert('daily_eggs', { player: fox.id, letters: 'db', picked, invited: now - 6.5 * DAY });
}

/** An egg a day, and a game with the birds on every third one. */
export const dailygift = {
  name: 'dailygift',
  steps: [(store) => store.exec(eggTable), openFirstEggs],
  handlers,
  deeds: [invitesToGame],
} satisfies Feature;

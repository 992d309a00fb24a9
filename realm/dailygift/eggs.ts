import { type DailyGiftMessages, EGGS, type Egg, type EggRow, GOLDEN_DAY } from '../../contract/dailygift.ts';
import { Achievements } from '../../contract/codes/accounts.ts';
import { LevelRewardId } from '../../contract/codes/levelRewards.ts';
import { give } from '../accounts/purse.ts';
import { countForBadge } from '../badges/badges.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { ownedRewards } from '../levels/levelUp.ts';
import { below } from '../players/chance.ts';
import type { Store } from '../store.ts';

export const eggTable = `
  create table daily_eggs (
    player integer primary key references accounts on delete cascade,
    letters text not null default '', -- of the days in a row that end with the last pick
    picked integer not null default 0, -- day of the last pick, counted from 1970
    offered integer not null default 0, -- day of the eggs that the player was shown last
    games integer not null default 0, -- with the birds, that are left
    invited integer not null default 0 -- when Marel sent the last one
  ) strict`;

interface EggsRow {
  letters: string;
  picked: number;
  offered: number;
  games: number;
  invited: number;
}

const DAY = 86_400;
/** 1970 began on a Thursday. */
const FIRST_WEEKDAY = 4;
const OPENED_ALREADY = 6703;
const NO_GAMES = 1653;

/** Diamonds and points of an egg, in fives: at least so many, and up to so many more. */
const DIAMONDS = { least: 25, more: 10 };
const POINTS = { least: 10, more: 4 };
/** Nobody catches more in a game, however quick they are. */
const MOST_CAUGHT = 500;

/** Changes at the same midnight as the calendar. */
const today = (now: number): number => Math.floor(now / DAY);

const mayPick = (store: Store, player: number): boolean =>
  ownedRewards(store, player).includes(LevelRewardId.REWARD_DAILY_GIFT);

export function eggsOf(store: Store, player: number): EggsRow {
  store.run('insert or ignore into daily_eggs (player) values (?)', player);
  return store.row<EggsRow>('select * from daily_eggs where player = ?', player) as EggsRow;
}

/** The eggs of the days in a row before this one. After the third it begins anew, and so it does after a day without. */
const rowBefore = ({ letters, picked }: EggsRow, day: number): string =>
  picked === day - 1 && letters.length < GOLDEN_DAY ? letters : '';

function eggRow(letters: string): EggRow {
  const [d1 = '', d2 = '', d3 = ''] = letters as Iterable<Egg>;
  return { d1, d2, d3 };
}

/** What waits for the player. Whoever isn't on the level of eggs yet sees one under a padlock. */
export function stateOf({ store, now }: Turn, player: number): DailyGiftMessages['dailygift.get.state']['answer'] {
  const day = today(now);
  const eggs = eggsOf(store, player);
  if (eggs.picked >= day) return { no_gift: true };
  store.run('update daily_eggs set offered = ? where player = ?', day, player);
  const letters = rowBefore(eggs, day);
  return {
    streak_count: letters.length,
    week_day: (day + FIRST_WEEKDAY) % 7,
    bonus_balance: eggs.games,
    ...(letters && { egg_jso: JSON.stringify(eggRow(letters)) }),
  };
}

function letterIn(eggs: string, place: number): Egg {
  try {
    const row = JSON.parse(eggs) as Partial<Record<string, string>> | null;
    const letter = EGGS.find((egg) => egg === row?.[`d${place + 1}`]);
    if (letter) return letter;
  } catch {
    // no egg
  }
  throw refusal();
}

/** Opens an egg. After midnight it is still the one that was offered before; the next one comes with the next log-in. */
export function pickEgg(turn: Turn, player: number, row: string): { t: boolean; v: number } {
  const { store, now } = turn;
  const eggs = eggsOf(store, player);
  const day = eggs.offered || today(now);
  if (!mayPick(store, player)) throw refusal();
  if (eggs.picked >= day) throw refusal({ errorText: text(OPENED_ALREADY) });
  const before = rowBefore(eggs, day);
  const letters = before + letterIn(row, before.length);
  const isGolden = letters.length === GOLDEN_DAY;
  store.run(
    'update daily_eggs set letters = ?, picked = ?, games = games + ? where player = ?',
    letters,
    day,
    Number(isGolden),
    player,
  );
  countForBadge(turn, player, Achievements.CLICKED_EGGS);
  const isDiamonds = below(3) > 0;
  const { least, more } = isDiamonds ? DIAMONDS : POINTS;
  const amount = least + 5 * below(more + 1);
  give(store, player, isDiamonds ? { diamonds: amount } : { points: amount });
  return { t: isDiamonds, v: amount };
}

/** Pays what was caught. Nobody says when a game begins or is broken off, so it is over now. */
export function payGame({ store }: Turn, player: number, caught: number): void {
  if (eggsOf(store, player).games === 0) throw refusal({ errorText: text(NO_GAMES) });
  store.run('update daily_eggs set games = games - 1 where player = ?', player);
  give(store, player, { diamonds: Math.min(Math.max(caught, 0), MOST_CAUGHT) });
}

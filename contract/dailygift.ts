import type { Ignored, Nothing } from './message.ts';

/** An egg by its colour: orange, blue, red, green, peach. */
export const EGGS = ['a', 'b', 'c', 'd', 'e'] as const;
export type Egg = (typeof EGGS)[number];

/** The eggs of three days in a row; "" for a day that has not come. It travels as JSON text. */
export interface EggRow {
  d1: Egg | '';
  d2: Egg | '';
  d3: Egg | '';
}

/** On this day in a row the golden egg opens. */
export const GOLDEN_DAY = 3;

export interface DailyGiftState {
  /** Days in a row before today: 0 to 2. */
  streak_count: number;
  /** 0 is Sunday. */
  week_day: number;
  /** Games with the birds that are left. */
  bonus_balance: number;
  egg_jso?: string;
}

export interface DailyGiftMessages {
  'dailygift.get.state': { request: Nothing; answer: { no_gift: true } | (DailyGiftState & { no_gift?: never }) };
  'dailygift.click.egg': {
    request: { egg_jso: string };
    answer: {
      /** Diamonds, otherwise points. */
      t: boolean;
      v: number;
    };
  };
  'dailygift.play.game.allowed': {
    request: Nothing;
    answer: {
      /** Games left. */
      game_balance: number;
    };
  };
  /** A game has ended, or was broken off: what was caught. */
  'dailygift.claim.game.prize': { request: { daily_gift_game_prize: number }; answer: Ignored };
}

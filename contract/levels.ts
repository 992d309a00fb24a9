import type { Nothing } from './message.ts';

export interface LevelMessages {
  /** The level after the server has levelled the account up, and its points. */
  'account.levelup.request': { request: Nothing; answer: { level: number; points: number } };
}

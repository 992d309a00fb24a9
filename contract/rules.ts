import type { Ignored, Nothing } from './message.ts';

export interface RulesMessages {
  /** A player has had the full rules open long enough to read them. */
  'rules.full.seen': { request: Nothing; answer: Ignored };
}

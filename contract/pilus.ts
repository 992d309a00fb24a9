import type { AccountRecord } from './accounts.ts';
import type { Nothing } from './message.ts';

export interface PiluType {
  id: number;
  /** Seconds of rest after it was sent. */
  cooldown: number;
  /** Diamonds that end a whole rest. */
  cooldownCost: number;
  /** Whoever gets it gains these, whoever sends it 40 % of them. */
  points: number;
  /** The reward that brings it. */
  levelRewardId: number;
}

export interface OwnedPilu {
  id: number;
  /** Id of its `PiluType`. */
  type: number;
  /** Unix seconds, 0 for never. */
  lastUsedTimestamp: number;
  /** Seconds of rest, with the player's rewards taken into account. */
  cooldownTime: number;
}

export interface PiluMessages {
  'pilus.get.pilutypes': { request: Nothing; answer: { piluTypes: PiluType[] } };
  'pilus.get.ownedpilus': { request: Nothing; answer: { ownedPilus: OwnedPilu[] } };
  'pilus.send.pilu': {
    request: {
      piluTypeId: number;
      /** Account id. Spelt so on the wire. */
      recepient: number;
    };
    answer: { lastUsedTimestamp: number };
    refusal: { lastUsedTimestamp: number };
  };
  'pilus.buyout.pilu': {
    request: { piluTypeId: number; price: number };
    answer: { success: boolean; lastUsedTimestamp: number; reason?: string };
    refusal: { reason: string };
  };
  /** Players whom one could send a creature. */
  'pilus.suggestions.get': { request: Nothing; answer: { accounts: AccountRecord[] } };
}

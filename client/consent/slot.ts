import { slot } from '../framework/slot.ts';

export interface Consent {
  /** Asks a player in the restricted state for consent; `lumtId` says why. */
  openConsent(lumtId: number): void;
}

export const consent = slot<Consent>();

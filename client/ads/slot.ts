/*
 * Gives callers a typed slot for passing on a change of consent.
 */
import { slot } from '../framework/slot.ts';

export interface Ads {
  onConsentChange(): void;
}

export const ads = slot<Ads>();

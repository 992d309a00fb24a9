import type { Pushes } from '../../../contract/messages.ts';
import { slot } from '../../framework/slot.ts';

export interface Profile {
  openNameChange(): void;
  /** The account's settings, or their section on consent alone. */
  openSettings(onlyConsent?: boolean): void;
  /** Fetches their pictures: the cards come soon, and not for long. */
  expectBadges(unlocked: Pushes['badges.unlocked']): void;
  unlockBadges(unlocked: Pushes['badges.unlocked']): void;
}

export const profile = slot<Profile>();

/*
 * Gives other code a typed slot through which to reach the profile.
 */
import type { Pushes } from '../../contract/messages.ts';
import { slot } from '../framework/slot.ts';

export interface Profile {
  openNameChange(): void;
  unlockBadges(unlocked: Pushes['badges.unlocked']): void;
}

export const profile = slot<Profile>();

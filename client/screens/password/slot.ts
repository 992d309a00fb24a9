import { slot } from '../../framework/slot.ts';

export interface Passwords {
  /** Helps somebody who has forgotten their password; a player who is logged in sets a new one at once. */
  openRecovery(onOpen: () => void, defaultName: string): void;
  /** Asks for the password, and deletes the account. */
  openDelete(): void;
}

export const passwords = slot<Passwords>();

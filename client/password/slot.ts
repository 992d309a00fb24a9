import { slot } from '../framework/slot.ts';

/** Helps somebody who has forgotten their password. */
export interface PasswordRecovery {
  openOverlay(onOpen: () => void, defaultName: string): void;
}

export const passwordRecovery = slot<PasswordRecovery>();

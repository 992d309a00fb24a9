/*
 * Fills the passwords slot, through which log-in and settings open recovery or deletion, and
 * reports success at once. The recovery controller is created at its first use.
 */
import { AccountDeleteRestoreController } from './AccountDeleteRestoreController.ts';
import { PasswordRecoveryController } from './PasswordRecoveryController.ts';
import { passwords } from './slot.ts';

/** Brings what log-in and settings open. */
export const PasswordServices = {
  init(onSuccess: () => void): void {
    passwords.current = {
      openRecovery: (onOpen, defaultName) => PasswordRecoveryController.get().openOverlay(onOpen, defaultName),
      openDelete: () => AccountDeleteRestoreController.openDeleteOverlay(),
    };
    onSuccess();
  },
};

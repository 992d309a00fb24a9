import { logout } from '../landingpage/login.ts';
import { OneRequest } from './OneRequest.ts';
import { PasswordOverlay } from './PasswordOverlay.ts';

/** Deletes the account of whoever knows its password, and leads back to the landing page. */
export const AccountDeleteRestoreController = {
  openDeleteOverlay(): void {
    const request = new OneRequest(() => overlay.$button);
    const overlay = new PasswordOverlay({
      header: 1525,
      words: 1522,
      button: 1015,
      onOk: (password) =>
        request.ask(
          'account.delete',
          { password },
          () => {
            overlay.closeOverlay();
            logout();
          },
          ({ isCustom, errorText }) => isCustom && overlay.showInputError(errorText ?? ''),
        ),
    });
    overlay.openOverlay();
  },
};

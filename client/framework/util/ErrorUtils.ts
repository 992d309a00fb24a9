import { AppReloadReason, StorageKeyType } from '../../../contract/codes/startUp.ts';
import { showAlert } from '../dialogs/showAlert.ts';
import { SimpleTextOverlay } from '../dialogs/SimpleTextOverlay.ts';
import { incrementClientErrors, reloadAppWithReason } from '../start/reload.ts';
import { StorageController } from './StorageController.ts';

/** Shows the player what went wrong; the server hears with the next session how often that was. */
export function handleError(text: string): void {
  console.error(`Error: ${text}`);
  incrementClientErrors();
  showAlert(text);
}

export function handleLoggedOut(): void {
  console.log('User got logged out.');
  reloadAppWithReason(AppReloadReason.LOGGED_OUT);
}

/** The account plays on another device now. Whoever wants to stay out here is not logged in again by the stored key. */
export function handleLoggedInElsewhere(): void {
  console.log('User logged in elsewhere.');
  const leave = () => reloadAppWithReason(AppReloadReason.LOGGED_IN_ELSEWHERE);
  const forget = () => {
    StorageController.clearSaveData(StorageController.getStorageKey(StorageKeyType.AUTOLOGIN));
    leave();
  };
  SimpleTextOverlay.openOverlay({
    header: 1290,
    body: 1288,
    right: { label: 1327, onClick: leave },
    left: { label: 1328, onClick: forget },
    disableNormalClose: true,
  });
}

/** The message and where it comes from, for errors that somebody will have to find. */
export function makeErrorMsgWithStackTrace(message: string): string {
  return `${message}\nStack trace:\n${(new Error().stack ?? '').split('\n').slice(2).join('\n')}`;
}

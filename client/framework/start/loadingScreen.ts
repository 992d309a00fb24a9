import { AppReloadReason, SystemErrorType } from '../../../contract/codes/startUp.ts';
import type { ErrorBody } from '../../../contract/packets.ts';
import { showNetworkErrorAlert } from '../dialogs/showAlert.ts';
import { pavrin } from '../pavrin.ts';
import { getOfflineLumt } from '../texts/offlineTexts.ts';
import { reload } from './reload.ts';
import { startScreen } from './startScreen.ts';

/** Tells on the loading screen that start-up has failed; its button starts again, or goes where the server says. */
export function updateLoadingScreenError(
  message: string,
  title?: string,
  button?: string,
  buttonAction?: string,
): void {
  if (pavrin.isShuttingDown()) return; // a dialog before this one has already led to a new start
  const [heading, label] = [title || getOfflineLumt(1215), button || getOfflineLumt(1214)];
  startScreen.current?.updateLoadingScreenError(message, heading, label, buttonAction);
}

/** The server could not be reached; the reason helps those who are asked for help. */
export function showConnectError(reason: number): void {
  const text = getOfflineLumt(1097);
  updateLoadingScreenError(reason === AppReloadReason.CONNECTION_ERROR_SESSION ? text : `${text} (code ${reason})`);
}

let isTold = false;

/** Not even the loading screen could be fetched: the player hears so, and the client starts again. */
export function showMissingScreen(): void {
  if (isTold) return;
  isTold = true;
  showNetworkErrorAlert(reload);
}

/** Words for a player to whom the server has said no, or nothing at all. */
export function refusalText({ errorType, errorText }: Partial<ErrorBody>): string {
  return errorText && errorType !== SystemErrorType.ERROR_REQUEST_TIMEOUT ? errorText : getOfflineLumt(1097);
}

import { AppReloadReason } from '../../../contract/codes/startUp.ts';
import { ports } from '../ports.ts';
import { getOfflineLumt } from '../texts/offlineTexts.ts';

/** Tells on the loading screen that start-up has failed; its button starts again, or goes where the server says. */
export function updateLoadingScreenError(
  message: string,
  title = getOfflineLumt(1215),
  button = getOfflineLumt(1214),
  buttonAction?: string,
): void {
  ports.landingPage.get().updateLoadingScreenError(message, title, button, buttonAction);
}

/** The server could not be reached; the reason helps those who are asked for help. */
export function showConnectError(reason: number): void {
  const text = getOfflineLumt(1097);
  updateLoadingScreenError(reason === AppReloadReason.CONNECTION_ERROR_SESSION ? text : `${text} (code ${reason})`);
}

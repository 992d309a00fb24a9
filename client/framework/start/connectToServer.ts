/*
 * Connects to a game server in nested steps, each begun from the success callback of the one
 * before: session, text table, then pipe, which gets onConnected. A failed text table goes to
 * onError with its own reason, while a refused session may also lead to a store page or show the
 * server's message.
 */
import { AppReloadReason } from '../../../contract/codes/startUp.ts';
import type { SessionReply } from '../../../contract/landingpage.ts';
import { pavrin } from '../pavrin.ts';
import { Lumt } from '../texts/Lumt.ts';
import { build } from './build.ts';
import { createSession } from './createSession.ts';
import { showDebugInfo } from './debugAids.ts';
import { updateLoadingScreenError } from './loadingScreen.ts';
import { settings } from './settings.ts';
import { startScreen } from './startScreen.ts';
import { getCurrentDebugLanguage } from './textLanguage.ts';

/** Session, text table and pipe, in this order. */
export function connectToServer(
  hostName: string,
  runCommand: (command: unknown) => void,
  onConnected: () => void,
  onError: (reason: number) => void,
): void {
  const needs = {
    runCommand,
    showGocode: (gocode: string) => startScreen.current?.showGocode(gocode),
  };
  if (build.isDebugTarget) showDebugInfo(hostName);
  createSession(
    hostName,
    needs,
    () => {
      Lumt.init(
        hostName,
        getCurrentDebugLanguage(hostName),
        () => {
          // The bar's text waits for the text table, which is loaded only now.
          startScreen.current?.initLoadingBarText();
          pavrin.pipeConnect(hostName, onConnected);
        },
        () => onError(AppReloadReason.CONNECTION_ERROR_LUMT),
      );
    },
    (refusal) => handleRefusal(refusal, onError),
  );
}

function handleRefusal(refusal: SessionReply | string, onError: (reason: number) => void): void {
  // A refusal that is plain text has none of these fields, so it ends in the last branch, logged
  // and reported as a session error.
  const { buttonAction, errorText, titleText, buttonText } = typeof refusal === 'string' ? {} : refusal;
  // Checked before errorText, so a store address wins even when the reply also brings a message.
  if (buttonAction && settings.storePages.some((mark) => buttonAction.includes(mark))) {
    window.location.assign(buttonAction); // an app that is too old can only be replaced
  } else if (errorText) {
    updateLoadingScreenError(errorText, titleText, buttonText, buttonAction);
  } else {
    console.log(refusal);
    onError(AppReloadReason.CONNECTION_ERROR_SESSION);
  }
}

import { AppReloadReason } from '../../../contract/codes/startUp.ts';
import { DeviceBoot } from '../device/DeviceBoot.ts';
import { pavrin } from '../pavrin.ts';
import { keep } from '../util/keep.ts';
import { CrashReportController } from './CrashReportController.ts';

/** When this run began, in Unix ms; 0 before. */
let started = 0;

export function markStart(): void {
  started = Date.now();
}

/** Starts the client again, the only way it ever does. */
export function reload(): void {
  (pavrin as typeof pavrin | undefined)?.shutDown();
  window.deviceBridge?.splashScreen?.show();
  document.body.replaceChildren();
  setTimeout(() => window.location.reload(), 0); // the caller finishes first
}

const report = (key: string, value: number | string): void => keep(sessionStorage, key, value);

/** Leaves a report that the next session request takes to the server. */
export function saveReloadAppReason(reason: number, info?: string): void {
  report('reload_app_reason', reason);
  if (info) report('reload_app_info', info);
  report('reload_app_time', Date.now() - started);
}

/** Counts the errors that the player has seen, for the same report. */
export function incrementClientErrors(): void {
  report('client_error_count', Number(sessionStorage.getItem('client_error_count')) + 1);
}

/** Reloads and tells the server why (`AppReloadReason`, or the close code of a socket); while the phone app is paused it waits for the resume. */
export function reloadAppWithReason(reason: number, info?: string): void {
  CrashReportController.get().reloadApp();
  saveReloadAppReason(reason, info);
  const line = `ErrorUtil.reloadAppWithReason(${reason}, '${info}')`;
  if (window.stopReloads) {
    console.log(`${line} Suppressed`);
  } else if (DeviceBoot.isPaused()) {
    console.log(`${line} delayed as app is paused...`);
    DeviceBoot.reloadAtResume = reload;
  } else {
    console.log(line);
    reload();
  }
}

/** The server answers this only to somebody who is logged in: a new start leads to the log-in. */
export function handleNotLoggedIn(): void {
  console.log('Not logged in');
  reloadAppWithReason(AppReloadReason.LOGIN_NEEDED);
}

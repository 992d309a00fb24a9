import { DeviceBoot } from '../device/DeviceBoot.ts';
import { pavrin } from '../pavrin.ts';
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

/** Leaves a report that the next session request takes to the server. */
export function saveReloadAppReason(reason: number, info?: string): void {
  sessionStorage.setItem('reload_app_reason', String(reason));
  if (info) sessionStorage.setItem('reload_app_info', info);
  sessionStorage.setItem('reload_app_time', String(Date.now() - started));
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

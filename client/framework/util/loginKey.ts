import { BrowserSupport } from '../environment/BrowserSupport.ts';
import { keep } from './keep.ts';

export const LOGIN_KEY = 'autologin_key';
const SERVICE = 'Brelt';

/** A phone answers later than start-up asks, so what it keeps is read before the client starts. */
let kept: string | undefined;

const store = () => (BrowserSupport.get().isDeviceApp() ? window.deviceBridge?.secureStore : undefined);

/** Reads the key from the phone's secure store. In a browser there is nothing to wait for. */
export function initLoginKey(onReady: () => void): void {
  const secure = store();
  if (!secure) {
    onReady();
    return;
  }
  const ready = (value?: string) => {
    kept ??= value || undefined; // somebody may have logged in while a slow phone was reading
    const old = localStorage.getItem(LOGIN_KEY); // where earlier apps have left it
    if (old !== null) writeLoginKey(kept ?? old);
    onReady();
  };
  secure.get(ready, () => ready(), SERVICE, LOGIN_KEY);
}

/** With this key the server lets the device in without a password, so it is kept as safe as the device can. */
export function readLoginKey(): string | null {
  return store() ? (kept ?? null) : localStorage.getItem(LOGIN_KEY);
}

export function writeLoginKey(text: string): void {
  const secure = store();
  if (!secure) {
    keep(localStorage, LOGIN_KEY, text);
    return;
  }
  kept = text;
  const failed = (reason: unknown) => console.log('Unable to keep the login key', reason);
  secure.set(() => localStorage.removeItem(LOGIN_KEY), failed, SERVICE, LOGIN_KEY, text);
}

export function removeLoginKey(): void {
  kept = undefined;
  localStorage.removeItem(LOGIN_KEY);
  const failed = (reason: unknown) => console.log('Unable to remove the login key', reason);
  store()?.remove(() => undefined, failed, SERVICE, LOGIN_KEY);
}

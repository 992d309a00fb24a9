/*
 * Keeps each value in localStorage under its service and key, and answers by callback 10 ms later,
 * so no answer comes before the call has returned.
 */
import type { SecureStore } from '../client/framework/device/bridge.ts';

const keyOf = (service: string, key: string) => `standInSecure.${service}.${key}`;
const soon = (answer: () => void) => setTimeout(answer, 10);

/** A phone keeps these values encrypted; the stand-in has only the tab's own storage. */
export const secureStore: SecureStore = {
  get(onSuccess, onError, service, key) {
    const value = localStorage.getItem(keyOf(service, key));
    soon(() => {
      // Only null means missing: a stored empty string is still a success.
      if (value === null) onError('not found');
      else onSuccess(value);
    });
  },
  set(onSuccess, _onError, service, key, value) {
    localStorage.setItem(keyOf(service, key), value);
    soon(onSuccess);
  },
  remove(onSuccess, _onError, service, key) {
    localStorage.removeItem(keyOf(service, key));
    soon(onSuccess);
  },
};

import { attempt } from '../util/attempt.ts';

const waiting: (() => void)[] = [];
let opened = false;

/** Runs `callback` as soon as the player sees a page: at once, or when the start page opens. */
export function addCallbackOnOpeningStartpage(callback: () => void): void {
  if (opened) callback();
  else waiting.push(callback);
}

export function startPageHasOpened(): void {
  for (const callback of waiting.splice(0)) attempt(callback); // one feature that fails costs no other its start
  opened = true;
}

import { attempt } from '../util/attempt.ts';

const waiting: (() => void)[] = [];
let opened = false;

/** Runs `callback` as soon as the player sees a page: at once, or when the start page opens. */
export function addCallbackOnOpeningStartpage(callback: () => void): void {
  if (opened) callback();
  else waiting.push(callback);
}

export function startPageHasOpened(): void {
  // One feature that fails costs no other its start, and what a callback registers runs after all others.
  for (let next = waiting.shift(); next; next = waiting.shift()) attempt(next);
  opened = true;
}

const waiting: (() => void)[] = [];
let opened = false;

/** Runs `callback` as soon as the player sees a page: at once, or when the start page opens. */
export function addCallbackOnOpeningStartpage(callback: () => void): void {
  if (opened) callback();
  else waiting.push(callback);
}

export function startPageHasOpened(): void {
  for (const callback of waiting) {
    try {
      callback();
    } catch (error) {
      reportError(error); // one feature that fails must not cost the others their start
    }
  }
  waiting.length = 0;
  opened = true;
}

export const isStartPageOpen = (): boolean => opened;

/** Turns the inline video that plays back into its thumbnail. */
let unload: (() => void) | undefined;

/** Another inline video starts: the one before ends. */
export function registerVideoPlay(unloadAction: () => void): void {
  unloadActiveVideoIfAny();
  unload = unloadAction;
}

/** For whatever opens over the page, so that no video goes on playing beneath it. */
export function unloadActiveVideoIfAny(): void {
  const action = unload;
  unload = undefined;
  action?.();
}

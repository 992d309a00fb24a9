const ON_ITS_SIDE = '(orientation: landscape)';

/** Whether the device is held on its side. iPhones and iPads before iOS 16.4 tell that to style sheets only. */
export function isOnItsSide(): boolean {
  const orientation = window.screen.orientation as ScreenOrientation | undefined;
  return orientation?.type.startsWith('landscape') ?? window.matchMedia(ON_ITS_SIDE).matches;
}

/** Runs `action` whenever the device has been turned. */
export function onTurn(action: () => void): void {
  const orientation = window.screen.orientation as ScreenOrientation | undefined;
  (orientation ?? window.matchMedia(ON_ITS_SIDE)).addEventListener('change', action);
}

import type { PageLoader } from './pages/PageLoader.ts';
import { timerKeepers } from './pages/timers.ts';

/**
 * The one page loader, through which every part of the client reaches its pages, timers and the pipe.
 * It is made first of all at start-up. Page files reach it as the global of the same name.
 */
export let pavrin: PageLoader;

export function installPavrin(loader: PageLoader): void {
  pavrin = loader;
  timerKeepers.current = loader;
  Object.assign(globalThis, { pavrin: loader });
}

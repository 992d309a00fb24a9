import type { Pavrin } from './pages/Pavrin.ts';

/**
 * The one page loader, through which every part of the client reaches its pages, timers and the pipe.
 * It is made first of all at start-up. Page files reach it as the global of the same name.
 */
export let pavrin: Pavrin;

export function installPavrin(loader: Pavrin): void {
  pavrin = loader;
  Object.assign(globalThis, { pavrin: loader });
}

import { settings } from './settings.ts';

/** Nobody waits for it: without it there are only no embedded videos. */
export function requestVideoPlayer(): void {
  const script = document.createElement('script');
  script.src = settings.playerScript;
  script.async = true;
  document.head.append(script);
}

import type { OutsidePlayerClass } from '../../../../contract/videoplayer.ts';
import { startTimeout, stopTimer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { settings } from '../../../framework/start/settings.ts';

/** A line that is this slow plays no clip either; in ms. */
const PATIENCE = 20_000;

let coming: Promise<OutsidePlayerClass> | undefined;

/**
 * Fetches the script of the outside player, which notices that somebody here plays a clip: so it comes with the first
 * press on one, and not before. After a failure the next press tries again.
 */
export function loadOutsidePlayer(): Promise<OutsidePlayerClass> {
  coming ??= fetchScript().catch((error: unknown) => {
    coming = undefined;
    throw error;
  });
  return coming;
}

function fetchScript(): Promise<OutsidePlayerClass> {
  return new Promise((resolve, reject) => {
    const script = document.createElement('script');
    const fail = () => {
      stopTimer(patience);
      script.remove();
      reject(new Error(`There is no player at ${script.src}`));
    };
    const patience = startTimeout(fail, PATIENCE, true);
    window.onYouTubeIframeAPIReady = () => {
      stopTimer(patience);
      if (window.YT?.Player) resolve(window.YT.Player);
      else fail();
    };
    script.onerror = fail;
    script.src = (settings.playerScript.startsWith('/') ? pavrin.getHostUrlPrefix() : '') + settings.playerScript;
    document.head.append(script);
  });
}

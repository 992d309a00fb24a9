/*
 * Settles the language id with which a client asks for its text table. The page address comes
 * first, then an id kept for this browser session, then the player's lasting choice.
 */
import { Language } from '../../../contract/codes/startUp.ts';
import { withoutPageValues } from '../environment/BrowserSupport.ts';
import { keep } from '../util/keep.ts';
import { settings } from './settings.ts';

export const FORCED_LANGUAGE = 'debugLanguage';

/** Language of the text table: one that was forced or chosen, else 0, the realm's own. */
export function getCurrentDebugLanguage(hostName: string): number {
  if (withoutPageValues(window.location.href).indexOf('master') > 0) {
    // Kept for the session, so later starts stay in this language even when their address no
    // longer says so.
    keep(sessionStorage, FORCED_LANGUAGE, Language.MASTER);
    return Language.MASTER;
  }
  const forced = sessionStorage.getItem(FORCED_LANGUAGE);
  if (forced) return Number(forced);
  const chosen = localStorage.getItem('languagePref');
  // The lasting choice counts on the configured English host alone; elsewhere, or with none
  // configured, the answer is 0.
  return chosen && settings.englishHost && hostName === settings.englishHost ? Number(chosen) : 0;
}

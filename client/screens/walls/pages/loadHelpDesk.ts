/*
 * Loads the help desk's script a second after the call, if the settings name one, and hides its
 * window once the script has loaded. The settings object is put on window before the script is
 * added, and from then on it also marks the loading as begun.
 */
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { type HelpDesk, helpDesk } from '../../../framework/bars.ts';
import { BrowserSupport } from '../../../framework/environment/BrowserSupport.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { settings } from '../../../framework/start/settings.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';

declare global {
  interface Window {
    helpDeskSettings?: object;
    /** As its script leaves it. */
    helpDeskWindow?: HelpDesk;
  }
}

/** The page comes first, in ms. */
const DELAY = 1000;
const TITLE = { '*': 'Ask for help' };

/** Brings the window in which players write to the help desk. It stays hidden until the profile opens it. */
export function loadHelpDesk(): void {
  if (!settings.helpDeskScript) return;
  startTimeout(() => {
    // Checked after the delay, so that of two calls within the same second the later one finds the
    // settings object of the first and adds no second script.
    if (helpDesk.current || window.helpDeskSettings) return;
    const name = { id: settings.helpDeskNameField, prefill: { '*': ClientContext.get().getAccountName() } };
    window.helpDeskSettings = {
      cookies: false,
      launcher: { label: { '*': Lumt.get(1175) }, isLabelHidden: BrowserSupport.get().isMobileDevice() },
      contactForm: { title: TITLE, fields: [{ ...name, isReadOnly: true }], attachments: false },
      helpCentre: { linksToArticles: false, messageButton: TITLE },
    };
    const script = document.createElement('script');
    script.addEventListener('load', hide);
    script.src = settings.helpDeskScript;
    document.head.append(script);
  }, DELAY);
}

function hide(): void {
  // Stays undefined if the script has left no window, and the calls below then do nothing.
  helpDesk.current = window.helpDeskWindow;
  helpDesk.current?.hide();
  helpDesk.current?.setLocale('en');
}

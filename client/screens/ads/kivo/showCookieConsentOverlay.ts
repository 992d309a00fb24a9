/*
 * Puts the cookie question into an overlay and reports the answer when that closes. Both buttons
 * and the back key end in the same `onClose`; `hasAgreed` tells it whether a yes came before. A no
 * is not stored or sent from here.
 */
import { $new } from '../../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { makeCookieLine$ } from '../../consent/makeCookieLine.ts';

/**
 * Asks whether partners may leave cookies: before the first film, and again after each no. `onClose` follows either
 * answer; after a yes `onAccept` comes last.
 */
export function showCookieConsentOverlay(onAccept: () => void, onClose?: () => void): void {
  // Drops the first question mark that stands right before a tag: 'Cookies?</h3>' becomes
  // 'Cookies</h3>'.
  const $page = $new('div', 'cookie-question').html(Lumt.get(2960).replace('?<', '<'));
  part($page, 'h3').after($new('i', 'cookie-picture'));
  $page.append(makeCookieLine$());
  let hasAgreed = false;
  const overlay = new FixedSizeOverlay($page, {
    closesOnBack: true,
    onClose() {
      onClose?.();
      if (hasAgreed) onAccept();
    },
  });
  part($page, '.yes-btn').on('click', () => {
    // A second click while the overlay closes would send the consent twice.
    if (hasAgreed) return;
    hasAgreed = true;
    // Stored before the overlay closes, so that `onAccept` already finds the consent.
    ClientContext.get().getClientData()?.setCookieConsent(true);
    pavrin.getGlobalPage().pipeRequest('account.change.consent.cookies', { c: true });
    overlay.closeOnlyThis();
  });
  part($page, '.no-btn').on('click', () => overlay.closeOnlyThis());
  overlay.open();
}

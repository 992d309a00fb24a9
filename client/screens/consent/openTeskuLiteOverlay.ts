/*
 * Explains Tesku Lite to newcomers and lets existing accounts change their consent. A newcomer
 * gets a notice only. An existing account is asked again through ConsentOverlay, unless a parent's
 * address and an age are known and the player still counts as a minor; then the settings open. A
 * new consent goes to the server first, and the client's own data follows once the server has
 * agreed.
 */
import { ConsentType } from '../../../contract/codes/accounts.ts';
import type { ConsentRecord } from '../../../contract/consent.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { showAlertUsingSimpleTextOverlay } from '../../framework/dialogs/showConfirm.ts';
import { insertInertMarkup } from '../../framework/dom/insertInertMarkup.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import { part, template } from '../../framework/pages/template.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { profile } from '../profile/slot.ts';
import { ConsentOverlay } from './ConsentOverlay.ts';
import { isUserMinor } from './isUserMinor.ts';

export const getLiteNoticeTemplate$ = template('.lite-notice');

/** Says what Tesku Lite is. */
export function showLiteNotice(words: TextId, onClose?: () => void): void {
  const $notice = getLiteNoticeTemplate$();
  insertInertMarkup(part($notice, '.lite-notice-words'), Lumt.get(words));
  new FixedSizeOverlay($notice, { onClose: () => onClose?.() }).open();
}

/** Tells a newcomer that they are in Tesku Lite; for an account that exists it leads the way out. */
export function openTeskuLiteOverlay(words: number, isExistingAccount: boolean, onClose?: () => void): void {
  if (!isExistingAccount) {
    showLiteNotice(words as TextId, onClose);
    return;
  }
  const player = ClientContext.get();
  const age = player.getUserAge();
  const askAnew = () => {
    // A null result means that the player gave no answer, so nothing is sent.
    new ConsentOverlay((result) => result && sendConsent(result), false);
  };
  // isUserMinor needs an age, and without an address there is nothing to show in the settings.
  if (!player.hasParentEmail() || !age) {
    askAnew();
    return;
  }
  // A parent has been asked already: the address can be looked at and changed.
  isUserMinor(age, (isMinor) => {
    // Somebody who has grown up since then is asked directly, and so is everybody while the
    // profile slot is empty.
    if (isMinor && profile.current) profile.current.openSettings(true);
    else askAnew();
  });
}

function sendConsent({ consentType, age, parentEmail, countryCode, isParent }: ConsentRecord): void {
  // Spreading false adds nothing, so fields that are not known stay out of the packet. A yes at 17
  // in Britain becomes { nct: 3, a: 17, c: 'GB' }.
  const change = {
    ...(consentType !== undefined && { nct: consentType }),
    ...(age !== undefined && { a: age }),
    ...(parentEmail !== undefined && { p: parentEmail }),
    ...(countryCode !== undefined && { c: countryCode }),
    ...(isParent && { pp: true }),
  };
  pavrin.getPage().pipeRequest(
    'account.change.consent',
    change,
    () => {
      const clientData = ClientContext.get().getClientData();
      // Every other type of consent, also one that waits for a parent, leaves the account in Tesku
      // Lite.
      clientData?.getAccount().setTeskuLite(consentType !== ConsentType.USER_CONSENT);
      clientData?.updateConsentData(parentEmail, age);
      if (parentEmail) showAlertUsingSimpleTextOverlay(2857);
    },
    (_handle, { errorText }) => handleError(errorText ?? ''),
  );
}

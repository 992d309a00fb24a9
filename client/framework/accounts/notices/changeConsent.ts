import { ConsentType } from '../../../../contract/codes/accounts.ts';
import type { Pushes } from '../../../../contract/messages.ts';
import { $new } from '../../dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../overlays/FixedSizeOverlay.ts';
import { startTimeout } from '../../pages/timers.ts';
import { ports } from '../../ports.ts';
import { Lumt } from '../../texts/Lumt.ts';
import type { Account } from '../Account.ts';
import { AccountDataStore } from '../AccountDataStore.ts';

/** What the player is told: a parent has agreed, or has taken the consent back. */
const NOTICES: Partial<Record<ConsentType, number>> = {
  [ConsentType.PARENT_CONSENT_EMAIL]: 2908,
  [ConsentType.CONSENT_WITHDRAWN]: 2909,
};
const NOTICE_AFTER = 10;

function closeChat(partnerId?: number): void {
  const { chats } = ports;
  if (!chats?.isChatOverlayOpen()) return;
  if (partnerId === undefined || chats.getCurrentRecepientId() === partnerId) chats.closeCurrentChatOverlay();
}

/** An account may do more or less than before; who chats with it, or as it, begins anew under the new rules. */
export function changeConsent(
  ownAccount: Account,
  { a: accountId, lite, m: quietly, c }: Pushes['consent.change'],
): void {
  if (accountId) {
    if (lite !== undefined) AccountDataStore.get().updateAccountTeskuLiteState(accountId, lite);
    closeChat(accountId);
  } else if (quietly) {
    ownAccount.setTeskuLite(quietly);
  } else if (Boolean(lite) !== ownAccount.isTeskuLite()) {
    ownAccount.setTeskuLite(Boolean(lite));
    closeChat();
    const notice = NOTICES[c];
    if (notice)
      startTimeout(
        () => new FixedSizeOverlay($new('div', 'consent-notice').html(Lumt.get(notice))).open(),
        NOTICE_AFTER,
      );
  }
}

/*
 * Applies a consent push to the client and ends the chats it affects. A push that carries an
 * account id concerns somebody else: the stored lite state changes if the push gives one, and a
 * chat with that account closes. Without an id it concerns the player, whose own state changes
 * either silently or, when it really differs, with the open chat closed and perhaps a notice.
 */
import { ConsentType } from '../../../contract/codes/accounts.ts';
import type { Pushes } from '../../../contract/messages.ts';
import type { Account } from '../accounts/Account.ts';
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../framework/overlays/FixedSizeOverlay.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { whenNobodyWrites } from '../../framework/util/writing.ts';
import { chats, type Recepient } from '../../screens/one2one/slot.ts';

/** What the player is told: a parent has agreed, or has taken the consent back. */
const NOTICES: Partial<Record<ConsentType, { words: number; hoop: string }>> = {
  [ConsentType.PARENT_CONSENT_EMAIL]: { words: 2908, hoop: 'hoop-letter' },
  [ConsentType.CONSENT_WITHDRAWN]: { words: 2909, hoop: 'hoop-lite' },
};
const NOTICE_AFTER = 10;

/**
 * A group doesn't count even if its id equals the account's; with no recipient the answer is
 * false.
 */
const isPartner = (recepient: Recepient | null, accountId: number) => recepient?.id === accountId && !recepient.isGroup;

function closeChat(partnerId?: number): void {
  const { current } = chats;
  if (!current?.isChatOverlayOpen()) return;
  if (partnerId === undefined || isPartner(current.getCurrentRecepient(), partnerId)) current.closeCurrentChatOverlay();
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
    const notice = c && NOTICES[c];
    if (!notice) return;
    const $notice = $new('div', 'consent-notice').html(Lumt.get(notice.words));
    $notice.prepend($new('i', `hoop ${notice.hoop}`));
    // The overlay is made only when its turn comes, 10 ms later at the earliest and not while the
    // player is writing.
    startTimeout(() => whenNobodyWrites(() => new FixedSizeOverlay($notice).open()), NOTICE_AFTER);
  }
}

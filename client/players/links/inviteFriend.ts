/*
 * Looks up the account, asks the player if wanted, and sends the friend request through the
 * current page. Both ways end in `send`, which turns each outcome, accepted, already asked,
 * already friends or failed, into a message. The name is fetched first because those messages need
 * it.
 */
import { AccountDataStore } from '../accounts/AccountDataStore.ts';
import { showAlert } from '../../framework/dialogs/showAlert.ts';
import { showConfirm } from '../../framework/dialogs/showConfirm.ts';
import { filterHTML } from '../../framework/dom/safeText.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { handleError } from '../../framework/util/ErrorUtils.ts';
import { StringUtil } from '../../framework/util/StringUtil.ts';

/**
 * The texts don't share one placeholder: 1673 has $NAME$, the others $AVATAR$.
 */
const naming = (lumtId: TextId, name: string, placeholder = '$AVATAR$'): string =>
  StringUtil.replaceAll(Lumt.get(lumtId), placeholder, name);

function send(receiverId: number, name: string): void {
  pavrin.getPage().pipeRequest(
    'friendship.request.send',
    { receiverId },
    (_handle, { autoAccepted, alreadyRequestedFriendship }) => {
      if (autoAccepted) showAlert(naming(1811, name), Lumt.get(1864)); // the other had asked already
      else if (alreadyRequestedFriendship) handleError(naming(1673, name, '$NAME$'));
      else showAlert(naming(1178, name));
    },
    (_handle, { alreadyFriends, errorText }) => {
      if (alreadyFriends) showAlert(Lumt.get(1338), Lumt.get(1866));
      else handleError(errorText ?? '');
      return true;
    },
  );
}

/** Sends a friend request, and with `confirm` asks before it does. */
export function inviteFriend(accountId: number, confirm: boolean): void {
  AccountDataStore.get().getAccount(accountId, (account) => {
    // Without an account nothing is sent and nothing is said.
    if (!account) return;
    const name = account.getName();
    if (!confirm) {
      send(accountId, name);
      return;
    }
    const question = naming(1177, filterHTML(name)); // dialogs show markup, alerts don't
    // `send` gets the name as it is, not the filtered one, since it goes into alerts.
    showConfirm(question, Lumt.get(1865), Lumt.get(1067), Lumt.get(1035), () => send(accountId, name));
  });
}

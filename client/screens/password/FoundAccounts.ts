/*
 * Lists found players as buttons with portrait and name, and hands the picked name to the caller.
 * The portraits are views that have to be closed, so the list keeps them, and its owner must call
 * `close` when it is done with them.
 */
import { AccountType } from '../../../contract/codes/accounts.ts';
import { AvatarGender } from '../../../contract/codes/items.ts';
import type { FoundAccount } from '../../../contract/password.ts';
import { Account } from '../../players/accounts/Account.ts';
import { AccountThumbnailView } from '../../players/accounts/AccountThumbnailView.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';

/** What nobody is told of a player before the log-in. */
const UNKNOWN = {
  type: AccountType.NORMAL,
  gender: AvatarGender.GIRL,
  level: 0,
  online: false,
  lastOnline: 0,
  lite: 0,
  bg_pat: 0,
  revision: 0,
};

/** Players with their faces, of whom somebody is to pick themselves. */
export class FoundAccounts {
  readonly #portraits: AccountThumbnailView[] = [];

  constructor($list: ElementSet, found: readonly FoundAccount[], onPick: (name: string) => void) {
    for (const record of found) {
      // The record is spread last, so whatever the server did tell replaces the placeholder.
      const portrait = new AccountThumbnailView(
        new Account({ ...UNKNOWN, ...record }),
        'recovery-portrait',
        false,
        true,
      );
      this.#portraits.push(portrait);
      const $row = $new('button', 'list-row').append([...portrait.getThumbnail$(), ...$new('span', '', record.name)]);
      $list.append($row.on('click', () => onPick(record.name)));
    }
  }

  close(): void {
    // `splice(0)` empties the list while handing over its contents, so a second call closes
    // nothing twice.
    for (const portrait of this.#portraits.splice(0)) portrait.closeView();
  }
}

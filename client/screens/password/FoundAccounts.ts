import type { AccountRecord } from '../../../contract/accounts.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { AccountThumbnailView } from '../../players/accounts/AccountThumbnailView.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';

/** Players with their faces, of whom somebody is to pick themselves. */
export class FoundAccounts {
  readonly #portraits: AccountThumbnailView[] = [];

  constructor($list: ElementSet, records: readonly AccountRecord[], onPick: (name: string) => void) {
    for (const record of records) {
      AccountDataStore.get().createAccount(record);
      const portrait = new AccountThumbnailView(record.accountId, 'recovery-portrait', false, true);
      this.#portraits.push(portrait);
      const $row = $new('button', 'list-row').append([...portrait.getThumbnail$(), ...$new('span', '', record.name)]);
      $list.append($row.on('click', () => onPick(record.name)));
    }
  }

  close(): void {
    for (const portrait of this.#portraits.splice(0)) portrait.closeView();
  }
}

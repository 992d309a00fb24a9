/*
 * Builds a list row from a cloned template, a thumbnail and a name, and remembers whether it is
 * chosen. The row itself does not listen to the account: its two parts do, and closeView has to be
 * called to release them both. One config object steers the parts and the tap on the row.
 */
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { template } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { Account } from './Account.ts';
import type { AccountListViewConfig } from './AccountListViewConfig.ts';
import { AccountNameView } from './AccountNameView.ts';
import { AccountThumbnailView } from './AccountThumbnailView.ts';

export const getAccountListViewClone = template('.accountListView');

const OWNER_LUMT = 1658;

/** A row with portrait and name, which may be chosen. */
export class AccountListView {
  readonly #accountId: number;
  readonly #row = getAccountListViewClone();
  readonly #thumbnail: AccountThumbnailView;
  readonly #name: AccountNameView;
  #isSelected = false;

  constructor(account: Account, config: AccountListViewConfig, isGroupOwner = false) {
    this.#accountId = account.getAccountId();
    // The thumbnail gets the id and looks the account up in the store, asking the server if it is
    // not there, while the name works on the object passed in.
    this.#thumbnail = new AccountThumbnailView(
      this.#accountId,
      '',
      config.thumbnailViewStopPropagation,
      config.thumbnailViewDisallowClick,
    );
    this.#name = new AccountNameView(account, {
      addView: true,
      showOnlineStatus: config.nameViewShowOnlineStatus,
      maxNameWidth: config.nameViewMaxNameWidth,
      disableOnClick: config.nameViewDisableOnClick,
    });
    const name = this.#name.getNameDomElement$();
    this.#row.find('.accountListView-inner').append(this.#thumbnail.getThumbnail$()).append(name);
    if (config.showGroupOwnerTags && isGroupOwner) {
      // The tag sits beside the name's text inside the same container. An update rewrites the
      // inner text element, so the tag outlives a change of name.
      name.append($new('span', 'accountListView-ownerTag mediumText', Lumt.get(OWNER_LUMT)));
    }
    const { itemOnClick } = config;
    // A tap does not choose the row by itself: the callback receives the row and may call toggle.
    // Without a callback the row gets neither the pointer nor a handler.
    if (itemOnClick) pressable(this.#row.css('cursor', 'pointer'), account.getName(), () => itemOnClick(this));
  }

  getListViewItem$(): ElementSet {
    return this.#row;
  }

  getAccountId(): number {
    return this.#accountId;
  }

  /** Chooses the row, or takes that back. */
  toggle(): void {
    this.#isSelected = !this.#isSelected;
    // The word "false" is written out, since a missing aria-pressed would tell screen readers that
    // this is no toggle at all.
    this.#row.attr('aria-pressed', String(this.#isSelected));
    this.#row.find('.accountListView-checkBox').toggleClass('accountListViewSelected', this.#isSelected);
  }

  isSelected(): boolean {
    return this.#isSelected;
  }

  closeView(): void {
    this.#name.closeView();
    this.#thumbnail.closeView();
  }
}

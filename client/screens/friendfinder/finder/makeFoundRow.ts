import type { Account } from '../../../players/accounts/Account.ts';
import { AccountNameView } from '../../../players/accounts/AccountNameView.ts';
import { AccountThumbnailView } from '../../../players/accounts/AccountThumbnailView.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import type { FinderDialog } from './FinderDialog.ts';

const getRowTemplate$ = template('.finder-row');

/** Pixels; a longer name ends in dots. */
const LONGEST_NAME = 120;

/** The row of somebody who was found. `onPress` returns whether it is ticked now; what else is known of them stands below the name. */
export function makeFoundRow$(
  dialog: FinderDialog,
  account: Account,
  $about: ElementSet,
  onPress: () => boolean,
): ElementSet {
  const portrait = new AccountThumbnailView(account.getAccountId(), '', false, true);
  const name = new AccountNameView(account, { disableOnClick: true, addView: true, maxNameWidth: LONGEST_NAME });
  dialog.onClose(() => {
    portrait.closeView();
    name.closeView();
  });
  const $row = getRowTemplate$();
  part($row, '.finder-portrait').append(portrait.getThumbnail$());
  part($row, '.finder-who').append(name.getNameDomElement$()).append($about);
  const $choose = part($row, '.finder-choose').attr('aria-pressed', 'false');
  $choose.on('click', () => $choose.attr('aria-pressed', String(onPress())));
  return $row;
}

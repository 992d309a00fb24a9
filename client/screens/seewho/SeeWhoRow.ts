/*
 * Builds the element for one account in a list: portrait, name, an optional tick box and an
 * optional report button. The constructor decides from the account and the given actions which
 * template parts stay and which get a listener. Afterwards the owner of the row only updates the
 * tick through choose, and calls close when the list goes, which closes the two views the row has
 * created.
 */
import type { Account } from '../../players/accounts/Account.ts';
import { AccountNameView } from '../../players/accounts/AccountNameView.ts';
import { AccountThumbnailView } from '../../players/accounts/AccountThumbnailView.ts';
import { ClientContext } from '../../players/accounts/ClientContext.ts';
import { $new } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';
import { moderation } from '../moderation/slot.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';

export const getSeeWhoRowTemplate$ = template('.seeWho-row');

const LONGEST_NAME = 136;

export interface RowActions {
  onPress: () => void;
  /** Whether the row is ticked; without it there is no box. */
  isChosen?: boolean;
  onReport?: (() => void) | undefined;
}

/** One account of a list. A press on the portrait opens the chat in every list; the rest of the row does what the list is for. */
export class SeeWhoRow {
  readonly $element = getSeeWhoRowTemplate$();
  readonly #portrait: AccountThumbnailView;
  readonly #name: AccountNameView;

  constructor(account: Account, { onPress, isChosen, onReport }: RowActions) {
    const isOwn = ClientContext.get().isOwnAccount(account.getAccountId());
    this.#portrait = new AccountThumbnailView(account.getAccountId(), '', true);
    this.#name = new AccountNameView(account, { disableOnClick: true, addView: true, maxNameWidth: LONGEST_NAME });
    part(this.$element, '.seeWho-portrait').append(this.#portrait.getThumbnail$());

    const $choose = part(this.$element, '.seeWho-choose').prepend(this.#name.getNameDomElement$());
    if (account.isCommercialCharacter()) {
      this.#name.getNameDomElement$().after($new('span', 'seeWho-nameView-sponsored mediumText', Lumt.get(1517)));
    }
    // False and undefined differ: false keeps an empty box, undefined takes the box away.
    if (isChosen === undefined) part($choose, '.choice').remove();
    else this.choose(isChosen);
    // The player's own row stays visible but can't be pressed, so onPress never runs for it.
    if (isOwn) $choose.attr('disabled', '');
    else $choose.on('click', onPress);

    const $report = part(this.$element, '.seeWho-report');
    // Even where the list allows reports, the player, moderators and commercial characters get no
    // button.
    if (onReport && !isOwn && !account.hasModeratorPermissions() && !account.isCommercialCharacter()) {
      // The label is chosen once, when the row is built, whereas the action from AccountList looks
      // at moderation.current again at the press.
      if (moderation.current) $report.text(Lumt.get(1379));
      $report.on('click', onReport);
    } else {
      $report.remove();
    }
  }

  choose(isChosen: boolean): void {
    part(this.$element, '.seeWho-choose').attr('aria-pressed', String(isChosen));
  }

  close(): void {
    this.#portrait.closeView();
    this.#name.closeView();
  }
}

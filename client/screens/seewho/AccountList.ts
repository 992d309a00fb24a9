import { UserReportContentType } from '../../../contract/codes/accounts.ts';
import { Account } from '../../players/accounts/Account.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { part } from '../../framework/pages/template.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { moderation } from '../moderation/slot.ts';
import { checkAllowReport } from '../reports/checkAllowReport.ts';
import { SeeWhoRow } from './SeeWhoRow.ts';

/** An account, or the header of those that follow. */
export type ListRow = Account | TextId;

/** Answers with a page of rows. `step` is how far the next page is, where some accounts are gone. */
export type AccountSource = (
  index: number,
  amount: number,
  onRows: (rows: readonly ListRow[], isLast: boolean, step?: number) => void,
) => void;

export interface ListActions {
  /** Returns whether the row is ticked now. */
  onPress: (account: Account) => boolean;
  /** Whether an account is ticked; without it rows have no boxes. */
  isChosen?: ((accountId: number) => boolean) | undefined;
  /** Guests of this room can be reported. */
  reportedRoom?: number | undefined;
  pageSize: number;
}

/** The rows of the dialog. */
export class AccountList {
  readonly #actions: ListActions;
  readonly #list: StreamingList<ListRow>;
  readonly #$nobody: ElementSet;
  readonly #rows: SeeWhoRow[] = [];

  constructor($content: ElementSet, source: AccountSource, actions: ListActions) {
    this.#actions = actions;
    this.#$nobody = part($content, '.seeWho-nobody');
    this.#list = new StreamingList<ListRow>(part($content, '.seeWho-list'), {
      loadCount: actions.pageSize,
      produce: (index, amount, onSuccess) =>
        source(index, amount, (rows, isLast, step) => {
          this.#$nobody.toggleClass('isShown', index === 0 && rows.length === 0);
          const items = rows.map((row) => StreamingList.makeListItem<ListRow, unknown>(keyOf(row), row));
          onSuccess(items, isLast, step);
        }),
      decorate: (row) => (row instanceof Account ? this.#decorate(row) : $new('h3', 'seeWho-section', Lumt.get(row))),
    });
  }

  /** What was searched for has changed. */
  reload(): void {
    this.#$nobody.removeClass('isShown');
    this.#list.reset();
  }

  destroy(): void {
    this.#list.destroy();
    for (const row of this.#rows.splice(0)) row.close();
  }

  #decorate(account: Account): ElementSet {
    const { onPress, isChosen, reportedRoom } = this.#actions;
    const accountId = account.getAccountId();
    const row: SeeWhoRow = new SeeWhoRow(account, {
      onPress: () => {
        const isTicked = onPress(account);
        if (isChosen) row.choose(isTicked);
      },
      ...(isChosen && { isChosen: isChosen(accountId) }),
      onReport:
        reportedRoom === undefined
          ? undefined
          : () => {
              // Moderators don't report: they act.
              if (moderation.current) moderation.current.openOverlay(accountId);
              else checkAllowReport(accountId, UserReportContentType.ROOM_CHAT, reportedRoom);
            },
    });
    this.#rows.push(row);
    return row.$element;
  }
}

/** Headers need keys that no account has. */
const keyOf = (row: ListRow): number => (row instanceof Account ? row.getAccountId() : -row);

/*
 * Keeps the accounts to whom a creature could be sent and shows them in a list that loads ten at a
 * time. `init` asks the server once and fills the shared instance; `getHtml$` then builds a fresh
 * list in a container that is reused, and `loadSListContent` starts its first page. Rows come from
 * `#decorate` and are remembered, so that `reset` and `destroy` can close them.
 */
import type { Account } from '../../players/accounts/Account.ts';
import { AccountDataStore } from '../../players/accounts/AccountDataStore.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../framework/environment/LayoutTarget.ts';
import type { ListItem } from '../../framework/lists/ListItem.ts';
import type { OnPage } from '../../framework/lists/Pages.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { chats } from '../one2one/slot.ts';
import { type OnSuggestion, PokeSuggestionItemController } from './PokeSuggestionItemController.ts';

const PAGE = 10;

/** Whom the realm proposes to get a creature. They are fetched once, after the log-in. */
export class PokeSuggestionController {
  static #instance: PokeSuggestionController | undefined;

  #accounts: readonly Account[] = [];
  readonly #$container = $new('div', 'topbar-pokeFlow-pokeSuggestions');
  #list: StreamingList<Account> | undefined;
  readonly #rows: PokeSuggestionItemController[] = [];
  #onClick: OnSuggestion | undefined;

  static init(onSuccess: () => void, onError: () => void): void {
    const suggestions = new PokeSuggestionController();
    // Set before the answer is there, so `get` works while the request is out; until then the list
    // has no accounts to give.
    PokeSuggestionController.#instance = suggestions;
    pavrin.getGlobalPage().pipeRequest(
      'pilus.suggestions.get',
      {},
      (_handle, { accounts }) => {
        suggestions.#accounts = accounts.map((record) => AccountDataStore.get().createAccount(record));
        onSuccess();
      },
      (_handle, error) => {
        console.log('No suggestions for creatures', error);
        onError();
      },
    );
  }

  static get(): PokeSuggestionController {
    const suggestions = PokeSuggestionController.#instance;
    if (!suggestions) throw new Error('Called PokeSuggestionController.get() before it was initialized');
    return suggestions;
  }

  /** A new list, which is empty until `loadSListContent`. */
  getHtml$(onClick: OnSuggestion): ElementSet {
    this.#onClick = onClick;
    this.#list?.destroy();
    const $list = $new('div', 'topbar-pokeFlow-pokeSuggestions-slist slist scrollable scroll');
    this.#$container.empty().append($list);
    this.#list = new StreamingList<Account>($list, {
      preloadCount: PAGE,
      loadCount: PAGE,
      deferredPreload: true,
      dynamicUnloadDisabled: true,
      produce: (index, amount, onSuccess) => this.#produce(index, amount, onSuccess),
      decorate: (account) => this.#decorate(account),
    });
    return this.#$container;
  }

  loadSListContent(): void {
    this.#list?.startPreload();
  }

  reset(): void {
    // `splice(0)` empties the array as it hands the rows over, so a second `reset` destroys none
    // of them twice.
    for (const row of this.#rows.splice(0)) row.destroy();
    this.#list?.reset();
  }

  destroy(): void {
    // The accounts stay, so the next `getHtml$` can show them again without another request.
    this.reset();
    this.#onClick = undefined;
  }

  /** Whoever one is chatting with on a large screen gets creatures in the chat. */
  #produce(index: number, amount: number, onSuccess: OnPage<ListItem<Account>>): void {
    const accounts = this.#accounts.slice(index, index + amount);
    const partner = LayoutTarget.w320.isActive() ? null : (chats.current?.getCurrentRecepient() ?? null);
    const items = accounts
      .filter((account) => partner?.isGroup || account.getAccountId() !== partner?.id)
      .map((account) => StreamingList.makeListItem<Account, unknown>(account.getAccountId(), account));
    // The flag and the count come from the slice before filtering. With 12 accounts and 10 asked
    // for at a time, the first call gives 10 and false, the second 2 and true; a chat partner
    // among the first ten leaves 9 rows but still 10 counted.
    onSuccess(items, accounts.length < amount, accounts.length);
  }

  #decorate(account: Account): ElementSet {
    // `#onClick` is read at the click, not now: after `destroy` a late click does nothing.
    const row = new PokeSuggestionItemController(account, (id, clicked) => this.#onClick?.(id, clicked));
    this.#rows.push(row);
    return row.getHtml$();
  }
}

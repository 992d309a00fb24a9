/*
 * One row of the suggestions: the portrait and the name of an account, put into an element made
 * from the template. A click on it hands the account's id and the row itself to the callback, so
 * that the receiver can dim the row while it waits. Whoever makes a row has to destroy it.
 */
import type { Account } from '../../players/accounts/Account.ts';
import { AccountNameView } from '../../players/accounts/AccountNameView.ts';
import { AccountThumbnailView } from '../../players/accounts/AccountThumbnailView.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';

const getPokeSuggestionItemTemplate$ = template('.pokeSuggestionItemWrapper');

const LONGEST_NAME = 185;
const WAITING = 0.25;

export type OnSuggestion = (accountId: number, row: PokeSuggestionItemController) => void;

/** Somebody who could get a creature. */
export class PokeSuggestionItemController {
  readonly #$element = getPokeSuggestionItemTemplate$();
  readonly #$portrait = part(this.#$element, '.pokeSuggestionItem-Avatar');
  readonly #portrait: AccountThumbnailView;
  readonly #name: AccountNameView;

  constructor(account: Account, onClick: OnSuggestion) {
    this.#portrait = new AccountThumbnailView(account.getAccountId(), '', false, true);
    this.#name = new AccountNameView(account, { disableOnClick: true, addView: true, maxNameWidth: LONGEST_NAME });
    this.#$portrait.append(this.#portrait.getThumbnail$());
    part(this.#$element, '.pokeSuggestionItem-namePlaceholder').append(this.#name.getNameDomElement$());
    this.#$element.on('click', () => onClick(account.getAccountId(), this));
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  setLoadingAnimation(): void {
    // Only the portrait fades, to a quarter; the name stays as it is.
    this.#$portrait.css('opacity', WAITING);
  }

  reset(): void {
    this.#$portrait.css('opacity', '');
  }

  destroy(): void {
    // Both views are closed as well, since they are objects of their own besides the elements in
    // the row.
    this.#name.closeView();
    this.#portrait.closeView();
    this.#$element.remove();
  }
}

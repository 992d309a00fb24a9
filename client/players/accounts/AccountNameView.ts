/*
 * Builds an element with name, level star and online dot, and renews just the parts that an update
 * concerns. The constructor fills all three; with addView set, the account then reports its
 * changes to updateView until closeView is called. Without it the element keeps what it showed
 * when it was built.
 */
import { AccountViewUpdateType } from '../../../contract/codes/accounts.ts';
import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { Account, AccountView } from './Account.ts';
import { chatOnClick } from './chatOnClick.ts';

interface Options {
  /** A tap does nothing. */
  disableOnClick?: boolean;
  /** Of the name alone. */
  extraClass?: string;
  /** Follow the account until the view is closed. */
  addView?: boolean;
  /** Pixels; a longer name ends in dots. */
  maxNameWidth?: number;
  /**
   * When left out, the dot stays hidden even for an account that is online, because the class
   * isOnline is not set.
   */
  showOnlineStatus?: boolean;
}

const ONLINE_LUMT = 1395;

/**
 * Made once when the module loads. Views work on clones, so whatever belongs to one account must
 * not be written in here.
 */
const template = $new('div', 'nameViewContainer')
  .append($new('span', 'nameContainer accountName mediumText'))
  .append($new('span', 'levelIcon smallText whiteText boldText'))
  .append($new('span', 'onlineIcon').attr('role', 'img'));

/** The name of an account with its level star and, if asked for, a green dot while it is online. */
export class AccountNameView implements AccountView {
  readonly #account: Account;
  readonly #container = template.clone();
  readonly #showOnlineStatus: boolean;

  constructor(account: Account, options: Options = {}) {
    const { disableOnClick, extraClass, addView, maxNameWidth, showOnlineStatus = false } = options;
    this.#account = account;
    this.#showOnlineStatus = showOnlineStatus;
    // Set as text, so markup in a name is shown as typed and not interpreted.
    const name = this.#container.find('.nameContainer').text(account.getName());
    if (extraClass) name.addClass(extraClass);
    if (maxNameWidth) name.css('max-width', maxNameWidth);
    // The dot has no text of its own, so the label tells screen readers what it means.
    this.#container.find('.onlineIcon').attr('aria-label', Lumt.get(ONLINE_LUMT));
    this.#showLevel();
    this.#showOnline();
    if (!disableOnClick) chatOnClick(this.#container, account);
    // Comes last, so that the element is complete before the first update can reach it.
    if (addView) account.addView(this);
  }

  updateView(kind: AccountViewUpdateType): void {
    const { DATA_UPDATE, LEVEL_UPDATE, ONLINE_STATE } = AccountViewUpdateType;
    // A data update may concern all three parts and renews them all. A step from level 9 to 10
    // touches the star alone, an online change the dot alone, and an avatar update nothing.
    if (kind === DATA_UPDATE) this.#container.find('.nameContainer').text(this.#account.getName());
    if (kind === DATA_UPDATE || kind === LEVEL_UPDATE) this.#showLevel();
    if (kind === DATA_UPDATE || kind === ONLINE_STATE) this.#showOnline();
  }

  getAccount(): Account {
    return this.#account;
  }

  getNameDomElement$(): ElementSet {
    return this.#container;
  }

  addContainerClass(className: string): void {
    this.#container.addClass(className);
  }

  $getInactiveView(): ElementSet | null {
    return this.#container.isInDom() ? null : this.#container;
  }

  closeView(): void {
    this.#account.removeView(this);
  }

  #showLevel(): void {
    this.#account.setLevelStarClassAndContent(this.#container.find('.levelIcon'));
  }

  #showOnline(): void {
    // The class is set to the given state, not flipped, so the same update twice in a row changes
    // nothing.
    this.#container.toggleClass('isOnline', this.#showOnlineStatus && this.#account.isOnline());
  }
}

import { AccountViewUpdateType } from '../../../contract/codes/accounts.ts';
import { AvatarPaintController } from '../avatars/AvatarPaintController.ts';
import { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import { $, $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { startTimeout } from '../../framework/pages/timers.ts';
import { chats } from '../../screens/one2one/slot.ts';
import type { Account, AccountView } from './Account.ts';
import { AccountDataStore } from './AccountDataStore.ts';

/** Until the account is there; nobody waits any longer when there is none. */
const LOADING = 'isLoading';

const template = $new('div', `accountThumbnail ${LOADING}`);

/** A small square portrait over the account's background, with a badge where a pet walks along. */
export class AccountThumbnailView implements AccountView {
  readonly #element = template.clone();
  readonly #$clones: ElementSet[] = [];
  readonly #disableOnClick: boolean;
  readonly #stopEventPropagating: boolean;
  #account: Account | undefined;
  #isClosed = false;
  /** Of the picture shown now, so that they can be taken off again. */
  #patternClass = '';
  /** Marks the newest drawing; a portrait that was painted for an older one comes too late. */
  #drawing = 0;

  /** Somebody of whom too little is known for the store is given as they are. */
  constructor(whose: number | Account, extraClass = '', stopEventPropagating = false, disableOnClick = false) {
    this.#stopEventPropagating = stopEventPropagating;
    this.#disableOnClick = disableOnClick;
    this.#element.addClass(extraClass);
    if (typeof whose !== 'number') {
      this.#show(whose);
      return;
    }
    AccountDataStore.get().getAccount(whose, (account) => {
      if (!account) this.#all().removeClass(LOADING);
      else if (!this.#isClosed) this.#show(account);
    });
  }

  updateView(kind: AccountViewUpdateType): void {
    if (kind === AccountViewUpdateType.AVATAR_UPDATE || kind === AccountViewUpdateType.DATA_UPDATE) this.#draw();
  }

  getThumbnail$(): ElementSet {
    return this.#element;
  }

  /** The same portrait for a second place; it changes with the first. */
  getCloneThumbnail$(): ElementSet {
    const clone = this.#element.clone();
    this.#$clones.push(clone);
    if (this.#account) this.#listen(clone, this.#account);
    return clone;
  }

  $getInactiveView(): ElementSet | null {
    return this.#element.isInDom() ? null : this.#element;
  }

  closeView(): void {
    this.#isClosed = true;
    this.#account?.removeView(this);
  }

  #show(account: Account): void {
    this.#account = account;
    account.addView(this);
    this.#draw();
    for (const element of this.#all()) this.#listen($(element), account);
  }

  #all(): ElementSet {
    return $([this.#element, ...this.#$clones].flatMap((set) => [...set]));
  }

  #listen(element: ElementSet, account: Account): void {
    if (this.#disableOnClick) return;
    pressable(element, account.getName(), (click) => {
      if (this.#stopEventPropagating) click.stopPropagation();
      chats.current?.openOneToOne(account);
    });
  }

  /** After the current work: long lists stand before their portraits are painted. */
  #draw(): void {
    const drawing = ++this.#drawing;
    startTimeout(() => {
      if (drawing === this.#drawing && this.#account) this.#paint(this.#account, drawing);
    }, 0);
  }

  #paint(account: Account, drawing: number): void {
    const all = this.#all().removeClass(`${LOADING} square-mugshot ${this.#patternClass}`);
    all.find('.fenby_thumbnail').remove();
    this.#addPetBadge(account);
    const mugshot = account.getSquareMugShotImageUrl();
    if (mugshot) {
      all.addClass('square-mugshot').css('background-image', cssAddress(mugshot));
      return;
    }
    this.#patternClass = account.getPatternClass();
    all.addClass(this.#patternClass);
    const pattern = cssAddress(account.getPatternUrl());
    AvatarPaintController.get().paintAvatar(AvatarPaintTarget.ACCOUNT_THUMBNAIL, account.getAvatar(), (portrait) => {
      if (drawing !== this.#drawing) return;
      this.#all()
        .addClass(this.#patternClass)
        .css('background-image', `${cssAddress(portrait)}, ${pattern}`);
    });
  }

  #addPetBadge(account: Account): void {
    const petType = account.getAvatarPet()?.getPetType();
    if (!petType) return;
    for (const element of this.#all()) {
      $(element).append($new('div', `fenby_thumbnail thumbnail_${petType.getPetCategory()}`));
    }
  }
}

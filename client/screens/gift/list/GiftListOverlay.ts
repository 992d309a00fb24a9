/*
 * Shows the gifts for one friend in a centred overlay and passes the chosen one to the caller's
 * `onBuy`. The overlay's life drives the list: it is made during opening, loads from the end of
 * the transition on, and is destroyed on closing. Each page of items comes from the server as
 * records, which become `GiftItem`s and then views. A purchase that `onBuy` accepts closes the
 * overlay.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import { SimpleListItem } from '../../../framework/lists/SimpleListItem.ts';
import { SimpleStreamingList } from '../../../framework/lists/SimpleStreamingList.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { GiftItem } from '../GiftItem.ts';
import { GiftItemView } from './GiftItemView.ts';

export const getGiftListOverlayTemplate$ = template('.giftList');

/** So few things stand in the middle. */
const FEW = ['', 'one-item', 'two-items', 'three-items'];

/** A strip of things that fit a friend. The first one that is bought closes it. */
export class GiftListOverlay {
  readonly #receiver: Account;
  readonly #onBuy: (item: GiftItem) => boolean;
  readonly #$element = getGiftListOverlayTemplate$();
  readonly #overlay: CenteredOverlay;
  #list: SimpleStreamingList<GiftItem> | undefined;
  #isBought = false;

  /** `onBuy` says whether the gift is on its way. */
  constructor(receiver: Account, onBuy: (item: GiftItem) => boolean) {
    this.#receiver = receiver;
    this.#onBuy = onBuy;
    part(this.#$element, '.giftList-close').on('click', () => OverlayController.get().closeTop());
    this.#overlay = new CenteredOverlay(this.#$element, DimmingMode.ALL, {
      keepTopbarAlwaysOpen: true,
      onPostDomPreTransition: () => {
        this.#list = this.#makeList();
      },
      // Loading waits for the transition, by which time `#makeList` has run; the `?.` covers an
      // overlay that has no list yet.
      onOpenTransitionCompleted: () => this.#list?.enableItemLoading(),
      onClose: () => this.#list?.destroy(),
    });
  }

  open(): void {
    this.#overlay.open();
  }

  close(): void {
    this.#overlay.closeAllAboveIncludingThis();
  }

  #makeList(): SimpleStreamingList<GiftItem> {
    const gender = this.#receiver.getGender();
    return new SimpleStreamingList<GiftItem>(part(this.#$element, '.giftList-items'), {
      itemSize: GiftItemView.getItemWidth(),
      produce: (index, count, onSuccess) => this.#fetch(index, count, onSuccess),
      decorate$: (item) =>
        GiftItemView.createForItemList(item.getItemData(), (gift) => this.#buy(gift), gender).getHtml$(),
    });
  }

  /** What a dialog asks outlives the page below it. */
  #fetch(index: number, amount: number, onSuccess: (items: SimpleListItem<GiftItem>[], isLast: boolean) => void): void {
    pavrin.getGlobalPage().pipeRequest(
      'gift.items.get',
      { index, amount, accountId: this.#receiver.getAccountId() },
      (_handle, { nameLumt, items }) => {
        // The title arrives with the items, so the header is written anew with each page;
        // `#showHeader` empties it first, or the titles would pile up.
        this.#showHeader(nameLumt as TextId);
        // Three items give `three-items`; none, or more than three, give no class. A short page
        // further on, say 2 items at index 20, doesn't make the whole list short.
        if (index < 4) part(this.#$element, '.giftList-items').addClass(FEW[items.length] ?? '');
        const gifts = items.map((record) => new GiftItem(record));
        // Fewer than asked for means the end: 3 items for an amount of 20 are reported as the
        // last, a full 20 are not.
        onSuccess(
          gifts.map((gift) => new SimpleListItem(gift.getSlistId(), gift)),
          items.length < amount,
        );
      },
      (_handle, refusal) => {
        onSuccess([], true);
        tellRefusal(refusal);
      },
    );
  }

  #showHeader(name: TextId): void {
    const text = formatHeaderText(Lumt.get(name)) ?? '';
    const $header = part(this.#$element, '.giftList-header').empty();
    insertInertMarkup($header, text);
    part(this.#$element, '.giftList-headerContainer').toggleClass('two-lines', text.includes('<br'));
  }

  #buy(gift: GiftItem): void {
    // Two quick presses, on one gift or on two, must not both pay.
    if (this.#isBought) return;
    // A false from `onBuy` leaves the flag down, so the player can try a cheaper gift in the same
    // list.
    this.#isBought = this.#onBuy(gift);
    if (this.#isBought) this.close();
  }
}

/*
 * Opens a player's book as an overlay and fills it page by page from the server. The overlay comes
 * first; when its transition is done, a streaming list starts to ask for entries, which become a
 * cover, inner pages or the page that sells one more. An inner page with a look gets a LookView,
 * whose buttons depend on whether the player is choosing a look, owns the book or is visiting.
 * Closing the overlay destroys the list and the views and, after a moderator's deletion, opens the
 * book anew.
 */
import { type LookBookEntry, LookPage as PageKind } from '../../../../contract/lookbook.ts';
import { showAlert } from '../../../framework/dialogs/showAlert.ts';
import { filterHTML } from '../../../framework/dom/safeText.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import type { OnPage } from '../../../framework/lists/Pages.ts';
import { SimpleListItem } from '../../../framework/lists/SimpleListItem.ts';
import { SimpleStreamingList } from '../../../framework/lists/SimpleStreamingList.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import type { TextId } from '../../../framework/texts/TextId.ts';
import { RealmUtil } from '../../../framework/util/RealmUtil.ts';
import type { Account } from '../../../players/accounts/Account.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { purchase } from '../../../players/accounts/purchase.ts';
import { dressUpPage } from '../../shop/slot.ts';
import { BookOverlay } from './BookOverlay.ts';
import { LookView } from './LookView.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';

const getLookFrontpageItemTemplate$ = template('.lookbook-frontpage');
const getLookLastpageItemTemplate$ = template('.lookbook-lastpage');
const getLookPageItemTemplate$ = template('.lookbook-innerpage');

/** How wide the pages are, and the first and the last one, in px. */
const WIDTHS: Record<string, { page: number; end: number }> = {
  w320: { page: 285, end: 303 },
  w768: { page: 686, end: 727 },
  browser: { page: 505, end: 638 },
};

/** The looks that a player has kept, page by page. In the own book they are put on, posted and thrown away. */
export class LookBook {
  readonly #owner: Account;
  readonly #isOwn: boolean;
  readonly #onChosen: ((look: string) => void) | undefined;
  readonly #widths = WIDTHS[LayoutTarget.get().getName()] ?? { page: 505, end: 638 };
  readonly #$list = $new('div', 'lookbook');
  readonly #overlay: BookOverlay;
  readonly #looks: LookView[] = [];
  #list: SimpleStreamingList<LookBookEntry> | undefined;
  /** Ids of pages are below 0, apart from those with looks. */
  #lowestId = PageKind.FOR_SALE as number;
  #isBuying = false;
  #afterClosing: (() => void) | undefined;

  /** With `onChosen` the player takes one of the looks. */
  static open(owner: Account, onChosen?: (look: string) => void): void {
    // If a book or a new look is open already, it comes to the front instead, and this owner and
    // callback are dropped.
    if (!BookOverlay.isTaken()) new LookBook(owner, onChosen);
  }

  private constructor(owner: Account, onChosen?: (look: string) => void) {
    this.#owner = owner;
    this.#isOwn = ClientContext.get().isOwnAccount(owner.getAccountId());
    this.#onChosen = onChosen;
    this.#overlay = new BookOverlay($new('div', 'lookbook-wrapper').append(this.#$list), {
      keepsOthers: onChosen !== undefined,
      // Loading waits for the end of the opening transition. A book closed before that has no list
      // yet, so onClosed must cope without one.
      onOpened: () => this.#load(),
      onClosed: () => {
        this.#list?.destroy();
        for (const look of this.#looks) look.destroy();
        this.#afterClosing?.();
      },
    });
  }

  #load(): void {
    this.#list = new SimpleStreamingList<LookBookEntry>(this.#$list, {
      itemSize: this.#widths.page,
      ...(LayoutTarget.w320.isActive() && { loadCount: 4, dynamicUnloadDist: 3 }),
      produce: (index, count, onSuccess) => this.#produce(index, count, onSuccess),
      decorate$: (item) => this.#decorate(item),
    });
    this.#list.enableItemLoading();
  }

  /**
   * Answers the list's request for a stretch of pages. A refusal, even for a later stretch, shows
   * its message and closes the whole book.
   */
  #produce(index: number, amount: number, onSuccess: OnPage<SimpleListItem<LookBookEntry>>): void {
    const nobackpage = !this.#isOwn || this.#onChosen !== undefined;
    pavrin.getGlobalPage().pipeRequest(
      'lookbook.list.get',
      { index, amount, account_id: this.#owner.getAccountId(), nobackpage },
      (_handle, { list }) => {
        // Keeps the lowest id loaded so far, so that pages added after a purchase can count down
        // from it without meeting one of these. An empty list leaves it as it was.
        this.#lowestId = Math.min(this.#lowestId, ...list.map(({ lookId }) => lookId));
        // Fewer entries than asked for mean the end: 3 for an amount of 4 end the list, while a
        // full 4 let it go on.
        onSuccess(
          list.map((entry) => this.#itemOf(entry)),
          list.length < amount,
        );
      },
      (_handle, refusal) => {
        tellRefusal(refusal);
        this.#overlay.close();
      },
    );
  }

  /**
   * The id tells items apart in the list, the lookId says what the page shows. They differ only
   * for a page for sale that is added after a purchase.
   */
  #itemOf(entry: LookBookEntry, id = entry.lookId): SimpleListItem<LookBookEntry> {
    const isEnd = entry.lookId === PageKind.COVER || entry.lookId === PageKind.FOR_SALE;
    return new SimpleListItem(id, entry, isEnd ? this.#widths.end : null);
  }

  #decorate(item: SimpleListItem<LookBookEntry>): ElementSet {
    const { lookId, avatar } = item.getItemData();
    if (lookId === PageKind.FOR_SALE) return this.#pageForSale$(item);
    const $page = lookId === PageKind.COVER ? this.#cover$() : this.#page$();
    part($page, '.lookbook-closebtn').on('click', () => this.#overlay.close());
    if (lookId > 0 && avatar !== undefined) this.#showLook($page, lookId, avatar);
    return $page;
  }

  /** Some texts name the owner, whose name is no markup. */
  #title(id: TextId): string {
    const name = filterHTML(this.#owner.getName());
    // The name is put in by a function, since in a plain replacement string a name containing $&
    // would be read as a pattern.
    return formatHeaderText(Lumt.get(id).replace('$AVATAR$', () => name)) ?? '';
  }

  #cover$(): ElementSet {
    const $page = getLookFrontpageItemTemplate$();
    part($page, '.lookbook-title').html(this.#title(this.#isOwn ? 1750 : 1769));
    return $page;
  }

  #page$(): ElementSet {
    const $page = getLookPageItemTemplate$();
    // Choosing comes before owning: the own book, opened for a choice, shows text 1761 and not
    // 1760.
    part($page, '.nolook-title').html(this.#title(this.#onChosen ? 1761 : this.#isOwn ? 1760 : 1770));
    return $page;
  }

  #showLook($page: ElementSet, lookId: number, look: string): void {
    const close = () => this.#overlay.close();
    const view = new LookView($page, { lookId, look, owner: this.#owner });
    this.#looks.push(view);
    const choose = this.#onChosen;
    if (choose) {
      view.offerChoice(() => {
        close();
        choose(look);
      });
    } else if (this.#isOwn) view.offerOwn(close);
    else {
      view.offerReport(() => {
        // Set before close(), because onClosed runs it. The book then opens anew and asks the
        // server for its pages again.
        this.#afterClosing = () => LookBook.open(this.#owner);
        close();
      });
    }
  }

  // One more page

  #pageForSale$(item: SimpleListItem<LookBookEntry>): ElementSet {
    const $page = getLookLastpageItemTemplate$();
    const price = String(RealmUtil.get().getLookbookPrice());
    part($page, '.lookbook-price').html(formatHeaderText(Lumt.get(2040).replace('$PRICE$', price)) ?? '');
    part($page, '.lookbook-buy-button').on('click', () => this.#buyPage(item));
    return $page;
  }

  #buyPage(sold: SimpleListItem<LookBookEntry>): void {
    // One purchase runs at a time; done, refused and cancelled each free the button again through
    // end().
    if (this.#isBuying) return;
    this.#isBuying = true;
    const end = () => {
      this.#isBuying = false;
    };
    purchase({
      price: { diamonds: RealmUtil.get().getLookbookPrice() },
      name: 'lookbook.buy.slots',
      fields: {},
      onDone: () => {
        end();
        dressUpPage.current?.incrementTotalNumberOfLookBookSlots();
        dressUpPage.current?.incrementAvailableLookSlots();
        // The sold page gives way to an empty one, with a new page for sale behind it. If the
        // lowest id is -5, the empty page gets -6 as lookId and item id. The new page for sale
        // keeps FOR_SALE as its lookId but has -7 as its item id, so that it differs from the
        // items before it.
        this.#list?.removeItem(sold.sid);
        this.#list?.addItemTail(this.#itemOf({ lookId: --this.#lowestId }));
        this.#list?.addItemTail(this.#itemOf({ lookId: PageKind.FOR_SALE }, --this.#lowestId));
      },
      onRefused: (refusal) => {
        end();
        if (refusal.buyslots_cant_afford) showAlert(Lumt.get(1113));
        else tellRefusal(refusal);
      },
      onCancel: end,
    });
  }
}

import type { FriendbarListState } from '../../../contract/codes/chat.ts';
import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import type { ItemSource } from '../../framework/lists/ItemSource.ts';
import { StreamingList } from '../../framework/lists/StreamingList.ts';
import { part, template } from '../../framework/pages/template.ts';
import { startTimeout, stopTimer, type Timer } from '../../framework/pages/timers.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import type { TextId } from '../../framework/texts/TextId.ts';
import { whenTransitionEnds } from '../../framework/util/motionEnd.ts';
import type { FriendbarNotificationController } from './FriendbarNotificationController.ts';
import type { Polaroid } from './Polaroid.ts';

const getFriendlistTemplate$ = template('.friendlist');

const PAGE = 7;
/** Times in ms: between two cards that turn up, and until somebody has finished typing. */
const STAGGER = 150;
const TYPING_PAUSE = 300;
/** A card so far above the upper edge, or with less than this above the lower one, is out of view. In px. */
const ABOVE = 100;
const BELOW = 80;
/** The classes of a card that is turned away and takes no room. */
const AWAY = 'shrink spinOut';
const NOBODY_LUMT = 1084;

/** The friend bar, as its columns see it. */
export interface ColumnHost {
  /** Holds the column that shows. */
  readonly $wrapper: ElementSet;
  /** Keeps the other one. */
  readonly $hiddenArea: ElementSet;
  getFriendbarState(): FriendbarListState;
  updateUnseenMsgCounter(): void;
  getFriendbarNotificationController(): FriendbarNotificationController;
}

/** What stands in a column. */
interface ColumnSource<Item> {
  /** Class and heading. */
  name: string;
  heading: TextId;
  state: FriendbarListState;
  produce: ItemSource<Item>['produce'];
  build(item: Item): Polaroid;
  /** Somebody looks for a name, or with an empty text for nobody any more. The cards are fetched anew after this. */
  onSearch(words: string): void;
}

/** A column of cards with a search field above them. Its cards turn up one after the other. */
export class PolaroidColumn<Item> {
  readonly $element = getFriendlistTemplate$();
  readonly #host: ColumnHost;
  readonly #source: ColumnSource<Item>;
  readonly #$field = part(this.$element, '.friendbar_search_inputfield');
  readonly #$nobody = part(this.$element, '.friendlist-no-search-result');
  readonly #list: StreamingList<Item>;
  readonly #cards = new Map<string, Polaroid>();
  /** Ends the leave-taking of a card at once. */
  readonly #leaving = new Map<string, () => void>();
  #words = '';
  #typing: Timer | undefined;
  #isLoaded = false;
  #hasCards = false;
  #onCards: (() => void)[] = [];
  /** How many cards turn up before the next one. */
  #turn = 0;

  constructor(host: ColumnHost, source: ColumnSource<Item>) {
    this.#host = host;
    this.#source = source;
    this.$element.addClass(source.name).appendTo(host.$hiddenArea);
    part(this.$element, '.friendlist-headerWrapper').text(Lumt.get(source.heading));
    this.#list = new StreamingList<Item>(this.$element, {
      produce: (from, count, onSuccess) => source.produce(from, count, onSuccess),
      decorate: (item) => this.#build(item),
      postDOMInsert: ($row) => this.#turnUp($row),
      onItemUnloadCallback: ($row) => $row.removeClass(AWAY),
      onItemBatchInserted: () => this.#onBatch(),
      loadCount: PAGE,
      preloadCount: PAGE,
      deferredPreload: true,
    });
    this.#$field.on('input', () => {
      stopTimer(this.#typing);
      this.#typing = startTimeout(() => this.#search(), TYPING_PAUSE, pavrin.getGlobalPage());
    });
    part(this.$element, '.friendlist-search').on('submit', (event) => {
      event.preventDefault();
      this.#$field.get()?.blur(); // the soft keyboard goes with it
    });
  }

  appendAfterTail($element: ElementSet): void {
    this.#list.appendAfterTail($element);
  }

  // The whole column

  isShown(): boolean {
    return this.#host.getFriendbarState() === this.#source.state;
  }

  load(): void {
    this.$element.appendTo(this.#host.$wrapper);
    if (!this.#isLoaded) {
      this.#isLoaded = true;
      this.#list.startPreload();
      return;
    }
    const { top = 0, bottom = 0 } = this.$element.get()?.getBoundingClientRect() ?? {};
    this.#turn = 0;
    // Whoever has scrolled far has hundreds of cards above the view: only those in it take their turns.
    this.#rows().each((row) => {
      const place = row.getBoundingClientRect();
      if (place.bottom > top && place.top < bottom) this.#turnUp($(row));
      else row.classList.remove('spinOut');
    });
    this.#turn = 0;
  }

  /** A search ends here: everybody is back when the column is shown next. */
  unload(): void {
    if (this.isInSearch()) {
      this.#$field.val('');
      this.#setSearch('');
      this.#drop();
    }
    this.$element.appendTo(this.#host.$hiddenArea);
    this.#rows().addClass('spinOut');
  }

  /** Fetches all cards anew: now, or while the column is away when it is shown next. */
  clear(): void {
    this.#drop();
    this.#isLoaded = this.isShown();
    if (this.#isLoaded) this.#list.startPreload();
  }

  #drop(): void {
    for (const card of this.#cards.values()) card.closeView();
    this.#cards.clear();
    this.#leaving.clear();
    this.#list.reset();
    this.#hasCards = false;
    this.#turn = 0;
    this.#isLoaded = false;
  }

  isLoaded(): boolean {
    return this.#isLoaded;
  }

  /** Calls back once the first cards are there. */
  callbackOnPreloadFinished(callback: () => void): void {
    if (this.#hasCards) callback();
    else this.#onCards.push(callback);
  }

  // Search

  isInSearch(): boolean {
    return this.#words !== '';
  }

  getSearch(): string {
    return this.#words;
  }

  resetSearch(): void {
    this.#$field.val('');
    this.#search();
  }

  #search(): void {
    const words = this.#$field.val().trim();
    if (words === this.#words) return;
    this.#setSearch(words);
    this.clear();
    if (!words) this.#host.updateUnseenMsgCounter();
  }

  #setSearch(words: string): void {
    stopTimer(this.#typing);
    this.#words = words;
    this.showNobody(false);
    this.#source.onSearch(words);
  }

  /** Says that there is nobody. */
  showNobody(isNobody: boolean): void {
    this.#$nobody.text(isNobody ? Lumt.get(NOBODY_LUMT) : '');
  }

  // Single cards

  getCard(listId: number | string): Polaroid | undefined {
    return this.#cards.get(String(listId));
  }

  /** Puts a new card on top. */
  add(listId: string, item: Item, onAdded: () => void): void {
    this.#leaving.get(listId)?.();
    this.showNobody(false);
    this.#turn = 0;
    this.#list.addItemAndFlushQueue(listId, item, null, false, onAdded);
  }

  moveToHead(listId: string, onMoved: () => void): void {
    this.#list.moveItemToHead(listId, AWAY, onMoved);
  }

  remove(listId: string): void {
    const card = this.#cards.get(listId);
    if (!card || this.#leaving.has(listId)) return;
    const leave = () => {
      stopWaiting();
      if (this.#leaving.get(listId) !== leave) return; // all cards have gone meanwhile
      this.#leaving.delete(listId);
      this.#cards.delete(listId);
      card.closeView();
      this.#list.removeItem(listId);
      this.showNobody(this.#list.getNumberOfItems() === 0);
    };
    this.#leaving.set(listId, leave);
    const stopWaiting = whenTransitionEnds(card.getItemElement$().addClass(AWAY), leave);
  }

  /** Among hits of a search nobody sees what is new. */
  isInView(listId: string): boolean {
    const row = this.#cards.get(listId)?.getItemElement$().get();
    const view = this.#host.$wrapper.get();
    if (!row?.isConnected || !view || this.isInSearch()) return false;
    const top = row.getBoundingClientRect().top - view.getBoundingClientRect().top;
    return top > -ABOVE && top < view.clientHeight - BELOW;
  }

  // Rows

  #rows(): ElementSet {
    return this.$element.find('.friendlist-polaroid-wrapper');
  }

  #build(item: Item): ElementSet {
    const card = this.#source.build(item);
    this.#cards.set(card.getSlistId(), card);
    return card.getItemElement$();
  }

  #turnUp($row: ElementSet): void {
    startTimeout(() => $row.removeClass(AWAY), STAGGER * this.#turn++, pavrin.getGlobalPage());
  }

  #onBatch(): void {
    this.#turn = 0;
    this.showNobody(this.#list.getNumberOfItems() === 0);
    this.#hasCards = true;
    for (const callback of this.#onCards.splice(0)) callback();
  }
}

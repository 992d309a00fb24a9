/*
 * Lays out the week's items in two rows of tiles, sells swaps for diamonds, and leads to the free
 * item once there is one. A swap marks its places as busy, pays through `purchase` and hands the
 * answer to `extras.setItems`. `itemsChanged` compares old and new and sends the swapped places
 * through `flashBy`, which wakes their buttons as they settle. `filmsChanged` turns the tiles from
 * mere pictures into something to press, and back. The view is registered at the end of its
 * constructor and stays so until `end`.
 */
import { SWAP_PRICE, type WeekItem } from '../../../../contract/billing.ts';
import type { ThingRef } from '../../../../contract/market.ts';
import { pageBar } from '../../../framework/bars.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { build } from '../../../framework/start/build.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { purchase } from '../../../players/accounts/purchase.ts';
import { paintThing } from '../../../players/market/kinds.ts';
import type { Extras, ExtrasView } from '../Extras.ts';
import type { ExtrasDialog, ExtrasPage } from './ExtrasDialog.ts';
import { FilmMarks } from './FilmMarks.ts';
import { flashBy } from './flashBy.ts';
import { FreeItemPage } from './FreeItemPage.ts';
import { _getTimeLeft } from './timeLeft.ts';

const getItemsTemplate$ = template('.section.items');
export const getPricepointTemplate$ = template('.pricepoint');
const getSwapButtonTemplate$ = template('.refresh');

/** Things in a row. */
const ROW = 3;
/** In ms: by then the figure in the top bar has blinked, if it did. */
const BLINKED = 3200;

/** The staff can try how it is to swap a row as a whole. */
let swapsRows = false;

/** The six items of a week, each of which can be swapped for another, and with enough films one be had for nothing. */
export class WeeklyItems implements ExtrasView, ExtrasPage {
  readonly $element = getItemsTemplate$();
  readonly #extras: Extras;
  readonly #dialog: ExtrasDialog;
  readonly #marks: FilmMarks | undefined;
  readonly #tiles: ElementSet[];
  /** Asked once each time Extras is opened. */
  #hasAgreed = false;
  /** Places that wait for their new items. */
  readonly #busy = new Set<number>();
  /**
   * Each button with the places it swaps: one, or a whole row where `swapsRows` is on.
   */
  readonly #buttons = new Map<ElementSet, readonly number[]>();

  constructor(extras: Extras, dialog: ExtrasDialog) {
    this.#extras = extras;
    this.#dialog = dialog;
    const price = swapsRows ? ROW * SWAP_PRICE : SWAP_PRICE;
    // The price of one swap is looked up in the text as a figure, and exchanged for three times as
    // much where rows are swapped.
    const words = Lumt.get(1867).replace(String(SWAP_PRICE), String(price));
    part(this.$element, '.billing-swap-words').text(words);
    const $films = part(this.$element, '.billing-films');
    // Without films there is nothing to mark: that part of the section goes, and `#marks` stays
    // undefined for the life of this view.
    if (extras.getFilms() === undefined) $films.remove();
    else this.#marks = new FilmMarks($films, extras, dialog);

    this.#tiles = extras.getItems().map((_item, place) => this.#makeTile(place));
    const [$onlyHere, $hardToFind] = [0, 1].map((row) => part(this.$element, '.billing-tiles').eq(row));
    for (const [place, $tile] of this.#tiles.entries()) (place < ROW ? $onlyHere : $hardToFind)?.append($tile);
    if (swapsRows) {
      for (const row of [0, 1]) {
        // Row 1 gives the places 3, 4 and 5. With only five items place 5 has no tile, and that
        // row gets no button.
        const places = [0, 1, 2].map((place) => ROW * row + place).filter((place) => this.#tiles[place]);
        if (places.length === ROW) part(this.$element, '.billing-row').eq(row).append(this.#makeSwapButton(places));
      }
    }
    // The last item's end stands for the whole week. With no items it is 0, which `_getTimeLeft`
    // turns into 0 hours.
    const end = extras.getItems().at(-1)?.[2] ?? 0;
    part(this.$element, '.billing-time > span').text(Lumt.get(2059).replace('$TIMELEFT$', _getTimeLeft(end)));
    if (build.isDebugTarget || ClientContext.get().getAccount().isEmployee()) {
      part(this.$element, '.section-header').on('click', () => {
        // The flag outlives this view: a `WeeklyItems` made after this reads it in its
        // constructor.
        swapsRows = !swapsRows;
        dialog.showSections();
      });
    }
    // Has to come after the tiles are made, since it gives them their first price and state.
    this.filmsChanged();
    extras.views.add(this);
  }

  end(): void {
    this.#extras.views.remove(this);
  }

  // The tiles

  #makeTile(place: number): ElementSet {
    const $tile = getPricepointTemplate$().addClass(`item${place}`);
    part($tile, '.image').addClass(`itemimage${place}`);
    const $caption = part($tile, '.text-wrapper').css('background-color', this.#extras.captionColour);
    if (!swapsRows) $caption.append(this.#makeSwapButton([place]));
    $tile.on('click', () => {
      // Asked at the press and not when the tile is made, since the films may have changed in
      // between.
      if (this.#extras.isItemFree()) this.#dialog.showPage(new FreeItemPage(this.#extras, this.#dialog, place));
    });
    const item = this.#extras.getItems()[place];
    if (item) this.#show($tile, item);
    return $tile;
  }

  #show($tile: ElementSet | undefined, [id, type]: ThingRef | WeekItem): void {
    if ($tile)
      part($tile, '.image')
        .empty()
        .append(paintThing([id, type]));
  }

  filmsChanged(): void {
    this.#marks?.show();
    const isFree = this.#extras.isItemFree();
    for (const $tile of this.#tiles) {
      part($tile, '.price').text(isFree ? Lumt.get(3274) : '');
      // Its name says that it is free: until then it is a mere picture.
      const $picture = part($tile, '.image').attr('disabled', isFree ? null : '');
      $picture.attr('aria-hidden', isFree ? null : 'true');
    }
  }

  // Swapping

  #makeSwapButton(places: readonly number[]): ElementSet {
    const $button = getSwapButtonTemplate$();
    part($button, '.number').text(places.length * SWAP_PRICE);
    this.#buttons.set($button, places);
    return $button.on('click', (event) => {
      event.stopPropagation(); // the tile below may open something
      // `aria-disabled` alone doesn't stop a press, so the busy places are asked here as well.
      if (!places.some((place) => this.#busy.has(place))) this.#swap(places);
    });
  }

  /** A button sleeps until what it has brought has settled. */
  #setBusy(places: readonly number[], isBusy: boolean): void {
    for (const place of places) {
      if (isBusy) this.#busy.add(place);
      else this.#busy.delete(place);
    }
    // Looks at all buttons, as one wakes only with the last of its places. When a row of three
    // flashes by, its places settle after 900, 1700 and 2500 ms, so its button sleeps until 2500.
    for (const [$button, all] of this.#buttons) {
      $button.attr('aria-disabled', all.some((place) => this.#busy.has(place)) ? 'true' : null);
    }
  }

  /**
   * The places must follow one another, since only the first and their number are sent: the second
   * row goes as 3 and 3. They are busy from the start, so that another press during the question
   * or the request does nothing. With new items they sleep on until `#reveal` has settled them; a
   * cancel, a refusal or an answer without items wakes them at once.
   */
  #swap(places: readonly number[]): void {
    const diamonds = places.length * SWAP_PRICE;
    const text = Lumt.get(2091).replace('$DIAMONDS$', String(diamonds));
    this.#setBusy(places, true);
    const wake = () => this.#setBusy(places, false);
    purchase({
      price: { diamonds },
      ...(!this.#hasAgreed && { question: { text, title: 2883, yes: 1073, no: 1074 } }),
      isPaidAtOnce: true,
      name: 'billing.refresh.items',
      fields: { fromIdx: places[0] ?? 0, items: places.length },
      onSent: () => {
        // A cancel doesn't set this, so whoever says no is asked again at the next try.
        this.#hasAgreed = true;
        this.#liftTopBar();
      },
      onDone: ({ c: items }) => {
        if (items) this.#extras.setItems(items, places);
        else wake();
      },
      onRefused: (refusal) => {
        wake();
        this.#extras.setItems(refusal.c);
        tellRefusal(refusal);
      },
      onCancel: wake,
    });
  }

  /** The figure there falls before the player's eyes. It may not blink, and the bar goes back in any case. */
  #liftTopBar(): void {
    pageBar.current?.showOverDim();
    // The bar is looked up again when the time is up, as there may be another by then, or none.
    startTimeout(() => pageBar.current?.hideUnderDim(), BLINKED, this.#dialog.timers);
  }

  /**
   * Places that were not swapped are painted again only where id or type differ from before; the
   * others keep their picture.
   */
  itemsChanged(before: readonly WeekItem[], swapped: readonly number[]): void {
    const items = this.#extras.getItems();
    for (const [place, item] of items.entries()) {
      // The order in `swapped` says who settles first: with [3, 4, 5] place 4 has turn 1, and runs
      // 800 ms behind place 3.
      const turn = swapped.indexOf(place);
      if (turn >= 0) this.#reveal(place, turn, before);
      else if (item[0] !== before[place]?.[0] || item[1] !== before[place]?.[1]) this.#show(this.#tiles[place], item);
    }
  }

  #reveal(place: number, turn: number, before: readonly WeekItem[]): void {
    const item = this.#extras.getItems()[place];
    if (!item) return;
    const row = place < ROW ? [0, ROW] : [ROW, 2 * ROW];
    // The ids of this row before and after the swap; for place 4 that is `slice(3, 6)` of both
    // lists. They are kept out of the pool, so that nothing flashes by that stands beside it, has
    // just left or is about to settle.
    const shown = [before, this.#extras.getItems()].flatMap((items) => items.slice(...row).map(([id]) => id));
    flashBy({
      turn,
      pool: this.#extras.getPool(place).filter(([id]) => !shown.includes(id)),
      item: [item[0], item[1]],
      timers: this.#dialog.timers,
      show: (thing) => this.#show(this.#tiles[place], thing),
      onSettled: () => this.#setBusy([place], false),
    });
  }
}

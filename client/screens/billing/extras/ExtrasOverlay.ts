/*
 * Shows the sections of Extras in one dialog and lets a section put a page of its own in their
 * place. open() builds the sections, shows them, and may then scroll to one of them; showPage()
 * and showSections() swap the content later on. Whichever page has to be told of its end is kept
 * in one field, and it is ended before another takes its place or when the dialog closes.
 */
import { BillingProductCategory } from '../../../../contract/billing.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { FixedSizeOverlay } from '../../../framework/overlays/FixedSizeOverlay.ts';
import type { FramedHdl } from '../../../framework/overlays/FramedOverlay.ts';
import { template } from '../../../framework/pages/template.ts';
import { TimerGroup } from '../../../framework/pages/TimerGroup.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import type { Extras } from '../Extras.ts';
import type { ExtrasDialog, ExtrasPage } from './ExtrasDialog.ts';
import { makeFanShop$ } from './fanShop.ts';
import { makePromoCodes$ } from './promoCodes.ts';
import { WeeklyItems } from './WeeklyItems.ts';

const getOverlayTemplate$ = template('.billing-overlay');

const { MERCHANDISE, ITEMS, PROMO_CODES } = BillingProductCategory;
const LAST_CATEGORY = 9;

/** How others name the sections to which they lead. */
const HEADERS: Record<number, string> = { 4: '.section-header.merc', 5: '.section-header.items' };
/**
 * These numbers come from links and aren't the product categories: the fan shop is section 4 here,
 * whatever number its category has in the order.
 */
const ITEMS_SECTION = 5;
const FAN_SHOP_SECTION = 4;
/** In ms. */
const SCROLL_AFTER = 500;
const PRESS_AFTER = 300;

/** The dialog of Extras. Each opening is one of its own, so that the end of one means nothing to the next. */
export class ExtrasOverlay implements ExtrasDialog {
  readonly timers = new TimerGroup();
  readonly #extras: Extras;
  /** What has to hear when it is shown no more. */
  #page: ExtrasPage | undefined;
  /**
   * Set only while the dialog is open, which is what isOpen() goes by.
   */
  #hdl: FramedHdl | undefined;

  constructor(extras: Extras) {
    this.#extras = extras;
  }

  open(section: number, openInfo: boolean): void {
    const onClose = () => {
      // Stops a scroll or a press that is still waiting, so that neither happens after closing.
      this.timers.endTimers();
      this.#page?.end();
      this.#hdl = undefined;
    };
    const $content = this.#build();
    this.#hdl = new FixedSizeOverlay($content, { onClose }).open();
    // Section 0 means that no goal was given. Then a count of films leads to the items, even a
    // count of 0; only undefined leaves the dialog at its top.
    const goal = section || (this.#extras.getFilms() === undefined ? 0 : ITEMS_SECTION);
    if (goal) startTimeout(() => this.#scrollTo($content, goal, openInfo), SCROLL_AFTER, this.timers);
  }

  // For the sections

  isOpen(): boolean {
    return this.#hdl !== undefined;
  }

  showPage(page: ExtrasPage): void {
    this.#page?.end();
    this.#page = page;
    this.#hdl?.setNewOverlayContent(page.$element, true);
  }

  showSections(): void {
    // A section may call this from a late answer; once the dialog is closed nothing is built.
    if (this.isOpen()) this.#hdl?.setNewOverlayContent(this.#build());
  }

  close(): void {
    this.#hdl?.closeOnlyThis();
  }

  #build(): ElementSet {
    // The old page has to end first, because the field is about to be given to a new one.
    this.#page?.end();
    this.#page = undefined;
    const $content = getOverlayTemplate$();
    for (const category of this.#extras.order) {
      // A known category without a section here is passed over in silence, as are the items when
      // there are none or no offer stands for them. Only numbers outside 1 to 9 are logged.
      if (category === MERCHANDISE) $content.append(makeFanShop$());
      else if (category === PROMO_CODES) $content.append(makePromoCodes$(this));
      else if (category === ITEMS && this.#extras.getItems().length > 0 && this.#extras.getItemOffer()) {
        this.#page = new WeeklyItems(this.#extras, this);
        $content.append(this.#page.$element);
      } else if (category < 1 || category > LAST_CATEGORY) console.log(`unknown product category: ${category}`);
    }
    return $content;
  }

  #scrollTo($content: ElementSet, section: number, openInfo: boolean): void {
    const header = $content.find(HEADERS[section] ?? '.none').get();
    // Within the 500 ms the sections may have been replaced, which leaves this header outside the
    // page. A section without a header ends here too.
    if (!header?.isConnected) return;
    header.scrollIntoView({ behavior: 'smooth', block: 'start' });
    // Behind the buttons of the items are swaps and films: nobody but the player presses those.
    if (!openInfo || section !== FAN_SHOP_SECTION) return;
    const press = () => $content.find('.merc > .skyButton').trigger('click');
    startTimeout(press, PRESS_AFTER, this.timers);
  }
}

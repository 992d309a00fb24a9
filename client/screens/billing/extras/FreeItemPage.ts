/*
 * Shows one of the weekly items on a page of its own and claims it for nothing. The page keeps
 * only a place in the list, so what it paints follows `extras.getItems()` when the items change. A
 * claim sends that place; the answer brings the new items, closes the dialog and opens the reward
 * overlay, which fetches the thing with a request of its own.
 */
import type { WeekItem } from '../../../../contract/billing.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { paintThing } from '../../../players/market/kinds.ts';
import type { Extras, ExtrasView } from '../Extras.ts';
import { BillingRewardOverlay } from '../reward/BillingRewardOverlay.ts';
import { makeSummary } from '../reward/makeSummary.ts';
import type { ExtrasDialog, ExtrasPage } from './ExtrasDialog.ts';

const getCheckoutTemplate$ = template('.billing-checkout');

/**
 * Goes to the reward overlay as its `transactionId`, which that sends on with its own request.
 */
const TRANSACTION = 'Free item';
/** In ms: a press within this time is the same one. */
const PAUSE = 5000;
/**
 * Kept outside the class, so that a page opened anew still counts the press on the one before.
 * `-Infinity` lets the very first press through.
 */
let lastClaim = -Infinity;

/** One item from near, for nothing: one more press takes it. */
export class FreeItemPage implements ExtrasView, ExtrasPage {
  readonly $element: ElementSet = getCheckoutTemplate$();
  readonly #extras: Extras;
  readonly #dialog: ExtrasDialog;
  readonly #place: number;

  constructor(extras: Extras, dialog: ExtrasDialog, place: number) {
    this.#extras = extras;
    this.#dialog = dialog;
    this.#place = place;
    part(this.$element, '.billing-stage').after(makeSummary(extras.getItemOffer()?.browser_title ?? ''));
    part(this.$element, '.backBtn').on('click', () => dialog.showSections());
    part(this.$element, '.claim').on('click', () => this.#claim());
    this.#show(extras.getItems()[place]);
    extras.views.add(this);
  }

  end(): void {
    this.#extras.views.remove(this);
  }

  #show(item: WeekItem | undefined): void {
    const $stage = part(this.$element, '.billing-stage').empty();
    if (item) $stage.append(paintThing([item[0], item[1]], true));
  }

  /** The player takes what they see. */
  itemsChanged(): void {
    this.#show(this.#extras.getItems()[this.#place]);
  }

  filmsChanged(): void {
    // The item stays free until it is taken
  }

  #claim(): void {
    const now = performance.now();
    // After a press at 10,000 one at 14,999 is dropped and one at 15,000 goes out. A refusal
    // doesn't shorten the wait.
    if (now - lastClaim < PAUSE) return;
    lastClaim = now;
    const extras = this.#extras;
    pavrin.getGlobalPage().pipeRequest(
      'billing.free.item',
      { c: this.#place },
      (_handle, { c: items, productId, contentId1, contentId2 }) => {
        // Off the views first, so that the new items set next no longer reach this page.
        this.end();
        extras.setItems(items);
        extras.setFilms(undefined);
        this.#dialog.close();
        const offer = extras.getOffer(productId);
        if (offer) new BillingRewardOverlay(TRANSACTION, offer, contentId1, contentId2).open();
      },
      (_handle, refusal) => {
        extras.setItems(refusal.c);
        tellRefusal(refusal);
      },
    );
  }
}

/*
 * Opens a dialog with the picture of a thing, asks the server for it a second later, and adds what
 * comes back to the player's figures and things. Timer and request belong to the global page
 * instead of the dialog, so closing that doesn't stop them. The answer may therefore find the
 * dialog open or gone, and the methods that hand it out ask `isInDom` to tell which.
 */
import { type PricePoint, thingOfContentId } from '../../../../contract/billing.ts';
import type { Answer } from '../../../../contract/messages.ts';
import { tellRefusal } from '../../../framework/dialogs/tellRefusal.ts';
import { Dimensions } from '../../../framework/Dimensions.ts';
import { $, $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import type { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { paintThing } from '../../../players/market/kinds.ts';
import { receiveThings } from '../../../players/market/receiveThings.ts';
import { dressUpPage } from '../../shop/slot.ts';
import { makeRewardDialog } from './makeRewardDialog.ts';
import { makeSummary } from './makeSummary.ts';

/** In ms: the player sees what it is before it flies off. */
const CLAIM_AFTER = 1000;
const FLIGHT_SECONDS = 2;

type Received = Answer<'billing.appStore.receivePurchase'>;

/** Shows the free item, fetches it, and hands it out: also to whoever closes the dialog or leaves the page at once. */
export class BillingRewardOverlay {
  readonly #offer: PricePoint;
  readonly #$content: ElementSet;
  readonly #overlay: CenteredOverlay;

  /**
   * `contentId1` is both painted and sent, `contentId2` only sent. Making the overlay asks the
   * server for nothing yet: that begins with `open`.
   */
  constructor(transactionId: string, offer: PricePoint, contentId1: number, contentId2: number) {
    this.#offer = offer;
    const $item = $new('div', 'reward-item')
      .append(paintThing(thingOfContentId(contentId1), true))
      .append(makeSummary(offer.browser_title));
    this.#$content = $new('div').append([...$item, ...$new('p', 'reward-words', Lumt.get(3279))]);
    const page = pavrin.getGlobalPage();
    const claim = () =>
      page.pipeRequest(
        'billing.appStore.receivePurchase',
        { transactionId, c: contentId1, c2: contentId2 },
        (_handle, received) => this.#handOut(received),
        (_handle, refusal) => tellRefusal(refusal),
      );
    this.#overlay = makeRewardDialog(this.#$content, {
      // The wait begins when the dialog is in the page, not when it is made, so that it covers
      // time in which there is something to see.
      onPostDomPreTransition: () => void startTimeout(claim, CLAIM_AFTER, page),
    });
  }

  open(): void {
    this.#overlay.open();
  }

  #handOut(received: Received): void {
    const { treats = 0 } = received;
    const player = ClientContext.get().getClientData();
    player?.incrementTreatsTotal(treats);
    player?.incrementTreatsAvailable(treats);
    this._handOutMoney(received);
    this._handOutItems(received);
  }

  _handOutMoney({ diamonds = 0, sapphires = 0, points = 0 }: Received): void {
    // The amounts of the offer count only beside at least one figure from the server. An answer
    // without money hands out none, whatever the offer says.
    if (!diamonds && !sapphires && !points) return;
    const player = ClientContext.get().getClientData();
    const start = this.#getStart();
    // A 0 in the answer falls back on the offer: 50 diamonds and no sapphires there, with 10
    // sapphires in the offer, make 50 diamonds and 10 sapphires.
    const [gems, gold] = [sapphires || this.#offer.sapphires, diamonds || this.#offer.diamonds];
    if (gems > 0) player?.addSapphires(gems, ...start, FLIGHT_SECONDS);
    if (gold > 0) player?.addDiamonds(gold, ...start, FLIGHT_SECONDS);
    if (points) player?.addPoints(points, ...start, FLIGHT_SECONDS);
  }

  _handOutItems({ items = [], rItems = [], pets = [] }: Received): void {
    const isOpen = this.#$content.isInDom();
    // The content is passed along only while it is in the page, as it has no position there
    // afterwards.
    receiveThings({ avatarItems: items, roomItems: rItems, fenbys: pets }, isOpen ? $(this.#$content) : undefined);
    // A dialog closed earlier has called `showNewItems` too soon for these things, so an open
    // wardrobe is told again.
    if (!isOpen) dressUpPage.current?.showNewItems(); // else it waits for the end of the dialog
  }

  /** The dialog while it is open, then the middle of the page. */
  #getStart(): [x: number, y: number] {
    // Asked for each answer anew, since the player may close the dialog while the request is under
    // way.
    if (!this.#$content.isInDom()) {
      const area = Dimensions.get();
      return [area.getMainAreaWidth() / 2, area.getMainAreaHeight() / 2];
    }
    const { left, top, width, height } = placeInContent(this.#$content);
    return [left + width / 2, top + height / 2];
  }
}

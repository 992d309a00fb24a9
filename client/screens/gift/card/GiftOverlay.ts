/*
 * Puts a painted gift into a card and the card into a centred overlay. The constructor builds and
 * wires everything; nothing is shown until `open` is called.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { makeGiftCard, paintGift } from './makeGiftCard.ts';

/** Shows a gift that somebody has unwrapped, and the way to where it hangs. */
export class GiftOverlay {
  readonly #overlay: CenteredOverlay;

  constructor(avatarItemId: number) {
    // The picture is painted first, since the card takes it in as a finished element.
    const $card = makeGiftCard(paintGift(avatarItemId));
    this.#overlay = new CenteredOverlay($card, DimmingMode.ALL);
    part($card, '.giftOverlay-close').on('click', () => this.#overlay.closeAllAboveIncludingThis());
    part($card, '.giftOverlay-button').on('click', () => pavrin.navigateTo('/shop/wardrobe.fjor'));
  }

  open(): void {
    this.#overlay.open();
  }
}

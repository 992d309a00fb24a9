/*
 * Builds a dialog around the gift's picture and plays it in two timed steps. The constructor makes
 * the card, wires its buttons and adds the names; open() then shows it and starts the first wait,
 * whose end starts the rise. The steps are classes on the card, and one timer field carries both
 * waits, so that closing can stop whichever is running.
 */
import type { GiftSpec } from '../../../../contract/anivent.ts';
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import { ThingType } from '../../../../contract/market.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { part } from '../../../framework/pages/template.ts';
import { startTimeout, stopTimer, type Timer } from '../../../framework/pages/timers.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AdTrackingUtil } from '../../../framework/util/AdTrackingUtil.ts';
import { ClientContext } from '../../../players/accounts/ClientContext.ts';
import { getFullsizeUrl } from '../../../players/image/imageUrls.ts';
import { LinkButtonUtil } from '../../../players/links/LinkButtonUtil.ts';
import { thingKind } from '../../../players/market/kinds.ts';
import { makeGiftCard } from '../../gift/card/makeGiftCard.ts';
import { dressUpPage } from '../../shop/slot.ts';
import { paintPresent } from './paintPresent.ts';

/** In ms: the name card waits behind the picture, rises above it, and comes down in front of it. */
const WAITS = 1000;
const RISES = 550;

/** Shows what Kivo has brought, for whom and from whom, and leads to where it is now. */
export class KivoGiftOverlay {
  readonly #gift: GiftSpec;
  readonly #$card: ElementSet;
  readonly #overlay: CenteredOverlay;
  /**
   * One field is enough, because the second wait starts only when the first has run out.
   */
  #timer: Timer | undefined;

  constructor(gift: GiftSpec) {
    this.#gift = gift;
    // paintPresent throws for a type it can't draw, so such a gift fails here, before there is an
    // overlay. The class present-waits stays on until the rise is over.
    this.#$card = makeGiftCard(paintPresent(gift)).addClass('present present-waits');
    this.#overlay = new CenteredOverlay(this.#$card, DimmingMode.ALL, {
      closesOnBack: true,
      onClose: () => {
        // Without this, a card closed in its first 1550 ms would still go on to its next step.
        stopTimer(this.#timer);
        dressUpPage.current?.showNewItems();
      },
    });
    if (gift.c) part(this.#$card, '.giftOverlay-frame').append($new('b', 'present-sign', Lumt.get(1517)));
    part(this.#$card, '.giftOverlay-close').on('click', () => this.#overlay.closeAllAboveIncludingThis());
    this.#setButton();
    this.#addNames();
  }

  open(): void {
    this.#overlay.open();
    this.#later(WAITS, () => this.#rise());
  }

  #setButton(): void {
    const { t: words, a: command, giftkivoId, type } = this.#gift;
    const $button = part(this.#$card, '.giftOverlay-button');
    const isForRoom = type !== ThingType.CLOTHES;
    if (isForRoom) $button.find('.icon').removeClass('icon-wardrobe').addClass('icon-room');
    // Clothes without words of their own keep the text of the template; a gift for the room
    // without any gets text 3299.
    if (words || isForRoom) part($button, '.giftOverlay-words').text(words ?? Lumt.get(3299));
    $button.on('click.once', () => {
      // Comes before the rest, so that a second press neither tracks nor leads anywhere again.
      $button.off('.once');
      if (command) {
        LinkButtonUtil.click(command, 'GIFT_KIVO_OVERLAY_BUTTON_CLICKED', giftkivoId);
        return;
      }
      AdTrackingUtil.doTrack('GIFT_KIVO_OVERLAY_BUTTON_CLICKED', giftkivoId);
      pavrin.navigateTo(isForRoom ? '/rooms/room.fjor' : '/shop/wardrobe.fjor');
    });
  }

  #addNames(): void {
    const $names = $new('div', 'present-names').appendTo(part(this.#$card, '.giftOverlay-frame'));
    const $receiver = $new('p', '', `${Lumt.get(3371)} `).append($new('b', '', ClientContext.get().getAccountName()));
    $names.append($receiver);
    const { gaid } = this.#gift;
    if (!gaid) return;
    const $signature = $new('img', 'present-signature').attr('alt', '').attr('src', getFullsizeUrl(gaid));
    $names.append($new('p', '', `${Lumt.get(3372)} `).append($signature));
  }

  #rise(): void {
    this.#$card.addClass('present-rises');
    this.#later(RISES, () => {
      this.#$card.removeClass('present-rises present-waits');
      // This comes 1000 + 550 ms after opening, with both classes gone. A type for which no kind
      // is known skips it.
      thingKind(this.#gift.type)?.fly(part(this.#$card, '.giftOverlay-header'));
    });
  }

  /** Ends with the card, not with the page. */
  #later(delay: number, action: () => void): void {
    this.#timer = startTimeout(action, delay, true);
  }
}

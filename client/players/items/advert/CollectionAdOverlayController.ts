/*
 * Shows an advert as a picture over the whole screen and leads on from it. The constructor does
 * all the work: it hangs up the picture, decides what a press on it does, adds a way into a shop
 * if one is given, fills the box of words and only then opens the overlay. Clicks bubble up from
 * the buttons to the overlay, whose own listener closes it, so a handler that wants the picture to
 * stay must stop its event. The advert's id, texts and actions are read from the one record kept
 * at construction.
 */
import { DimmingMode } from '../../../../contract/codes/interface.ts';
import type { Advert } from '../../../../contract/items.ts';
import { $new, type ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { CenteredOverlay } from '../../../framework/overlays/CenteredOverlay.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { triggerExternalTrackingImgUrl } from '../../../framework/util/trackingPixel.ts';
import { mainMenu } from '../../../screens/mainmenu/slot.ts';
import { getAdminAssetUrl } from '../../image/imageUrls.ts';
import { LinkButtonUtil } from '../../links/LinkButtonUtil.ts';
import type { AdvertShop } from '../openAdvert.ts';

const getItemCollectionOverlayTemplate$ = template('.item-collection-overlay');

const SHOPS: Record<AdvertShop, string> = {
  clothes: '/shop/shop.fjor&n&col=',
  rooms: '/rooms/room.fjor&roomshop&n&col=',
};

/** Pictures are painted for a screen of this height; the words lie at the same place of each, wherever a lower one cuts it. */
const PAINTED = 1366;
/**
 * A share of the painted height: 0.163 * 1366 puts the words about 222.7 px below the top edge of
 * the picture.
 */
const WORDS_AT = 0.163;
const LEAST_ABOVE = 50;
const ABOVE_MIDDLE_ON_PHONES = 191;

/** A collection greets whoever opens it, with a picture over the whole screen. Its buttons lead on. */
export class CollectionAdOverlayController {
  /**
   * Kept because the button into a shop reads the id only when it is pressed.
   */
  readonly #advert: Advert;
  readonly #$overlay = getItemCollectionOverlayTemplate$();
  readonly #overlay = new CenteredOverlay(this.#$overlay, DimmingMode.ALL_AND_TOPBAR, { closesOnBack: true });

  /** Where it was opened outside the shops, a button leads into one. */
  constructor(advert: Advert, shop?: AdvertShop) {
    this.#advert = advert;
    const $background = part(this.#$overlay, '.item-collection-overlay-background');
    $background.css('background-image', cssAddress(getAdminAssetUrl(advert.backgroundImage)));
    part(this.#$overlay, '.item-collection-overlay-ad').toggleClass('hidden', !advert.trcId);
    // Any click that reaches the overlay closes it, and this one alone; others that are open stay.
    this.#$overlay.on('click', () => this.#overlay.closeOnlyThis());
    // An action without a text has no button of its own, so the picture takes its place. With a
    // text, `#fillBox` makes the button instead, and both report the same event name.
    if (advert.b1action && !advert.b1text) {
      $background.addClass('pressable').on('click', (event) => {
        if (!(event.target instanceof HTMLButtonElement)) this.#pressFirst(event);
      });
    }
    if (shop) this.#addWayTo(shop, $background);
    this.#fillBox();
    this.#overlay.open();
    if (advert.overlayExternalTrackUrl) triggerExternalTrackingImgUrl(advert.overlayExternalTrackUrl);
  }

  /** The picture itself is the button, and stays. */
  #pressFirst(event: Event): void {
    // Without this the click would bubble on to the overlay's listener and close the picture.
    event.stopPropagation();
    const { b1action, trcId } = this.#advert;
    LinkButtonUtil.click(b1action, 'COLLECTION_AD_OVERLAY_BUTTON_ONE_CLICKED', trcId);
  }

  #addWayTo(shop: AdvertShop, $background: ElementSet): void {
    const $button = $new('button', 'item-collection-overlay-shop button', Lumt.get(2029)).appendTo($background);
    $button.prepend($new('i', 'icon icon-shop')).on('click', () => {
      OverlayController.get().closeAll();
      mainMenu.current?.resetOtherMyWall();
      // The address ends in `col=`, so the id completes it: advert 12 with `rooms` leads to
      // `/rooms/room.fjor&roomshop&n&col=12`.
      pavrin.navigateTo(SHOPS[shop] + String(this.#advert.id));
    });
  }

  #fillBox(): void {
    const { title, mainText, b1text, b1action, b2text, b2action, trcId } = this.#advert;
    const $box = part(this.#$overlay, '.item-collection-overlay-contentbox');
    // Only texts count here: an action without its text doesn't keep the box.
    if (!title && !mainText && !b1text && !b2text) {
      $box.remove();
      return;
    }
    // Measured once, while the overlay is built; a window resized later doesn't move the words.
    $box.css('top', placeOfWords(window.innerHeight));
    if (title) $box.append($new('h2', 'item-collection-overlay-title', title));
    if (mainText) $box.append($new('p', 'item-collection-overlay-text', mainText));
    const $buttons = $new('div', 'item-collection-overlay-buttons').appendTo($box);
    // The first press goes on and closes the picture.
    if (b1text) {
      $new('button', 'item-collection-overlay-b1 button', b1text)
        .appendTo($buttons)
        .on('click', () => LinkButtonUtil.click(b1action, 'COLLECTION_AD_OVERLAY_BUTTON_ONE_CLICKED', trcId));
    }
    if (b2text) {
      $new('button', 'item-collection-overlay-b2 button button-quiet', b2text)
        .appendTo($buttons)
        .on('click', (event) => {
          // Unlike the first button, this one keeps the picture open, as the click never gets to
          // the overlay.
          event.stopPropagation();
          LinkButtonUtil.click(b2action, 'COLLECTION_AD_OVERLAY_BUTTON_TWO_CLICKED', trcId);
        });
    }
  }
}

/** In px from the top of the window. */
export function placeOfWords(height: number): number {
  if (LayoutTarget.w320.isActive()) return height / 2 - ABOVE_MIDDLE_ON_PHONES;
  // A window lower than the picture loses half of the difference at the top. At 1100 px that is
  // 133, so the words lie at about 89.7; at 1000 px the sum gives 39.7 and the lower limit of 50
  // holds. The phone branch above has no such limit: 568 px gives 93.
  return Math.max(LEAST_ABOVE, WORDS_AT * PAINTED - (PAINTED - height) / 2);
}

/*
 * Builds one card of the gift list from a template: a figure wearing the item, a tag and a button.
 * The constructor does the work and splits in two: what can be bought gets a price and a live
 * button, what the friend has already gets a gift icon and an explanation instead. The view keeps
 * no state besides its element, which `getHtml$` hands to the list.
 */
import type { AvatarGender } from '../../../../contract/codes/items.ts';
import { showAlertUsingSimpleTextOverlay } from '../../../framework/dialogs/showConfirm.ts';
import type { ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AvatarPaintCanvas } from '../../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import { getAvatarItemSolidBgUrl } from '../../../players/image/itemBackground.ts';
import type { GiftItem } from '../GiftItem.ts';

const getGiftItemTemplate$ = template('.giftItem');

const [PHONE_WIDTH, WIDTH] = [77, 165];

/** One thing in the list of gifts, on a figure like the friend's, with its price and the button that buys it. */
export class GiftItemView {
  readonly #$element = getGiftItemTemplate$();

  static createForItemList(item: GiftItem, onBuy: (item: GiftItem) => void, gender: AvatarGender): GiftItemView {
    return new GiftItemView(item, onBuy, gender);
  }

  static getItemWidth(): number {
    return LayoutTarget.w320.isActive() ? PHONE_WIDTH : WIDTH;
  }

  private constructor(item: GiftItem, onBuy: (item: GiftItem) => void, forcedGender: AvatarGender) {
    const isPhone = LayoutTarget.w320.isActive();
    const aiid = item.getAvatarItemId();
    const canvas = new AvatarPaintCanvas(AvatarPaintTarget[isPhone ? 'DRESSUP_ITEM_ZOOM_W320' : 'DRESSUP_ITEM_ZOOM']);
    // An item number of 0 paints nothing, yet the blank canvas still takes its place in the card.
    if (aiid) canvas.setItem(aiid).paint({ forcedGender });
    const $picture = part(this.#$element, '.giftItem-picture').append(canvas.getHtmlCanvasElement());
    $picture.css('background-image', cssAddress(getAvatarItemSolidBgUrl(aiid))).attr('title', aiid);

    const $buy = part(this.#$element, '.giftItem-buy');
    if (item.isBuyable()) {
      this.#showPrice(item);
      $picture.attr('disabled', '');
      $buy.toggleClass('shortButton', isPhone).on('click', () => onBuy(item));
      return;
    }
    // Reached only by what can't be bought. `#showPrice` hasn't run, so the price stays as the
    // template has it, and the picture itself answers a press.
    $buy.remove();
    part(this.#$element, '.giftItem-tag')
      .addClass('gift')
      .find('.icon')
      .removeClass('icon-diamond')
      .addClass('icon-gift');
    $picture.attr('aria-label', Lumt.get(1598)).on('click', () => showAlertUsingSimpleTextOverlay(1598, 1605));
  }

  getHtml$(): ElementSet {
    return this.#$element;
  }

  #showPrice(item: GiftItem): void {
    const sapphires = item.getSapphirePrice();
    const $tag = part(this.#$element, '.giftItem-tag').toggleClass('sapphireItem', sapphires > 0);
    if (sapphires > 0) part($tag, '.icon').removeClass('icon-diamond').addClass('icon-sapphire');
    // 0 is falsy, so `||` falls back to diamonds: sapphires 4 with diamonds 40 shows 4, sapphires
    // 0 with diamonds 40 shows 40.
    part($tag, '.giftItem-price').text(sapphires || item.getDiamondPrice());
  }
}

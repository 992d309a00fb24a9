import { insertInertMarkup } from '../../../framework/dom/insertInertMarkup.ts';
import type { Elements, ElementSet } from '../../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../../framework/dom/safeText.ts';
import { LayoutTarget } from '../../../framework/environment/LayoutTarget.ts';
import { part, template } from '../../../framework/pages/template.ts';
import { formatHeaderText } from '../../../framework/texts/headerText.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { AvatarPaintCanvas } from '../../../players/avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../../../players/avatars/AvatarPaintTarget.ts';
import { getAvatarItemSolidBgUrl } from '../../../players/image/itemBackground.ts';

const getGiftOverlayClone$ = template('.giftOverlay');

/** A large card with a present on it: a header, a picture under a bow, a close button, and one that leads to the thing. */
export function makeGiftCard(picture: Elements): ElementSet {
  const $card = getGiftOverlayClone$();
  const header = formatHeaderText(Lumt.get(1560)) ?? '';
  insertInertMarkup(part($card, '.giftOverlay-header').empty(), header);
  part($card, '.giftOverlay-headerContainer').toggleClass('two-lines', header.includes('<br'));
  part($card, '.giftOverlay-picture').append(picture);
  return $card;
}

/** Something to wear, as large as a card shows it, on a figure like the player's. */
export function paintGift(aiid: number): HTMLCanvasElement {
  // Nearly all phones have so sharp a screen that the small picture would be blurred there.
  const isSmall = LayoutTarget.w320.isActive() && window.devicePixelRatio <= 1;
  const size = isSmall ? 'DRESSUP_ITEM_GIFT_W320' : 'DRESSUP_ITEM_GIFT';
  const painter = new AvatarPaintCanvas(AvatarPaintTarget[size]);
  if (aiid) painter.setItem(aiid).paint();
  const canvas = painter.getHtmlCanvasElement();
  canvas.style.backgroundImage = cssAddress(getAvatarItemSolidBgUrl(aiid));
  canvas.title = String(aiid);
  return canvas;
}

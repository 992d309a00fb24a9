/*
 * Supplies what the market needs for clothes: the names of requests, a picture of an offer, the
 * purchase and the end of a sale. A purchase runs through `buyFromPlayer`, and what comes back
 * goes into the wardrobe store before anybody is told.
 */
import { AvatarGender } from '../../../contract/codes/items.ts';
import type { OfferedClothes } from '../../../contract/items.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { dressUpPage } from '../../screens/shop/slot.ts';
import { AvatarPaintCanvas } from '../avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import { getAvatarItemSolidBgUrl } from '../image/itemBackground.ts';
import { buyFromPlayer } from '../market/buyFromPlayer.ts';
import type { ThingTrades } from '../market/kinds.ts';
import { DressUpItemDataStore } from './DressUpItemDataStore.ts';

/** How players sell clothes to each other. */
export const clothesTrades: ThingTrades = {
  icon: 'wardrobe',
  name: 6405,
  list: 'shop.2ndhand.get.from',
  takeBack: 'wardrobe.item.cancelsale',

  paintOffer({ colors: [colour], gender }: OfferedClothes) {
    const canvas = new AvatarPaintCanvas(AvatarPaintTarget.DRESSUP_ITEM_ZOOM_PRICEPOINT);
    const $picture = $(canvas.getHtmlCanvasElement());
    // Only the first colour is painted; an offer without colours gets the canvas with nothing
    // drawn by this method.
    if (!colour) return $picture;
    // Clothes for both genders leave the choice to the canvas.
    canvas.setItem(colour.aiid).paint(gender === AvatarGender.BOTH ? {} : { forcedGender: gender });
    return $picture.css('background', `${cssAddress(getAvatarItemSolidBgUrl(colour.aiid))} center / 100%`);
  },

  buy({ said, uiid, diamonds, sapphires }: OfferedClothes, { onBought, onEnd }) {
    buyFromPlayer({
      name: 'shop.items.buy',
      price: { diamonds, sapphires },
      // The thing goes into `moreItems` with the price of the offer, while the totals come from
      // the price handed in.
      request: (price, payFee) => ({
        items: [],
        moreItems: [[said, uiid, diamonds, sapphires]],
        diamondPrice: price.diamonds,
        sapphirePrice: price.sapphires,
        payFee,
      }),
      onDone({ wItems }) {
        // Stored first, so that `onBought` and the page find the new things in the wardrobe.
        for (const thing of wItems) DressUpItemDataStore.get().createOrUpdateWardrobeItemData(thing);
        onBought();
        dressUpPage.current?.showNewItems();
      },
      onEnd,
    });
  },

  setNotForSale: (uiid) => DressUpItemDataStore.get().setNotForSale(uiid),
};

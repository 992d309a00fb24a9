/*
 * Describes clothes to the code that handles all kinds of things, handing ownership and storage to
 * the wardrobe store and selling to `clothesTrades`.
 */
import { ThingType } from '../../../contract/market.ts';
import { mainMenu } from '../../screens/mainmenu/slot.ts';
import { AvatarPaintCanvas } from '../avatars/AvatarPaintCanvas.ts';
import { AvatarPaintTarget } from '../avatars/AvatarPaintTarget.ts';
import type { ThingKind } from '../market/kinds.ts';
import { clothesTrades } from './clothesTrades.ts';
import { DressUpItemDataStore } from './DressUpItemDataStore.ts';

/** Clothes as things that are shown, given and sold like others. */
export const clothesThing: ThingKind<typeof ThingType.CLOTHES> = {
  type: ThingType.CLOTHES,
  // Returns the canvas element at once; `isLarge` only picks the paint target.
  paint(aiid, isLarge) {
    const target = AvatarPaintTarget[isLarge ? 'DRESSUP_ITEM_ZOOM_PRICEPOINT_LARGE' : 'DRESSUP_ITEM_ZOOM_PRICEPOINT'];
    const canvas = new AvatarPaintCanvas(target);
    canvas.setItem(aiid).paint();
    return canvas.getHtmlCanvasElement();
  },
  owns: (aiid) => DressUpItemDataStore.get().owns(aiid),
  receive: (thing) => void DressUpItemDataStore.get().createOrUpdateWardrobeItemData(thing),
  // Does nothing while no main menu is there.
  fly: (from) => mainMenu.current?.flyCoatHanger(from),
  trades: clothesTrades,
};

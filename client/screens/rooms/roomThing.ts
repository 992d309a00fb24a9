import { ThingType } from '../../../contract/market.ts';
import { $ } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';
import type { ThingKind } from '../../players/market/kinds.ts';
import { mainMenu } from '../mainmenu/slot.ts';
import { RoomItemCache } from './RoomItemCache.ts';

const SIZE = 80;
const LARGE = 90;

/** Furniture as something that is shown, given and sold like other things. */
export const roomThing: ThingKind<typeof ThingType.FURNITURE> = {
  type: ThingType.FURNITURE,
  paint(riid, isLarge) {
    const size = isLarge ? LARGE : SIZE;
    const canvas = document.createElement('canvas');
    canvas.style.cssText = `width: ${size}px; height: ${size}px`;
    const density = BrowserSupport.get().useHighResGfx() ? 2 : 1;
    import('./RoomItemPaintCanvas.ts').then(
      ({ RoomItemPaintCanvas }) => new RoomItemPaintCanvas(size, size, canvas, density).paint(riid),
      (error: unknown) => console.error('Furniture cannot be painted', error),
    );
    return $(canvas);
  },
  owns: (riid) => RoomItemCache.isReady() && RoomItemCache.get().ownsItemOfType(riid),
  /** Whoever has not been at home yet finds it there. */
  receive(record) {
    if (RoomItemCache.isReady()) RoomItemCache.get().createOrUpdateOwnedRoomItemData(record);
  },
  fly: (from) => mainMenu.current?.flyRoom(from),
};

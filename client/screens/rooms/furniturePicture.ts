import { $, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { BrowserSupport } from '../../framework/environment/BrowserSupport.ts';

/** A picture of a thing for the room, where none is around; it fills in when its script and its drawing are there. */
export function furniturePicture(riid: number, size: number): ElementSet {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = `width: ${size}px; height: ${size}px`;
  const density = BrowserSupport.get().useHighResGfx() ? 2 : 1;
  import('./RoomItemPaintCanvas.ts').then(
    ({ RoomItemPaintCanvas }) => new RoomItemPaintCanvas(size, size, canvas, density).paint(riid),
    (error: unknown) => console.error('Furniture cannot be painted', error),
  );
  return $(canvas);
}

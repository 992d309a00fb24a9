/*
 * Paints a picture onto a canvas, recolours it pixel by pixel and hands it on as a data URL. Each
 * producer joins a name to a tint: it reads the source address from the query, has the image
 * loaded, and passes what `tinted` makes of it to the callback.
 */
import { AssetLoader } from '../../framework/assets/AssetLoader.ts';
import type { ImageProducer } from '../../framework/assets/imageProducers.ts';
import { Utils } from '../../framework/util/Utils.ts';

type Tint = (red: number, green: number, blue: number) => [red: number, green: number, blue: number];

const gray: Tint = (red, green, blue) => {
  // The weights add up to 1, so white stays white; (100, 200, 50) gives 34 + 100 + 8 = 142.
  const brightness = 0.34 * red + 0.5 * green + 0.16 * blue;
  return [brightness, brightness, brightness];
};

const light: Tint = (red, green, blue) => [red * 1.25, green * 1.25, blue * 1.25];

function tinted(image: HTMLImageElement, tint: Tint): string {
  const { width, height } = image;
  const canvas = Object.assign(document.createElement('canvas'), { width, height });
  const context = canvas.getContext('2d');
  if (!context) throw new Error('No canvas to paint on');
  context.drawImage(image, 0, 0, width, height);
  const picture = context.getImageData(0, 0, width, height);
  const { data } = picture; // rounds and limits what is written into it
  // A pixel takes four bytes. The tint returns three, so the fourth, its opacity, stays as it was.
  for (let at = 0; at < data.length; at += 4) {
    data.set(tint(data[at] ?? 0, data[at + 1] ?? 0, data[at + 2] ?? 0), at);
  }
  context.putImageData(picture, 0, 0);
  return canvas.toDataURL();
}

const producer = (name: string, tint: Tint): ImageProducer => ({
  name,
  produce(relativeUrl, onProduced, checkW, checkH) {
    const source = Utils.parseQueryString(relativeUrl)['url'] ?? '';
    // A picture that failed to load arrives as false and is passed on unpainted.
    const paint = (image: HTMLImageElement | false) => onProduced(image && tinted(image, tint));
    AssetLoader.get().loadImage(source, paint, undefined, checkW, checkH);
  },
});

/** Grey and bright copies of pictures, "!gray?url=/shop/img/bags.png", for web views whose styles cannot tint. */
export const tintedPictures: readonly ImageProducer[] = [producer('gray', gray), producer('light', light)];

import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pressable } from '../../framework/dom/pressable.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { ImageOverlay } from './ImageOverlay.ts';
import { getAdminAssetUrl, getFullsizeUrl } from './imageUrls.ts';

/** Height of a whole look, and its proportions, in px. */
const LOOK_HEIGHT = 746;
const LOOK_PROPORTION = 600 / 700;

/** Shows pictures and looks large, and makes the small ones that open so. */
export class ImageOverlayController {
  static init(onSuccess: () => void): void {
    onSuccess();
  }

  /** Opens an uploaded picture, or for a number below 0 that one of the staff. `onOpen` runs first, to count the view. */
  static openImageFullscreenOverlay(imageId: number, onOpen?: () => void, accountId?: number): void {
    onOpen?.();
    this._openImageOverlay('', imageId < 0 ? getAdminAssetUrl(-imageId) : getFullsizeUrl(imageId), accountId);
  }

  /** Opens a painted look, over its background where it has one. */
  static openLookFullscreenOverlay(lookUrl: string, backgroundUrl?: string | null, accountId?: number): void {
    const layers = [lookUrl, backgroundUrl].flatMap((url) => (url ? cssAddress(url) : []));
    const $look = $new('div', 'imageOverlay-look').css('background-image', layers.join());
    const overlay = new ImageOverlay($look, accountId);
    const room = overlay.getMaxHeight();
    if (room !== undefined && room < LOOK_HEIGHT) $look.css('width', Math.round(room * LOOK_PROPORTION));
    const $copy = $new('img'); // a background doesn't report when it is there
    overlay.open($copy);
    $copy.attr('src', lookUrl);
  }

  /** Opens the picture at an address; the small one is not needed, as a spool turns until the large one is there. */
  static _openImageOverlay(_smallUrl: string, largeUrl: string, accountId?: number): void {
    const $picture = $new('img').attr('alt', '');
    const overlay = new ImageOverlay($picture, accountId);
    const room = overlay.getMaxHeight();
    if (room !== undefined) $picture.css('max-height', room);
    overlay.open($picture);
    $picture.attr('src', largeUrl);
  }

  /** A picture that a tap shows large. */
  static createImageElement(imageUrl: string, onOpen?: () => void): ElementSet {
    return opensLarge($new('img').attr('src', imageUrl).attr('alt', ''), imageUrl, onOpen);
  }

  /** The same as a box that the picture fills. */
  static createImageDivElement(imageUrl: string, width: number, height: number, onOpen?: () => void): ElementSet {
    const background = `${cssAddress(imageUrl)} center / cover no-repeat`;
    return opensLarge($new('div').css({ width, height, background }), imageUrl, onOpen);
  }
}

function opensLarge($image: ElementSet, imageUrl: string, onOpen?: () => void): ElementSet {
  pressable($image, Lumt.get(6050), () => {
    onOpen?.();
    ImageOverlayController._openImageOverlay('', imageUrl);
  });
  return $image.css('cursor', 'zoom-in');
}

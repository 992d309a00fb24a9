import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { cssAddress } from '../../framework/dom/safeText.ts';
import { getThumbnailUrl } from '../../players/image/imageUrls.ts';
import { showOwnLook } from './showOwnLook.ts';

/** Shows an answer of a poll in pictures: the number of a picture, or a look as JSON text. */
export function paintAnswer($place: ElementSet, content: string | number): void {
  if (typeof content === 'number') $place.css('background-image', cssAddress(getThumbnailUrl(content)));
  else showOwnLook($place, content);
}

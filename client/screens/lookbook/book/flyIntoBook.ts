/*
 * Shows that a look was saved, and changes no data itself. The photo has to be in the document and
 * filled before it is measured, and measured before it is placed and sent off.
 */
import { AudioClip } from '../../../framework/audio/AudioClip.ts';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { startTimeout } from '../../../framework/pages/timers.ts';
import { AnimationUtils } from '../../../framework/util/AnimationUtils.ts';
import { placeInContent } from '../../../framework/util/places.ts';
import { LookBookController } from '../LookBookController.ts';
import type { Outfit } from '../slot.ts';

const FLASH_MS = 80;
const FLIGHT_SECONDS = 1;

/** The camera clicks, and a photo of the look flies into the book; unless the wardrobe was left meanwhile. */
export function flyIntoBook({ $figure, $book }: Outfit, look: string): void {
  if (!$book.isInDom()) return;
  $('#flyingStuff').addClass('flash');
  startTimeout(() => $('#flyingStuff').removeClass('flash'), FLASH_MS);
  AudioClip.AUDIOCLIP_LOOKBOOK_CAMERA_CLICK.play();

  const $photo = $new('div', 'dressUp-view-mainArea-flying-polaroid').appendTo('#flyingStuff');
  const $picture = $new('div').appendTo($photo);
  LookBookController.get().getLookContent($picture, look);
  const [from, { width, height }] = [placeInContent($figure), placeInContent($photo)];
  // Centres the photo on the figure: with a figure at left 100 and 200 wide, a photo 80 wide
  // starts at 100 + (200 - 80) / 2 = 160.
  $photo.css({ left: from.left + (from.width - width) / 2, top: from.top + (from.height - height) / 2 });
  AnimationUtils.animatePathToElement($photo, $book, true, FLIGHT_SECONDS, () => $photo.remove(), true);
}

/*
 * Builds the two download buttons from a page template and ties both to the same look. The
 * elements are returned unattached, so the caller has to place them.
 */
import { AvatarGender } from '../../../contract/codes/items.ts';
import type { ElementSet } from '../../framework/dom/ElementSet.ts';
import { part, template } from '../../framework/pages/template.ts';
import { Avatar } from './Avatar.ts';
import { AvatarDownload, type DownloadBubble } from './AvatarDownload.ts';

const getAvatarDownloadButtonsTemplate$ = template('.download-avatar-flow-btns');

/** Offers a figure as a picture, alone or before its background, which may be another than the look's own. */
export function downloadChoice(bubble: DownloadBubble, look: string, backgroundUrl?: string): ElementSet {
  const $choice = getAvatarDownloadButtonsTemplate$();
  const $plain = part($choice, '.download-avatar-flow-without-background');
  // The look is parsed only for its gender, which styles the plain button; the downloads get the
  // text itself.
  const isBoy = Avatar.parseJson(look).getGender() === AvatarGender.BOY;
  $plain.toggleClass('boy', isBoy).on('click', () => new AvatarDownload(bubble).downloadAvatar(look, false));
  // Without a `backgroundUrl`, undefined is passed on and the choice of background is left to
  // `downloadAvatar`.
  part($choice, '.download-avatar-flow-with-background').on('click', () =>
    new AvatarDownload(bubble).downloadAvatar(look, true, backgroundUrl),
  );
  return $choice;
}

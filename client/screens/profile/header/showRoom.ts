/*
 * Hands the room to the painter and waits for its canvas, then fills the header's place with a
 * card: the picture as a button, and under it the button that leads to the room. With no painter
 * in the slot the place stays as it is.
 */
import type { ProfileAnswer } from '../../../../contract/profile.ts';
import { $new } from '../../../framework/dom/ElementSet.ts';
import { part } from '../../../framework/pages/template.ts';
import { Lumt } from '../../../framework/texts/Lumt.ts';
import { ImageOverlayController } from '../../../players/image/ImageOverlayController.ts';
import { roomButton } from '../../../players/links/roomButton.ts';
import { roomPainter } from '../../rooms/slot.ts';
import type { ProfileView } from '../ProfileView.ts';

/** The room of whose profile it is, once it is painted. A press shows it large, the button leads there. */
export function showRoom({ $header, account }: ProfileView, { room }: ProfileAnswer): void {
  const $place = part($header, '.profile-room');
  const accountId = account.getAccountId();
  roomPainter.current?.paint(accountId, room, (canvas) => {
    const $picture = $new('button', 'profile-picture picture-frame')
      .attr('type', 'button')
      .attr('aria-label', Lumt.get(6050))
      .append(canvas)
      .on('click', () => ImageOverlayController._openImageOverlay('', canvas.toDataURL('image/png')));
    const $card = $new('div', 'card card-plain').append($picture).append(roomButton(undefined, accountId));
    // Emptied first, so that a second painting takes the place of the first card and doesn't add
    // another.
    $place.empty().append($card);
  });
}

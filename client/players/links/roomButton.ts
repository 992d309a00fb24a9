import { $new, type ElementSet } from '../../framework/dom/ElementSet.ts';
import { pavrin } from '../../framework/pavrin.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';

/** The page of a room: by its id, by that of its owner, or by both, where the room may be gone. */
export const roomAddress = (roomId?: number, ownerId?: number): string =>
  `/rooms/room.fjor${roomId ? `&rid=${roomId}` : ''}${ownerId ? `&aid=${ownerId}` : ''}`;

/** Lies on the picture of a room, and leads there. */
export const roomButton = (roomId?: number, ownerId?: number): ElementSet =>
  $new('button', 'room-link button button-quiet frame-button')
    .attr('type', 'button')
    .attr('aria-label', Lumt.get(6574))
    .append($new('i', 'icon icon-room'))
    .on('click', (press) => {
      press.stopPropagation(); // the picture below opens large
      pavrin.navigateTo(roomAddress(roomId, ownerId));
    });

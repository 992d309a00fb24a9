import { $new } from '../../../framework/dom/ElementSet.ts';
import { PicturePost } from '../../composer/picture/PicturePost.ts';
import type { RoomPicture } from '../../creationflows/roomPictures.ts';

/** Posts a picture of the player's own room, from which others get there. It is on its way while they write. */
export function openRoomPost(room: RoomPicture, onPosted?: () => void): void {
  PicturePost.open({
    content: room,
    paint: ($place) => void $place.append($new('img').attr('src', room.dataUrl).attr('alt', '')),
    posted: { title: 2727, everyone: 2729, friends: 2728 },
    ...(onPosted && { onPosted }),
  });
}

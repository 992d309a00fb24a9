import type { RoomPictures } from '../../creationflows/roomPictures.ts';
import { RoomCache } from '../RoomCache.ts';

/** The player's own room for a post, a message or the profile, as it was saved last. */
export const paintOwnRoom: RoomPictures['paint'] = (onPainted, onError) => {
  RoomCache.get((cache) => {
    const roomId = cache.getRoom().getRoomId();
    if (roomId === 0) {
      onPainted(null);
      return;
    }
    cache.createRoomSnapshotCanvasAsync((canvas) => {
      if (canvas) onPainted({ roomId, dataUrl: canvas.toDataURL('image/jpeg') });
      else onError();
    });
  }, onError);
};

/*
 * Paints a room once the furniture catalogue has loaded. A record without `d` gives the starter
 * room, with the owner's id as its seed.
 */
import { Room } from '../Room.ts';
import { RoomItemFactory } from '../RoomItemFactory.ts';
import { RoomPaintCanvas } from '../RoomPaintCanvas.ts';
import type { RoomPainter } from '../slot.ts';
import { createStarterRoom } from '../starterRoom.ts';

export const paintRoomOf: RoomPainter['paint'] = (ownerId, stored, onPainted) => {
  const paint = () => {
    const painter = new RoomPaintCanvas();
    painter.setRoom(stored?.d ? Room.fromJso(stored) : createStarterRoom(false, ownerId));
    painter.paint({}, (canvas) => {
      // After a painting error the caller hears nothing, so it can't wait for an answer.
      if (painter.getLastError() === null) onPainted(canvas);
    });
  };
  RoomItemFactory.get()
    .load()
    .then(paint)
    .catch((error: unknown) => console.error('A room cannot be painted', error));
};

import type { StoredRoom } from '../../../contract/rooms.ts';
import { slot } from '../../framework/slot.ts';

export interface RoomPainter {
  /**
   * Paints somebody's room as they have saved it, or as it is before it was ever saved. This is done when nothing more
   * urgent is on its way; where it can't be done, nothing happens.
   */
  paint(ownerId: number, stored: StoredRoom | undefined, onPainted: (canvas: HTMLCanvasElement) => void): void;
}

export const roomPainter = slot<RoomPainter>();

import { slot } from '../../framework/slot.ts';

export interface RoomPictures {
  /** The player's own room; 0 while it was never saved. */
  getRoomId(): number;
  /** Paints it, and hands it over as a JPEG data URL. */
  paint(onPainted: (dataUrl: string) => void): void;
}

/** Without rooms nobody is offered a picture of theirs. */
export const roomPictures = slot<RoomPictures>();

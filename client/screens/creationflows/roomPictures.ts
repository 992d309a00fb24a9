import { slot } from '../../framework/slot.ts';

export interface RoomPicture {
  roomId: number;
  /** A JPEG. */
  dataUrl: string;
}

export interface RoomPictures {
  /** Paints the player's own room as it was saved last; `null`: it never was. */
  paint(onPainted: (picture: RoomPicture | null) => void, onError: () => void): void;
}

/** Without rooms nobody is offered a picture of theirs. */
export const roomPictures = slot<RoomPictures>();

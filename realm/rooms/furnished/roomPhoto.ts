/*
 * Turns a photo name into a picture: the furnished room that it names, in the scheme that it
 * numbers, drawn over a morning sky.
 */
import { at, type Svg } from '../../../art/base/svg.ts';
import { room } from '../../../art/furniture/room.ts';
import { MORNING } from '../../../art/photos/photos.ts';
import { sky } from '../../../art/scenes/sky.ts';
import { ROOM_PICTURE } from '../../../contract/roomString.ts';
import { furnish } from './furnished.ts';
import { FURNISHED } from './index.ts';

export type RoomName = keyof typeof FURNISHED;

/** A picture of one of the furnished rooms in one of its colours: "room forestDen 1". */
export type RoomPhotoName = `room ${RoomName} ${number}`;

export const isRoomPhoto = (name: string): name is RoomPhotoName => name.startsWith('room ');

export function roomPhoto(name: RoomPhotoName): Svg {
  // "room forestDen 1" falls into three parts at its spaces, so no key of FURNISHED may contain
  // one. The number is still text here.
  const [, furnished, colours] = name.split(' ') as ['room', RoomName, string];
  const { width, height } = ROOM_PICTURE;
  return sky(width, height, MORNING) + at(570, 368, 1, room(furnish(FURNISHED[furnished], Number(colours))));
}

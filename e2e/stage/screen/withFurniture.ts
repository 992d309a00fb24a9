/*
 * Fetches a JSON map from item ids to texts, fills RoomItemFactory's lookup with the parsed items
 * and hands back the ids.
 */
import { RoomItem } from '../../../client/screens/rooms/RoomItem.ts';
import { RoomItemFactory } from '../../../client/screens/rooms/RoomItemFactory.ts';
import { FILE_PREFIX_LENGTH } from '../../../contract/roomItemRecord.ts';

/** Lets the stage know all furniture, and returns its ids. */
export async function bringFurniture(): Promise<number[]> {
  const furniture = (await (await fetch('/furniture.json')).json()) as Record<string, string>;
  // The first FILE_PREFIX_LENGTH characters of each text go to parseData last, the rest before
  // them.
  RoomItemFactory.initLocalLookup(
    Object.entries(furniture).map(([riid, text]) =>
      RoomItem.parseData(Number(riid), text.slice(FILE_PREFIX_LENGTH), text.slice(0, FILE_PREFIX_LENGTH)),
    ),
  );
  return Object.keys(furniture).map(Number);
}

import { Covering, type Room } from './Room.ts';
import { RoomPlacedItem } from './RoomPlacedItem.ts';

/** Asks on which wall a paper goes, and hands the answer on. */
export type ChooseWall = (onChosen: (isLeft: boolean) => void) => void;

/**
 * Lays a floor, or papers the walls: both, or the one that the player chooses. What was there is back with the player's
 * other things. `onChanged` runs each time that the room looks otherwise.
 */
export function applyCovering(
  room: Room,
  covering: RoomPlacedItem,
  onChanged: () => void,
  chooseWall?: ChooseWall,
): void {
  const cover = (...places: number[]) => {
    const before = places.map((place) => room.getPatternPlacedItem(place));
    for (const place of places) room.setPatternPlacedItem(place, covering);
    const stays = (item: RoomPlacedItem) => room.getPatternPlacedItems().some((other) => other?.isSameAs(item));
    for (const item of before) if (item && !stays(item)) item.setInUse(null);
    onChanged();
  };
  if (!covering.getRoomItem().isWallItem()) cover(Covering.FLOOR);
  else if (chooseWall) chooseWall((isLeft) => cover(isLeft ? Covering.LEFT_WALL : Covering.RIGHT_WALL));
  else cover(Covering.RIGHT_WALL, Covering.LEFT_WALL);
}

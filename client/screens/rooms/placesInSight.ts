import { CELL_X, CELL_Y, floorPoint, type Point, WALL_CELL_Y } from './grid.ts';
import type { Room } from './Room.ts';
import type { RoomPlacedItem } from './RoomPlacedItem.ts';

/**
 * All places where a thing can begin, the best first: in the middle of what the player sees of the room, then further
 * away, and last what is out of sight. What hangs begins on the right wall. `isSeen` takes points that count from the back
 * corner of the floor.
 */
export function placesInSight(item: RoomPlacedItem, room: Room, isSeen: (x: number, y: number) => boolean): Point[] {
  const isOnWall = item.getRoomItem().isWallItem();
  const [lenX, lenY] = [item.x2 - item.x, item.y2 - item.y];
  const lastX = room.getRoomSizeX() - lenX;
  const lastY = (isOnWall ? room.getRoomHeight() : room.getRoomSizeY()) - lenY;
  const middleOf = (x: number, y: number): Point => {
    const [along, across] = [x + lenX / 2, y + lenY / 2];
    return isOnWall ? [along * CELL_X, along * CELL_Y - across * WALL_CELL_Y] : floorPoint(along, across);
  };
  const places: { cell: Point; middle: Point; isSeen: boolean }[] = [];
  for (let x = 0; x <= lastX; x++) {
    for (let y = 0; y <= lastY; y++) {
      const middle = middleOf(x, y);
      places.push({ cell: [x, y], middle, isSeen: isSeen(...middle) });
    }
  }
  const seen = places.filter((place) => place.isSeen);
  const shown = seen.length > 0 ? seen : places;
  const mean = (axis: 0 | 1) => shown.reduce((sum, { middle }) => sum + middle[axis], 0) / shown.length;
  const [x, y] = [mean(0), mean(1)];
  // The floor is half as high as it is wide. Straight in front of another thing is further than beside it.
  const distance = ({ middle }: { middle: Point }) => Math.hypot(middle[0] - x, 2 * (middle[1] - y));
  return places
    .sort((one, other) => Number(other.isSeen) - Number(one.isSeen) || distance(one) - distance(other))
    .map(({ cell }) => cell);
}

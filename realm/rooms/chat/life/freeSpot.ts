import { RoomItemFlag } from '../../../../contract/roomItemRecord.ts';
import { readRoomString, ROOM_SIZE } from '../../../../contract/roomString.ts';
import { anyOf } from '../../../players/chance.ts';
import type { Store } from '../../../store.ts';
import { furnitureRecord } from '../../catalogue.ts';
import { savedRoomOf } from '../../savedRooms.ts';
import type { RoomChat, Spot } from '../RoomChat.ts';

const { PATTERN, WALL, CARPET } = RoomItemFlag;
const STANDS_NOT = PATTERN | WALL | CARPET;

/** Nobody covers anybody: guests stand beside each other, or far in front. In cells. */
const BESIDE = 2;
const BEFORE = 10;
/** Nobody hides in a corner. */
const CENTRAL = 6;

type Cell = readonly [x: number, y: number];

/** Cells of a room on which nothing stands. */
function freeCells(store: Store, owner: number): Cell[] {
  const saved = savedRoomOf(store, owner);
  const taken = new Set<string>();
  for (const [kind, , left = 0, top = 0, angle = 0] of saved ? readRoomString(saved.d).things : []) {
    const { flags = 0, lenX = 1, lenY = 1 } = (typeof kind === 'number' && furnitureRecord(kind)) || {};
    if (flags & STANDS_NOT) continue;
    const [width, depth] = angle === 1 || angle === 2 ? [lenY, lenX] : [lenX, lenY];
    for (let x = left; x < left + width; x++) for (let y = top; y < top + depth; y++) taken.add(`${x} ${y}`);
  }
  const along = (size: number) => Array.from({ length: size }, (_, cell) => cell);
  const all = along(ROOM_SIZE[0]).flatMap((x) => along(ROOM_SIZE[1]).map((y): Cell => [x, y]));
  return all.filter(([x, y]) => !taken.has(`${x} ${y}`));
}

/** Where somebody could stand next, and the way they look when they come from where they are. */
export function freeSpot(store: Store, chat: RoomChat, player: number): Spot {
  const own = chat.guests.get(player);
  const others = [...chat.guests].filter(([other]) => other !== player).map(([, guest]) => guest);
  const isRoomy = ([x, y]: Cell) =>
    others.every(
      (other) => Math.abs(other.x - other.y - x + y) >= BESIDE || Math.abs(other.x + other.y - x - y) >= BEFORE,
    ) &&
    Math.abs(x - y) <= CENTRAL &&
    x + y >= CENTRAL;
  const cells = freeCells(store, chat.owner);
  const [x, y] = anyOf(cells.filter(isRoomy)) ?? anyOf(cells) ?? [ROOM_SIZE[0] >> 1, ROOM_SIZE[1] >> 1];
  return { x, y, angle: own && x - y < own.x - own.y ? 1 : 0 };
}

import { petAgeOf } from '../../contract/pets.ts';
import {
  placedPart,
  type PlacedPart,
  readRoomString,
  ROOM_SIZE,
  type RoomLayout,
  writeRoomString,
} from '../../contract/roomString.ts';
import { RoomItemFlag } from '../../contract/roomItemRecord.ts';
import type { StoredRoom } from '../../contract/rooms.ts';
import { WITHDRAWN } from '../consent/withdrawn.ts';
import { tellEveryFollower } from '../framework/tellAll.ts';
import type { Turn } from '../framework/Turn.ts';
import { levelOf } from '../pets/levels.ts';
import { petsOf } from '../pets/pets.ts';
import type { Store } from '../store.ts';
import { furnitureRecord } from './catalogue.ts';
import { giveStarters, thingsOf } from './things.ts';

export const roomTable = `
  create table rooms ( -- one a player, also of those who never saved theirs
    id integer primary key autoincrement,
    owner integer not null unique references accounts on delete cascade,
    data text -- null until it is saved for the first time
  ) strict`;

const { PATTERN, WALL } = RoomItemFlag;
/** Of wallpapers; floors have the first alone. */
const COVERING = PATTERN | WALL;
/** Place among the coverings. */
const FLOOR = 2;

interface RoomRow {
  id: number;
  owner: number;
  data: string | null;
}

/** Followed by whoever has the room open. */
export const roomTopic = (owner: number): string => `room of ${owner}`;

/** Whoever comes home for the first time finds the things there with which every room begins. */
export function homeOf({ store, now }: Pick<Turn, 'store' | 'now'>, owner: number): RoomRow {
  const sql = 'select * from rooms where owner = ?';
  const known = store.row<RoomRow>(sql, owner);
  if (known) return known;
  giveStarters(store, now, owner);
  return { id: store.insert('rooms', { owner, data: null }), owner, data: null };
}

export const ownerOfRoom = (store: Store, id: number): number | undefined =>
  store.row<RoomRow>('select * from rooms where id = ?', id)?.owner;

/** Nothing for one that was never saved: clients show what stands there then. */
export const storedRoom = ({ id, data }: RoomRow): StoredRoom | undefined =>
  data === null ? undefined : { id, d: data };

/** For whoever only looks from outside: nobody comes home. */
export function savedRoomOf(store: Store, owner: number): StoredRoom | undefined {
  const room = store.row<RoomRow>('select * from rooms where owner = ?', owner);
  return room && storedRoom(room);
}

/** A room to drop in at, where there is one besides that which is open already. */
export const anySavedRoom = (store: Store, visitor: number, open: number): RoomRow | undefined =>
  store.row(
    `select * from rooms where data is not null and id != ? and owner != ? and owner not in (${WITHDRAWN})
      order by random() limit 1`,
    open,
    visitor,
  );

/** Keeps a room as its owner has furnished it, without what is not theirs. Whoever has it open sees it change. */
export function saveRoom(turn: Turn, owner: number, layout: RoomLayout): StoredRoom {
  const room = keepRoom(turn, owner, layout);
  turn.tellFollowers(roomTopic(owner), 'room.update', room);
  return room;
}

function keepRoom(turn: Turn, owner: number, layout: RoomLayout): StoredRoom {
  const { id } = homeOf(turn, owner);
  const d = writeRoomString(onlyOwn(turn.store, owner, layout));
  turn.store.run('update rooms set data = ? where id = ?', d, id);
  return { id, d };
}

const isInside = (cell: number): boolean => cell >= 0 && cell < ROOM_SIZE[0];

/** Each thing stands in a room once; but one wallpaper may cover both walls. Fenbys are as old as they are by now. */
function onlyOwn(store: Store, owner: number, { things, coverings }: RoomLayout): RoomLayout {
  const own = new Map(thingsOf(store, owner).map(({ uriid, riid }) => [uriid, riid]));
  const isOwn = ([kind, uriid]: PlacedPart) => own.get(uriid) === kind;
  const covers = ([kind]: PlacedPart) =>
    typeof kind === 'number' ? (furnitureRecord(kind)?.flags ?? 0) & COVERING : 0;
  const pets = new Map(petsOf(store, owner).map((pet) => [pet.id, pet]));
  const standing = (part: PlacedPart): PlacedPart[] => {
    const [kind, id, x, y, angle = 0] = part;
    if (x === undefined || y === undefined || !isInside(x) || !isInside(y)) return [];
    if (typeof kind === 'number') return isOwn(part) && !(covers(part) & PATTERN) ? [part] : [];
    const pet = pets.get(id);
    if (pet?.kind !== kind[0]) return [];
    return [placedPart([pet.kind, petAgeOf(levelOf(pet.kind, pet.points).level)], id, x, y, angle)];
  };
  const seen = new Set<string>();
  const isFirst = ([kind, id]: PlacedPart) => {
    const name = `${typeof kind} ${id}`; // Fenbys are numbered apart
    return !seen.has(name) && Boolean(seen.add(name));
  };
  return {
    things: things.flatMap(standing).filter(isFirst),
    coverings: coverings.map((part, place) => {
      const wanted = place === FLOOR ? PATTERN : COVERING;
      return part && isOwn(part) && covers(part) === wanted ? [part[0], part[1]] : null;
    }),
    size: [...ROOM_SIZE],
  };
}

/** Things that are no longer theirs leave their room, too, also before the eyes of whoever has bought one there. */
export function clearRoom(turn: Turn, owner: number): void {
  const { data } = homeOf(turn, owner);
  if (data === null) return;
  const room = keepRoom(turn, owner, readRoomString(data));
  if (room.d !== data) tellEveryFollower(turn, roomTopic(owner), 'room.update', room);
}

/** A thing of the catalogue by its riid, or a Fenby by its kind and its age when it came into the room. */
export type PlacedKind = number | [petTypeId: number, petAge: number];

/**
 * One placed thing: what it is, whose copy it is (its `uriid`, or the id of a Fenby), and the cell and side that it
 * stands on. Side 0 is left out, and wallpapers and floors have no place at all.
 */
export type PlacedPart = [kind: PlacedKind, uniqueId: number, x?: number, y?: number, angle?: number];

export const placedPart = (kind: PlacedKind, uniqueId: number, x: number, y: number, angle: number): PlacedPart =>
  angle ? [kind, uniqueId, x, y, angle] : [kind, uniqueId, x, y];

/** A room as it is stored and sent. */
export interface RoomLayout {
  /** In the order in which they are painted. */
  things: PlacedPart[];
  /** Right wall, left wall, floor. Bare ones are null, or missing at the end. */
  coverings: (PlacedPart | null)[];
  /** Cells along both walls, and up. */
  size: [x: number, y: number, height: number];
}

export const ROOM_SIZE: Readonly<RoomLayout['size']> = [14, 14, 8];

/** In px: the picture that a client paints of such a room. */
export const ROOM_PICTURE = { width: 1140, height: 938 };

const LARGEST = 64;

const isWhole = (value: unknown): value is number => Number.isSafeInteger(value);

const isKind = (value: unknown): value is PlacedKind =>
  isWhole(value) || (Array.isArray(value) && value.length === 2 && value.every(isWhole));

const isPart = (value: unknown): value is PlacedPart =>
  Array.isArray(value) && value.length >= 2 && value.length <= 5 && isKind(value[0]) && value.slice(1).every(isWhole);

const areThings = (value: unknown): value is PlacedPart[] => Array.isArray(value) && value.every(isPart);

const areCoverings = (value: unknown): value is RoomLayout['coverings'] =>
  Array.isArray(value) && value.length <= 3 && value.every((part) => part === null || isPart(part));

const isSize = (value: unknown): value is RoomLayout['size'] =>
  Array.isArray(value) && value.length === 3 && value.every((cells) => isWhole(cells) && cells > 0 && cells <= LARGEST);

/** Fails for a text that is no room. Whether its things exist, and whose they are, is for others to ask. */
export function readRoomString(text: string): RoomLayout {
  const room = JSON.parse(text) as { i?: unknown; p?: unknown; d?: unknown } | null;
  const { i: things, p: coverings, d: size } = room ?? {};
  if (!areThings(things) || !areCoverings(coverings) || !isSize(size)) throw new Error(`No room: ${text}`);
  return { things, coverings, size };
}

/** Equal rooms make equal texts, so a room has changed when its text has. */
export function writeRoomString({ things, coverings, size }: Readonly<RoomLayout>): string {
  const covered = coverings.findLastIndex((part) => part !== null) + 1;
  return JSON.stringify({ i: things, p: coverings.slice(0, covered), d: size });
}

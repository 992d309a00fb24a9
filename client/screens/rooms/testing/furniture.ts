/*
 * Supplies tests with a small furniture catalogue and with records of owned things that match it.
 * Both read from `KINDS`, where each row holds id, category, flags and, except for coverings, the
 * footprint in cells. `bringFurniture` has to run before a test looks up one of these ids in
 * `RoomItemFactory`.
 */
import { AvatarSprite } from '../../../../contract/AvatarSprite.ts';
import { RoomItemCategory } from '../../../../contract/codes/items.ts';
import { RoomItemFlag } from '../../../../contract/roomItemRecord.ts';
import type { RoomThing } from '../../../../contract/rooms.ts';
import { canvasOf } from '../../../framework/testing/pictures.ts';
import { RoomItem, type RoomItemPicture } from '../RoomItem.ts';
import { RoomItemFactory } from '../RoomItemFactory.ts';

const { PATTERN, WALL, CARPET } = RoomItemFlag;
const { BEDS, CARPETS, CHAIRS, COUCHES, FLOORS, STORAGE, TABLES, WALLPAPERS, WALL_DECORATION, WINDOWS_AND_DOORS } =
  RoomItemCategory;

/** What starter rooms are made of has its real id and footprint. */
const KINDS = {
  wallpaper: [46, WALLPAPERS, PATTERN | WALL],
  floor: [28, FLOORS, PATTERN],
  otherWallpaper: [47, WALLPAPERS, PATTERN | WALL],
  window: [58, WINDOWS_AND_DOORS, WALL, 2, 3],
  clock: [53, WALL_DECORATION, WALL, 2, 2],
  sofa: [352, COUCHES, 0, 2, 4],
  storage: [353, STORAGE, 0, 1, 3],
  plant: [351, BEDS, 0, 1, 1],
  chair: [65, CHAIRS, 0, 2, 2],
  table: [70, TABLES, 0, 2, 1],
  carpet: [80, CARPETS, CARPET, 4, 3],
} as const;

export type Kind = keyof typeof KINDS;
export const riidOf = (kind: Kind): number => KINDS[kind][0];

/** As the realm tells of something that the player owns. */
export const thingRecord = (kind: Kind, uriid: number): RoomThing => ({
  a: uriid,
  b: KINDS[kind][0],
  f: KINDS[kind][1],
});

/** A catalogue of plain boxes, each as wide as its cells and `height` pixels high above them. */
export function bringFurniture(pictures: Partial<Record<Kind, RoomItemPicture | string>> = {}, height = 60): void {
  const items = Object.entries(KINDS).map(([name, [riid, category, flags, lenX = 0, lenY = 0]]) => {
    // A sofa of 2 by 4 cells becomes 40 * 6 = 240 wide and 20 * 6 + 60 = 180 high. What hangs is
    // only as wide as its `lenX`: the window of 2 by 3 gets 80.
    const size = flags & PATTERN ? [80, 90] : [40 * (lenX + (flags & WALL ? 0 : lenY)), 20 * (lenX + lenY) + height];
    const [width = 0, tall = 0] = size;
    // For what stands, this is the back corner of the footprint: 160 from the left and 60 from the
    // top for the sofa.
    const anchor = flags & WALL ? [0, 0] : [40 * lenY, height];
    const sprite = new AvatarSprite(0, 0, width, tall, anchor[0] ?? 0, anchor[1] ?? 0).setAngle(0);
    const record = { category, flags, width, height: tall, lenX, lenY, sprites: [sprite] };
    return new RoomItem(riid, record, pictures[name as Kind] ?? canvasOf(width, tall));
  });
  RoomItemFactory.initLocalLookup(items);
}

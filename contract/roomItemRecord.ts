import { AvatarSprite } from './AvatarSprite.ts';
import type { RoomItemCategory } from './codes/items.ts';
import { DataUtil } from './DataUtil.ts';

/** Bits of a room item's record. */
export const RoomItemFlag = {
  /** Covers the floor, or with WALL the walls, again and again. */
  PATTERN: 1,
  WALL: 2,
  CARPET: 4,
  /** These three tell what can be in the way of what. */
  DISPGROUP_MASK: 7,
  HAS_SUBGRID: 8,
  SUBGRID_UNPLACEABLE: 16,
  /** Stands in the text alone: the one sprite is the whole picture. */
  SINGLE_SPRITE_FROM_W_H: 32,
  /** The left wall shows the wallpaper mirrored. */
  WALL_MIRROR: 64,
  /** The left wall is as bright as the right one. */
  WALL_NO_TINT: 128,
  /** A pet: its whole picture is drawn into the sprite's box. */
  FENBY: 256,
  /** A soft shadow lies below; made for what stands on a single cell. */
  OBJECT_SHADOW: 512,
} as const;

/** Cells on the top of an item, and where they begin in pixels. */
export interface SubGrid {
  lenX: number;
  lenY: number;
  x: number;
  y: number;
}

/** A room item as the catalogue holds it. */
export interface RoomItemRecord {
  category: RoomItemCategory;
  /** Sum of `RoomItemFlag`s. */
  flags: number;
  /** Size of the picture in pixels. */
  width: number;
  height: number;
  /** Cells along x and y, or along the wall and upwards. Patterns have none. */
  lenX: number;
  lenY: number;
  subGrid?: SubGrid;
  /** By the angle from which the item is seen, with gaps. */
  sprites: AvatarSprite[];
}

/** A catalogue text begins with this many characters; with the item's id behind them, they name its picture. */
export const FILE_PREFIX_LENGTH = 11;

const { HAS_SUBGRID, PATTERN, SINGLE_SPRITE_FROM_W_H } = RoomItemFlag;
const { readInt12S, readInt12U, readIntTiny, writeInt12S, writeInt12U, writeIntTiny } = DataUtil;

const FOOTPRINT = 7;
const FOOTPRINT_DIGITS = 2;
const SUBGRID_DIGITS = 6;
const SPRITE_DIGITS = 12;

/** Reads what stands behind the prefix of a catalogue text. */
export function readRoomItemRecord(text: string): RoomItemRecord {
  const flags = readInt12U(text, 5);
  const record: RoomItemRecord = {
    category: readIntTiny(text) as RoomItemCategory,
    flags: flags & ~SINGLE_SPRITE_FROM_W_H,
    width: readInt12U(text, 1),
    height: readInt12U(text, 3),
    lenX: 0,
    lenY: 0,
    sprites: [],
  };
  let position = FOOTPRINT;
  if (!(flags & PATTERN)) {
    record.lenX = readIntTiny(text, position);
    record.lenY = readIntTiny(text, position + 1);
    position += FOOTPRINT_DIGITS;
  }
  if (flags & HAS_SUBGRID) {
    record.subGrid = {
      lenX: readIntTiny(text, position),
      lenY: readIntTiny(text, position + 1),
      x: readInt12S(text, position + 2),
      y: readInt12S(text, position + 4),
    };
    position += SUBGRID_DIGITS;
  }
  if (flags & SINGLE_SPRITE_FROM_W_H) {
    const anchor = [readInt12S(text, position), readInt12S(text, position + 2)] as const;
    record.sprites[0] = new AvatarSprite(0, 0, record.width, record.height, ...anchor).setAngle(0);
    return record;
  }
  for (let angle = 0; position < text.length; position += SPRITE_DIGITS) {
    if (record.sprites.length > 0) angle = readIntTiny(text, position++);
    record.sprites[angle] = AvatarSprite.readEncoded(text, position).setAngle(angle);
  }
  return record;
}

export function writeRoomItemRecord(record: RoomItemRecord): string {
  const { category, flags, width, height, lenX, lenY, subGrid } = record;
  const sprites = record.sprites.filter(Boolean); // leaves out the gaps
  if (sprites[0]?.angle) throw new Error(`First sprite must have angle=0: ${sprites[0].angle}`);
  const isWholePicture = sprites.length === 1 && isWhole(sprites[0]!, record);
  return [
    writeIntTiny(category),
    writeInt12U(width),
    writeInt12U(height),
    writeInt12U((flags & ~HAS_SUBGRID) | (subGrid ? HAS_SUBGRID : 0) | (isWholePicture ? SINGLE_SPRITE_FROM_W_H : 0)),
    ...(flags & PATTERN ? [] : [lenX, lenY].map(writeIntTiny)),
    ...(subGrid ? [subGrid.lenX, subGrid.lenY].map(writeIntTiny) : []),
    ...(subGrid ? [subGrid.x, subGrid.y].map(writeInt12S) : []),
    ...(isWholePicture ? [sprites[0]!.dx, sprites[0]!.dy].map(writeInt12S) : sprites.map(writeSprite)),
  ].join('');
}

function isWhole({ sx, sy, sw, sh }: AvatarSprite, { width, height }: RoomItemRecord): boolean {
  if (sx !== 0 || sy !== 0) throw new Error('Only sprite must start at 0,0');
  return sw === width && sh === height;
}

/** The first is for angle 0 and doesn't say so. */
const writeSprite = (sprite: AvatarSprite, place: number): string =>
  (place > 0 ? writeIntTiny(sprite.angle ?? 0) : '') + sprite.writeEncoded();

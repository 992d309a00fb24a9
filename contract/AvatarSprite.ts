import { DataUtil } from './DataUtil.ts';

const ID_DIGITS = 2;
const SPRITE_DIGITS = 12;

/** Figures stand in rooms at 0.43 of their size, and pets beside them at 0.42 of that. */
const PET_IN_ROOM = 0.1806;
const PET_GROUND = 28;
const PET_FLIGHT = 30;

/** A rectangle of a sheet, and the point in it that is laid on the joint from which the piece hangs. */
export class AvatarSprite {
  sx: number;
  sy: number;
  sw: number;
  sh: number;
  dx: number;
  dy: number;
  /** Ten times the bone, plus the variant; negative behind the body. Only pieces of avatar items have one. */
  id?: number;
  /** The side from which furniture is seen. */
  angle?: number;

  constructor(sx: number, sy: number, sw: number, sh: number, dx: number, dy: number) {
    [this.sx, this.sy, this.sw, this.sh, this.dx, this.dy] = [sx, sy, sw, sh, dx, dy];
  }

  /** Whether the rectangles overlap in their sheet; a shared edge is no overlap. */
  intersects(other: AvatarSprite): boolean {
    return (
      other.sx + other.sw > this.sx &&
      other.sy + other.sh > this.sy &&
      this.sx + this.sw > other.sx &&
      this.sy + this.sh > other.sy
    );
  }

  clone(): AvatarSprite {
    return this.scaledClone(1);
  }

  scaledClone(scale: number): AvatarSprite {
    const { sx, sy, sw, sh, dx, dy, ...rest } = this;
    const scaled = new AvatarSprite(sx * scale, sy * scale, sw * scale, sh * scale, dx * scale, dy * scale);
    return Object.assign(scaled, rest);
  }

  toString(): string {
    return `AvatarSprite(s=${this.sx},${this.sy} d=${this.dx},${this.dy} ${this.sw}x${this.sh})`;
  }

  /** Without its id. */
  writeEncoded(): string {
    const { sx, sy, sw, sh, dx, dy } = this;
    return [...[sx, sy, sw, sh].map(DataUtil.writeInt12U), ...[dx, dy].map(DataUtil.writeInt12S)].join('');
  }

  setAngle(angle: number): this {
    this.angle = angle;
    return this;
  }

  /** A pet's picture as furniture; those that fly hang in the air. */
  fromPetToRoomItem(): AvatarSprite {
    const { sx, sy, sw, sh, dy } = this;
    const top = dy < 0 ? sy + dy - PET_FLIGHT - sh / 2 : sy;
    const placed = [-sx * PET_IN_ROOM, -top * PET_IN_ROOM - PET_GROUND] as const;
    return new AvatarSprite(0, 0, sw * PET_IN_ROOM, sh * PET_IN_ROOM, ...placed);
  }

  static readEncoded(text: string, position = 0): AvatarSprite {
    const { readInt12S, readInt12U } = DataUtil;
    return new AvatarSprite(
      readInt12U(text, position),
      readInt12U(text, position + 2),
      readInt12U(text, position + 4),
      readInt12U(text, position + 6),
      readInt12S(text, position + 8),
      readInt12S(text, position + 10),
    );
  }

  /** The pieces of an avatar item: one after another, each behind its id. */
  static readAllEncodedSprites(text: string): AvatarSprite[] {
    const sprites: AvatarSprite[] = [];
    for (let position = 0; position < text.length; position += ID_DIGITS + SPRITE_DIGITS) {
      const sprite = AvatarSprite.readEncoded(text, position + ID_DIGITS);
      sprite.id = DataUtil.readInt12S(text, position);
      sprites.push(sprite);
    }
    return sprites;
  }
}

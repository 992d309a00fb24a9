/*
 * Pins the text form of room item records in both directions: each sample record must be written
 * as exactly the given text and read back as an equal record. Sprite lists that the format cannot
 * express must make the writer throw.
 */
import { describe, expect, it, test } from 'vitest';
import { AvatarSprite } from './AvatarSprite.ts';
import { readRoomItemRecord, type RoomItemRecord, writeRoomItemRecord } from './roomItemRecord.ts';

const sprite = (angle: number, ...[sx, sy, sw, sh, dx, dy]: ConstructorParameters<typeof AvatarSprite>) =>
  new AvatarSprite(sx, sy, sw, sh, dx, dy).setAngle(angle);

const chair: RoomItemRecord = {
  category: 2,
  flags: 0,
  width: 100,
  height: 150,
  lenX: 1,
  lenY: 2,
  sprites: [sprite(0, 0, 0, 100, 150, 50, 140)],
};
/**
 * The picture is 200 wide and each sprite 100, so both are written out in full, the second behind
 * its angle digit.
 */
const twoSided = { width: 200, sprites: [...chair.sprites, sprite(1, 100, 0, 100, 150, -20, 140)] };

describe('records of room items', () => {
  // Negative offsets wrap at 4096: -20 is stored as 4076, the digits "/s".
  it.each([
    ['one sprite that is the whole picture', {}, 'CBkCWAgBCAyCM'],
    ['a sprite for each side', twoSided, 'CDICWAABCAAAABkCWAyCMBBkAABkCW/sCM'],
    [
      'a gap between the sides, and cells on the top',
      {
        ...twoSided,
        flags: 8,
        subGrid: { lenX: 2, lenY: 3, x: -20, y: 7 },
        sprites: [chair.sprites[0]!, undefined, sprite(2, 100, 0, 100, 150, -20, 140)] as AvatarSprite[],
      },
      'CDICWAIBCCD/sAHAAAABkCWAyCMCBkAABkCW/sCM',
    ],
    ['a wallpaper, which has no footprint', { flags: 3, lenX: 0, lenY: 0, sprites: [] }, 'CBkCWAD'],
  ])('hold %s', (_what, change, text) => {
    const record = { ...chair, ...change };
    expect(writeRoomItemRecord(record)).toBe(text);
    // toEqual, unlike toStrictEqual, lets the hole that reading leaves at angle 1 match the
    // explicit undefined.
    expect(readRoomItemRecord(text)).toEqual(record);
  });

  test.each([
    [[sprite(0, 10, 0, 90, 150, 0, 0)], 'Only sprite must start at 0,0'],
    [[sprite(2, 0, 0, 100, 150, 0, 0)], 'First sprite must have angle=0: 2'],
  ])('are not written with such sprites: %#', (sprites, message) => {
    expect(() => writeRoomItemRecord({ ...chair, sprites })).toThrow(message);
  });
});

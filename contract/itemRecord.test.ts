/*
 * Pins the text format of item records and packed sprites by reading samples and writing them
 * back. The last cases check how a pet's sprite is scaled into furniture.
 */
import { describe, expect, it } from 'vitest';
import { AvatarSprite } from './AvatarSprite.ts';
import { readItemRecord, writeItemRecord } from './itemRecord.ts';

/**
 * Flags 261 are 256 + 4 + 1: `RESOLUTION_2X`, `HIGH_HEELS` and `GENDER_GIRL`.
 */
const SHOES = '6,261,Tq4Hb7Wn2Kx9Lm,BvAAAAB4BaA8AKApB4AAB2BcA6AM,EACA';

describe('records of avatar items', () => {
  it('tell the sheet, its size and where each piece is cut from it', () => {
    const record = readItemRecord(SHOES);
    expect(record).toMatchObject({ category: 6, flags: 261, imageKey: 'Tq4Hb7Wn2Kx9Lm', width: 256, height: 128 });
    expect(AvatarSprite.readAllEncodedSprites(record.sprites)).toEqual([
      { id: 111, sx: 0, sy: 0, sw: 120, sh: 90, dx: 60, dy: 10 },
      { id: 41, sx: 120, sy: 0, sw: 118, sh: 92, dx: 58, dy: 12 },
    ]);
    expect(writeItemRecord(record)).toBe(SHOES);
  });

  it('may leave the size out', () => {
    // The five characters cut include the comma, so the size is undefined rather than empty text
    // and both sides become 0.
    expect(readItemRecord(SHOES.slice(0, -5))).toMatchObject({ width: 0, height: 0 });
  });

  it('hold pieces behind the body under negative ids', () => {
    const [sprite] = AvatarSprite.readAllEncodedSprites('+FBkfQBAEsAg/2');
    expect(sprite).toEqual({ id: -123, sx: 100, sy: 2000, sw: 64, sh: 300, dx: 32, dy: -10 });
    // The id is not written, so the text starts two characters later than the one read.
    expect(sprite?.writeEncoded()).toBe('BkfQBAEsAg/2');
  });
});

it.each([
  ['that sits', 0, -6.328],
  ['that flies', -20, 13.538],
])('a pet %s becomes furniture', (_how, dy, top) => {
  const furniture = new AvatarSprite(-80, -120, 160, 120, 130, dy).fromPetToRoomItem();
  // 160 and 120 shrink by the factor 0.1806 to 28.896 and 21.672; between the two cases only the
  // top differs.
  [28.896, 21.672, 14.448, top].forEach((value, i) => {
    expect([furniture.sw, furniture.sh, furniture.dx, furniture.dy][i]).toBeCloseTo(value, 3);
  });
});

/*
 * Checks `readAvatarString` and `writeAvatarString` against each other on fixed texts, then the
 * inputs each must refuse. Reading relies on the checksum alone, while writing also limits gender
 * and pose.
 */
import { describe, expect, it } from 'vitest';
import { AvatarGender } from './codes/items.ts';
import { readAvatarString, writeAvatarString } from './avatarString.ts';

const { GIRL, BOY } = AvatarGender;

describe('avatar strings', () => {
  it.each([
    ['ATADABnx/f', GIRL, 3, [3, 1]],
    ['ATADABAPAA', GIRL, 3, [3, 1, 15]],
    ['AkkvBACHHjUC', BOY, 4, [815, 2, 455]],
    ['AkEsmIJggnBiwxB', BOY, 4, [300, 5000, 20_000]],
    ['ATADABAPhRChRC', GIRL, 3, [3, 1, 15, 1105]],
    ['ATnt/f', GIRL, 3, []],
  ])('read %s and write it again', (text, gender, poseId, itemIds) => {
    expect(readAvatarString(text)).toEqual({ gender, poseId, itemIds });
    // Each outfit has exactly one text, so the pair must round-trip to the same characters.
    expect(writeAvatarString({ gender, poseId, itemIds })).toBe(text);
  });

  it('are read as they stand, also where nobody could wear them', () => {
    // `Az` is 51, which is 3 * 16 + 3: gender 3, pose 3. The items make 19, and 19 - 51 = -32 is
    // masked to 524256.
    expect(readAvatarString('AzADABAPng/f')).toEqual({ gender: 3, poseId: 3, itemIds: [3, 1, 15] });
  });

  // `AT` fails because its only value is taken as the checksum, leaving no first value.
  it.each([
    ['another item', 'AkEtmIJggnBiwxB'],
    ['no last character', 'AkEsmIJggnBiwx'],
    ['nothing but the first value', 'AT'],
    ['no value', ''],
    ['a character of another alphabet', 'ATnt/f '],
    ['a digit of no meaning', '=TADABAPAA'],
  ])('with %s are refused', (_what, text) => {
    expect(() => readAvatarString(text)).toThrow(`Checksum error on avatarString: ${text}`);
  });

  it.each([
    [{ gender: AvatarGender.BOTH, poseId: 3 }, 'Unsupported avatar gender: 3'],
    [{ gender: GIRL, poseId: 0 }, 'Unsupported poseId: 0'],
    [{ gender: GIRL, poseId: 6 }, 'Unsupported poseId: 6'],
  ])('are not written for %j', (outfit, message) => {
    expect(() => writeAvatarString({ ...outfit, itemIds: [] })).toThrow(message);
  });
});

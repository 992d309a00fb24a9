/*
 * Pins the text form of a room from both sides: a round trip, the shortening of its coverings, and
 * texts that must fail.
 */
import { expect, it } from 'vitest';
import { type RoomLayout, readRoomString, writeRoomString } from './roomString.ts';

const furnished =
  '{"i":[[58,101,4,2],[53,102,6,3,1],[352,103,1,6],[[47,1],103,5,5]],"p":[[46,107],[46,107],[28,108]],"d":[14,14,8]}';

it('reads a room with a Fenby in it, and writes it again', () => {
  const room = readRoomString(furnished);
  expect(room.things[3]).toEqual([[47, 1], 103, 5, 5]);
  expect(writeRoomString(room)).toBe(furnished);
});

it.each<[string, RoomLayout['coverings']]>([
  ['[null,null,[28,108]]', [null, null, [28, 108]]],
  ['[[46,107]]', [[46, 107], null, null]],
  ['[]', [null, null, null]],
])('writes bare walls only before a covered place: %s', (written, coverings) => {
  // Position tells the coverings apart, so only nulls at the end are cut: a covered floor gives 2
  // + 1 = 3 entries, all bare gives -1 + 1 = 0.
  expect(writeRoomString({ things: [], coverings, size: [14, 14, 8] })).toBe(`{"i":[],"p":${written},"d":[14,14,8]}`);
});

it.each([
  ['null'],
  ['{"i":[],"p":[]}'],
  ['{"i":[["<b>",1,2,3]],"p":[],"d":[14,14,8]}'],
  ['{"i":[[58,1,2.5,3]],"p":[],"d":[14,14,8]}'],
  ['{"i":[],"p":[],"d":[14,14,1e9]}'],
  ['{"i":[],"p":[[46,1],[46,1],[28,2],[28,3]],"d":[14,14,8]}'],
])('refuses what is no room: %s', (text) => {
  // `null` is valid JSON, yet must end in this error too, not in a TypeError.
  expect(() => readRoomString(text)).toThrow('No room');
});

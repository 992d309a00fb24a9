/*
 * Packs a few records and reads them back by id and by category, so that anything lost on the way
 * shows.
 */
import { expect, it } from 'vitest';
import { PackedItems, packItems } from './packedItems.ts';

it('packs records without changing them; ids between them stay free', () => {
  const cut = 'BvAAAAB4BaA8AK,EACA';
  // In ids 1 to 3 the third field counts on, with a carry from z to 10.
  const records: [number, string][] = [
    [1, `6,261,Tq4Hb7Wn00000y,${cut}`],
    [2, `6,261,Tq4Hb7Wn00000z,${cut}`],
    [3, `6,261,Tq4Hb7Wn000010,${cut}`],
    [4, `6,261,Tq4Hb7Wn000012,${cut}`], // does not count on
    [7, `6,257,Tq4Hb7Wnzzzzzz,${cut}`],
    [900, '18,257,aaaaaaaa000000,,AAAA'],
  ];
  const items = new PackedItems(packItems(records));
  expect(records.map(([id]) => [id, items.get(id)])).toEqual(records);
  // Before the first id, in the gaps, and past the last.
  expect([-1, 0, 5, 6, 8, 901].map((id) => items.get(id))).toEqual(Array(6).fill(undefined));
  expect([...items.categories()]).toEqual(records.map(([id, record]) => [id, Number.parseInt(record, 10)]));
});

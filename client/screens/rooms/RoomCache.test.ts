/*
 * Follows the player's own room through loading, selling and saving, with the fake socket giving
 * the realm's answers in a chosen order. `RoomCache` keeps its one instance in a static field, so
 * the tests depend on their order: the first one loads the room, and the second one saves into
 * that same cache without loading again.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { RoomItemCategory } from '../../../contract/codes/items.ts';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { logIn } from '../../testing/logIn.ts';
import { Room } from './Room.ts';
import { RoomCache } from './RoomCache.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { bringFurniture, thingRecord } from './testing/furniture.ts';

beforeEach(async () => {
  await logIn();
  bringFurniture();
});

const asked = () => FakeSocket.last.names().filter((name) => name === 'rooms.get').length;
const withTableAt = (x: number) => `{"i":[[70,1,${x},2]],"p":[],"d":[14,14,8]}`;

async function answer(d: string): Promise<void> {
  FakeSocket.last.answer('rooms.get', { ri: [thingRecord('table', 1)], rooms: [{ id: 7, d }] });
  // The first turn reads the room; if that throws, the second lets the failure be told.
  await Promise.resolve(); // the catalogue is there, but a promise all the same
  await Promise.resolve();
}

it('the own room is waited for; what cannot be read is told, and tried anew; what is sold is gone', async () => {
  const onCache = vi.fn<(cache: RoomCache) => void>();
  RoomCache.get(onCache);
  RoomCache.get(onCache);
  vi.advanceTimersByTime(100);
  // No furniture has the number 999, so reading the room throws. Two were waiting, yet the alert
  // comes once.
  await answer(withTableAt(2).replace('70', '999'));
  expect(window.alert).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('Could not load own rooms'));

  RoomCache.get(onCache);
  RoomCache.get(onCache);
  vi.advanceTimersByTime(100);
  // Failing emptied the list of those waiting, so the next to ask starts request 2 and the other
  // one joins it.
  expect([asked(), onCache.mock.calls.length]).toEqual([2, 0]);
  await answer(withTableAt(2));
  RoomCache.get(onCache);
  // Two who waited and one answered on the spot make 3 calls, with no third request.
  expect([asked(), onCache.mock.calls.length]).toEqual([2, 3]);
  expect(onCache.mock.lastCall?.[0].getRoom().getRoomId()).toBe(7);
  expect(
    RoomItemCache.get()
      .getAllOwnedItemsOfRoomItemId(70)
      .map((item) => item.getRoomId()),
  ).toEqual([7]);

  // Somebody buys the table while its owner is elsewhere.
  RoomItemCache.get().doRemoveRoomItemData(1, RoomItemCategory.TABLES);
  RoomCache.get(onCache);
  expect(onCache.mock.lastCall?.[0].getRoom().getPlacedItems()).toEqual([]);
});

it('whoever comes home while the room is being saved finds it saved, or as a draft', () => {
  const found = vi.fn<(cache: RoomCache) => void>();
  const roomNow = () => found.mock.lastCall?.[0].getRoom().getSaveString();
  const save = (x: number) => {
    const [onSaved, onRefused] = [vi.fn(), vi.fn()];
    RoomCache.get((cache) => cache.save(Room.fromJso({ id: 7, d: withTableAt(x) }), onSaved, onRefused));
    vi.advanceTimersByTime(100);
    // Asked while the save is unanswered, so `found` has to wait for its outcome.
    RoomCache.get(found);
    return { onSaved, onRefused };
  };

  const { onSaved } = save(5);
  expect(found).not.toHaveBeenCalled();
  FakeSocket.last.answer('room.save', { rid: 7 });
  expect([roomNow(), onSaved.mock.calls]).toEqual([withTableAt(5), [[7, withTableAt(5)]]]);

  const { onRefused } = save(9);
  FakeSocket.last.answer('room.save', { errorType: 1, isCustom: true });
  // A refusal leaves the room as last saved, with the table at 5; the 9 lives on only as the
  // draft, which can be taken once.
  expect([roomNow(), onRefused.mock.calls.length]).toEqual([withTableAt(5), 1]);
  const cache = found.mock.lastCall?.[0];
  expect([cache?.takeDraft()?.getSaveString(), cache?.takeDraft()]).toEqual([withTableAt(9), null]);

  // Of two that are under way at once the earlier one may be answered last.
  const [earlier] = [3, 4].map((x) => {
    cache?.save(Room.fromJso({ id: 7, d: withTableAt(x) }), vi.fn(), vi.fn());
    vi.advanceTimersByTime(100);
    // The header is kept so that the earlier save can be answered by hand after the later one.
    return FakeSocket.last.packet('room.save')._;
  });
  FakeSocket.last.answer('room.save', { rid: 7 });
  // These are saves 3 and 4. Save 4 is answered first and becomes the standing one; as 3 is lower,
  // its late answer must not bring back the table at 3.
  FakeSocket.last.receive({ rid: 7, _: { h: 'room.save', r: earlier?.s, p: earlier?.p } });
  expect(cache?.getRoom().getSaveString()).toBe(withTableAt(4));
});

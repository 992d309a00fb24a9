import { beforeEach, expect, it, vi } from 'vitest';
import { FakeSocket } from '../../framework/testing/FakeSocket.ts';
import { logIn } from '../../testing/logIn.ts';
import { RoomCache } from './RoomCache.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { bringFurniture, thingRecord } from './testing/furniture.ts';

beforeEach(async () => {
  await logIn();
  bringFurniture();
});

const asked = () => FakeSocket.last.names().filter((name) => name === 'rooms.get').length;

it('the own room is waited for; what cannot be read is told, and tried anew', () => {
  const onCache = vi.fn<(cache: RoomCache) => void>();
  const answer = (things: string) =>
    FakeSocket.last.answer('rooms.get', {
      ri: [thingRecord('table', 1)],
      rooms: [{ id: 7, d: `{"i":[${things}],"p":[],"d":[14,14,8]}` }],
    });
  RoomCache.get(onCache);
  RoomCache.get(onCache);
  vi.advanceTimersByTime(100);
  answer('[999,1,2,2]');
  expect(window.alert).toHaveBeenCalledExactlyOnceWith(expect.stringContaining('Could not load own rooms'));

  RoomCache.get(onCache);
  RoomCache.get(onCache);
  vi.advanceTimersByTime(100);
  expect([asked(), onCache.mock.calls.length]).toEqual([2, 0]);
  answer('[70,1,2,2]');
  RoomCache.get(onCache);
  expect([asked(), onCache.mock.calls.length]).toEqual([2, 3]);
  expect(onCache.mock.lastCall?.[0].getRoom().getRoomId()).toBe(7);
  expect(
    RoomItemCache.get()
      .getAllOwnedItemsOfRoomItemId(70)
      .map((item) => item.getRoomId()),
  ).toEqual([7]);
});

import { beforeEach, describe, expect, it, test, vi } from 'vitest';
import { MainMenuPage } from '../../../contract/codes/chat.ts';
import { mainMenu, type MainMenu } from '../mainmenu/slot.ts';
import { type PetVisual, type Pets, pets } from '../pets/slot.ts';
import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { Lumt } from '../../framework/texts/Lumt.ts';
import { sortIntoDrawOrder } from './drawOrder.ts';
import { Room } from './Room.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { RoomPlacedItem } from './RoomPlacedItem.ts';
import { createStarterRoom } from './starterRoom.ts';
import { bringFurniture, type Kind, riidOf, thingRecord } from './testing/furniture.ts';

const put = (kind: Kind, uriid: number, x: number, y: number, angle = 0) =>
  new RoomPlacedItem(riidOf(kind), x, y, angle, uriid);
const idsOf = (things: { getUniqueId(): number }[]) => things.map((placed) => placed.getUniqueId());
/**
 * Undefined for a thing that is not among those owned, null for an owned one that stands nowhere.
 */
const roomOf = (uriid: number) =>
  [70, 352, 65]
    .flatMap((riid) => RoomItemCache.get().getAllOwnedItemsOfRoomItemId(riid))
    .find((item) => item.getUniqueItemId() === uriid)
    ?.getRoomId();

RoomItemCache.init([
  thingRecord('table', 1),
  thingRecord('table', 2),
  thingRecord('table', 3),
  thingRecord('chair', 9),
  thingRecord('floor', 10),
]);
const alert = vi.fn();

beforeEach(() => {
  bringFurniture();
  alert.mockClear();
  window.alert = alert;
  vi.spyOn(Lumt, 'get').mockReturnValue('$COUNT$ in the way');
  for (const method of ['log', 'warn', 'error'] as const) vi.spyOn(console, method).mockImplementation(() => undefined);
  const visual = { getSprite: () => new AvatarSprite(-50, -200, 100, 200, 0, 0) } as PetVisual;
  pets.current = { getPetType: () => ({ getPetVisual: () => visual }) } as unknown as Pets;
  // The alert about things in the way comes on the room's page alone, so without this the player
  // would hear nothing.
  mainMenu.current = { getPage: () => MainMenuPage.ROOM } as MainMenu;
  // Vitest runs the returned function after each test, which empties both slots again.
  return () => {
    pets.current = mainMenu.current = undefined;
  };
});

describe('a stored room', () => {
  it('holds a Fenby and a thing of the same number, and each thing once', () => {
    const text = (things: string) => `{"i":[[53,102,6,3,1],${things}],"p":[null,null,[28,108]],"d":[14,14,8]}`;
    // The Fenby is known by -1 and the thing by 1, so both stay; the last part is 1 again and is
    // dropped, which leaves the thing at 1,6 and not at 8,8.
    const room = Room.fromJso({ id: 7, d: text('[70,1,1,6],[[47,1],1,5,5],[70,1,8,8]') });
    // Written in the order of painting, not in the order read: the Fenby now comes before the
    // thing at 1,6.
    expect(room.getSaveString()).toBe(text('[[47,1],1,5,5],[70,1,1,6]'));
    expect(room.clone().getSaveString()).toBe(room.getSaveString());
  });

  it.each([
    ['[[70,-1,1,1]]', 'RoomPlacedItem.fromSavePart: uriid=-1 (70,-1,1,1)'],
    ['[[999,1,1,1]]', 'Unable to find room item with id=999'],
    ['[[70,1]]', 'Calling update with invalid values'],
  ])('is not read without one of its things: %s', (things, message) => {
    expect(() => Room.fromJso({ id: 7, d: `{"i":${things},"p":[],"d":[14,14,8]}` })).toThrow(message);
  });

  it('gives back what stands in the way of each other, and says how often', () => {
    // A table is two cells wide along x, so 1 meets 2 on cell 5 and 2 meets 3 on cell 6, while 1
    // and 3 are clear of each other. The chair touches none of them.
    const tables = [put('table', 1, 4, 4), put('table', 2, 5, 4), put('table', 3, 6, 4), put('chair', 9, 4, 5)];
    // All start as standing in room 7, so a null further down can only come from the constructor.
    for (const table of tables) table.setInUse(7);
    const room = new Room(7, [14, 14, 8], [], tables);
    expect(idsOf(room.getPlacedItems())).toEqual([9]);
    expect([1, 2, 3, 9].map(roomOf)).toEqual([null, null, null, 7]);
    // Both things of each pair are counted: two pairs make 4, though only three tables are taken
    // out.
    expect(alert).toHaveBeenCalledExactlyOnceWith('4 in the way');
  });
});

test('what stands behind is painted first, whatever its number', () => {
  const things = [
    put('table', 1, 9, 9),
    put('sofa', 2, 3, 3),
    put('chair', 3, 0, 0),
    put('plant', 4, 13, 0),
    put('plant', 5, 5, 5),
  ];
  const order = idsOf(sortIntoDrawOrder(things));
  // Sorting by number would give 1, 2, 3, 5. Plant 4 stands far to the side, so only its presence
  // is checked, by the length below.
  expect(order.filter((id) => id !== 4)).toEqual([3, 2, 5, 1]);
  expect(order).toHaveLength(5);
});

describe('the room of whoever never saved one', () => {
  it('is the same everywhere', () => {
    const things = createStarterRoom(false, 12_345).getPlacedItems();
    const placeOf = (kind: Kind) => {
      const placed = things.find((item) => item.getRoomItem().getId() === riidOf(kind));
      return placed && [placed.x, placed.y, placed.angle];
    };
    const kinds: Kind[] = ['window', 'clock', 'sofa', 'storage', 'chair'];
    expect(Object.fromEntries(kinds.map((kind) => [kind, placeOf(kind)]))).toEqual({
      window: [4, 2, 0],
      clock: [6, 3, 1],
      sofa: [1, 6, 0],
      storage: [6, 0, 1],
      chair: [3, 0, 0],
    });
    expect(things).toHaveLength(6);
  });

  it('is made of what the player owns, at home', () => {
    // Floor covering 10 from the owned list lands on place 2, `Covering.FLOOR`; both walls stay
    // bare.
    expect(createStarterRoom(true, 12_345, 3).getSaveString()).toBe('{"i":[],"p":[null,null,[28,10]],"d":[14,14,8]}');
  });
});

test('cells are free, taken or off the floor, and every wall is as long as its side', () => {
  const room = new Room(1, [10, 6, 5], [], [put('clock', 1, 3, 2, 1), put('carpet', 2, 0, 0), put('table', 3, 1, 1)]);
  const floor = (x: number, y: number, group = 0) => room.getItemOnFloorGridPos(x, y, group);
  // Cell 3,0 counts as free although the carpet lies there, since carpets are looked up only for
  // their own group; 2,1 is the table's second cell.
  expect([floor(-1, 0), floor(10, 0), floor(3, 0), floor(2, 1)]).toEqual([true, true, null, expect.anything()]);
  expect(floor(3, 0, 4)).toMatchObject({ x: 0 });
  const wall = (x: number, y: number, angle: number) => room.getItemOnWallGridPos(x, y, angle);
  // The wall of angle 1 follows the side of 6, so 9 is past its end, while the other is 10 long.
  // The clock hangs on angle 1 and leaves 4,3 free on angle 0. Height 5 ends at row 4.
  expect([wall(9, 0, 1), wall(9, 0, 0), wall(4, 3, 0), wall(9, 5, 0)]).toEqual([true, null, null, true]);
  expect(wall(4, 3, 1)).toMatchObject({ angle: 1 });
});

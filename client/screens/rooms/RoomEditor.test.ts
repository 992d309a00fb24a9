/*
 * Drives a `RoomEditor` through presses, moves and drops at canvas pixels, and judges the outcome
 * by the room's save string and by which room the shared `RoomItemCache` assigns to a thing. The
 * helpers turn floor cells and wall places into pixels, so a test reads in room coordinates.
 * Before each test a fresh editor shows the same furnished room; the furnishing tests then enter
 * edit mode, while those at home stay out of it, where clicks walk or press signs. The cache is
 * filled once and outlives each test, so whatever a test removes from it has to be put back.
 */
import { beforeEach, describe, expect, it, vi } from 'vitest';
import { AvatarSprite } from '../../../contract/AvatarSprite.ts';
import { readRoomString } from '../../../contract/roomString.ts';
import { logIn } from '../../testing/logIn.ts';
import { type PetVisual, type Pets, pets } from '../pets/slot.ts';
import { floorPoint, type Point } from './grid.ts';
import { Room } from './Room.ts';
import { RoomEditor } from './RoomEditor.ts';
import { RoomItemCache } from './RoomItemCache.ts';
import { RoomPlacedAvatar } from './RoomPlacedAvatar.ts';
import { bringFurniture, type Kind, riidOf, thingRecord } from './testing/furniture.ts';

/** Of a room of 14 x 14 x 8: the back corner of its floor. */
const ORIGIN: Point = [570, 368];
const onCanvas = ([x, y]: Point): Point => [ORIGIN[0] + x, ORIGIN[1] + y];
/** The middle of a floor cell. */
const cell = (x: number, y: number): Point => onCanvas(floorPoint(x + 0.5, y + 0.5));
/**
 * A cell along either wall is 40 pixels sideways and 20 down, a cell upwards 45. So `onWall(3, 3,
 * false)` is 120 right of the corner and 60 - 135 = -75 from its height: [690, 293].
 */
const onWall = (x: number, y: number, isLeft: boolean): Point => onCanvas([isLeft ? -40 * x : 40 * x, 20 * x - 45 * y]);

/**
 * 1 to 4 stand in `FURNISHED`; 5, 6 and 7 are spare, for the tests to insert.
 */
const owned: [Kind, number][] = [
  ['table', 1],
  ['table', 2],
  ['clock', 3],
  ['wallpaper', 4],
  ['otherWallpaper', 5],
  ['table', 6],
  ['clock', 7],
];
RoomItemCache.init(owned.map(([kind, uriid]) => thingRecord(kind, uriid)));
/**
 * Null when the thing is in no room, undefined when the player doesn't own it.
 */
const roomOf = (kind: Kind, uriid: number) =>
  RoomItemCache.get()
    .getAllOwnedItemsOfRoomItemId(riidOf(kind))
    .find((item) => item.getUniqueItemId() === uriid)
    ?.getRoomId();

/**
 * A thing is written as kind, unique id, x and y, then the angle unless it is 0.
 */
const FURNISHED = '{"i":[[53,3,1,3],[70,1,4,4],[70,2,8,8]],"p":[[46,4],[46,4]],"d":[14,14,8]}';
const changed = vi.fn();
let editor: RoomEditor;
/**
 * What is held is missing here, since taking it removes it from the room; drop it before looking.
 */
const things = () => readRoomString(editor.getRoom().getSaveString()).things;
const coverings = () => readRoomString(editor.getRoom().getSaveString()).coverings.map((part) => part?.[1]);

/**
 * Letting go ends the drag but leaves the thing in the hand. It gets into the room with the next
 * press elsewhere, `hasRoomChanged` or `dropGrabberItemIntoRoom`.
 */
function drag(from: Point, to: Point): void {
  expect(editor.mousedown(...from)).toBe(true);
  editor.mousemove(...to);
  editor.mouseup();
}

// Logging in comes first, because the editor places the player's own figure, which needs the
// account. Marking the things as in use is what makes `roomOf` answer 7.
beforeEach(async () => {
  await logIn();
  bringFurniture();
  changed.mockClear();
  vi.spyOn(RoomPlacedAvatar.prototype, 'updateAvatar').mockImplementation(() => undefined);
  const room = Room.fromJso({ id: 7, d: FURNISHED });
  room.setAllItemsInUse(true);
  editor = new RoomEditor(room, { onRoomChanged: changed });
});

describe('furnishing', () => {
  beforeEach(() => editor.startEditmode());

  it('moves what is dragged, and puts it back where something stands', () => {
    drag(cell(4, 4), cell(6, 9));
    expect(editor.mousedown(...cell(13, 0))).toBe(false); // beside all things: the view moves
    expect(things()).toContainEqual([70, 1, 6, 9]);
    drag(cell(6, 9), cell(7, 8)); // in the way of the other table
    expect(editor.hasRoomChanged()).toBe(true);
    expect(things()).toContainEqual([70, 1, 6, 9]);
    // Back at 4, 4 the save string equals the saved one, so a detour doesn't count as a change.
    drag(cell(6, 9), cell(4, 4));
    expect(editor.hasRoomChanged()).toBe(false);
  });

  it('carries a clock round the corner, under the finger, but not over another one', () => {
    editor.insertRoomItem(riidOf('clock'), 7);
    drag(onWall(3, 3, false), onWall(5, 3, true)); // taken by its left end, which leads on the other wall
    editor.dropGrabberItemIntoRoom();
    expect(things()).toContainEqual([53, 7, 4, 2, 1]);
    drag(onWall(1.5, 4.5, false), onWall(4.5, 3.5, true));
    editor.dropGrabberItemIntoRoom();
    expect(things()).toContainEqual([53, 3, 1, 3]);
  });

  it('takes things away by their button, and a No brings them back', () => {
    drag(cell(4, 4), cell(4, 4));
    const [x, y] = cell(4, 4);
    // The button is hit without any reach at x + 105, as the pinch test shows; 45 pixels further
    // out it takes the reach, which counts only where no thing lies under the press.
    expect(editor.mousedown(x + 150, y - 20, 57)).toBe(true); // a finger beside it
    expect([things().length, roomOf('table', 1)]).toEqual([2, null]);
    editor.stopEditmode(false);
    expect([editor.getRoom().getSaveString(), roomOf('table', 1)]).toEqual([FURNISHED, 7]);
  });

  it('puts new things into the middle of what is seen, beside those that stand there, and leaves none on another', () => {
    const isAround = (x: number, y: number) => (seenX: number, seenY: number) => {
      const [middleX, middleY] = cell(x, y);
      return Math.hypot(seenX - middleX, seenY - middleY) < 100;
    };
    editor.insertRoomItem(riidOf('table'), 6, undefined, isAround(8, 8));
    editor.dropGrabberItemIntoRoom();
    // Were the table missing, the zeros would give a distance of about 11.3 and fail the next
    // line.
    const [, , x = 0, y = 0] = things().find(([, uriid]) => uriid === 6) ?? [];
    expect(Math.hypot(x - 8, y - 8)).toBeLessThan(3);
    // 400 pixels right of the corner are 10 cells along the right wall.
    editor.insertRoomItem(riidOf('clock'), 7, undefined, (seenX) => seenX > ORIGIN[0] + 400);
    editor.dropGrabberItemIntoRoom();
    expect(things().find(([, uriid]) => uriid === 7)?.[2]).toBeGreaterThan(8);

    editor.stopEditmode(false);
    editor.startEditmode();
    editor.insertRoomItem(riidOf('table'), 6, undefined, isAround(2, 12));
    // Unlike a table taken from the floor, a new one has no earlier place to return to, so
    // dropping it on another leaves it out of the room.
    drag(cell(2, 12), cell(8, 8));
    expect(editor.hasRoomChanged()).toBe(false);
    expect(roomOf('table', 6)).toBeNull();
  });

  it('goes on without what somebody buys out of it, in the hand, on the floor or on a wall', () => {
    editor.insertRoomItem(riidOf('otherWallpaper'), 5, (choose) => choose(true));
    drag(cell(4, 4), cell(6, 9));
    // 1 is in the hand, 2 on the floor, 4 and 5 on one wall each.
    for (const uriid of [1, 2, 4, 5]) RoomItemCache.get().doRemoveRoomItemData(uriid, 1);
    // Later tests need these things in the shared cache.
    for (const [kind, uriid] of owned) RoomItemCache.get().createOrUpdateOwnedRoomItemData(thingRecord(kind, uriid));
    editor.dropGrabberItemIntoRoom();
    expect([things(), coverings()]).toEqual([[[53, 3, 1, 3]], []]);
  });

  it('leaves everything as it was when the press becomes a pinch', () => {
    const before = editor.getRoom().getSaveString();
    const pinch = (from: Point, to = from) => {
      expect(editor.mousedown(...from)).toBe(true);
      editor.mousemove(...to);
      editor.cancelPress();
      // A move after the cancelled press must no longer drag anything.
      editor.mousemove(...cell(9, 2));
    };
    pinch(cell(4, 4), cell(6, 9));
    expect([editor.getRoom().getSaveString(), roomOf('table', 1)]).toEqual([before, 7]);
    drag(cell(4, 4), cell(6, 9));
    const [x, y] = cell(6, 9);
    pinch([x, y], cell(2, 12));
    pinch([x + 105, y - 20]); // on the button that takes it away
    // This has to come before `things()`, as it drops the table that the undone press left in the
    // hand.
    expect(editor.hasRoomChanged()).toBe(true);
    expect([things(), roomOf('table', 1)]).toEqual([expect.arrayContaining([[70, 1, 6, 9]]), 7]);
  });

  it('counts as saved what the realm has, not what was moved meanwhile', () => {
    drag(cell(4, 4), cell(6, 9));
    editor.dropGrabberItemIntoRoom();
    const sent = editor.getRoom().getSaveString();
    drag(cell(8, 8), cell(2, 12));
    editor.markRoomSaved(7, sent);
    editor.mousemove(...cell(3, 12)); // what is held stays in the hand
    expect(editor.hasRoomChanged()).toBe(true);
    editor.stopEditmode(false);
    // A No now leads back to what was sent, with the first table at 6, 9, and not to `FURNISHED`.
    expect(editor.getRoom().getSaveString()).toBe(sent);
  });

  it('papers one wall or both, and gives back what nobody sees any more', () => {
    const paper = (uriid: number, isLeft?: boolean) =>
      editor.insertRoomItem(
        riidOf('otherWallpaper'),
        uriid,
        isLeft === undefined ? undefined : (choose) => choose(isLeft),
      );
    paper(5, true);
    // Number 4 still covers the other wall, so it stays in use until both are papered over.
    expect([coverings(), roomOf('wallpaper', 4)]).toEqual([[4, 5], 7]);
    paper(5);
    expect([coverings(), roomOf('wallpaper', 4)]).toEqual([[5, 5], null]);
  });
});

describe('at home', () => {
  const where = () => {
    const { x, y, angle } = editor.applyLastXYAngleToJso({});
    return [x, y, angle];
  };

  it('the player walks, looks where they go, and stops before furniture', () => {
    // The figure starts on a random spot, so this first walk gives it a known one.
    editor.mouseclick(...cell(10, 2));
    editor.mouseclick(...cell(3, 10));
    expect(where()).toEqual([3, 10, 1]);
    editor.mouseclick(...cell(5, 12));
    // The side follows x - y: from 3, 10 to 5, 12 it stays -7, so the angle is kept. From 10, 2 it
    // fell from 8 to -7, which gave 1.
    expect(where()).toEqual([5, 12, 1]);
    editor.mouseclick(...cell(4, 4));
    // The floor ends at cell 13, so this is outside it.
    editor.mouseclick(...cell(14, 4));
    expect(where()).toEqual([5, 12, 1]);
    editor.mouseclick(...cell(10, 2));
    expect(where()).toEqual([10, 2, 0]);
  });

  it('a long press shows who can be pressed, and a press on the sign does it', () => {
    const openPet = vi.fn();
    const visual = { getSprite: () => new AvatarSprite(0, 0, 400, 400, 0, 0) } as PetVisual;
    pets.current = { getPetType: () => ({ getPetVisual: () => visual }), openPet } as unknown as Pets;
    const room = Room.fromJso({ id: 7, d: '{"i":[[[1,0],31,6,6]],"p":[],"d":[14,14,8]}' });
    editor.setRoom(room);
    const sign = onCanvas(room.getPlacedItems()[0]!.getBubbleOrigin());
    editor.mouseclick(...sign);
    expect(openPet).not.toHaveBeenCalled();
    // A long press is handled before the coordinates are looked at, so even NaN will do.
    editor.mouseclick(Number.NaN, 0, true);
    editor.mouseclick(...sign);
    expect(openPet).toHaveBeenCalledExactlyOnceWith(31);
    pets.current = undefined;
  });
});

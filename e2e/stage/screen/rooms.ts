/*
 * Draws furnished rooms with guests, bubbles and edit states, and a sheet of single furniture
 * pictures. The scenes are put on window.scenes as async functions, and each resolves when its
 * picture should be ready. furnished turns a look from rooms.json into a room, show puts it on a
 * new canvas, and chatOf stands in for a chat session. Stage, furniture and looks are awaited at
 * the top, so scenes is not set before they are there.
 */
import { $ } from '../../../client/framework/dom/ElementSet.ts';
import { AccountDataStore } from '../../../client/players/accounts/AccountDataStore.ts';
import { floorPoint } from '../../../client/screens/rooms/grid.ts';
import type { RoomChat } from '../../../client/screens/rooms/RoomChat.ts';
import { RoomChatBubble } from '../../../client/screens/rooms/RoomChatBubble.ts';
import { Room } from '../../../client/screens/rooms/Room.ts';
import { RoomEditor } from '../../../client/screens/rooms/RoomEditor.ts';
import { RoomFont } from '../../../client/screens/rooms/roomFont.ts';
import { RoomItemPaintCanvas } from '../../../client/screens/rooms/RoomItemPaintCanvas.ts';
import { RoomPlacedAvatar } from '../../../client/screens/rooms/RoomPlacedAvatar.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import type { PlacedPart } from '../../../contract/roomString.ts';
import type { RoomLook } from '../../../art/furniture/room.ts';
import { pause } from './prepare.ts';
import { outfits, setStage } from './standIns.ts';
import { bringFurniture } from './withFurniture.ts';

await setStage();

await bringFurniture();
const CLOCK = 58;
const looks = (await (await fetch('/rooms.json')).json()) as RoomLook[];

/**
 * The number is an index into looks and must exist there. Things are numbered from 1 and coverings
 * from 1000, so the two don't collide while a room has fewer than 1000 things: the third thing is
 * 3, the first covering 1000.
 */
function furnished(number: number): Room {
  const { size, coverings, things } = looks[number]!;
  const i = things.map(({ id, x, y, angle }, place): PlacedPart => [id, place + 1, x, y, angle]);
  const p = coverings.map((id, place): PlacedPart => [id, 1000 + place]);
  return Room.fromJso({ id: 1, d: JSON.stringify({ i, p, d: size }) });
}

/** Shows a room alone, and waits until all is there. */
async function show(room: Room): Promise<RoomEditor> {
  const canvas = document.createElement('canvas');
  // Takes off the class that the pictures scene adds, so the scenes can run in any order.
  $('#pavrin_content').removeClass('small').empty().append(canvas);
  const editor = new RoomEditor(room, { canvas });
  // The snapshot itself isn't used. Its callback serves as the sign that the room has been drawn.
  await new Promise((resolve) => editor.createRoomSnapshotCanvas(resolve));
  return editor;
}

/** Presses on the middle of a cell, and drags from there to another. */
function drag(editor: RoomEditor, from: readonly [number, number], to: readonly [number, number]): void {
  // Half a cell is added to reach the middle, and the fixed offset moves the grid point to the
  // coordinates the editor's mouse methods are given.
  const at = ([x, y]: readonly [number, number]) => {
    const [left, top] = floorPoint(x + 0.5, y + 0.5);
    return [left + 570, top + 368] as const;
  };
  // No mouseup follows, so the picture catches the drag while it is still going on.
  editor.mousedown(...at(from));
  editor.mousemove(...at(to));
}

/**
 * Name, x, y and level, then one bubble for each remaining string: Noah gets two, the others one.
 */
const GUESTS = [
  ['Noah', 7, 3, 31, 'Tea is ready and there is apple cake on the table', 'Welcome, everybody!'],
  ['Ronja', 8, 9, 22, 'Nice rug!'],
  ['<b>Emil</b>', 3, 8, 100, 'Hippopotamuses'],
  ['Signe B.', 11, 6, 12, '🐶'],
] as const;

function chatOf(editor: RoomEditor): RoomChat {
  const guests = GUESTS.map(([name, x, y, level, ...words], i) => {
    // Boys and girls take turns, starting at index 2: the guests wear boys[2], girls[3], boys[4]
    // and girls[5].
    const avatar = (i % 2 ? outfits.girls : outfits.boys)[i + 2] ?? '';
    const record = accountRecord(100 + i, { name, level, avatar: JSON.stringify({ avatarString: avatar }) });
    const account = AccountDataStore.get().createAccount(record);
    const guest = new RoomPlacedAvatar(account, x, y, i % 2, () => editor.paint());
    for (const line of words) guest.addChatBubble(new RoomChatBubble(line));
    return guest;
  });
  return {
    isJoined: () => true,
    getRoomPlacedAvatars: () => guests,
    getAvatarOnFloorGridPos: () => undefined,
    sendAvatarMoveTo: () => undefined,
    paintSpeechBubbles(context, bounds) {
      // The font is set on the context before the bubbles are painted on that same context.
      context.font = RoomFont.SPEECH;
      for (const bubble of guests.flatMap((guest) => guest.getChatBubbles())) bubble.paint(context, 24, bounds);
    },
  };
}

window.scenes = {
  async guests() {
    const editor = await show(furnished(13));
    editor.setRoomChatSession(chatOf(editor));
    // Time for the avatars to arrive. The paint after it draws the room again with what is there
    // by then.
    await pause(1500);
    editor.paint();
    await pause(100);
  },
  async signs() {
    const editor = await show(furnished(8));
    const chat = chatOf(editor);
    // Spreading works because chatOf returns a plain object whose methods use closures and not
    // this. The guests stay, but their bubbles are not painted.
    editor.setRoomChatSession({ ...chat, paintSpeechBubbles: () => undefined });
    await pause(1500);
    editor.mouseclick(0, 0, true);
    await pause(100);
  },
  async floor() {
    const editor = await show(furnished(8));
    editor.startEditmode();
    drag(editor, [1, 5], [4, 4]);
    await pause(100);
  },
  async wall() {
    const editor = await show(furnished(10));
    editor.startEditmode();
    // 5000 lies clear of the numbers furnished hands out, so the new clock isn't taken for a thing
    // already in the room.
    editor.insertRoomItem(CLOCK, 5000, undefined, () => true);
    await pause(600);
  },
  async pictures() {
    const $place = $('#pavrin_content').addClass('small').empty();
    // A fixed choice, plus up to two things from each look, so the sheet grows with rooms.json and
    // may show an id twice.
    const some = [
      352,
      58,
      46,
      28,
      351,
      65,
      ...looks.flatMap(({ things }) => things.slice(0, 2).map(({ id }) => id)),
      9,
    ];
    for (const [i, riid] of some.entries()) {
      const painter = new RoomItemPaintCanvas(92, 110);
      $place.append(painter.getCanvas());
      // The next picture starts after this one has reported back. Angles alternate between 0 and
      // 1.
      await new Promise<void>((resolve) => void painter.paint(riid, { angle: i % 2 }, resolve));
    }
  },
};

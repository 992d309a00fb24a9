/*
 * Plays through furnishing one's own room, from the first save to a refused one and a No to the
 * question about changes. Each visit builds a new page, editor and `Furnishing`, while the room
 * cache carries over. The long test is one chain, in which each step relies on the state that the
 * step before has left.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import dialogs from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $ } from '../../../framework/dom/ElementSet.ts';
import { OverlayController } from '../../../framework/overlays/OverlayController.ts';
import { parseFJOR } from '../../../framework/pages/fjorTagFactory.ts';
import { Page } from '../../../framework/pages/Page.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { logIn } from '../../../testing/logIn.ts';
import room from '../room.fjor?raw';
import { RoomCache } from '../RoomCache.ts';
import { RoomEditor } from '../RoomEditor.ts';
import { RoomPlacedAvatar } from '../RoomPlacedAvatar.ts';
import { bringFurniture, riidOf, thingRecord } from '../testing/furniture.ts';
import { Furnishing } from './Furnishing.ts';

const HOME = 7;
let editor: RoomEditor;
let page: Page;

const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms);
const saves = () => FakeSocket.last.names().filter((name) => name === 'room.save').length;
const isAsked = () => $('#overlayContainer .dialog-buttons').length > 0;
/**
 * Presses the last match and gives timers 600 ms to run; a missing button is passed over in
 * silence.
 */
const press = async (selector: string) => {
  $(selector).elements.at(-1)?.click();
  await wait(600);
};
const save = () => press('.room-menu-save-room');
const stop = () => press('.room-menu-stop-edit');
/**
 * The first button is the No, which undoes the changes.
 */
const answerNo = () => press('#overlayContainer .dialog-buttons > :first-child');

/** Comes home; the realm is asked for the room the first time alone. */
async function comeHome(): Promise<void> {
  // Leaving the old page runs its close function, which also stops furnishing. The first time
  // there is no page yet.
  page?.doUnload();
  page = new Page(5, pavrin);
  $('#frame').html(parseFJOR(room.replace(/<script>[^]*<\/script>/, '')));
  RoomCache.get((cache) => {
    editor = new RoomEditor(cache.getRoom());
    new Furnishing($('.room-page'), page, editor, cache);
  });
  await wait(100);
}

beforeEach(async () => {
  await logIn();
  FeatureUsageTracker.init(() => undefined);
  useTemplates(dialogs);
  bringFurniture();
  vi.spyOn(RoomPlacedAvatar.prototype, 'updateAvatar').mockImplementation(() => undefined);
});

afterEach(async () => {
  OverlayController.get().closeAll();
  await wait(1000);
});

it('a room that was never saved is saved as it is; nobody is asked about what is on its way; a No is for good', async () => {
  vi.spyOn(console, 'error').mockReturnValue(); // a refusal is logged when it is shown
  await comeHome();
  FakeSocket.last.answer('rooms.get', { ri: [thingRecord('table', 1)], rooms: [] });
  await wait(100);
  await press('.room-menu-start-edit');
  await save();
  await save();
  // The second press sends nothing, because the room still equals what is on its way. Its id stays
  // 0 until the answer brings 7.
  expect([saves(), editor.getRoom().getRoomId()]).toEqual([1, 0]);
  FakeSocket.last.answer('room.save', { rid: HOME });
  expect(editor.getRoom().getRoomId()).toBe(HOME);

  editor.insertRoomItem(riidOf('table'), 1);
  await save();
  await stop();
  // The table is part of the save that is under way, so stopping has nothing to ask.
  expect([saves(), isAsked()]).toEqual([2, false]);
  // The refusal comes while the page is open: the draft is taken up, editing starts again and
  // saving is possible.
  FakeSocket.last.answer('room.save', { errorType: 1, isCustom: true });
  await press('#overlayContainer button');
  await stop(); // the page has gone on furnishing
  expect(isAsked()).toBe(true);
  await answerNo();
  await press('.room-menu-start-edit');
  // The room has an id now and nothing has changed, so there is nothing to save.
  expect($('.room-menu-save-room').hasClass('disabled')).toBe(true);
  await stop();
  await comeHome();
  // A draft left behind would have reopened edit mode and brought the table back.
  expect([editor.getRoom().getPlacedItems(), $('.room-menu-edit-mode').hasClass('hidden')]).toEqual([[], true]);
});

/*
 * Plays room chats against a fake socket: the tests push what the realm would tell, press and type
 * as a player would, and look at the page or at the packets that went out. `visit` sets up a chat
 * in the room of HOST, and the ids given to it are further guests, so passing OWN means the player
 * has joined already. `editor` is shared and replaced by each `visit`, so clicks into the room
 * must come after it.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { RoomChatMessageType, RoomChatPrivacyType, RoomUpdateType } from '../../../../contract/codes/items.ts';
import dialogs from '../../../framework/dialogs/SimpleTextOverlay.overlayTemplate.fjor?raw';
import { $, $new } from '../../../framework/dom/ElementSet.ts';
import { pavrin } from '../../../framework/pavrin.ts';
import { FakeSocket } from '../../../framework/testing/FakeSocket.ts';
import { useTemplates } from '../../../framework/testing/useTemplates.ts';
import { FeatureUsageTracker } from '../../../framework/util/FeatureUsageTracker.ts';
import { AccountDataStore } from '../../../players/accounts/AccountDataStore.ts';
import { logIn } from '../../../testing/logIn.ts';
import { accountRecord } from '../../../testing/records.ts';
import { RoomEditor } from '../RoomEditor.ts';
import { RoomPlacedAvatar } from '../RoomPlacedAvatar.ts';
import { createStarterRoom } from '../starterRoom.ts';
import { bringFurniture } from '../testing/furniture.ts';
import rules from './ChatRules.overlayTemplate.fjor?raw';
import { PinLockOverlay } from './PinLockOverlay.ts';
import lock from './PinLockOverlay.overlayTemplate.fjor?raw';
import chat from './RoomChat.template.fjor?raw';
import { RoomChatController } from './RoomChatController.ts';

const [OWN, HOST, OTHER] = [1, 8, 9];
const ROOM = 7;
const { PUBLIC, PINCODE } = RoomChatPrivacyType;
const { TEXT, JOINED_CHAT } = RoomChatMessageType;

let editor: RoomEditor;
/**
 * Each guest stands in a cell of their own: the place in the list is x, and y is 5 for everybody.
 */
const guests = (...ids: number[]) => ids.map((a, place) => ({ a, xya: [place, 5, 0] }));
/**
 * `fields` come last and can replace the type, which is how a test ends the chat. Another `rid`
 * makes it news of a different room.
 */
const update = (fields: object, rid = ROOM) =>
  FakeSocket.last.push('room.chat.update', { rid, type: RoomUpdateType.PRIVACY_CHANGED, ...fields });
const say = (a: number, m: string) => FakeSocket.last.push('room.chat.receive', { msg: { a, t: TEXT, m } });
const lines = () => $('.room-chat-log p').elements.map((line) => line.textContent);
const field = () => $('.room-chat-input');
const sent = () => FakeSocket.last.names().filter((name) => name === 'room.chat.send').length;
function write(words: string): void {
  vi.advanceTimersByTime(2500);
  field().val(words);
  $('.room-chat-bar').trigger('submit');
}
const isJoined = () => $('.room-chat-container').hasClass('joined');

/** Looks into the room of somebody else, where a chat is going on. */
function visit(priv: RoomChatPrivacyType = PUBLIC, ...ids: number[]): void {
  const $page = $new('div').append($new('div', 'room-chat-container').append($new('button', 'room-chat-create')));
  $('#pavrin_content').append($page);
  // The names carry a tag on purpose: if they were inserted as markup, the tag would vanish from
  // the text that `lines` reads.
  for (const id of [HOST, OTHER]) AccountDataStore.get().createAccount(accountRecord(id, { name: `<i>${id}` }));
  const owner = AccountDataStore.get().createAccount(accountRecord(HOST));
  editor = new RoomEditor(createStarterRoom(false, HOST, ROOM));
  const log = [{ a: OTHER, t: TEXT, m: 'Before' }];
  const session = { priv, guests: guests(HOST, ...ids), guestsR: [] } as never;
  new RoomChatController($page, pavrin.getPage(), editor, owner, { session, log });
}

beforeEach(async () => {
  // The consent to the rules is kept here for a week. Left over from another test, it would keep
  // the rules from showing up.
  localStorage.clear();
  await logIn();
  bringFurniture();
  vi.spyOn(RoomPlacedAvatar.prototype, 'updateAvatar').mockImplementation(() => undefined);
  FeatureUsageTracker.init(() => undefined);
  useTemplates(dialogs + chat + lock + rules);
});

it('whoever looks in sees the guests, and reads what is said once they are one of them', () => {
  // Only HOST is a guest, so the player is looking in from outside: the line that follows is not
  // shown, while the button already counts one guest.
  visit();
  say(HOST, 'Nobody reads this');
  expect([lines(), isJoined(), $('.room-chat-info-btn').text().trim()]).toEqual([[], false, '1']);
  // News of room 8 lists the player as a guest, but the chat in room 7 must not take it for its
  // own.
  update({ guests: guests(HOST, OWN) }, ROOM + 1);
  expect(isJoined()).toBe(false);
  update({ guests: guests(HOST, OWN), priv: PINCODE });
  expect([isJoined(), $('.room-chat-info-btn .icon-lock').length]).toEqual([true, 1]);
  FakeSocket.last.push('room.chat.receive', { msg: { a: OTHER, t: JOINED_CHAT } });
  say(OTHER, '<b>Hi</b> :)');
  // Neither the log from before nor the line said while looking in turns up after joining. Tags in
  // name and words stay visible as text, and the smiley has become an emoji.
  expect(lines()).toEqual(['- [2784] -', `<i>${OTHER}\u00A0<b>Hi</b> 😃`]);
  update({ guests: guests(HOST) });
  expect(isJoined()).toBe(false);
});

it('the rules come before the first line of the week, and a refused line is not lost', () => {
  visit(PUBLIC, OWN);
  write('Hello');
  $('.room-chat-rules-no').trigger('click');
  // Declining sends nothing, even when some time has passed, and the words stay in the field for
  // another try.
  vi.advanceTimersByTime(1000);
  expect([sent(), field().val()]).toEqual([0, 'Hello']);
  write('Hello');
  $('.room-chat-rules-yes').trigger('click');
  expect([sent(), field().val()]).toEqual([1, '']);
  const no = { errorType: 'no', isCustom: true, showNono: true, errorText: 'Kind!' };
  FakeSocket.last.answer('room.chat.send', no);
  expect([$('.simpleText-content').text(), field().val()]).toEqual(['Kind!', 'Hello']);
  write('Hello!');
  // Submitting again straight after a line adds no packet: the count stays at 2, one for the
  // refused line and one for this.
  $('.room-chat-bar').trigger('submit');
  expect(FakeSocket.last.packet('room.chat.send')).toMatchObject({ rid: ROOM, msg: 'Hello!', o: true });
  expect(sent()).toBe(2);
  FakeSocket.last.answer('room.chat.send', { pong: true });
  // `renewRulesSoon` dates the consent back so that it lapses after 60,000 ms. These 61,000 and
  // the 2,500 in `write` go past that, so the third line brings the rules instead of being sent.
  vi.advanceTimersByTime(61_000);
  write('Again');
  expect([sent(), $('.room-chat-rules').length > 0]).toEqual([2, true]);
});

it('the player walks at once, whatever the realm tells of steps before', () => {
  const setChat = vi.spyOn(RoomEditor.prototype, 'setRoomChatSession');
  visit(PUBLIC, OWN);
  const own = () => setChat.mock.lastCall?.[0]?.getRoomPlacedAvatars().find((guest) => guest.getAccountId() === OWN);
  // Clicks the middle of floor cell x, 9, with the back corner of the floor at 570, 368. For x = 8
  // that is 530, 728, which lies -40, 360 from the corner, and `floorCellAt` makes 8, 9 of it.
  const walk = (x: number) => editor.mouseclick(570 + 40 * (x - 9), 368 + 20 * (x + 10));
  walk(8);
  walk(9);
  FakeSocket.last.answer('room.chat.action', {});
  // The realm reports cell 8, 9 when the player has already gone on to 9, 9. Taking its word for
  // the own figure would pull it back a step.
  update({ guests: [{ a: OWN, xya: [8, 9, 0] }] });
  expect([own()?.x, own()?.y]).toEqual([9, 9]);
});

it('with the chat go its guests, and the signs over them', () => {
  const setChat = vi.spyOn(RoomEditor.prototype, 'setRoomChatSession');
  const doAction = vi.spyOn(RoomPlacedAvatar.prototype, 'doAction').mockReturnValue();
  visit();
  // The place of the host's sign is read while the chat is running, so the press after its end
  // hits the very same spot and shows that nothing is left there.
  const [x = 0, y = 0] = setChat.mock.lastCall?.[0]?.getRoomPlacedAvatars()[0]?.getBubbleOrigin() ?? [];
  const pressSign = () => editor.mouseclick(570 + x, 368 + y);
  editor.mouseclick(0, 0, true);
  pressSign();
  update({ type: RoomUpdateType.CHAT_ENDED });
  pressSign();
  expect(doAction).toHaveBeenCalledOnce();
});

it('a PIN code is a number, and goes out once', () => {
  const onCode = vi.fn();
  PinLockOverlay.ask(onCode);
  // Digits are found by what is written on the key, proceed and delete by their class.
  const press = (name: string) =>
    $('.keypad .key').each((key) => {
      if (key.textContent === name || key.classList.contains(name)) key.click();
    });
  // The first proceed comes after only two digits and calls nothing. Then 4, 3, delete and 2 make
  // 0042, the 5 finds no room any more, and the number handed over is 42. The last proceed must
  // not send it again.
  for (const key of ['0', '0', 'proceed', '4', '3', 'delete', '2', '5', 'proceed', 'proceed']) press(key);
  expect(onCode).toHaveBeenCalledExactlyOnceWith(42);
});

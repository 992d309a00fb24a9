/*
 * Stages a furnished room with a chat in it, and the PIN and rules overlays of that chat, as named
 * scenes handed to openInTurn. The stage and the furniture are awaited first, because the accounts
 * below take their clothes from outfits, which setStage fills. talk then builds a new canvas,
 * editor and session from the same people and lines for each of its two scenes, while the PIN
 * scenes type through the on-screen keypad.
 */
import { $, $new } from '../../../client/framework/dom/ElementSet.ts';
import { pavrin } from '../../../client/framework/pavrin.ts';
import { FeatureUsageTracker } from '../../../client/framework/util/FeatureUsageTracker.ts';
import { AccountDataStore } from '../../../client/players/accounts/AccountDataStore.ts';
import { askForChatRules } from '../../../client/screens/rooms/chat/askForChatRules.ts';
import { PinLockOverlay } from '../../../client/screens/rooms/chat/PinLockOverlay.ts';
import { RoomChatSession } from '../../../client/screens/rooms/chat/RoomChatSession.ts';
import { RoomEditor } from '../../../client/screens/rooms/RoomEditor.ts';
import { createStarterRoom } from '../../../client/screens/rooms/starterRoom.ts';
import { accountRecord } from '../../../client/testing/records.ts';
import { AccountType } from '../../../contract/codes/accounts.ts';
import { RoomChatMessageType, RoomChatPrivacyType } from '../../../contract/codes/items.ts';
import type { RoomChatLine } from '../../../contract/roomChat.ts';
import { openInTurn } from './openInTurn.ts';
import { outfits, setStage } from './standIns.ts';
import { bringFurniture } from './withFurniture.ts';

await setStage();
FeatureUsageTracker.init(() => undefined);
await bringFurniture();

/** The player, the owner of the room, and one of each kind that has a colour of its own. */
const OWN = 50;
const PEOPLE: [id: number, name: string, type: AccountType][] = [
  [60, 'Noah', AccountType.NORMAL],
  [61, 'Alva', AccountType.NORMAL],
  [62, 'Marel', AccountType.FRIEND_MAREL_CHARACTER],
  [63, 'Pincushion', AccountType.MODERATOR],
  [64, '<b>Emil</b>', AccountType.NORMAL],
];
/**
 * The position in PEOPLE picks the outfit, so Noah at 0 wears outfits.girls[0]. He is also
 * people[0], the owner handed to the session in talk, so the order of PEOPLE matters.
 */
const people = PEOPLE.map(([id, name, type], place) => {
  const avatar = JSON.stringify({ avatarString: outfits.girls[place] });
  return AccountDataStore.get().createAccount(accountRecord(id, { name, type, avatar }));
});

const { TEXT, JOINED_CHAT, LEFT_CHAT, IDLE_KICKED, ROOM_UPDATED, PRIVACY_CHANGED_PINCODE } = RoomChatMessageType;
/**
 * One TEXT line has no m, and some messages contain "<", so that an empty text and markup
 * characters both pass through the log.
 */
const LINES: RoomChatLine[] = [
  { a: 61, t: IDLE_KICKED },
  { a: 60, t: TEXT, m: 'I have moved the sofa. Better?' },
  { a: 60, t: ROOM_UPDATED },
  { a: 62, t: TEXT, m: 'What a lovely room!' },
  { a: 61, t: JOINED_CHAT },
  { a: 61, t: TEXT, m: 'Hello! Where did you get that blue lamp? <3' },
  { a: 63, t: TEXT, m: 'Have fun, and be kind to each other.' },
  { a: 60, t: PRIVACY_CHANGED_PINCODE },
  { a: OWN, t: TEXT, m: 'Can my dog come in? <b>' },
  { a: 64, t: TEXT },
  { a: 64, t: LEFT_CHAT },
  { a: 60, t: TEXT, m: 'Of course! Bones for all 🦴' },
];

function talk(isTall: boolean): void {
  const canvas = document.createElement('canvas');
  canvas.style.cssText = 'position: absolute; width: 900px; top: 120px; left: 0';
  const $container = $new('div', 'room-chat-container');
  $('#frame').empty().append(canvas).append($container);
  const editor = new RoomEditor(createStarterRoom(false, 60), { canvas });
  // Guests stand four cells apart and face alternate ways: places 0, 1 and 2 give [4, 7, 0], [8,
  // 7, 1] and [12, 7, 0].
  const guests = [OWN, 60, 61].map((a, place) => ({
    a,
    xya: [4 + 4 * place, 7, place % 2] as [number, number, number],
  }));
  const place = { page: pavrin.getPage(), editor, owner: people[0]!, $container };
  const chat = new RoomChatSession(place, { priv: RoomChatPrivacyType.PINCODE, guests, guestsR: [64] }, LINES);
  // The last four lines go in twice, first as part of the history given to the constructor and
  // then as messages that arrive live.
  for (const line of LINES.slice(-4)) chat.receivedMessage(line);
  $container.find('.room-chat-log-wrapper').toggleClass('full', isTall);
}

/**
 * Digits 1 to 9 match the position of their key, but 0 is the eleventh child: '2708' clicks
 * children 2, 7, 11 and 8.
 */
const press = (digits: string): void => {
  for (const digit of digits)
    $('.keypad .key')
      .filter(`:nth-child(${digit === '0' ? 11 : digit})`)
      .trigger('click');
};
const nothing = (): void => undefined;

openInTurn({
  talk: () => talk(false),
  log: () => talk(true),
  choose() {
    PinLockOverlay.choose(nothing);
    press('27');
  },
  ask() {
    PinLockOverlay.ask(nothing);
    press('2708');
  },
  rules: () => askForChatRules(nothing, nothing),
});

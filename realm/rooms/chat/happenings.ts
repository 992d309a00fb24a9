import { Achievements } from '../../../contract/codes/accounts.ts';
import { RoomChatMessageType, type RoomChatPrivacyType, RoomUpdateType } from '../../../contract/codes/items.ts';
import type { Answer } from '../../../contract/messages.ts';
import { countOnce } from '../../badges/badges.ts';
import { blockedEitherWay } from '../../friends/blocks.ts';
import { Call } from '../../framework/Call.ts';
import { tellAll, tellEveryFollower } from '../../framework/tellAll.ts';
import type { Turn } from '../../framework/Turn.ts';
import { roomTopic } from '../savedRooms.ts';
import { rememberLine } from './lastLines.ts';
import { chatOfGuest, LINE_OF_TERMS, RoomChat, roomChats, type Spot, type Terms } from './RoomChat.ts';

const { JOINED_CHAT, LEFT_CHAT, ROOM_UPDATED, TEXT } = RoomChatMessageType;
const { SESSION_CREATED, PRIVACY_CHANGED, AVATAR_MOVED, CHAT_ENDED, ACCOUNT_JOINED_CHAT, ACCOUNT_LEFT_CHAT } =
  RoomUpdateType;

/** Whoever starts a chat is its first guest. */
export function open(turn: Turn, owner: number, roomId: number, terms: Terms, spot: Spot): RoomChat {
  leaveAll(turn, owner);
  const chat = new RoomChat(owner, roomId, turn.now, terms);
  chat.welcome(owner, spot, turn.now, turn instanceof Call);
  roomChats(turn.realm).set(owner, chat);
  const news = { rid: roomId, type: SESSION_CREATED, session: chat.session };
  tellEveryFollower(turn, roomTopic(owner), 'room.chat.update', news);
  return chat;
}

export function changeTerms(turn: Turn, chat: RoomChat, terms: Terms): void {
  if (!chat.isPublic) chat.log.length = 0; // what was said among a few isn't for those who come now
  chat.terms = terms;
  tellUpdate(turn, chat, PRIVACY_CHANGED);
  write(turn, chat, chat.owner, LINE_OF_TERMS[terms.privacy satisfies RoomChatPrivacyType]);
}

export function join(turn: Turn, chat: RoomChat, player: number, spot: Spot): void {
  if (chat.guests.has(player)) {
    move(turn, chat, player, spot);
    return;
  }
  leaveAll(turn, player);
  chat.welcome(player, spot, turn.now, turn instanceof Call);
  tellUpdate(turn, chat, ACCOUNT_JOINED_CHAT);
  write(turn, chat, player, JOINED_CHAT);
}

function leaveAll(turn: Turn, player: number): void {
  const other = chatOfGuest(turn.realm, player);
  if (other) leave(turn, other, player);
}

/** A player is gone for good, and with them the chat in their room. Nothing is counted for them any more. */
export function leaveForGood(turn: Turn, player: number): void {
  const own = roomChats(turn.realm).get(player);
  if (own) close(turn, own);
  leaveAll(turn, player);
}

/** The last one who leaves ends the chat. `why` is the line that tells the others. */
export function leave(turn: Turn, chat: RoomChat, player: number, why: RoomChatMessageType = LEFT_CHAT): void {
  if (chat.guests.size === 1) countLonely(turn, chat);
  chat.dismiss(player);
  tellUpdate(turn, chat, ACCOUNT_LEFT_CHAT);
  tellAll(turn, player, 'room.chat.mainmenu.update', { removeBtn: true });
  if (chat.guests.size === 0) close(turn, chat);
  else write(turn, chat, player, why);
}

export function end(turn: Turn, chat: RoomChat, isByModerator = false): void {
  countLonely(turn, chat);
  close(turn, chat, isByModerator);
}

/** Comes before the chat itself changes: the store can still say no, and a chat doesn't go back to what it was. */
function countLonely(turn: Turn, chat: RoomChat): void {
  if (!chat.hasHadCompany) countOnce(turn, chat.owner, Achievements.NO_ONE_JOINED);
}

function close(turn: Turn, chat: RoomChat, isByModerator = false): void {
  roomChats(turn.realm).delete(chat.owner);
  const news = { rid: chat.roomId, type: CHAT_ENDED, ...(isByModerator && { mod: true }) };
  tellEveryFollower(turn, roomTopic(chat.owner), 'room.chat.update', news);
  turn.tell(chat.guests.keys(), 'room.chat.mainmenu.update', { removeBtn: true });
}

export function move(turn: Turn, chat: RoomChat, player: number, spot: Spot): void {
  const guest = chat.guests.get(player);
  if (!guest) return;
  Object.assign(guest, spot, { lastDeed: turn.now });
  tellUpdate(turn, chat, AVATAR_MOVED);
}

export function say(turn: Turn, chat: RoomChat, player: number, words: string): void {
  const guest = chat.guests.get(player);
  if (guest) guest.lastDeed = turn.now;
  rememberLine(turn, chat.roomId, player, words);
  write(turn, chat, player, TEXT, words);
  tellElsewhere(turn, chat, true);
}

/** Those who talk in the room read that it has changed. */
export function tellOfFurnishing(turn: Turn, owner: number): void {
  const chat = roomChats(turn.realm).get(owner);
  if (chat) write(turn, chat, owner, ROOM_UPDATED);
}

/** What somebody sees and hears of the chat who opens the room. */
export function heardBy({ realm, store, player }: Call, owner: number): Pick<Answer<'room.get'>, 'session' | 'log'> {
  const chat = roomChats(realm).get(owner);
  if (!chat) return {};
  const { session, log, guests, isPublic } = chat;
  if (!isPublic && !guests.has(player)) return { session };
  const blocked = blockedEitherWay(store, player);
  return { session, log: log.filter(({ a, t }) => t !== TEXT || !blocked.includes(a)) };
}

/** A guest turns to another page. */
export function offerWayBack(call: Call, owner: number): void {
  const chat = roomChats(call.realm).get(owner);
  if (chat?.guests.has(call.player)) call.tellAsker('room.chat.mainmenu.update', menuButton(chat));
}

/**
 * In a public chat everybody hears who has the room open. Elsewhere children talk because nobody else listens.
 * Words never pass between two of whom one has blocked the other.
 */
function write(turn: Turn, chat: RoomChat, player: number, kind: RoomChatMessageType, words?: string): void {
  const players = [...turn.realm.sessions.all()].flatMap((session) => session.player ?? []);
  const hearers = new Set(chat.isPublic ? players : chat.guests.keys());
  if (kind === TEXT) for (const other of blockedEitherWay(turn.store, player)) hearers.delete(other);
  const msg = { a: player, t: kind, ...(words !== undefined && { m: words }) };
  chat.write(msg);
  tellEveryFollower(turn, roomTopic(chat.owner), 'room.chat.receive', { msg }, hearers);
}

function tellUpdate(turn: Turn, chat: RoomChat, type: RoomUpdateType): void {
  const news = { rid: chat.roomId, type, ...chat.session };
  tellEveryFollower(turn, roomTopic(chat.owner), 'room.chat.update', news);
  if (type === ACCOUNT_JOINED_CHAT || type === ACCOUNT_LEFT_CHAT) tellElsewhere(turn, chat, false);
}

/** Guests who have turned to another page have a button there that leads back. */
function tellElsewhere(turn: Turn, chat: RoomChat, isNew: boolean): void {
  const topic = roomTopic(chat.owner);
  const isHere = (player: number) => turn.realm.sessions.ofPlayer(player).some((session) => session.follows(topic));
  const elsewhere = [...chat.guests.keys()].filter((player) => !isHere(player));
  turn.tell(elsewhere, 'room.chat.mainmenu.update', menuButton(chat, isNew));
}

/** What the button of the main menu shows. */
export const menuButton = ({ roomId, guests }: RoomChat, isNew = false) => ({
  id: roomId,
  g: guests.size,
  ...(isNew && { i: true }),
});

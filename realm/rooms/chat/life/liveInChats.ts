import { RoomChatPrivacyType } from '../../../../contract/codes/items.ts';
import { LevelRewardId } from '../../../../contract/codes/levelRewards.ts';
import type { Turn } from '../../../framework/Turn.ts';
import { blockedEitherWay } from '../../../friends/blocks.ts';
import { friendsOf } from '../../../friends/friends.ts';
import { anyOf, happens } from '../../../players/chance.ts';
import { ownAmong } from '../../../players/company.ts';
import { savedRoomOf } from '../../savedRooms.ts';
import { end, join, leave, move, open } from '../happenings.ts';
import { chatOfGuest, type RoomChat, roomChats, type Terms } from '../RoomChat.ts';
import { freeSpot } from './freeSpot.ts';
import { SECRET, secretHost } from './secretChat.ts';
import { talk } from './talk.ts';

const { PUBLIC, PINCODE } = RoomChatPrivacyType;

/** So many public chats go on while somebody is there. */
const CHATS = 2;
/** So many of the realm's own players come into each. */
const COMPANY = 4;
/** On average so many seconds pass until the next one comes, and until somebody walks. */
const COMING = 25;
const WALKING = 9;
/** The same until one of them leaves, and until the host has had enough of it. */
const STAYING = 100;
const HOSTING = 1200;
/** Nobody waits longer than this for the first friend, in seconds. */
const PATIENCE = 100;

/** The realm's own players meet in their rooms, and drop in where a person has opened theirs. Without visitors all rest. */
export function liveInChats(turn: Turn): void {
  const { realm } = turn;
  const people = realm.sessions.present();
  if (people.size === 0) return;
  openPublicChats(turn);
  openSecretChat(turn, people);
  for (const chat of roomChats(realm).values()) {
    makeWayFor(turn, chat, people);
    const own = whoStays(turn, chat);
    if (roomChats(realm).get(chat.owner) !== chat) continue; // it is over
    comeIn(turn, chat, own);
    const walker = happens(WALKING) ? anyOf(own) : undefined;
    if (walker !== undefined) move(turn, chat, walker, freeSpot(turn.store, chat, walker));
    talk(turn, chat, own);
  }
}

/** Whoever begins to play one of the realm's own players is in no chat that they don't know of. */
function makeWayFor(turn: Turn, chat: RoomChat, people: ReadonlySet<number>): void {
  const isTakenOver = (player: number) => people.has(player) && chat.guests.get(player)?.isPerson === false;
  if (isTakenOver(chat.owner)) end(turn, chat);
  else for (const player of chat.guests.keys()) if (isTakenOver(player)) leave(turn, chat, player);
}

/** Now and then somebody has to go. Where only the realm's own players are left, the host closes the door. */
function whoStays(turn: Turn, chat: RoomChat): number[] {
  const { realm } = turn;
  const own = ownAmong(turn, chat.guests.keys());
  const isAmongThemselves = own.length === chat.guests.size && own.includes(chat.owner);
  if (isAmongThemselves && happens(HOSTING)) {
    end(turn, chat);
    return [];
  }
  const goes = happens(STAYING) ? anyOf(own.filter((guest) => guest !== chat.owner)) : undefined;
  if (goes !== undefined) leave(turn, chat, goes);
  const staying = own.filter((guest) => guest !== goes);
  for (const guest of staying) realm.awake.add(guest); // nobody falls asleep among friends
  return staying;
}

/** Those of the realm's own players that may join chats. */
function whoMayCome(turn: Turn): number[] {
  const sql = 'select player from owned_rewards where reward = ?';
  return ownAmong(turn, turn.store.numbers(sql, LevelRewardId.REWARD_USE_ROOMCHAT));
}

const whoIsFree = (turn: Turn): number[] => whoMayCome(turn).filter((player) => !chatOfGuest(turn.realm, player));

/** Friends come from wherever they are, but not from another person. */
function friendsOfPerson(turn: Turn, person: number): number[] {
  const friends = new Set(friendsOf(turn.store, person));
  const isAmongOthers = (player: number) => {
    const chat = chatOfGuest(turn.realm, player);
    return !chat || (chat.owner !== player && ownAmong(turn, chat.guests.keys()).length === chat.guests.size);
  };
  return whoMayCome(turn).filter((player) => friends.has(player) && isAmongOthers(player));
}

function openPublicChats(turn: Turn): void {
  const { realm, store } = turn;
  const chats = [...roomChats(realm).values()];
  const hosted = chats.filter(({ isPublic, owner }) => isPublic && ownAmong(turn, [owner]).length > 0);
  if (hosted.length >= CHATS) return;
  const isHost = (player: number) =>
    player !== secretHost(store) && !roomChats(realm).has(player) && savedRoomOf(store, player) !== undefined;
  const host = anyOf(whoIsFree(turn).filter(isHost));
  if (host !== undefined) begin(turn, host, { privacy: PUBLIC });
}

/** Somebody was told a code, and finds the chat for it whenever they are there. */
function openSecretChat(turn: Turn, people: ReadonlySet<number>): void {
  const { realm, store } = turn;
  const host = secretHost(store);
  if (host === undefined || roomChats(realm).has(host) || ownAmong(turn, [host]).length === 0) return;
  const isInvited = friendsOf(store, host).some((friend) => people.has(friend));
  if (isInvited) begin(turn, host, { privacy: PINCODE, pin: SECRET.pin });
}

/** Some are there already when the first visitor looks in. */
function begin(turn: Turn, host: number, terms: Terms): void {
  const { realm, store } = turn;
  const roomId = savedRoomOf(store, host)?.id;
  if (roomId === undefined) return;
  realm.awake.add(host);
  const chat = open(turn, host, roomId, terms, { x: 0, y: 0, angle: 0 });
  move(turn, chat, host, { ...freeSpot(store, chat, host), angle: 0 });
  for (let guests = 1; guests < COMPANY; guests++) sendIn(turn, chat, whoIsFree(turn));
}

function sendIn(turn: Turn, chat: RoomChat, players: readonly number[]): void {
  const { realm, store } = turn;
  const blocked = new Set([chat.owner, ...chat.guests.keys()].flatMap((one) => blockedEitherWay(store, one)));
  const welcome = players.filter((player) => !chat.guests.has(player) && !blocked.has(player));
  const player = anyOf(welcome.filter((one) => realm.awake.has(one))) ?? anyOf(welcome);
  if (player === undefined) return;
  realm.awake.add(player);
  join(turn, chat, player, freeSpot(store, chat, player));
}

/** Friends come to a person, and where there are none or the host is one of them, anybody. Who needs a code has to be told. */
function comeIn(turn: Turn, chat: RoomChat, own: readonly number[]): void {
  const { owner, terms, guests, since } = chat;
  if (own.length >= COMPANY || terms.privacy === PINCODE) return;
  const isOfPerson = ownAmong(turn, [owner]).length === 0;
  const isAlone = isOfPerson && guests.size === 1 && turn.now - since > PATIENCE;
  if (!isAlone && !happens(COMING)) return;
  const friends = isOfPerson ? friendsOfPerson(turn, owner) : [];
  sendIn(turn, chat, friends.length > 0 || !chat.isPublic ? friends : whoIsFree(turn));
}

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
  const free = whoCanCome(turn);
  openPublicChats(turn, free);
  openSecretChat(turn, people);
  for (const chat of roomChats(realm).values()) {
    makeWayFor(turn, chat, people);
    const own = whoStays(turn, chat);
    if (roomChats(realm).get(chat.owner) !== chat) continue; // it is over
    comeIn(turn, chat, own, free);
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

/** Those who may join chats, and are in none. */
function whoCanCome(turn: Turn): Set<number> {
  const sql = 'select player from owned_rewards where reward = ?';
  const players = turn.store.numbers(sql, LevelRewardId.REWARD_USE_ROOMCHAT);
  return new Set(ownAmong(turn, players).filter((player) => !chatOfGuest(turn.realm, player)));
}

function openPublicChats(turn: Turn, free: Set<number>): void {
  const { realm, store } = turn;
  const chats = [...roomChats(realm).values()];
  const hosted = chats.filter(({ isPublic, owner }) => isPublic && ownAmong(turn, [owner]).length > 0);
  if (hosted.length >= CHATS) return;
  const isHost = (player: number) =>
    player !== secretHost(store) && !roomChats(realm).has(player) && savedRoomOf(store, player) !== undefined;
  const host = anyOf([...free].filter(isHost));
  if (host !== undefined) begin(turn, host, { privacy: PUBLIC }, free);
}

/** Some are there already when the first visitor looks in. */
function begin(turn: Turn, host: number, terms: Terms, free: Set<number>): void {
  const { realm, store } = turn;
  const roomId = savedRoomOf(store, host)?.id;
  if (roomId === undefined) return;
  free.delete(host);
  realm.awake.add(host);
  const chat = open(turn, host, roomId, terms, { x: 0, y: 0, angle: 0 });
  move(turn, chat, host, { ...freeSpot(store, chat, host), angle: 0 });
  for (let guests = 1; guests < COMPANY - 1; guests++) sendIn(turn, chat, [...free], free);
}

function sendIn(turn: Turn, chat: RoomChat, players: readonly number[], free: Set<number>): void {
  const blocked = new Set([chat.owner, ...chat.guests.keys()].flatMap((one) => blockedEitherWay(turn.store, one)));
  const welcome = players.filter((player) => free.has(player) && !blocked.has(player));
  const player = anyOf(welcome.filter((one) => turn.realm.awake.has(one))) ?? anyOf(welcome);
  if (player === undefined) return;
  free.delete(player);
  turn.realm.awake.add(player);
  join(turn, chat, player, freeSpot(turn.store, chat, player));
}

/** Friends come to a person, anybody to the others. Who needs a code has to be told. */
function comeIn(turn: Turn, chat: RoomChat, own: readonly number[], free: Set<number>): void {
  const { store, now } = turn;
  const { owner, terms, guests, since } = chat;
  if (own.length >= COMPANY || terms.privacy === PINCODE) return;
  const isOfPerson = ownAmong(turn, [owner]).length === 0;
  const isAlone = isOfPerson && guests.size === 1 && now - since > PATIENCE;
  if (!isAlone && !happens(COMING)) return;
  sendIn(turn, chat, isOfPerson || !chat.isPublic ? friendsOf(store, owner) : [...free], free);
}

/** Somebody was told a code, and finds the chat for it whenever they are there. */
function openSecretChat(turn: Turn, people: ReadonlySet<number>): void {
  const { realm, store } = turn;
  const host = secretHost(store);
  const isInvited = host !== undefined && friendsOf(store, host).some((friend) => people.has(friend));
  if (!isInvited || roomChats(realm).has(host) || ownAmong(turn, [host]).length === 0) return;
  const friends = friendsOf(store, host).filter((friend) => !people.has(friend));
  begin(
    turn,
    host,
    { privacy: PINCODE, pin: SECRET.pin },
    new Set([...whoCanCome(turn)].filter((one) => friends.includes(one))),
  );
}

import { RoomChatMessageType, RoomChatPrivacyType } from '../../../contract/codes/items.ts';
import type { RoomChatLine, RoomChatSessionData } from '../../../contract/roomChat.ts';
import { perRealm } from '../../framework/perRealm.ts';
import type { Realm } from '../../framework/Realm.ts';

/** Whoever comes late reads so many lines. */
const LONGEST_LOG = 200;
const MOST_RECENT = 20;

export interface Spot {
  x: number;
  y: number;
  angle: number;
}

export interface Guest extends Spot {
  /** Unix seconds, as are both. */
  lastDeed: number;
  lastSeen: number;
  /** Their last words were stopped: the rules are due again with the next ones that pass. */
  needsRules: boolean;
  /** Else it is one of the realm's own players, who has come without being asked. */
  isPerson: boolean;
}

export interface Terms {
  privacy: RoomChatPrivacyType;
  /** As a number: a code that begins with noughts loses them on the way. */
  pin?: number | undefined;
}

/** A chat in somebody's room. It lives as long as the realm runs: what was said in it is kept nowhere. */
export class RoomChat {
  readonly owner: number;
  readonly roomId: number;
  /** Unix seconds. */
  readonly since: number;
  terms: Terms;
  readonly guests = new Map<number, Guest>();
  readonly log: RoomChatLine[] = [];
  /** Who left a moment ago, the last one first. */
  #recent: number[] = [];
  /** Whether anybody but the owner has ever come. */
  #hasHadCompany = false;

  constructor(owner: number, roomId: number, since: number, terms: Terms) {
    this.owner = owner;
    this.roomId = roomId;
    this.since = since;
    this.terms = terms;
  }

  get isPublic(): boolean {
    return this.terms.privacy === RoomChatPrivacyType.PUBLIC;
  }

  get hasHadCompany(): boolean {
    return this.#hasHadCompany;
  }

  /** As clients read it. */
  get session(): RoomChatSessionData {
    const guests = [...this.guests].map(([a, { x, y, angle }]) => ({
      a,
      xya: [x, y, angle] as [number, number, number],
    }));
    return { priv: this.terms.privacy, guests, guestsR: this.#recent };
  }

  welcome(player: number, spot: Spot, now: number, isPerson: boolean): void {
    this.guests.set(player, { ...spot, lastDeed: now, lastSeen: now, needsRules: false, isPerson });
    this.#recent = this.#recent.filter((other) => other !== player);
    if (player !== this.owner) this.#hasHadCompany = true;
  }

  dismiss(player: number): void {
    this.guests.delete(player);
    this.#recent = [player, ...this.#recent].slice(0, MOST_RECENT);
  }

  write(line: RoomChatLine): void {
    this.log.push(line);
    if (this.log.length > LONGEST_LOG) this.log.shift();
  }
}

/** The line that tells who may come in from now on. */
export const LINE_OF_TERMS = {
  [RoomChatPrivacyType.PUBLIC]: RoomChatMessageType.PRIVACY_CHANGED_PUBLIC,
  [RoomChatPrivacyType.FRIENDS]: RoomChatMessageType.PRIVACY_CHANGED_FRIENDS,
  [RoomChatPrivacyType.PINCODE]: RoomChatMessageType.PRIVACY_CHANGED_PINCODE,
} as const;

/** All chats that are going on, by the owner of the room. */
export const roomChats: (realm: Realm) => Map<number, RoomChat> = perRealm(() => new Map<number, RoomChat>());

export const chatInRoom = (realm: Realm, roomId: number): RoomChat | undefined =>
  [...roomChats(realm).values()].find((chat) => chat.roomId === roomId);

/** Nobody stands in two rooms. */
export const chatOfGuest = (realm: Realm, player: number): RoomChat | undefined =>
  [...roomChats(realm).values()].find(({ guests }) => guests.has(player));

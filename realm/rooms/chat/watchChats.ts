import { RoomChatMessageType, RoomChatPrivacyType } from '../../../contract/codes/items.ts';
import { isHidden } from '../../consent/withdrawn.ts';
import type { Realm } from '../../framework/Realm.ts';
import type { Turn } from '../../framework/Turn.ts';
import { blockedEitherWay } from '../../friends/blocks.ts';
import { areFriends } from '../../friends/friends.ts';
import type { Store } from '../../store.ts';
import { end, leave } from './happenings.ts';
import { type RoomChat, roomChats } from './RoomChat.ts';

/** Guests who do nothing, or have lost their line, stay for so many seconds. */
const IDLE = 600;
const OFFLINE = 120;

/** As a viewer: whoever is hidden from them is hidden from all. */
const ANYBODY = 0;

/** They have logged out, or were thrown out: nobody is on their way back. */
const hasLeft = ({ awake, sessions }: Realm, player: number): boolean =>
  !awake.has(player) && sessions.ofPlayer(player).length === 0;

/** Once a chat is for friends, nobody else stays in it. */
const isAmongFriends = (store: Store, { owner, terms }: RoomChat, player: number): boolean =>
  terms.privacy !== RoomChatPrivacyType.FRIENDS || player === owner || areFriends(store, owner, player);

/** Whoever has left without a word doesn't stand in the room for ever. */
export function watchChats(turn: Turn): void {
  const { realm, store, now } = turn;
  for (const chat of roomChats(realm).values()) {
    if (isHidden(store, ANYBODY, chat.owner)) {
      end(turn, chat);
      continue;
    }
    const blocked = blockedEitherWay(store, chat.owner);
    const mayStay = (player: number): boolean =>
      !blocked.includes(player) && !isHidden(store, ANYBODY, player) && isAmongFriends(store, chat, player);
    for (const [player, guest] of chat.guests) {
      if (realm.isOnline(player)) guest.lastSeen = now;
      if (now - guest.lastDeed > IDLE) leave(turn, chat, player, RoomChatMessageType.IDLE_KICKED);
      else if (now - guest.lastSeen > OFFLINE || hasLeft(realm, player) || !mayStay(player)) leave(turn, chat, player);
    }
  }
}

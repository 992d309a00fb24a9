/*
 * Answers what clients ask about chats in rooms. The takes of each request check its shape, then
 * answer checks whether this player may do it, and only after that does happenings.ts change the
 * chat and tell the others. A chat is found anew by its room for each request, as it may have
 * ended since the client last heard of it. Chats live in the realm's memory, while rewards, blocks
 * and notes come from the store.
 */
import { AccountType, ModeratorPunishType } from '../../../contract/codes/accounts.ts';
import { RoomChatPrivacyType } from '../../../contract/codes/items.ts';
import { LevelRewardId } from '../../../contract/codes/levelRewards.ts';
import { LONGEST_LINE, type RoomChatMessages } from '../../../contract/roomChat.ts';
import { ROOM_SIZE } from '../../../contract/roomString.ts';
import { accountOf, keepsOrder } from '../../accounts/accounts.ts';
import { blockedEitherWay } from '../../friends/blocks.ts';
import { type Check, flag, oneOf, optional, stringUpTo, whole } from '../../framework/checks.ts';
import type { Call } from '../../framework/Call.ts';
import type { Handlers } from '../../framework/handlers.ts';
import { refusal } from '../../framework/Refusal.ts';
import { type TextId, text } from '../../framework/text.ts';
import { ownedRewards } from '../../levels/levelUp.ts';
import { keepNote } from '../../moderation/notes.ts';
import { anyOf } from '../../players/chance.ts';
import { judgeWords } from '../../words/words.ts';
import { homeOf } from '../savedRooms.ts';
import { checkMayJoin, MOST_GUESTS } from './checkMayJoin.ts';
import { changeTerms, end, join, leave, menuButton, move, open, say } from './happenings.ts';
import { chatInRoom, chatOfGuest, type RoomChat, roomChats, type Terms } from './RoomChat.ts';

const ENDED: TextId = 5937;
const LONGEST_OF_PARTNERS = 500;

const highestPin = 9999;
/**
 * Whole numbers from 0 to 9999, or nothing. A code typed as 0042 arrives as 42 and is compared as
 * that.
 */
const pin = optional<number>((value): value is number => whole(value) && value >= 0 && value <= highestPin);
const cell: Check<number> = (value): value is number => whole(value) && value >= 0 && value < ROOM_SIZE[0];
const side = oneOf([0, 1]);
const spot = { x: cell, y: cell, angle: side };

function findChat(call: Call, roomId: number): RoomChat {
  const chat = chatInRoom(call.realm, roomId);
  if (!chat) throw refusal({ errorText: text(ENDED) });
  return chat;
}

/**
 * For deeds that need a guest: having the room open isn't enough, even in a public chat.
 */
function findAsGuest(call: Call, roomId: number): RoomChat {
  const chat = findChat(call, roomId);
  if (!chat.guests.has(call.player)) throw refusal({ errorText: text(ENDED) });
  return chat;
}

export const chatHandlers: Handlers<RoomChatMessages> = {
  'room.chat.create': {
    takes: { rid: whole, type: oneOf(Object.values(RoomChatPrivacyType)), pin, ...spot },
    answer({ rid, type, pin, x, y, angle }, call) {
      const { realm, store, player } = call;
      const { id, data } = homeOf(call, player);
      const mayStart = ownedRewards(store, player).includes(LevelRewardId.REWARD_USE_ROOMCHAT);
      const hasCode = type !== RoomChatPrivacyType.PINCODE || pin !== undefined;
      // A chat can start only in the player's own room, once that has been saved, and a chat
      // behind a code needs one. A pin of 0 counts as a code.
      if (rid !== id || data === null || !mayStart || !hasCode) throw refusal();
      const terms: Terms = { privacy: type, pin };
      const running = roomChats(realm).get(player);
      // With a chat already running, only its terms change: guests stay, and the spot in the
      // request isn't used.
      if (running) changeTerms(call, running, terms);
      else open(call, player, id, terms, { x, y, angle });
    },
  },
  'room.chat.join': {
    takes: { rid: whole, pin, ...spot },
    answer({ rid, pin, x, y, angle }, call) {
      const chat = findChat(call, rid);
      // Has to come before join, which takes the player out of any other chat. Whoever is refused
      // here stays where they were.
      checkMayJoin(call, chat, pin);
      join(call, chat, call.player, { x, y, angle });
    },
  },
  'room.chat.send': {
    takes: { rid: whole, msg: stringUpTo(LONGEST_OF_PARTNERS), o: flag },
    reachesOthers: true,
    answer({ rid, msg }, call) {
      const { store, player } = call;
      const chat = findAsGuest(call, rid);
      // Trimmed before it is measured, so a line of nothing but spaces is empty and refused, and
      // spaces at the ends don't count towards the length.
      const words = msg.trim();
      const writer = accountOf(store, player);
      // The request lets 500 characters through for everybody, since the kind of writer is known
      // only here; the shorter limit for others is applied now.
      const longest = writer.type === AccountType.PARTNER ? LONGEST_OF_PARTNERS : LONGEST_LINE;
      if (!words || words.length > longest) throw refusal();
      const guest = chat.guests.get(player);
      const stopped = judgeWords(words, writer);
      // Words are judged before say, which would put them into the log and send them out. The mark
      // stays on the guest until a line passes.
      if (stopped) {
        if (guest) guest.needsRules = true;
        const { errorHeader, errorText } = stopped;
        throw refusal<'room.chat.send'>({ errorHeader, errorText, showNono: true });
      }
      // Read before it is reset, or the answer would never bring the rules.
      const pong = guest?.needsRules ?? false;
      if (guest) guest.needsRules = false;
      say(call, chat, player, words);
      return pong ? { pong } : {};
    },
  },
  'room.chat.action': {
    takes: { rid: whole, x: cell, y: cell, a: side },
    answer({ rid, x, y, a: angle }, call) {
      const chat = findAsGuest(call, rid);
      // Keyed by room, so moves in one room don't compete with those in another.
      if (call.isLatest(`place in room ${rid}`)) move(call, chat, call.player, { x, y, angle });
    },
  },
  'room.chat.leave': {
    takes: { rid: whole },
    answer({ rid }, call) {
      // No findChat here: leaving a chat that has ended, or leaving twice, does nothing and is no
      // error.
      const chat = chatInRoom(call.realm, rid);
      if (chat?.guests.has(call.player)) leave(call, chat, call.player);
    },
  },
  'room.chat.close': {
    takes: { rid: whole },
    answer({ rid }, call) {
      const chat = findChat(call, rid);
      if (chat.owner !== call.player) throw refusal();
      end(call, chat);
    },
  },
  'room.chat.timeout': {
    takes: { rid: whole },
    answer({ rid }, call) {
      const { store, player, now } = call;
      // Asked before the chat is looked for, so others get the same refusal whether or not one is
      // running.
      if (!keepsOrder(store, player)) throw refusal();
      const chat = findChat(call, rid);
      const writer = accountOf(store, player).name;
      const type = ModeratorPunishType.ROOM_CHAT_TIMEOUT;
      // The note is kept before the chat ends: if the store fails, the chat is still there and
      // nobody has been told otherwise.
      keepNote(store, now, { player: chat.owner, type, writer, words: text(2809) });
      end(call, chat, true);
    },
  },
  'room.chat.random': {
    takes: { c: whole },
    answer({ c }, { realm, store, player }) {
      const blocked = blockedEitherWay(store, player);
      // The room in c is passed over, so asking again leads somewhere else. A chat with 19 guests
      // still qualifies, one with 20 doesn't. Only blocks with the owner are looked at; those with
      // guests come up when the player joins.
      const isOpen = ({ roomId, owner, isPublic, guests }: RoomChat) =>
        isPublic && roomId !== c && owner !== player && guests.size < MOST_GUESTS && !blocked.includes(owner);
      const chat = anyOf([...roomChats(realm).values()].filter(isOpen));
      return chat ? { a: chat.owner, b: chat.roomId } : {};
    },
  },
  'room.chat.mainmenu.request': {
    takes: {},
    answer(_request, call) {
      const chat = chatOfGuest(call.realm, call.player);
      // The button comes as a push, just as when the chat changes, so a client handles both alike.
      // Without a chat it is told to take the button away.
      call.tellAsker('room.chat.mainmenu.update', chat ? menuButton(chat) : { removeBtn: true });
    },
  },
};

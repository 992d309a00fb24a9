/*
 * Turns a player's request to write into a stored message and the answer their client gets.
 * sendToPlayer and sendToGroup first settle whether this writer can reach the other side, then
 * hand over by type: creatures, gifts and friend requests have senders of their own, and the rest
 * goes through sendContent, which checks attachment and words before sendMessage stores it. Each
 * way ends in a message id, from which sent reads the row back for the answer. Whatever is not
 * allowed leaves by a thrown refusal.
 */
import { AccountType } from '../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../contract/codes/chat.ts';
import type { Answer } from '../../contract/messages.ts';
import type { SendMsg } from '../../contract/one2one.ts';
import { accountOf, type AccountRow, findAccount, isGuide, isStaff } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { Refusal, refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import { hasBlocked } from '../friends/blocks.ts';
import { areFriends } from '../friends/friends.ts';
import { askForFriendship } from '../friends/friendship.ts';
import { type Gift, giveGift } from '../gift/gifts.ts';
import { checkAttached, mayAttach } from '../media/mayAttach.ts';
import { buyOut, lastTrip, sendPilu } from '../pilus/pilus.ts';
import { judgeWords } from '../words/words.ts';
import { deafMembers, isMember, memberIds } from './groups.ts';
import { type Content, findMessage } from './messages.ts';
import { sendMessage } from './sendMessage.ts';

const { TEXT, IMAGE, FRIEND_REQUEST, GIFT, LOOK, PILU, USERVIDEO } = ChatMessageType;

const cannotWrite = (): Refusal => refusal<'one2one.chatmsg.send'>({ errorText: text(5946) });

/** Friends write to each other. So does whoever helps here, and museums and the like hear from everybody. */
function mayWrite({ store }: Call, sender: AccountRow, receiver: AccountRow): boolean {
  // Comes first, so that not even staff, to whom the next lines open everybody else, can write to
  // a guide.
  if (isGuide(receiver)) return false;
  // The account types count for one side only: a PARTNER may write to anybody but a guide, yet a
  // player who answers a PARTNER needs friendship, unless one of the two is staff.
  const isOpen = isStaff(sender) || isStaff(receiver) || sender.type === AccountType.PARTNER;
  return isOpen || receiver.type === AccountType.COMMERCIAL || areFriends(store, sender.id, receiver.id);
}

/** What players can say in a chat, by the type of the message. Nothing: it isn't as it should be. */
const contents: Partial<Record<ChatMessageType, (message: SendMsg, call: Call) => Content | undefined>> = {
  // The empty object is truthy and so counts as valid; the words travel apart from it. Three
  // blanks trim to nothing, give undefined and are refused.
  [TEXT]: ({ text: words }) => (words?.trim() ? {} : undefined),
  [IMAGE]({ contentId, roomId }, { store, player }) {
    if (!contentId) return undefined;
    // The result is not used, so an attachment can be turned down here only by throwing.
    checkAttached(store, player, { picture: contentId });
    return { contentId, ...(roomId && { rid: roomId }) };
  },
  [LOOK]: ({ contentString: look }, { store, player }) =>
    look && mayAttach(store, player, { look }) ? { contentString: look } : undefined,
  [USERVIDEO]({ contentId, contentId2, videoKey }, { store, player }) {
    if (!contentId || !videoKey) return undefined;
    checkAttached(store, player, { film: contentId, filmKey: videoKey });
    return { contentId, videoKey, ...(contentId2 && { contentId2 }) };
  },
};

function sendContent(call: Call, message: SendMsg, group: number | undefined): number {
  const { store, player } = call;
  const writer = accountOf(store, player);
  // A type without an entry gives undefined and is refused too. So a client can't send a
  // PAYOUT_CURRENCY_DIAMONDS message, for which sendMessage would pay, and gifts or creatures
  // meant for a group end here.
  const content = contents[message.type]?.(message, call);
  if (!content) throw cannotWrite();
  const words = message.text ?? '';
  const stopped = judgeWords(words, writer);
  if (stopped) {
    const { by, errorHeader, errorText } = stopped;
    throw refusal<'one2one.chatmsg.send'>({ errorText, ...(by === 'filter' && { aiblocked2: true, errorHeader }) });
  }
  const { type, toAccountId: to } = message;
  return sendMessage(call, { from: player, to, type, text: words, ...content, ...(group !== undefined && { group }) });
}

function sendCreature(call: Call, { toAccountId, piluTypeId = 0, clientDiamondPrice }: SendMsg): number {
  const { store, player } = call;
  try {
    const why = clientDiamondPrice ? buyOut(call, player, piluTypeId, clientDiamondPrice) : undefined;
    if (why !== undefined) throw refusal<'one2one.chatmsg.send'>({ errorText: why });
    return sendPilu(call, player, toAccountId, piluTypeId);
  } catch (error) {
    // Also catches the refusal thrown above for a failed buyOut. Both kinds get the time of the
    // last trip added; an error that is no Refusal passes on unchanged.
    if (!(error instanceof Refusal)) throw error;
    throw new Refusal({ ...error.body, isCustom: true, lastUsedTimestamp: lastTrip(store, player, piluTypeId) });
  }
}

const giftIn = ({ contentId, clientDiamondPrice, clientSapphirePrice }: SendMsg): Gift => ({
  aiid: contentId ?? 0,
  diamondPrice: clientDiamondPrice ?? 0,
  sapphirePrice: clientSapphirePrice ?? 0,
});

function sent({ store }: Call, id: number): Answer<'one2one.chatmsg.send'> {
  const message = findMessage(store, id);
  const { contentId } = JSON.parse(message?.content ?? '{}') as Content;
  return {
    msgId: id,
    action: 'msg.sent.success',
    created: message?.sent ?? 0,
    ...(contentId !== undefined && { contentId }),
  };
}

/** A player writes to another. */
export function sendToPlayer(call: Call, message: SendMsg): Answer<'one2one.chatmsg.send'> {
  const { store, player } = call;
  const { type, toAccountId: to } = message;
  const receiver = findAccount(store, to);
  if (!receiver || to === player) throw cannotWrite();
  if (type === PILU) return sent(call, sendCreature(call, message));
  // sendMessage asks this again, but here it stops a gift or a friend request before its own
  // sender starts any work.
  if (hasBlocked(store, to, player)) {
    throw refusal<'one2one.chatmsg.send'>({ errorType: 'blocked', errorText: text(5946) });
  }
  if (type === GIFT) return sent(call, giveGift(call, player, to, giftIn(message)));
  // Has to come before mayWrite, which would turn down two ordinary players who aren't friends
  // yet, the very ones who need a request.
  if (type === FRIEND_REQUEST) return sent(call, askForFriendship(call, player, to).message);
  if (!mayWrite(call, accountOf(store, player), receiver)) throw cannotWrite();
  return sent(call, sendContent(call, message, undefined));
}

/** A member writes to a group. Whoever writes there has read it. */
export function sendToGroup(call: Call, message: SendMsg): Answer<'one2many.chatmsg.send'> {
  const { store, player } = call;
  const { chatGroupId: group = 0 } = message;
  // Neither is "blocked": that would close the chat, with the words in it.
  if (!isMember(store, group, player)) throw refusal<'one2many.chatmsg.send'>({ errorText: text(6260) });
  const deaf = deafMembers(store, group, player);
  // With four members and three deaf, 3 equals 4 - 1 and the message is refused; with two deaf it
  // goes out, and sendMessage notes those two in unheard. The test for more than 0 lets somebody
  // alone in a group write, where 0 would equal 1 - 1.
  if (deaf.length > 0 && deaf.length === memberIds(store, group).length - 1) throw cannotWrite(); // the others are all behind a block
  return sent(call, sendContent(call, { ...message, toAccountId: 0 }, group));
}

import type { AccountRecord, Flag } from './accounts.ts';
import type { ChatMessageState, ChatMessageType } from './codes/chat.ts';
import type { Ignored, Nothing } from './message.ts';

/** A chat message as it comes from the server. What its type doesn't need is left out. */
export interface Msg {
  id: number | string;
  type: ChatMessageType;
  text: string;
  fromAccountId: number;
  /** The group's id for a message to a group. */
  toAccountId: number;
  /** Above 0 for a message to a group. */
  chatGroupId?: number;
  /** Unix seconds. */
  created: number;
  status: ChatMessageState;
  /** Above 0 once the message has been deleted. */
  deletedTs?: number;
  /** A friend request that was answered, a gift that was opened. */
  isUsed?: Flag;
  contentId?: number;
  contentId2?: number;
  /** A look, as JSON text. */
  contentString?: string;
  youtubeId?: string;
  videoKey?: string;
  /** Room that a picture was taken of. */
  rid?: number;
  piluPoints?: number;
  payoutCurrency?: number;
  buttonText?: string;
  buttonUrl?: string;
  scheduledMessageId?: number;
  externalTrackingUrlMessageViewed?: string;
}

/** Letters in a message. */
export const LONGEST_MESSAGE = 2000;

/** A message that a player sends. The first eight fields are always there, null where the type doesn't need them. */
export interface SendMsg {
  type: ChatMessageType;
  text: string | null;
  contentId: number | null;
  contentId2: number | null;
  videoKey: string | null;
  clientDiamondPrice: number | null;
  clientSapphirePrice: number | null;
  contentString: string | null;
  /** 0 for a message to a group. */
  toAccountId: number;
  chatGroupId?: number;
  /** The creature that goes with a message of type 14. */
  piluTypeId?: number;
  roomId?: number;
}

export interface Group {
  id: number;
  name: string;
  ownerAccountId: number;
  /** Unix seconds, 0 for never. */
  lastMessageReceived: number;
  accountIds: number[];
  accounts: AccountRecord[];
}

interface GetHistory {
  request: {
    /** Account or group. */
    recepientId: number;
    index: number;
    amount: number;
    reinit: boolean;
  };
  answer: {
    blocked: Flag;
    deleted: Flag;
    /** The partner. */
    account?: AccountRecord;
    /** Newest first. Fewer than `amount`: there are no older ones. */
    messages: Msg[];
  };
}

interface Send {
  request: SendMsg;
  answer: { msgId: number; action: 'msg.sent.success'; created: number; contentId?: number };
  refusal: {
    errorHeader: string;
    /** Why a message was refused by its content: shown as a dialog. */
    aiblocked2: Flag;
    /** When a refused creature was last sent, Unix seconds. */
    lastUsedTimestamp: number;
  };
}

interface Delete {
  request: {
    recepientId: number;
    /** 0 where the id is a text. */
    msgId: number;
    type: ChatMessageType;
    contentId?: number | null;
    /** Only with type 27. */
    sentTS?: number | null;
  };
  answer: Ignored;
}

export interface ChatMessages {
  'one2one.chatmsg.get': GetHistory;
  'one2many.chatmsg.get': GetHistory;
  'one2one.chatmsg.send': Send;
  'one2many.chatmsg.send': Send;
  'one2one.chatmsg.delete': Delete;
  'one2many.chatmsg.delete': Delete;
  /** With a capital M. */
  'one2one.chatMsg.markAllRead': { request: { fromAccountId: number }; answer: Ignored };
  /** From now on the page hears `consent.change` about this partner. */
  'account.change.consent.subscribe': { request: { a: number }; answer: { a: number; lite: Flag } };
  'chat.chatgroup.create': { request: Nothing; answer: { group: Group } };
  'chat.chatgroup.rename': { request: { groupId: number; name: string }; answer: Ignored };
  'chat.chatgroup.memberedit': {
    request: { groupId: number; joining: number[]; kicked: number[] };
    answer: Ignored;
  };
  'chat.chatgroup.leave': { request: { groupId: number }; answer: Ignored };
  'chat.chatgroup.remove': { request: { groupId: number }; answer: Ignored };
}

export type GroupUpdate =
  | { action: 'accountAdded' | 'accountRemoved'; accountIds: number[] }
  | { action: 'groupRenamed'; name: string };

export type GroupChange =
  | { groupId: number; action: 'add'; chatGroupJso: Group }
  | { groupId: number; action: 'remove' }
  | { groupId: number; action: 'modify'; update: GroupUpdate };

export interface ChatPushes {
  'friendbar.chatgroup.change': GroupChange;
}

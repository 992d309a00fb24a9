import { ChatMessageState, ChatMessageType } from '../../contract/codes/chat.ts';
import type { Msg } from '../../contract/one2one.ts';
import { shownFilm } from '../media/shownFilm.ts';
import type { Store } from '../store.ts';
import { HEARD } from './groups.ts';

export interface MessageRow {
  id: number;
  type: ChatMessageType;
  sender: number;
  receiver: number | null;
  chat_group: number | null;
  sent: number;
  status: ChatMessageState;
  is_used: number;
  deleted: number;
  words: string;
  content: string;
  /** How far its reader has come in the group, where it was found for one. */
  read_up_to?: number;
  seen_until?: number;
}

/** What a message carries besides its words. */
export type Content = Omit<
  Msg,
  | 'id'
  | 'type'
  | 'text'
  | 'fromAccountId'
  | 'toAccountId'
  | 'chatGroupId'
  | 'created'
  | 'status'
  | 'deletedTs'
  | 'isUsed'
>;

const { UNSEEN, UNREAD, READ } = ChatMessageState;

function statusFor(row: MessageRow, reader: number): ChatMessageState {
  const { id, sender, sent, status, read_up_to: readUpTo, seen_until: seenUntil = 0 } = row;
  if (sender === reader) return READ;
  if (readUpTo === undefined) return status;
  if (id <= readUpTo) return READ;
  return sent <= seenUntil ? UNREAD : UNSEEN;
}

/** A message as this reader's client sees it. What was deleted is never sent again. */
export function messageFor(store: Store, row: MessageRow, reader: number): Msg {
  const { id, type, sender, receiver, chat_group: group, sent, is_used: isUsed, deleted, words, content } = row;
  return {
    id,
    type,
    text: words,
    fromAccountId: sender,
    toAccountId: group ?? receiver ?? 0,
    ...(group !== null && { chatGroupId: group }),
    created: sent,
    status: statusFor(row, reader),
    ...(isUsed && { isUsed: true }),
    ...(deleted && { deletedTs: deleted }),
    ...contentFor(store, type, JSON.parse(content) as Content, reader),
  };
}

/** Its owner may have changed for whom a film is since it was sent. */
function contentFor(store: Store, type: ChatMessageType, content: Content, reader: number): Content {
  if (type !== ChatMessageType.USERVIDEO || shownFilm(store, reader, content.contentId ?? null).videoKey)
    return content;
  const closed = { ...content };
  delete closed.videoKey;
  return closed;
}

export interface NewMessage extends Content {
  from: number;
  /** Account id, or 0 where it goes to a group. */
  to: number;
  group?: number;
  type: ChatMessageType;
  text?: string;
  isUsed?: boolean;
}

/** Puts a message into the store, and tells nobody. */
export function keepMessage(
  store: Store,
  sent: number,
  message: NewMessage,
  status: ChatMessageState = UNSEEN,
): number {
  const { from, to, group, type, text = '', isUsed = false, ...content } = message;
  return store.insert('messages', {
    type,
    sender: from,
    receiver: group === undefined ? to : null,
    chat_group: group ?? null,
    sent,
    status,
    is_used: Number(isUsed),
    words: text,
    content: JSON.stringify(content),
  });
}

export function findMessage(store: Store, id: number): MessageRow | undefined {
  return store.row('select * from messages where id = ?', id);
}

/** Of one chat. Whoever is flooded by somebody still gets in, and finds what the others wrote; the rest comes with the chat. */
const MOST_WAITING = 200;

/** The newest of what a query finds, so many for each friend or group. */
const newestBy = (chat: 'sender' | 'chat_group', found: string): string =>
  `select * from (select *, row_number() over (partition by ${chat} order by id desc) as place from (${found}))
    where place <= ${MOST_WAITING}`;

const ALONE = newestBy('sender', 'select * from messages where receiver = ? and status < 2');
const IN_GROUPS = newestBy(
  'chat_group',
  `select * from (${HEARD}) where reader = ? and sender != reader and id > read_up_to`,
);

/** The messages to a player that wait to be read, newest first. */
export function waitingMessages(store: Store, player: number): Msg[] {
  return [...store.rows<MessageRow>(ALONE, player), ...store.rows<MessageRow>(IN_GROUPS, player)]
    .sort((one, other) => other.id - one.id)
    .map((row) => messageFor(store, row, player));
}

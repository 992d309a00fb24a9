import type { Answer, Request } from '../../contract/messages.ts';
import { accountRecord, findAccount } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { IS_WITHDRAWN } from '../consent/withdrawn.ts';
import { limitOf } from '../framework/page.ts';
import type { Session } from '../framework/pipe/Session.ts';
import { blockMask } from '../friends/blocks.ts';
import type { Value } from '../store.ts';
import { findGroup, HEARD, isMember } from './groups.ts';
import { type MessageRow, messageFor } from './messages.ts';
import { readGroup } from './reading.ts';

type History = Answer<'one2one.chatmsg.get'>;
type Asked = Request<'one2one.chatmsg.get'>;

/** Where a client has begun to read a chat. */
interface Beginning {
  /** Newest message at the time: later ones came to the client as pushes, and would come twice. */
  newest: number;
  /** How many messages the client had already, as they were unread: all from the others, from `oldestHeld` on. */
  held: number;
  oldestHeld: number;
}

const beginnings = new WeakMap<Session, Map<string, Beginning>>();

/** Messages of one chat that a player may read. */
interface Chat {
  key: string;
  /** In SQL: a table or a query, and a condition. */
  from: string;
  where: string;
  values: Value[];
}

function begin({ store, player }: Call, { from, where, values }: Chat, held: number): Beginning {
  const newest = store.row<{ id: number }>(`select id from ${from} where ${where} order by id desc limit 1`, ...values);
  const oldestHeld =
    held > 0 &&
    store.row<{ id: number }>(
      `select id from ${from} where ${where} and sender != ? order by id desc limit 1 offset ?`,
      ...values,
      player,
      held - 1,
    );
  return { newest: newest?.id ?? 0, held, oldestHeld: oldestHeld ? oldestHeld.id : Number.MAX_SAFE_INTEGER };
}

function page(call: Call, chat: Chat, { index, amount, reinit }: Asked): History['messages'] {
  const { session, store, player } = call;
  const known = beginnings.get(session) ?? new Map<string, Beginning>();
  beginnings.set(session, known);
  const earlier = index > 0 && !reinit ? known.get(chat.key) : undefined;
  const beginning = earlier ?? begin(call, chat, index);
  known.set(chat.key, beginning);
  const rows = store.rows<MessageRow>(
    `select * from ${chat.from} where ${chat.where} and id <= ? and (sender = ? or id < ?) order by id desc limit ? offset ?`,
    ...chat.values,
    beginning.newest,
    player,
    beginning.oldestHeld,
    ...limitOf({ index: Math.max(index - beginning.held, 0), amount }),
  );
  return rows.map((row) => messageFor(store, row, player));
}

/** What two players have written to each other. */
export function historyBetween(call: Call, asked: Asked): History {
  const { realm, store, player } = call;
  const partner = findAccount(store, asked.recepientId);
  if (!partner) return { blocked: false, deleted: true, messages: [] };
  // Nor does either see any more when the other was last there.
  if (blockMask(store, player, partner.id)) return { blocked: true, deleted: false, messages: [] };
  const chat = {
    key: `${partner.id}`,
    from: 'messages',
    where: `(receiver = ? and sender = ? or receiver = ? and sender = ?) and (sender = ? or not ${IS_WITHDRAWN})`,
    values: [player, partner.id, partner.id, player, player],
  };
  return { blocked: false, deleted: false, account: accountRecord(realm, partner), messages: page(call, chat, asked) };
}

/** What a group has written since this player joined. Whoever asks has read it. */
export function historyOfGroup(call: Call, asked: Asked): History {
  const { store, player } = call;
  const group = findGroup(store, asked.recepientId);
  if (!group || !isMember(store, group.id, player)) return { blocked: true, deleted: false, messages: [] };
  const chat = {
    key: `g${group.id}`,
    from: `(${HEARD})`,
    where: 'chat_group = ? and reader = ?',
    values: [group.id, player],
  };
  const messages = page(call, chat, asked);
  readGroup(call, player, group.id);
  return { blocked: false, deleted: false, messages };
}

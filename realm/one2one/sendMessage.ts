import { ChatMessageType } from '../../contract/codes/chat.ts';
import { give } from '../accounts/purse.ts';
import { hasBlocked } from '../friends/blocks.ts';
import { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { tellAll } from '../framework/tellAll.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { deafMembers, memberIds } from './groups.ts';
import { findMessage, keepMessage, messageFor, type NewMessage } from './messages.ts';

const { PAYOUT_CURRENCY_DIAMONDS, PAYOUT_CURRENCY_SAPPHIRES } = ChatMessageType;

const PAID_IN: Partial<Record<ChatMessageType, 'diamonds' | 'sapphires'>> = {
  [PAYOUT_CURRENCY_DIAMONDS]: 'diamonds',
  [PAYOUT_CURRENCY_SAPPHIRES]: 'sapphires',
};

/**
 * Writes a message of any kind, the only way to one: it is stored once, and everybody whom it reaches hears of it,
 * the writer's other clients too. What it pays out belongs to the receiver from now on. Returns its id.
 */
export function sendMessage(turn: Turn, message: NewMessage): number {
  const { store, now } = turn;
  const { from, to, group, type, payoutCurrency = 0 } = message;
  if (group === undefined && hasBlocked(store, to, from)) {
    throw refusal<'one2one.chatmsg.send'>({ errorType: 'blocked', errorText: text(5946) });
  }
  const id = keepMessage(store, now, message);
  if (turn instanceof Call && turn.session.player === from) {
    // A person has written: the realm's own players know by this whom they have to answer.
    store.run('update messages set awaits_answer = ? where id = ?', group !== undefined && id % 2 ? 2 : 1, id);
    store.run('update messages set awaits_answer = 0 where sender = ? and receiver = ?', to, from);
  }
  const currency = PAID_IN[type];
  if (currency) give(store, to, { [currency]: payoutCurrency });
  if (group !== undefined) {
    store.run('update group_members set read_up_to = ? where chat_group = ? and player = ?', id, group, from);
  }
  const row = findMessage(store, id);
  if (!row) throw new Error('The message is not there');
  const deaf = group === undefined ? [] : deafMembers(store, group, from);
  for (const player of deaf) store.insert('unheard', { message: id, player });
  const hearers = group === undefined ? [to, from] : memberIds(store, group);
  for (const player of hearers.filter((one) => !deaf.includes(one))) {
    const isWriter = player === from && type !== ChatMessageType.FRIEND_ACCEPTED; // that one the realm writes in their name
    const push = { message: messageFor(store, row, player) };
    if (isWriter) turn.tell(player, 'friendbar.messages.newMessage', push);
    else tellAll(turn, player, 'friendbar.messages.newMessage', push);
  }
  return id;
}

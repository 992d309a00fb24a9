import { AccountType } from '../../../contract/codes/accounts.ts';
import { ChatMessageType } from '../../../contract/codes/chat.ts';
import { accountOf } from '../../accounts/accounts.ts';
import { hasBlocked } from '../../friends/blocks.ts';
import { areFriends } from '../../friends/friends.ts';
import type { Turn } from '../../framework/Turn.ts';
import { unwrapAll } from '../../gift/gifts.ts';
import { looksOf } from '../../lookbook/looks.ts';
import { sendAnyPilu } from '../../pilus/cheerNewcomers.ts';
import { anyOf, happens } from '../../players/chance.ts';
import { isOnlyEmoji } from '../../words/words.ts';
import { deafMembers, memberIds } from '../groups.ts';
import type { MessageRow } from '../messages.ts';
import { readAllFrom, readGroup } from '../reading.ts';
import { sendMessage } from '../sendMessage.ts';
import { ANSWERS, COMFORT, COMFORT_IN_EMOJI, EMOJI, IN_GROUPS, TO_WORDS, WORRIES } from './phrases.ts';

const { TEXT, LOOK, PILU } = ChatMessageType;

/** An answer takes at least this many seconds, so many on average, and never longer than that. */
const QUICKEST = 7;
const USUAL = 12;
const SLOWEST = 50;

const isTimeToAnswer = ({ now }: Turn, { sent }: MessageRow): boolean =>
  now - sent >= SLOWEST || (now - sent >= QUICKEST && happens(USUAL));

/** Something that nobody has said to this player, or in this group, lately. */
function fresh({ store }: Turn, to: number | null, group: number | null, phrases: string[]): string {
  const said = store.rows<{ words: string }>(
    'select words from messages where receiver is ? and chat_group is ? order by id desc limit 40',
    to,
    group,
  );
  const known = new Set(said.map(({ words }) => words));
  return anyOf(phrases.filter((phrase) => !known.has(phrase))) ?? anyOf(phrases) ?? '';
}

function wordsFor({ type, words }: MessageRow): string[] {
  if (type !== TEXT) return ANSWERS[type] ?? [];
  if (isOnlyEmoji(words)) return EMOJI;
  return TO_WORDS.find(([pattern]) => pattern.test(words))?.[1] ?? ANSWERS[TEXT] ?? [];
}

/** The phrases that fit to these words, for somebody in Tesku Lite and for everybody else. */
function inKind(words: string, isLite: number, usual: string[]): string[] {
  if (WORRIES.test(words)) return isLite ? COMFORT_IN_EMOJI : COMFORT;
  return isLite ? EMOJI : usual;
}

/** Answers in kind: a creature for a creature, now and then a look for a look, else words. */
function answer(turn: Turn, message: MessageRow, from: number): void {
  const { store } = turn;
  const { sender: to, type, words } = message;
  const { lite, avatar, type: kind } = accountOf(store, from);
  if (kind !== AccountType.NORMAL) return; // museums and moderators have no small talk
  if (type === PILU && sendAnyPilu(turn, from, to)) return;
  if (!areFriends(store, from, to)) return; // strangers send creatures, but no words
  if (type === LOOK && happens(2)) {
    const look = anyOf(looksOf(store, from))?.look ?? avatar;
    sendMessage(turn, { from, to, type: LOOK, contentString: look });
    return;
  }
  sendMessage(turn, { from, to, type: TEXT, text: fresh(turn, to, null, inKind(words, lite, wordsFor(message))) });
}

/** Those of the realm's own players that are awake answer who has written to them, once for all that was written. */
export function answerMessages(turn: Turn): void {
  const { realm, store } = turn;
  const waiting = store.rows<MessageRow>(
    'select * from messages where awaits_answer > 0 and receiver is not null order by id desc',
  );
  const done = new Set<string>();
  for (const message of waiting) {
    const { sender, receiver } = message;
    const chat = `${sender} ${receiver}`;
    if (receiver === null || done.has(chat)) continue;
    done.add(chat); // the newest one decides
    if (!realm.awake.has(receiver) || !isTimeToAnswer(turn, message)) continue;
    store.run('update messages set awaits_answer = 0 where sender = ? and receiver = ?', sender, receiver);
    readAllFrom(turn, receiver, sender);
    unwrapAll(turn, sender, receiver);
    if (message.type in ANSWERS && !hasBlocked(store, sender, receiver)) answer(turn, message, receiver);
  }
}

/** In groups one or two answer. */
export function answerGroups(turn: Turn): void {
  const { realm, store } = turn;
  const waiting = store.rows<MessageRow & { awaits_answer: number }>(
    'select *, max(id) from messages where awaits_answer > 0 and chat_group is not null group by chat_group',
  );
  for (const message of waiting) {
    const { chat_group: group, sender, id } = message;
    if (group === null) continue;
    const last = store.row<MessageRow>('select * from messages where chat_group = ? order by id desc limit 1', group);
    if (!last || !isTimeToAnswer(turn, last)) continue;
    const silent = new Set([sender, last.sender, ...deafMembers(store, group, sender)]);
    const from = anyOf(memberIds(store, group).filter((member) => realm.awake.has(member) && !silent.has(member)));
    if (from === undefined) continue;
    store.run('update messages set awaits_answer = 0 where chat_group = ? and id < ?', group, id);
    store.run('update messages set awaits_answer = awaits_answer - 1 where id = ?', id);
    readGroup(turn, from, group);
    const phrases = inKind(message.words, accountOf(store, from).lite, IN_GROUPS);
    sendMessage(turn, { from, to: 0, group, type: TEXT, text: fresh(turn, null, group, phrases) });
  }
}

/** Something to begin with, or to go on with, that was not said lately. */
export function say(turn: Turn, from: number, to: number, phrases: string[]): void {
  const { lite } = accountOf(turn.store, from);
  sendMessage(turn, { from, to, type: TEXT, text: fresh(turn, to, null, lite ? EMOJI : phrases) });
}

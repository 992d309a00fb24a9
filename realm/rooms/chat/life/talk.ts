import { RoomChatMessageType } from '../../../../contract/codes/items.ts';
import type { RoomChatLine } from '../../../../contract/roomChat.ts';
import { accountOf } from '../../../accounts/accounts.ts';
import type { Turn } from '../../../framework/Turn.ts';
import { COMFORT_IN_EMOJI, EMOJI, TO_WORDS, WORRIES } from '../../../one2one/life/phrases.ts';
import { anyOf, below } from '../../../players/chance.ts';
import { isOnlyEmoji } from '../../../words/words.ts';
import { say } from '../happenings.ts';
import type { RoomChat } from '../RoomChat.ts';
import { ABOUT_ROOMS, COMFORT_ALOUD, HELLOS, ON_A_VISIT, SMALL_TALK, TALKS, WELCOMES } from './talks.ts';

const { JOINED_CHAT, TEXT } = RoomChatMessageType;

/** An answer, and the next line of a talk, come after so many seconds, and up to as many later. */
const ANSWER = 4;
const NEXT_LINE = 6;
/** After a talk there is silence for a while. */
const SILENCE = 25;

/** What is being talked about in a chat. */
interface Topic {
  /** The last thing that a person has done or said, and when it is answered. */
  heard?: RoomChatLine | undefined;
  answerAt: number;
  /** The rest of the talk, and who takes turns. */
  lines: string[];
  speakers: number[];
  nextAt: number;
}
const topics = new WeakMap<RoomChat, Topic>();

const soon = (now: number, seconds: number): number => now + seconds + below(seconds);

function anythingNew(chat: RoomChat, phrases: readonly string[]): string {
  const said = new Set(chat.log.map(({ m }) => m));
  return anyOf(phrases.filter((phrase) => !said.has(phrase))) ?? anyOf(phrases) ?? '';
}

/** Those of the realm's own players that are guests answer people, and talk among themselves when nobody says anything. */
export function talk(turn: Turn, chat: RoomChat, own: readonly number[]): void {
  const { now } = turn;
  const topic = topics.get(chat) ?? { answerAt: 0, lines: [], speakers: [], nextAt: soon(now, ANSWER) };
  topics.set(chat, topic);
  const heard = chat.log.findLast(({ a, t }) => !own.includes(a) && (t === TEXT || t === JOINED_CHAT));
  if (heard !== topic.heard) {
    topic.heard = heard;
    topic.answerAt = soon(now, ANSWER);
  }
  if (!topic.heard || !chat.guests.has(topic.heard.a)) topic.answerAt = 0; // they have left meanwhile
  const speaker = anyOf(own);
  if (speaker === undefined) return;
  if (topic.answerAt && now >= topic.answerAt && topic.heard) {
    say(turn, chat, speaker, answerTo(turn, chat, topic.heard, speaker));
    topic.answerAt = 0;
    topic.nextAt = soon(now, NEXT_LINE);
  } else if (!topic.answerAt && now >= topic.nextAt) goOn(turn, chat, topic, own);
}

function answerTo(
  { store }: Turn,
  chat: RoomChat,
  { a: person, t: kind, m: words = '' }: RoomChatLine,
  by: number,
): string {
  const { lite, name } = accountOf(store, person);
  if (kind === JOINED_CHAT) return anythingNew(chat, WELCOMES).replace('$NAME$', () => name);
  if (WORRIES.test(words)) return anythingNew(chat, lite ? COMFORT_IN_EMOJI : COMFORT_ALOUD);
  if (accountOf(store, by).lite || isOnlyEmoji(words)) return anythingNew(chat, EMOJI);
  const [, fitting = SMALL_TALK] = [...ABOUT_ROOMS, ...TO_WORDS].find(([pattern]) => pattern.test(words)) ?? [];
  return anythingNew(chat, fitting);
}

function goOn(turn: Turn, chat: RoomChat, topic: Topic, own: readonly number[]): void {
  const { now } = turn;
  if (topic.lines.length === 0) {
    // Two can talk; one alone has come to see somebody.
    const isAlone = own.length === 1;
    const hasSpoken = chat.log.some(({ a, t }) => a === own[0] && t === TEXT);
    const opening = isAlone ? [anythingNew(chat, hasSpoken ? ON_A_VISIT : HELLOS)] : undefined;
    const fresh = TALKS.filter(([first]) => !chat.log.some(({ m }) => m === first));
    topic.lines = [...(opening ?? anyOf(fresh) ?? anyOf(TALKS) ?? [])];
    topic.speakers = own.toSorted(() => Math.random() - 0.5);
  }
  const [speaker, ...others] = topic.speakers.filter((player) => own.includes(player));
  const line = topic.lines.shift();
  if (speaker === undefined || line === undefined) {
    topic.lines = []; // who was talking has left
    return;
  }
  say(turn, chat, speaker, line);
  topic.speakers = [...others, speaker];
  topic.nextAt = soon(now, topic.lines.length > 0 ? NEXT_LINE : SILENCE);
}

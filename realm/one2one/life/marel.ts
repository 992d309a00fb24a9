/*
 * Sends a player a fixed sequence of messages from the guide account Marel, at most one per call,
 * and notes them in marel_told. marelWrites walks TOPICS in order, passes over what was told or
 * doesn't concern the player, and sends the next one when its delay is over. The same table
 * answers whether a person was ever played, and whether their greeting was on an earlier day.
 */
import { ChatMessageType } from '../../../contract/codes/chat.ts';
import { accountOf, type AccountRow, isGuide } from '../../accounts/accounts.ts';
import { GUIDES } from '../../accounts/guides.ts';
import { text } from '../../framework/text.ts';
import type { Turn } from '../../framework/Turn.ts';
import { PILU_TYPES } from '../../pilus/types.ts';
import type { Store } from '../../store.ts';
import type { NewMessage } from '../messages.ts';
import { sendMessage } from '../sendMessage.ts';

const {
  TEXT,
  PILU,
  PAYOUT_CURRENCY_DIAMONDS,
  PAYOUT_CURRENCY_SAPPHIRES,
  RULES,
  TERMS_AND_CONDITIONS,
  VERIFICATION,
  APN_MESSAGE,
  FRIEND_FINDER,
} = ChatMessageType;

/**
 * The key allows one row per player and topic, and the rows go when the account is deleted.
 */
export const marelTable = `
  create table marel_told ( -- what Marel has written to whom
    player integer not null references accounts on delete cascade,
    topic text not null,
    told integer not null,
    primary key (player, topic)
  ) strict, without rowid`;

/** Query for all that a person has ever played: Marel has written to them. What they own and have furnished is theirs. */
export const PLAYED = 'select player from marel_told';

export const wasPlayed = (store: Store, player: number): boolean =>
  store.row(`select 1 where ? in (${PLAYED})`, player) !== undefined;

const DAY = 86_400;
const DIAMONDS = 100;
const SAPPHIRES = 2;

type Words = Omit<NewMessage, 'from' | 'to'>;

/**
 * The name is what marel_told stores: under a new name a topic counts as untold and goes out
 * again. 'hello' is also looked up by isAtHome.
 */
export interface Topic {
  name: string;
  /** Seconds after the one before, at the earliest. */
  after: number;
  /** Nothing where it doesn't concern this player. */
  write(player: AccountRow, place: { isOnIos: boolean; hasSchools: boolean }): Words | undefined;
}

const [firstPilu] = PILU_TYPES;

/** What Marel writes to everybody, one by one. */
export const TOPICS: Topic[] = [
  { name: 'hello', after: 0, write: ({ name }) => ({ type: TEXT, text: text(5750).replace('$AVATAR$', () => name) }) },
  {
    name: 'pilu',
    after: 30,
    write: () => ({ type: PILU, contentId: firstPilu?.id ?? 1, piluPoints: firstPilu?.points ?? 0 }),
  },
  {
    name: 'diamonds',
    after: 120,
    write: () => ({
      type: PAYOUT_CURRENCY_DIAMONDS,
      text: text(5760).replace('$CURRENCY$', `${DIAMONDS}`),
      payoutCurrency: DIAMONDS,
    }),
  },
  { name: 'rules', after: 240, write: () => ({ type: RULES, text: text(5756) }) },
  {
    name: 'sapphires',
    after: 240,
    write: () => ({
      type: PAYOUT_CURRENCY_SAPPHIRES,
      text: text(5761).replace('$CURRENCY$', `${SAPPHIRES}`),
      payoutCurrency: SAPPHIRES,
    }),
  },
  {
    name: 'e-mail',
    after: 300,
    write: ({ email }) => (email === null ? { type: VERIFICATION, text: text(5751) } : undefined),
  },
  {
    name: 'notices',
    after: 300,
    write: ({ was_asked_for_notices: wasAsked }, { isOnIos }) =>
      isOnIos && !wasAsked ? { type: APN_MESSAGE, text: text(5754) } : undefined,
  },
  {
    name: 'school',
    after: 300,
    write: (_player, { hasSchools }) => (hasSchools ? { type: FRIEND_FINDER, text: text(5758) } : undefined),
  },
  { name: 'terms', after: 600, write: () => ({ type: TERMS_AND_CONDITIONS, text: text(6002) }) },
];

/** Whether somebody was here before today: Marel greets everybody on their first evening. */
export function isAtHome({ store, now }: Turn, player: number): boolean {
  const sql = "select told from marel_told where player = ? and topic = 'hello'";
  // Without a greeting the present stands in for it, so the player counts as not yet at home.
  const first = store.row<{ told: number }>(sql, player)?.told ?? now;
  // Compares day numbers, not elapsed time: greeted at 86,000 and asked at 86,500 gives days 0 and
  // 1, so true after 500 seconds.
  return Math.floor(first / DAY) < Math.floor(now / DAY);
}

/** Marel tells everybody what is new to them, one thing after the other. */
export function marelWrites(turn: Turn, player: number): boolean {
  const { realm, store, now } = turn;
  const account = accountOf(store, player);
  if (isGuide(account)) return false;
  const told = new Map(
    store
      .rows<{ topic: string; told: number }>('select topic, told from marel_told where player = ?', player)
      .map(({ topic, told: when }) => [topic, when]),
  );
  const isOnIos = realm.sessions.ofPlayer(player).some(({ platform }) => platform === 'iOS');
  for (const topic of TOPICS) {
    // Asked anew on each call, so a topic that didn't concern the player earlier can still come
    // later, for example once they have a session on iOS.
    const words = told.has(topic.name) ? undefined : topic.write(account, { isOnIos, hasSchools: !realm.hasInterests });
    if (!words) continue;
    // The delay runs from the latest topic told, whichever it was. With 'hello' told at 1000,
    // 'pilu' waits at 1020 and goes out from 1030 on. With nothing told the maximum is 0.
    // Returning here, not continuing, keeps later topics from overtaking this one.
    if (now - Math.max(0, ...told.values()) < topic.after) return false;
    store.insert('marel_told', { player, topic: topic.name, told: now });
    sendMessage(turn, { from: GUIDES.marel, to: player, ...words });
    return true;
  }
  return false;
}

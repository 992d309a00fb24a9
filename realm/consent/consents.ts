import { ConsentType } from '../../contract/codes/accounts.ts';
import { accountChanged, accountOf } from '../accounts/accounts.ts';
import type { Turn } from '../framework/Turn.ts';
import { consentTopic } from '../one2one/consentTopic.ts';
import type { Store } from '../store.ts';

const { NO_CONSENT, CONSENT_WITHDRAWN, USER_CONSENT, PARENT_CONSENT_EMAIL, KWS_USER } = ConsentType;

/** What players can say themselves; a parent's yes comes by letter. */
export const OWN_ANSWERS = [NO_CONSENT, CONSENT_WITHDRAWN, USER_CONSENT, KWS_USER];

export const consentTable = `
  create table consents (
    player integer primary key references accounts on delete cascade,
    type integer not null,
    given integer not null, -- Unix seconds
    age integer, -- in years, as told at that time
    country text, -- as the age service names it
    is_parent integer not null default 0
  ) strict`;

export interface ConsentRow {
  type: ConsentType;
  given: number;
  age: number | null;
  country: string | null;
  is_parent: number;
}

/** What somebody has told anew; the rest stays as it is. */
export interface ConsentChange {
  type?: ConsentType | undefined;
  age?: number | undefined;
  country?: string | undefined;
  isParent?: boolean | undefined;
}

const GROWN_UP = 18 * 365.25 * 86_400;

/** Those who were there before have been asked on paper; grown-ups have answered for themselves. */
export function askTheFirst(store: Store, now: number): void {
  store.run(
    `insert into consents (player, type, given)
      select id, case when lite then ? when born < ? then ? else ? end, ? from accounts where is_own`,
    NO_CONSENT,
    now - GROWN_UP,
    USER_CONSENT,
    PARENT_CONSENT_EMAIL,
    now,
  );
}

/** Only these two end Tesku Lite. */
export const isEnough = (type: ConsentType): boolean => type === USER_CONSENT || type === PARENT_CONSENT_EMAIL;

export function consentOf(store: Store, player: number): ConsentRow {
  const row = store.row<ConsentRow>(
    'select type, given, age, country, is_parent from consents where player = ?',
    player,
  );
  return row ?? { type: ConsentType.NO_CONSENT_PRE_GDPR, given: 0, age: null, country: null, is_parent: 0 };
}

/** Keeps what a player has answered, without telling anybody. */
export function keepConsent(store: Store, player: number, now: number, answer: ConsentChange): void {
  const { type, given, age, country, is_parent: isParent } = consentOf(store, player);
  // Whoever has taken their consent back stays hidden until there is a new yes: to ask a parent for one is none yet.
  const isStillHidden = type === CONSENT_WITHDRAWN && answer.type !== undefined && !isEnough(answer.type);
  const change = isStillHidden ? { ...answer, type: undefined } : answer;
  store.run(
    'insert or replace into consents (player, type, given, age, country, is_parent) values (?, ?, ?, ?, ?, ?)',
    player,
    change.type ?? type,
    change.type === undefined ? given : now,
    change.age ?? age,
    change.country ?? country,
    Number(change.isParent ?? isParent),
  );
  if (change.type !== undefined) {
    store.run('update accounts set lite = ? where id = ?', Number(!isEnough(change.type)), player);
  }
}

/** A consent was given or taken back: the player's padlocks come or go, and those who chat with them begin anew. */
export function changeConsent(turn: Turn, player: number, change: ConsentChange): void {
  const { store, now } = turn;
  const before = accountOf(store, player).lite;
  keepConsent(store, player, now, change);
  const { lite } = accountOf(store, player);
  if (Boolean(before) === Boolean(lite)) return;
  const { type: c } = consentOf(store, player);
  accountChanged(turn, player);
  turn.tell(player, 'consent.change', { lite: lite ? 1 : 0, c });
  turn.tellFollowers(consentTopic(player), 'consent.change', { a: player, lite: lite ? 1 : 0 });
}

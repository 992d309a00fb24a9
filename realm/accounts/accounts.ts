/*
 * Holds the accounts table and the ways to create, find and show its rows. Rows stay inside the
 * realm; accountRecord turns one into what clients may see, leaving out the password, the
 * addresses and the balances. Code that changes a visible column calls accountChanged afterwards,
 * which raises the revision and sends the record out. The small checks on type decide who counts
 * as guide or staff, and other rules build on them.
 */
import type { AccountRecord, CommercialRecord } from '../../contract/accounts.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import type { AvatarGender } from '../../contract/codes/items.ts';
import type { Language } from '../../contract/codes/startUp.ts';
import type { Realm } from '../framework/Realm.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Store } from '../store.ts';

/**
 * Names are unique without regard to ASCII case, so Fox and fox can't both exist. The checks make
 * the database refuse an update that would push a balance below zero, whatever the calling code
 * has worked out.
 */
export const accountTable = `
  create table accounts (
    id integer primary key,
    name text not null unique collate nocase,
    password text, -- scrypt; null where nobody logs in, or where the shared password of the realm's own players does
    is_own integer not null default 0, -- played by the realm while nobody has logged in as them
    type integer not null default 1,
    gender integer not null,
    avatar text not null, -- JSON text, as clients read it
    level integer not null default 1,
    points integer not null default 0 check (points >= 0),
    diamonds integer not null default 0 check (diamonds >= 0),
    sapphires integer not null default 0 check (sapphires >= 0),
    shop_vouchers integer not null default 0 check (shop_vouchers >= 0),
    room_vouchers integer not null default 0 check (room_vouchers >= 0),
    treats_available integer not null default 5 check (treats_available >= 0),
    treats_total integer not null default 5,
    lite integer not null default 0,
    pattern integer not null default 0,
    language integer,
    star text, -- 'd', 'sma' or 'fg' where the level star has a colour of its own
    commercial text, -- JSON text of what a commercial account shows
    born integer not null,
    email text, -- once it is confirmed
    parent_email text,
    allows_cookies integer not null default 0,
    was_asked_for_notices integer not null default 0,
    push_token text,
    wants_finder_reminder integer not null default 1,
    revision integer not null default 1,
    last_online integer not null
  ) strict`;

/**
 * One row as select * gives it, so the names are those of the columns. Yes and no are kept as the
 * numbers 1 and 0, and avatar and commercial are still JSON text.
 */
export interface AccountRow {
  id: number;
  name: string;
  password: string | null;
  is_own: number;
  type: AccountType;
  gender: AvatarGender;
  avatar: string;
  level: number;
  points: number;
  diamonds: number;
  sapphires: number;
  shop_vouchers: number;
  room_vouchers: number;
  treats_available: number;
  treats_total: number;
  lite: number;
  pattern: number;
  language: Language | null;
  star: 'd' | 'sma' | 'fg' | null;
  commercial: string | null;
  born: number;
  email: string | null;
  parent_email: string | null;
  allows_cookies: number;
  was_asked_for_notices: number;
  wants_finder_reminder: number;
  last_online: number;
  revision: number;
}

/** What somebody brings who is new here. */
export type NewAccount = Pick<AccountRow, 'name' | 'gender' | 'avatar' | 'born'> & Partial<AccountRow>;

const FIRST_DIAMONDS = 2000;

/** Makes an account, the only way to one; returns its id. */
export function createAccount(store: Store, now: number, account: NewAccount): number {
  // The account is spread last and so overrides both defaults: the guides bring diamonds: 0 and
  // start with none, while others start with 2000. Without an id, SQLite picks one. A name that is
  // taken makes the insert fail.
  return store.insert('accounts', { diamonds: FIRST_DIAMONDS, last_online: now, ...account });
}

export function findAccount(store: Store, id: number): AccountRow | undefined {
  return store.row('select * from accounts where id = ?', id);
}

/** An account that must exist, such as that of whoever has logged in. */
export function accountOf(store: Store, id: number): AccountRow {
  const account = findAccount(store, id);
  if (!account) throw new Error(`There is no account ${id}`);
  return account;
}

const GUIDE_TYPES: AccountType[] = [
  AccountType.FRIEND_MAREL_CHARACTER,
  AccountType.FRIEND_TOBEN_CHARACTER,
  AccountType.POLICE_CHARACTER,
];

export const isGuide = ({ type }: Pick<AccountRow, 'type'>): boolean => GUIDE_TYPES.includes(type);

/** Employees and moderators come in while the world is closed, too. */
export const isStaff = ({ type }: Pick<AccountRow, 'type'>): boolean =>
  type === AccountType.EMPLOYEE || type === AccountType.MODERATOR;

/** Whether somebody helps where others are unkind: they delete words, and warn those who wrote them. */
export function keepsOrder(store: Store, id: number): boolean {
  // Throws for an id without an account, rather than answering no.
  const account = accountOf(store, id);
  return isStaff(account) || isGuide(account);
}

/** An account as clients see it. */
export function accountRecord(realm: Realm, account: AccountRow): AccountRecord {
  const { id, name, level, type, gender, avatar, lite, pattern, language, star, commercial, revision } = account;
  // Columns are named one by one, so a new private column does not reach clients by itself.
  // Language, star and commercial are left out when empty, and a star of 'sma' becomes the field
  // sma: true. Guides count as online even though nobody is logged in as them.
  return {
    accountId: id,
    name,
    level,
    type,
    gender,
    avatar,
    online: isGuide(account) || realm.isOnline(id),
    lastOnline: account.last_online,
    lite,
    bg_pat: pattern,
    revision,
    ...(language && { l: language }),
    ...(star && { [star]: true }),
    ...(commercial && { customJso: JSON.parse(commercial) as CommercialRecord }),
  };
}

/** To be called after an account has changed in what others see of it: they get the new record. */
export function accountChanged(turn: Turn, id: number): void {
  // The revision goes up before the row is read again, so the message carries the new number: from
  // 4, clients get 5. An id without an account changes no row here, and accountOf then throws.
  turn.store.run('update accounts set revision = revision + 1 where id = ?', id);
  turn.tellPlayers('account.update', { account: accountRecord(turn.realm, accountOf(turn.store, id)) });
}

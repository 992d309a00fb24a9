/*
 * Ties accounts into the realm: the table, the three guides that live in it, and the request by
 * which clients fetch records. The guides go through createAccount like everyone else, but with
 * fixed ids that other code can refer to. Requests read rows with findAccount and send them out
 * through accountRecord.
 */
import type { AccountMessages } from '../../contract/accounts.ts';
import { AccountType } from '../../contract/codes/accounts.ts';
import { AvatarGender } from '../../contract/codes/items.ts';
import { listOf, whole } from '../framework/checks.ts';
import type { Feature } from '../framework/Feature.ts';
import type { Handlers } from '../framework/handlers.ts';
import { outfit } from '../players/outfits.ts';
import type { Store } from '../store.ts';
import { accountRecord, accountTable, createAccount, findAccount, isGuide } from './accounts.ts';
import { GUIDES } from './guides.ts';

const { GIRL, BOY } = AvatarGender;
const { FRIEND_MAREL_CHARACTER, FRIEND_TOBEN_CHARACTER, POLICE_CHARACTER } = AccountType;

function makeGuides(store: Store, now: number): void {
  // Shared by the three guides. The 0 replaces the 2000 diamonds of a new account, and each guide
  // sets its own avatar over the empty one.
  const guide = { born: 0, avatar: '', diamonds: 0 };
  createAccount(store, now, {
    ...guide,
    id: GUIDES.marel,
    name: 'Marel',
    gender: GIRL,
    type: FRIEND_MAREL_CHARACTER,
    avatar: outfit(GIRL),
  });
  createAccount(store, now, {
    ...guide,
    id: GUIDES.toben,
    name: 'Toben',
    gender: BOY,
    type: FRIEND_TOBEN_CHARACTER,
    avatar: outfit(BOY),
  });
  createAccount(store, now, {
    ...guide,
    id: GUIDES.drummel,
    name: 'Drummel',
    gender: BOY,
    type: POLICE_CHARACTER,
    avatar: outfit(BOY),
  });
}

const handlers: Handlers<AccountMessages> = {
  'account.get': {
    takes: { accountIds: listOf(whole) },
    // A message from the guides can come before anybody has logged in, and the client then wants to draw them.
    withoutLogin: true,
    answer({ accountIds }, { realm, store, playerIfAny }) {
      // Repeated ids are answered once and unknown ones vanish, as flatMap flattens the empty
      // list: [1, 1, 2] gives two accounts. Before login only guides are left of these.
      const accounts = [...new Set(accountIds)].flatMap((id) => findAccount(store, id) ?? []);
      const visible = playerIfAny === undefined ? accounts.filter(isGuide) : accounts;
      return { accounts: visible.map((account) => accountRecord(realm, account)) };
    },
  },
};

/**
 * The table comes first in the steps, since makeGuides inserts into it.
 */
export const accounts = {
  name: 'accounts',
  steps: [(store) => store.exec(accountTable), makeGuides],
  handlers,
} satisfies Feature;

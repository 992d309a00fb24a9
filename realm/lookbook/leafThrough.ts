import { type LookBookEntry, LookPage } from '../../contract/lookbook.ts';
import type { Request } from '../../contract/messages.ts';
import { findAccount } from '../accounts/accounts.ts';
import { isHidden } from '../consent/withdrawn.ts';
import type { Call } from '../framework/Call.ts';
import { pageOf } from '../framework/page.ts';
import type { Session } from '../framework/pipe/Session.ts';
import { refusal } from '../framework/Refusal.ts';
import { looksOf } from './looks.ts';
import { freePagesOf } from './pages.ts';

const FIRST_FREE = -3;

/** Cover, looks, free pages, and last the one that is for sale. */
function bind({ store, player }: Call, owner: number, hasPageForSale: boolean): LookBookEntry[] {
  const looks = isHidden(store, player, owner) ? [] : looksOf(store, owner);
  const free = Array.from({ length: freePagesOf(store, owner) }, (_, place) => ({ lookId: FIRST_FREE - place }));
  return [
    { lookId: LookPage.COVER },
    ...looks.map(({ id, look }) => ({ lookId: id, avatar: look })),
    ...free,
    ...(hasPageForSale ? [{ lookId: LookPage.FOR_SALE }] : []),
  ];
}

/** The book that a client has open: what is deleted meanwhile must not shift the pages that it hasn't turned yet. */
const open = new WeakMap<Session, { owner: number; all: LookBookEntry[] }>();

export function leafThrough(call: Call, request: Request<'lookbook.list.get'>): LookBookEntry[] {
  const { account_id: owner, index, nobackpage } = request;
  if (!findAccount(call.store, owner)) throw refusal();
  const known = open.get(call.session);
  const all = index > 0 && known?.owner === owner ? known.all : bind(call, owner, !nobackpage);
  open.set(call.session, { owner, all });
  return pageOf(all, request);
}

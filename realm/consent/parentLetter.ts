import { createHash, randomBytes } from 'node:crypto';
import { ConsentType } from '../../contract/codes/accounts.ts';
import { accountOf } from '../accounts/accounts.ts';
import type { Realm } from '../framework/Realm.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import type { Exchange } from '../framework/web/Exchange.ts';
import { printLetter } from '../letters/printLetter.ts';
import { changeConsent } from './consents.ts';

/** A parent who has been asked says yes by a link. Only its hash is kept. */
export const linkTable = `
  create table parent_links (
    player integer primary key references accounts on delete cascade,
    hash text not null unique
  ) strict`;

export const PARENT_PAGE = '/parents/yes';

const hashOf = (key: string): string => createHash('sha256').update(key).digest('base64url');

/** Keeps the address and asks there for a yes. The link of an earlier letter is void. */
export function askParent(turn: Turn, player: number, address: string): void {
  const { store, realm } = turn;
  const key = randomBytes(18).toString('base64url');
  store.run('update accounts set parent_email = ? where id = ?', address, player);
  store.run('insert or replace into parent_links values (?, ?)', player, hashOf(key));
  const about = text(6240).replace('$NAME$', () => accountOf(store, player).name);
  turn.afterwards(() => printLetter({ to: address, about, link: `${realm.address}${PARENT_PAGE}?key=${key}` }));
}

/** Opened by the parent, in whatever browser. It works once. */
export async function hearParent(exchange: Exchange, realm: Realm): Promise<void> {
  const hash = hashOf(exchange.query.get('key') ?? '');
  const name = realm.act((turn) => {
    const { store } = turn;
    const asked = store.row<{ player: number }>('select player from parent_links where hash = ?', hash);
    if (!asked) return undefined;
    store.run('delete from parent_links where hash = ?', hash);
    changeConsent(turn, asked.player, { type: ConsentType.PARENT_CONSENT_EMAIL });
    return accountOf(store, asked.player).name;
  });
  await exchange.sendText(name === undefined ? text(6242) : text(6241).replace('$NAME$', () => name));
}

/*
 * Keeps the confirmed mail addresses of players. askAddress sends a letter with a link and stores
 * the link's hash; addressPage finds the player and address by that hash and, on a yes, has
 * addAddress store them. The first address lies in accounts.email and the others in
 * more_addresses, so both places have to be read and changed together. Until somebody agrees, an
 * address exists only in address_links.
 */
import { Achievements } from '../../contract/codes/accounts.ts';
import { accountOf } from '../accounts/accounts.ts';
import { countOnce } from '../badges/badges.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { answerPage, makeLink } from '../letters/answerLink.ts';
import { sendLetter } from '../letters/sendLetter.ts';
import type { Store } from '../store.ts';

/** The first address stands with the account, all further ones here. */
export const addressTables = `
  create table more_addresses (
    player integer not null references accounts on delete cascade,
    address text not null collate nocase,
    primary key (player, address)
  ) strict;
  create table address_links (
    hash text primary key,
    player integer not null references accounts on delete cascade,
    address text not null
  ) strict`;

export const ADDRESS_PAGE = '/addresses/yes';

/** All confirmed addresses of a player, in the order in which they came. Each is a way back to a forgotten password. */
export function addressesOf(store: Store, player: number): string[] {
  const { email } = accountOf(store, player);
  // Row ids grow with each insert, so this is the order of arrival. removeAddress relies on it
  // when it picks the next first address.
  const more = store.rows<{ address: string }>(
    'select address from more_addresses where player = ? order by rowid',
    player,
  );
  return [...(email === null ? [] : [email]), ...more.map(({ address }) => address)];
}

/** Writes to an address; it counts once somebody has said yes there. */
export function askAddress(turn: Turn, player: number, address: string): void {
  const { store } = turn;
  const { link, hash } = makeLink(turn, player, ADDRESS_PAGE);
  // The name is given by a function because replace would read signs such as $& in a plain string
  // as patterns.
  const about = text(6231).replace('$NAME$', () => accountOf(store, player).name);
  // Comes before the insert, so a letter that can't be sent leaves no link behind.
  if (!sendLetter(turn, { to: address, about, link })) throw refusal({ errorText: text(5950) });
  store.insert('address_links', { hash, player, address });
}

const asked = ({ store }: Turn, hash: string) =>
  store.row<{ player: number; address: string }>('select player, address from address_links where hash = ?', hash);

/** Asks whoever reads the letter, in whatever browser. */
export const addressPage = answerPage({
  whose(turn, hash) {
    // An unknown or used hash has no row and gives undefined instead of a name.
    const link = asked(turn, hash);
    return link && accountOf(turn.store, link.player).name;
  },
  ask: (name) => ({
    title: text(6239).replace('$NAME$', () => name),
    content: '',
    picture: '/img/hoops/letter.png',
  }),
  hear(turn, hash, isYes) {
    const { store } = turn;
    const { player = 0, address = '' } = asked(turn, hash) ?? {};
    // Read first, then deleted, whether the answer is yes or no: a link can be answered once.
    store.run('delete from address_links where hash = ?', hash);
    if (isYes) addAddress(turn, player, address);
    return isYes ? text(6232).replace('$NAME$', () => accountOf(store, player).name) : text(6253);
  },
});

function addAddress(turn: Turn, player: number, address: string): void {
  const { store } = turn;
  const before = addressesOf(store, player);
  // Ignores case, as the table's nocase key does; otherwise the insert could clash with it. An
  // address already known ends here, without news or a badge count.
  if (before.some((known) => known.toLowerCase() === address.toLowerCase())) return;
  // Keeps the rule that accounts.email is filled before more_addresses gets a row.
  if (before.length === 0) store.run('update accounts set email = ? where id = ?', address, player);
  else store.insert('more_addresses', { player, address });
  turn.tell(player, 'verification.hasEmailVerified', {});
  countOnce(turn, player, Achievements.REGISTERED_EMAIL);
}

export function removeAddress(store: Store, player: number, address: string): void {
  // Compares exactly, so the address has to be spelled as addressesOf gives it. The first one left
  // moves up: taking a from a, b, c makes b the account's email and leaves c in the table.
  const [first, ...more] = addressesOf(store, player).filter((known) => known !== address);
  // Without any address left, the email becomes null, which addressesOf reads as none.
  store.run('update accounts set email = ? where id = ?', first ?? null, player);
  // All rows go before the rest is written back, as b would otherwise stand in both places and c
  // would break the primary key.
  store.run('delete from more_addresses where player = ?', player);
  for (const one of more) store.insert('more_addresses', { player, address: one });
}

/** They go with a consent that is taken back; links on their way are void. */
export function forgetAddresses(store: Store, player: number): void {
  store.run('update accounts set email = null, parent_email = null where id = ?', player);
  // A table name can't be bound as a parameter, so the names come from this fixed list. Deleting
  // the link rows takes away the hashes by which letters already sent are recognised.
  for (const table of ['more_addresses', 'address_links', 'parent_links']) {
    store.run(`delete from ${table} where player = ?`, player);
  }
}

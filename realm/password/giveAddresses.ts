import type { Store } from '../store.ts';

/**
 * Of the realm's own players every third has an e-mail address, the next one a parent with one, and the last nobody:
 * each finds another way back in.
 */
export function giveAddresses(store: Store): void {
  const players = store.rows<{ id: number; name: string }>('select id, name from accounts where is_own order by id');
  for (const [place, { id, name }] of players.entries()) {
    const mailbox = name.toLowerCase().replaceAll(' ', '.');
    if (place % 3 === 0) store.run('update accounts set email = ? where id = ?', `${mailbox}@post.example`, id);
    if (place % 3 === 1) {
      store.run('update accounts set parent_email = ? where id = ?', `parent.of.${mailbox}@post.example`, id);
    }
  }
}

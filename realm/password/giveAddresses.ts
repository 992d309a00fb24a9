import { ConsentType } from '../../contract/codes/accounts.ts';
import { consentOf } from '../consent/consents.ts';
import type { Store } from '../store.ts';

/**
 * Of the realm's own players every third has an e-mail address, the next one a parent with one, and the last nobody:
 * each finds another way back in. Grown-ups have an address of their own.
 */
export function giveAddresses(store: Store): void {
  const players = store.rows<{ id: number; name: string }>('select id, name from accounts where is_own order by id');
  for (const [place, { id, name }] of players.entries()) {
    const mailbox = name.toLowerCase().replaceAll(' ', '.');
    const isGrownUp = consentOf(store, id).type === ConsentType.USER_CONSENT;
    if (place % 3 === 0 || isGrownUp) {
      store.run('update accounts set email = ? where id = ?', `${mailbox}@post.example`, id);
    } else if (place % 3 === 1) {
      store.run('update accounts set parent_email = ? where id = ?', `parent.of.${mailbox}@post.example`, id);
    }
  }
}

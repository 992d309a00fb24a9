import { ConsentType } from '../../contract/codes/accounts.ts';
import { accountOf } from '../accounts/accounts.ts';
import { escapeMarkup } from '../framework/escapeMarkup.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { answerPage, makeLink } from '../letters/answerLink.ts';
import { sendLetter } from '../letters/sendLetter.ts';
import { SETTINGS } from '../realmData/feature.ts';
import { changeConsent } from './consents.ts';

/** A parent who has been asked answers by a link. */
export const linkTable = `
  create table parent_links (
    player integer primary key references accounts on delete cascade,
    hash text not null unique
  ) strict`;

export const PARENT_PAGE = '/parents/yes';

/**
 * Keeps the address and asks there for a yes; the link of an earlier letter is void. Returns false where the parent has
 * had too many letters to get another one.
 */
export function askParent(turn: Turn, player: number, address: string): boolean {
  const { store } = turn;
  const { link, hash } = makeLink(turn, player, PARENT_PAGE);
  const about = text(6240).replace('$NAME$', () => accountOf(store, player).name);
  store.run('update accounts set parent_email = ? where id = ?', address, player);
  if (!sendLetter(turn, { to: address, about, link })) return false;
  store.run('insert or replace into parent_links values (?, ?)', player, hash);
  return true;
}

const askedBy = ({ store }: Turn, hash: string): number | undefined =>
  store.row<{ player: number }>('select player from parent_links where hash = ?', hash)?.player;

/** Says what a yes means, and hears it, in whatever browser. */
export const parentPage = answerPage({
  whose(turn, hash) {
    const player = askedBy(turn, hash);
    return player === undefined ? undefined : accountOf(turn.store, player).name;
  },
  ask: (name) => ({
    title: text(6236).replace('$NAME$', () => name),
    content: text(6237)
      .replaceAll('$NAME$', () => escapeMarkup(name))
      .replace('$SUPPORT_EMAIL$', SETTINGS.supportemail),
    picture: '/img/hoops/choice.png',
  }),
  hear(turn, hash, isYes) {
    const { store } = turn;
    const player = askedBy(turn, hash) ?? 0;
    store.run('delete from parent_links where hash = ?', hash);
    if (isYes) changeConsent(turn, player, { type: ConsentType.PARENT_CONSENT_EMAIL });
    return text(isYes ? 6241 : 6238).replace('$NAME$', () => accountOf(store, player).name);
  },
});

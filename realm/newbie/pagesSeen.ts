import { NewbieWelcomePage as Page } from '../../contract/codes/accounts.ts';
import type { Store } from '../store.ts';

/** Where newcomers have been greeted: a set of `NewbieWelcomePage` bits. Nobody else is shown around. */
export const pagesSeenTable = `
  create table pages_seen (
    player integer primary key references accounts on delete cascade,
    pages integer not null default 0
  ) strict`;

const OFF = -1;

/** The pages that the menu leads to, and the shop and the wardrobe. */
const PLACES = [Page.WALLM, Page.WALLF, Page.WALLG, Page.WALLD, Page.MEDIA, Page.ROOMS, Page.SHOP, Page.WARDROBE];

export function showAround(store: Store, player: number): void {
  store.insert('pages_seen', { player });
}

export const pagesSeen = (store: Store, player: number): number =>
  store.row<{ pages: number }>('select pages from pages_seen where player = ?', player)?.pages ?? OFF;

/** Pages are only ever added: two devices must not take them from each other. */
export function addPagesSeen(store: Store, player: number, pages: number): void {
  store.run('update pages_seen set pages = pages | ? where player = ?', pages, player);
}

export function hasSeenAll(store: Store, player: number): boolean {
  const seen = pagesSeen(store, player);
  return seen !== OFF && PLACES.every((page) => seen & page);
}

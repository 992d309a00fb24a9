import { NotificationType } from '../../contract/codes/chat.ts';
import { type KnownType, PRICE_LIMITS } from '../../contract/market.ts';
import { GUIDES } from '../accounts/guides.ts';
import type { Price } from '../accounts/purse.ts';
import { isHidden } from '../consent/withdrawn.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { notify } from '../notifications/notify.ts';
import type { Store } from '../store.ts';
import { kindOf, type Offer } from './kinds.ts';

export const offerTables = `
  create table offers (
    type integer not null, -- kind of thing
    thing integer not null,
    seller integer not null references accounts on delete cascade,
    diamonds integer not null,
    sapphires integer not null,
    made integer not null,
    ends integer not null,
    primary key (type, thing)
  ) strict, without rowid;
  create index offers_of_sellers on offers (seller, type);
  create table bought_from_players ( -- so that nobody empties the market
    player integer not null references accounts on delete cascade,
    bought integer not null
  ) strict;
  create index bought_by_players on bought_from_players (player, bought)`;

/** Said to whoever comes too late, to buy it or to take it back. */
export const SOLD = 5730;
const WEEK = 7 * 86_400;

/** As a viewer: whoever is hidden from them is hidden from all. */
const ANYBODY = 0;

/** What nobody has bought by then goes back to its owner. */
export const offerOf = (store: Store, type: KnownType, thing: number): Offer | undefined =>
  store.row('select * from offers where type = ? and thing = ?', type, thing);

export const isForSale = (store: Store, type: KnownType, thing: number): boolean =>
  offerOf(store, type, thing) !== undefined;

/** What this player can buy, newest first; of one seller, or of all. */
export function offersFor({ store, now }: Turn, viewer: number, type: KnownType, seller?: number): Offer[] {
  const all = store.rows<Offer>(
    'select * from offers where type = ? and ends > ? order by made desc, thing desc',
    type,
    now,
  );
  return all.filter(
    (offer) => (seller === undefined || offer.seller === seller) && !isHidden(store, viewer, offer.seller),
  );
}

/** Puts something up for sale, for diamonds or for sapphires. */
export function offer(turn: Turn, seller: number, type: KnownType, thing: number, price: Required<Price>): void {
  const { store, now } = turn;
  const kind = kindOf(type);
  if (kind.ownerOf(store, thing) !== seller || isForSale(store, type, thing)) throw refusal();
  const why = kind.refusesSale?.(store, thing);
  if (why !== undefined) throw refusal({ errorText: why });
  const { diamonds, sapphires } = price;
  const least = kind.least ?? { diamonds: 1, sapphires: 1 };
  const isFair = (currency: keyof Price) =>
    price[currency] >= least[currency] && price[currency] <= PRICE_LIMITS[currency];
  if (!(sapphires === 0 ? isFair('diamonds') : diamonds === 0 && isFair('sapphires'))) throw refusal();

  const kept = keepOffer(store, now, { type, thing, seller, diamonds, sapphires });
  if (!isHidden(store, ANYBODY, seller)) kind.tellOffered?.(turn, kept);
}

/** The same without telling anybody: for what a new world begins with. */
export function keepOffer(store: Store, made: number, offered: Omit<Offer, 'made' | 'ends'>): Offer {
  const kept = { ...offered, made, ends: made + WEEK };
  store.insert('offers', kept);
  return kept;
}

/** Ends an offer, if there is one: it was taken back, sold, or the thing is no more. */
export function endOffer(turn: Turn, type: KnownType, thing: number): void {
  const ended = offerOf(turn.store, type, thing);
  if (!ended) return;
  turn.store.run('delete from offers where type = ? and thing = ?', type, thing);
  kindOf(type).tellGone(turn, ended);
}

/** A seller is no more: nobody should find their things and get none. */
export function endOffersOf(turn: Turn, seller: number): void {
  const offers = turn.store.rows<Offer>('select * from offers where seller = ?', seller);
  for (const { type, thing } of offers) endOffer(turn, type, thing);
}

/** One's own offer ends; where it has run out meanwhile, that is fine, too. Somebody may have bought the thing. */
export function takeBack(turn: Turn, seller: number, type: KnownType, thing: number): void {
  if (kindOf(type).ownerOf(turn.store, thing) !== seller) throw refusal({ errorText: text(SOLD) });
  endOffer(turn, type, thing);
}

/** What nobody wanted for a week stays with its owner, who hears so. */
export function endOldOffers(turn: Turn): void {
  const { store, now } = turn;
  for (const { type, thing, seller } of store.rows<Offer>('select * from offers where ends <= ?', now)) {
    endOffer(turn, type, thing);
    notify(turn, { player: seller, other: GUIDES.marel, type: NotificationType.ITEM_SALE_ERROR });
  }
}

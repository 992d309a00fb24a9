import { AccountType } from '../../contract/codes/accounts.ts';
import type { KnownType } from '../../contract/market.ts';
import type { Price } from '../accounts/purse.ts';
import type { Turn } from '../framework/Turn.ts';
import { PLAYED } from '../one2one/life/marel.ts';
import { anyOf, happens } from '../players/chance.ts';

/** Seconds until one of the realm's own players offers something more. */
const USUAL = 60;

/**
 * Who of the realm's own players puts something of this kind up for sale now; never one that a person plays now and then.
 * So many offers of theirs make a market; when half of them are gone, there is a rush.
 */
export function nextSeller({ store, realm }: Turn, type: KnownType, enough: number): number | undefined {
  const sql =
    'select count(*) as count from offers where type = ? and seller in (select id from accounts where is_own = 1)';
  const offers = store.row<{ count: number }>(sql, type)?.count ?? 0;
  if (offers >= enough || (offers > enough / 2 && !happens(USUAL))) return undefined;
  const played = realm.sessions.present();
  const own = `select id from accounts where is_own = 1 and type = ? and id not in (${PLAYED})`;
  return anyOf(store.numbers(own, AccountType.NORMAL).filter((id) => !played.has(id)));
}

/** A number from 0 to below the limit. */
export type Draw = (limit: number) => number;

/** In diamonds, to the realm's own players. */
const SAPPHIRE = 40;
export const worth = ({ diamonds = 0, sapphires = 0 }: Price): number => diamonds + SAPPHIRE * sapphires;

/** Of a single sapphire nothing would be left to the seller. */
const FEWEST_SAPPHIRES = 2;

/** What somebody asks who wants to sell: mostly less than it costs new. */
export function fairPrice(asNew: Price, below: Draw): Required<Price> {
  const percent = 50 + 5 * below(12);
  const { sapphires = 0 } = asNew;
  return sapphires < FEWEST_SAPPHIRES
    ? { diamonds: 5 * Math.ceil((worth(asNew) * percent) / 500), sapphires: 0 }
    : { diamonds: 0, sapphires: Math.max(FEWEST_SAPPHIRES, sapphires - below(2)) };
}

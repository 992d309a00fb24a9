import { contentIdOf, FILMS_NEEDED } from '../../contract/billing.ts';
import { RewardVideoAffiliateType } from '../../contract/codes/ads.ts';
import { type ThingRef, ThingType } from '../../contract/market.ts';
import type { Answer } from '../../contract/messages.ts';
import { endOf, lengthOf } from '../ads/prizes.ts';
import { refusal } from '../framework/Refusal.ts';
import type { Turn } from '../framework/Turn.ts';
import { kindOf } from '../market/kinds.ts';
import type { Store } from '../store.ts';
import { extrasOf, replaceItems, weekOfItems } from './weekItems.ts';

const DAY = 86_400;
const today = (now: number): number => Math.floor(now / DAY);

/** Films that were watched towards a free item. Whoever has taken one begins anew with the first log-in of another day. */
export function filmsOf({ store, now }: Turn, player: number): number | undefined {
  const { films, taken } = extrasOf(store, player);
  if (taken === 0) return films;
  if (taken >= today(now)) return undefined;
  store.run('update extras set taken = 0, films = 0 where player = ?', player);
  return 0;
}

/** A film counts once, and not sooner after the one before than it lasts. Campaign 0 is a partner's. */
export function countFilm({ store, now }: Turn, player: number, campaign: number): number {
  const { films, last_film: last, taken } = extrasOf(store, player);
  if (taken > 0) throw refusal();
  const end = endOf(last, lengthOf(RewardVideoAffiliateType.SPONSORED_VIDEO, campaign), now);
  const count = Math.min(films + 1, FILMS_NEEDED);
  store.run('update extras set films = ?, last_film = ? where player = ?', count, end, player);
  return count;
}

/** Whoever has watched enough films takes one of the six items. Another one takes its place. */
export function takeFreeItem(
  turn: Turn,
  player: number,
  place: number,
  productId: number,
): Answer<'billing.free.item'> {
  const { store, now } = turn;
  const { films, taken } = extrasOf(store, player);
  const item = weekOfItems(store, player)[place];
  if (!item || taken > 0 || films < FILMS_NEEDED) throw refusal();
  const [id, type] = item;
  const thing = kindOf(type).make(turn, player, id, false);
  const sql = 'update extras set taken = ?, taken_type = ?, taken_thing = ? where player = ?';
  store.run(sql, today(now), type, thing, player);
  replaceItems(store, player, [place]);
  const ref: ThingRef = [id, type];
  return { c: weekOfItems(store, player), productId, contentId1: contentIdOf(ref), contentId2: thing };
}

/** The record of the last free item, however often it is asked for. */
export function freeItemOf(store: Store, player: number): Answer<'billing.appStore.receivePurchase'> {
  const { taken_type: type, taken_thing: thing } = extrasOf(store, player);
  if (type === null || thing === null || kindOf(type).ownerOf(store, thing) !== player) throw refusal();
  if (type === ThingType.CLOTHES) return { items: [kindOf(type).recordOf(store, thing)] };
  if (type === ThingType.FURNITURE) return { rItems: [kindOf(type).recordOf(store, thing)] };
  return { pets: [kindOf(type).recordOf(store, thing)] };
}

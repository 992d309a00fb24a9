import type { FilmClaim, FilmPrize } from '../../contract/ads.ts';
import { RewardVideoAffiliateType, type VideoDisplayLocation, VideoRewardType } from '../../contract/codes/ads.ts';
import { give } from '../accounts/purse.ts';
import type { Call } from '../framework/Call.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Store } from '../store.ts';
import { clipFilm } from '../videoplayer/clips.ts';
import { CAMPAIGN_CLIPS } from './campaigns.ts';

const { SPONSORED_VIDEO } = RewardVideoAffiliateType;

export const filmTable = `
  create table ad_films (
    id integer primary key,
    player integer not null references accounts on delete cascade,
    partner integer not null,
    location integer not null,
    began integer not null,
    paid integer -- Unix seconds; a film that wasn't seen to its end is never paid
  ) strict;
  create index ad_films_of on ad_films (player, partner)`;

const DAY = 86_400;
/** So many films of a partner are paid in a day. */
const MOST_A_DAY = 20;
/** Diamonds for the first film, and the most that one ever brings; Kivo's offer names the latter. */
const [FIRST_PRIZE, HIGHEST_PRIZE] = [5, 45];
/** Every so many films there is a sapphire. */
const SAPPHIRE_EVERY = 8;

/** Seconds that films of partners and networks last at least. */
const SHORTEST = 12;
/** Seconds that the line may be down as a film begins: they are lent, and the next film waits for them. */
const HEAD_START = 10;

/** Seconds that a film lasts at least; campaign 0 is a partner's. */
export function lengthOf(partner: RewardVideoAffiliateType, campaign: number): number {
  const clip = partner === SPONSORED_VIDEO ? CAMPAIGN_CLIPS[campaign] : undefined;
  return clip ? (clipFilm(clip)?.seconds ?? 0) : SHORTEST;
}

/** When a film that began at this time was over, which may be a little later than now. One that can't be isn't paid. */
export function endOf(began: number, seconds: number, now: number): number {
  const end = began + seconds;
  if (end > now + HEAD_START) throw refusal();
  return Math.max(now, end);
}

const count = (store: Store, sql: string, ...values: number[]): number =>
  store.row<{ count: number }>(`select count(*) as count from ad_films where ${sql}`, ...values)?.count ?? 0;

const paidFilms = (store: Store, player: number): number => count(store, 'player = ? and paid is not null', player);

/** The player has seen enough films of a partner today, with `more` that aren't paid yet. */
export const isCapped = (
  store: Store,
  now: number,
  player: number,
  partner: RewardVideoAffiliateType,
  more = 0,
): boolean =>
  count(store, 'player = ? and partner = ? and paid >= ?', player, partner, now - (now % DAY)) + more >= MOST_A_DAY;

/** What the film after so many others brings. */
function prizeAfter(films: number): FilmPrize {
  const isSapphire = films % SAPPHIRE_EVERY === SAPPHIRE_EVERY - 1;
  if (isSapphire) return { a: 1, t: VideoRewardType.SAPPHIRE, s: true };
  return { a: Math.min(HIGHEST_PRIZE, FIRST_PRIZE + films), t: VideoRewardType.DIAMOND, s: true };
}

export const currentPrize = (store: Store, player: number): FilmPrize => prizeAfter(paidFilms(store, player));

/** A film begins. Returns what the one after it will bring. */
export function beginFilm(
  store: Store,
  now: number,
  player: number,
  partner: RewardVideoAffiliateType,
  location: VideoDisplayLocation,
): FilmPrize {
  store.run('delete from ad_films where player = ? and paid is null', player); // one film plays at a time
  const last = store.row<{ paid: number | null }>('select max(paid) as paid from ad_films where player = ?', player);
  const lent = Math.min(last?.paid ?? 0, now + HEAD_START);
  store.insert('ad_films', { player, partner, location, began: Math.max(now, lent) });
  return prizeAfter(paidFilms(store, player) + 1);
}

/**
 * Pays a film that was seen to its end, once, and by the realm's own figures. Returns what the next one brings.
 * Networks have films for the phone app alone.
 */
export function payFilm({ store, now, player, session }: Call, { apid, loc, svi }: FilmClaim): FilmPrize {
  if (apid !== SPONSORED_VIDEO && !session.platform) throw refusal();
  if (isCapped(store, now, player, apid)) throw refusal<'adkivo.v4d.claim'>({ cap: apid, errorText: text(1797) });
  const film = store.row<{ id: number; began: number }>(
    'select id, began from ad_films where player = ? and partner = ? and location = ? and paid is null',
    player,
    apid,
    loc,
  );
  if (!film) throw refusal();
  const paid = endOf(film.began, lengthOf(apid, svi), now);
  const { a, t } = currentPrize(store, player);
  store.run('update ad_films set paid = ? where id = ?', paid, film.id);
  give(store, player, t === VideoRewardType.SAPPHIRE ? { sapphires: a } : { diamonds: a });
  return currentPrize(store, player);
}

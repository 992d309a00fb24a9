/*
 * Decides which films exist for whom and turns their rows into what clients get. `findFilm`
 * fetches a single ready film, and `mayWatch` then says whether somebody may see it. `findFilms`
 * applies much the same rules to the whole table at once, partly in SQL and partly in code, so a
 * change to one usually concerns the other. Lists are returned as ids only, and `filmRecord`
 * builds the full record of a film that was already chosen.
 */
import type { UserVideo } from '../../contract/media.ts';
import { isHidden, WITHDRAWN } from '../consent/withdrawn.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { areFriends, friendsOf } from '../friends/friends.ts';
import type { Store } from '../store.ts';

/** What becomes of a film, and who may watch it. */
export const filmSteps = `
  alter table videos add column state integer not null default 5; -- FilmState
  alter table videos add column checked_at integer; -- Unix seconds: when a film that waits is accepted
  alter table videos add column audience integer not null default 3; -- Audience
  alter table videos add column cover integer not null default 1;
  alter table videos add column covers integer not null default 1;
  alter table videos add column seconds real not null default 0;
  alter table videos add column is_ready integer not null default 1; -- else it is still being prepared
  alter table videos add column drawn text; -- name of a film in art/films/, made when somebody first watches it
  create index videos_of on videos (player);
  create table video_tags (
    video integer not null references videos on delete cascade,
    tag text not null collate nocase,
    primary key (video, tag)
  ) strict`;

/**
 * The order of the numbers matters: from 5 up to but not including 10 a film counts as accepted,
 * so 10 waits although it is larger.
 */
export const FilmState = { WAITS: 0, REFUSED: 3, ACCEPTED: 5, WAITS_AGAIN: 10 } as const;
/** In place of `is_ready`. */
export const DELETED = 2;
/**
 * Ordered from the smallest circle to the largest; `findFilms` relies on this when it asks for
 * more than `NOBODY`.
 */
export const Audience = { NOBODY: 1, FRIENDS: 2, EVERYONE: 3 } as const;

export interface FilmRow {
  id: number;
  key: string;
  player: number;
  made: number;
  views: number;
  state: number;
  audience: number;
  /**
   * Number of the chosen picture, counted from 1 up to `covers`.
   */
  cover: number;
  covers: number;
  seconds: number;
  /**
   * 0 while it is being prepared, 1 when ready, 2 (`DELETED`) once deleted.
   */
  is_ready: number;
  drawn: string | null;
}

export const isAccepted = ({ state }: FilmRow): boolean => state >= FilmState.ACCEPTED && state < FilmState.WAITS_AGAIN;

/**
 * Checks no rights: callers who act for a player still need `mayWatch`. Films in preparation and
 * deleted ones are undefined here.
 */
export const findFilm = (store: Store, id: number): FilmRow | undefined =>
  store.row('select * from videos where id = ? and is_ready = 1', id);

/** Whether a film of this player is still being prepared: until then they send no other. */
export const isPreparing = (store: Store, player: number): boolean =>
  store.row('select 1 from videos where player = ? and is_ready = 0', player) !== undefined;

/** Their owner always may, others once a film is accepted, if it is meant for them and no block is between them. */
export function mayWatch(store: Store, watcher: number, film: FilmRow): boolean {
  const { player, audience } = film;
  // Comes first so that owners can see their own films while these wait, are refused or are meant
  // for nobody.
  if (player === watcher) return true;
  if (isHidden(store, watcher, player)) return false;
  if (!isAccepted(film) || blockedEitherWay(store, watcher).includes(player)) return false;
  return audience === Audience.EVERYONE || (audience === Audience.FRIENDS && areFriends(store, watcher, player));
}

/**
 * Checks no rights either, and includes the key that names the files, so the film must have been
 * cleared for this viewer before.
 */
export function filmRecord(store: Store, film: FilmRow): UserVideo {
  const { id, key, player, views, state, audience, cover, covers } = film;
  const likes = store.row<{ count: number }>('select count(*) as count from video_likes where video = ?', id);
  // By `rowid` the tags come back in the order in which they were inserted.
  const tags = store.rows<{ tag: string }>('select tag from video_tags where video = ? order by rowid', id);
  return {
    id,
    key,
    thumb: cover,
    a: player,
    l: likes?.count ?? 0,
    v: views,
    st: state,
    pr: audience,
    tags: tags.map(({ tag }) => tag),
    d: covers,
  };
}

/**
 * In seconds; a film of exactly 15 still counts as short.
 */
export const SHORT = 15;

export interface Wanted {
  search?: string | undefined;
  stype?: string | undefined;
  friends?: true | undefined;
  onlyshort?: true | undefined;
  newest?: true | undefined;
}

/** The films that somebody finds, by id. */
export function findFilms(store: Store, watcher: number, wanted: Wanted): number[] {
  const friends = new Set(friendsOf(store, watcher));
  const blocked = new Set(blockedEitherWay(store, watcher));
  // An empty text is contained in every other, so without a search all films pass this test.
  const search = wanted.search?.toLowerCase() ?? '';
  // Only 'user' searches names; 'tag', 'tags' and no type at all search the tags. What the player
  // typed is compared in code below and does not enter the SQL.
  const words =
    wanted.stype === 'user'
      ? 'select name from accounts where id = videos.player'
      : 'select group_concat(tag) from video_tags where video = videos.id';
  // A like weighs as much as five views: 40 views and 3 likes make 55 and come before 50 views
  // without likes.
  const popularity = 'views + 5 * (select count(*) from video_likes where video = videos.id)';
  // The id settles ties, so equal films have a fixed order. Films for nobody are left out even for
  // their owner, who finds them through `ownFilms`.
  const films = store.rows<Pick<FilmRow, 'id' | 'player' | 'audience' | 'seconds'> & { found: string | null }>(
    `select id, player, audience, seconds, (${words}) as found from videos
     where is_ready = 1 and state >= ${FilmState.ACCEPTED} and state < ${FilmState.WAITS_AGAIN}
       and audience > ${Audience.NOBODY} and (player = ? or player not in (${WITHDRAWN}))
     order by ${wanted.newest ? 'made' : popularity} desc, id desc`,
    watcher,
  );
  // `found` is null for a film without tags, which then matches only an empty search. Films for
  // friends pass for their owner and the owner's friends.
  const isFound = ({ player, audience, seconds, found }: (typeof films)[number]) =>
    (found ?? '').toLowerCase().includes(search) && // SQLite's own `lower` knows no "Ö"
    !blocked.has(player) &&
    (audience === Audience.EVERYONE || player === watcher || friends.has(player)) &&
    (!wanted.friends || friends.has(player)) &&
    (!wanted.onlyshort || seconds <= SHORT);
  return films.filter(isFound).map(({ id }) => id);
}

/** One's own films, newest first, by id. */
export function ownFilms(store: Store, player: number, pending: boolean, blocked: boolean): number[] {
  const films = store.rows<FilmRow>(
    'select * from videos where player = ? and is_ready = 1 order by made desc, id desc',
    player,
  );
  // The state after `REFUSED`, 4, counts as refused too.
  const isRefused = ({ state }: FilmRow) => state === FilmState.REFUSED || state === FilmState.REFUSED + 1;
  // Accepted films are listed in any case, refused ones only with `blocked`, all others only with
  // `pending`. With `pending` alone, states 0, 5 and 10 stay and 3 drops out.
  return films.filter((film) => isAccepted(film) || (isRefused(film) ? blocked : pending)).map(({ id }) => id);
}

import { AccountType } from '../../contract/codes/accounts.ts';
import { ItemCollectionType } from '../../contract/codes/items.ts';
import { DiscoveryPageItemType as Tile, PollType } from '../../contract/codes/walls.ts';
import type { SectionRecord, TileRecord } from '../../contract/walls.ts';
import { accountOf, isGuide } from '../accounts/accounts.ts';
import type { Call } from '../framework/Call.ts';
import { type Page, pageOf } from '../framework/page.ts';
import type { Session } from '../framework/pipe/Session.ts';
import { WITHDRAWN } from '../consent/withdrawn.ts';
import { blockedEitherWay } from '../friends/blocks.ts';
import { greetingCollections } from '../items/adverts.ts';
import type { LookRow } from '../lookbook/looks.ts';
import { shownFilm } from '../media/shownFilm.ts';
import type { Store } from '../store.ts';
import type { PostRow } from './posts.ts';
import { optionsOf } from './shownPost.ts';

/** The general feed shows three tiles in a section, one of them large, a search up to six. */
const TILES = 3;
const FOUND_TILES = 6;
/** Every so many sections a hashtag or the picture of a profile stands among the posts. */
const HASHTAG_EVERY = 3;
const PICTURE_EVERY = 2;
/** A look from somebody's book. */
const LOOK_EVERY = 4;
/** After some posts also a collection of one of the shops. */
const COLLECTION_EVERY = 5;
const FIRST_COLLECTION = 2;
const MOST_OPTIONS = 4;

/** The guides write in markup, which a tile has no room for. */
function plainWords(store: Store, { owner, text }: PostRow): string {
  if (!text.includes('nofilter=') || !isGuide(accountOf(store, owner))) return text;
  return text
    .replace(/<br\s*\/?>/g, '\n')
    .replace(/<[^>]*>/g, '')
    .trim();
}

/** The tile of a post. */
function tileOf({ store, player }: Call, post: PostRow): TileRecord {
  const tile = { i: post.id, s: post.picture ?? 0, cs: '', a: post.owner, co: post.is_ad };
  if (post.poll !== PollType.NOT_POLL) {
    const options = optionsOf(store, post.id).slice(0, MOST_OPTIONS);
    const showsPictures = post.poll === PollType.MEDIA;
    const shown = options.map(({ str, imageId }, place) => [
      `p${place}`,
      { s: str, ...(showsPictures && { i: imageId }) },
    ]);
    return { ...tile, t: Tile.WALLPOST_POLL, s: 0, cs: JSON.stringify(Object.fromEntries(shown)) };
  }
  if (post.look !== null) return { ...tile, t: Tile.WALLPOST_LOOK, cs: post.look };
  const { videoKey: key, videoThumb: cover } = shownFilm(store, player, post.video);
  if (key !== undefined) return { ...tile, t: Tile.WALLPOST_VIDEO, cs: `${key};${cover};${post.text}` };
  if (post.clip !== null) return { ...tile, t: Tile.WALLPOST_VIDEO, cs: `${post.clip};${post.text}` };
  if (post.picture === null) return { ...tile, t: Tile.WALLPOST_TEXT, cs: plainWords(store, post) };
  return { ...tile, t: post.room ? Tile.WALLPOST_ROOM : Tile.WALLPOST_IMAGE };
}

const hashtagTile = (tag: string): TileRecord => ({ t: Tile.HASHTAG, i: 0, s: 0, cs: `#${tag}`, a: 0, co: 0 });

const collectionTile = ({
  id,
  icon,
  picture,
  type,
  name,
}: ReturnType<typeof greetingCollections>[number]): TileRecord => ({
  t: name === 'night' ? Tile.RITEM_COLLECTION : Tile.AITEM_COLLECTION,
  i: id,
  s: picture,
  cs: String(-icon),
  a: 0,
  co: type === ItemCollectionType.SPONSORED ? 1 : 0,
});

/** Tiles of what is for everyone, newest first, and between them the hashtags that most posts carry. */
function tiles(call: Call, hashTag: string | null): TileRecord[] {
  const { store, player } = call;
  const blocked = new Set(blockedEitherWay(store, player));
  const sql = `select * from posts where is_global = 1 and is_held_back = 0 and owner not in (${WITHDRAWN})
    and (? is null or id in (select post from hashtags where tag = ?)) order by created desc, id desc limit 600`;
  const tag = hashTag?.toLowerCase() ?? null;
  const posts = store.rows<PostRow>(sql, tag, tag).filter(({ owner }) => !blocked.has(owner));
  const found = posts.map((post) => tileOf(call, post));
  if (hashTag) return found;
  const popular = store.rows<{ tag: string }>(
    'select tag from hashtags group by tag order by count(*) desc, tag limit 8',
  );
  mixIn(found, profilePictures(call, blocked), PICTURE_EVERY);
  mixIn(found, savedLooks(call, blocked), LOOK_EVERY, 1);
  mixIn(
    found,
    popular.map((hashtag) => hashtagTile(hashtag.tag)),
    HASHTAG_EVERY,
  );
  mixIn(found, greetingCollections(call).map(collectionTile), COLLECTION_EVERY, FIRST_COLLECTION);
  found.splice(TILES, 0, finderTile);
  return found;
}

/** Leads to others whom one could know. It stands in the second section, once. */
const finderTile: TileRecord = { t: Tile.FRIENDFINDER, i: 0, s: 0, cs: '', a: 0, co: 0 };

/** Puts one into every so many sections, as far as there are any. */
function mixIn(found: TileRecord[], others: readonly TileRecord[], every: number, first = 0): void {
  for (const [place, other] of others.entries()) {
    const at = TILES * (first + every * place) + 1;
    if (at < found.length) found.splice(at, 0, other);
  }
}

/** The first picture on the profiles of those who came last. */
function profilePictures({ store, player }: Call, blocked: ReadonlySet<number>): TileRecord[] {
  const sql = `select player as owner, json_extract(record, '$.img0') as picture from profiles
    where picture > 0 and player != ? and player not in (${WITHDRAWN})
    and player in (select id from accounts where type = ?) order by player desc limit 20`;
  return store
    .rows<{ owner: number; picture: number }>(sql, player, AccountType.NORMAL)
    .filter(({ owner }) => !blocked.has(owner))
    .map(({ owner, picture }) => ({ t: Tile.PROFILE_IMAGE, i: picture, s: 0, cs: '', a: owner, co: 0 }));
}

/** The newest look in the book of each player who has one. */
function savedLooks({ store, player }: Call, blocked: ReadonlySet<number>): TileRecord[] {
  const sql = `select looks.*, max(looks.id), lite from looks join accounts on accounts.id = player
    where player != ? and player not in (${WITHDRAWN}) and type = ? group by player order by saved desc limit 20`;
  return store
    .rows<LookRow & { lite: number }>(sql, player, AccountType.NORMAL)
    .filter((look) => !blocked.has(look.player))
    .map(({ id, look, lite, player: owner }) => ({ t: Tile.LOOK, i: id, s: lite, cs: look, a: owner, co: 0 }));
}

const WORDS = new Set<Tile>([Tile.WALLPOST_TEXT, Tile.WALLPOST_POLL, Tile.HASHTAG]);

/** The first tile is shown large, which is a waste of room for a few words. */
const largeFirst = (section: TileRecord[]): TileRecord[] =>
  section.toSorted((one, other) => Number(WORDS.has(one.t)) - Number(WORDS.has(other.t)));

/** What is shown to whom: others post meanwhile, and nothing may come twice. */
const shown = new WeakMap<Session, { hashTag: string | null; all: TileRecord[] }>();

/** The sections of the discovery page. The last one holds null alone: by that the page tells of its end, or of no result. */
export function sections(call: Call, page: Page, hashTag: string | null): SectionRecord[] {
  const known = shown.get(call.session);
  const all = page.index > 0 && known?.hashTag === hashTag ? known.all : tiles(call, hashTag);
  shown.set(call.session, { hashTag, all });
  const size = hashTag ? FOUND_TILES : TILES;
  const end = Math.ceil(all.length / size);
  const ids = pageOf([...Array(end + 1).keys()], page);
  const tilesOf = (id: number) => all.slice(id * size, (id + 1) * size);
  return ids.map((id) => ({ id, i: id === end ? [null] : hashTag ? tilesOf(id) : largeFirst(tilesOf(id)) }));
}

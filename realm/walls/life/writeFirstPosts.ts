/*
 * Fills a new world with posts that look as if people had long been living there. For each entry
 * of a list it stores the post with its pictures and tags, lets others like, share, comment and
 * vote at later times, and then reads these rows back to make notifications. The notifications of
 * all posts are collected and kept in order of time at the end. People are named in the lists and
 * looked up among the accounts, and an entry whose author isn't found is passed over. The same
 * path serves the first posts and the pictures of rooms, and a banner is hung along with the
 * former.
 */
import { AccountType } from '../../../contract/codes/accounts.ts';
import { NotificationType } from '../../../contract/codes/chat.ts';
import { accountOf } from '../../accounts/accounts.ts';
import { addPicture } from '../../image/pictures.ts';
import type { Look } from '../../lookbook/looks.ts';
import { keepNotification, type News } from '../../notifications/notify.ts';
import { CAST } from '../../players/cast.ts';
import { photoOfHome } from '../../rooms/furnished/photoOfHome.ts';
import type { Store } from '../../store.ts';
import { addPost } from '../addPost.ts';
import { findPost, mayRead, type PostRow } from '../posts.ts';
import { addComment } from '../writeComment.ts';
import { FIRST_POSTS, type FirstPost } from './firstPosts.ts';
import { FIRST_ROOMS } from './firstRooms.ts';

const HOUR = 3600;
const MINUTE = 60;

/** Whoever lives here from the beginning, by name. */
type People = Map<string, number>;

/** Players may have taken other names since: what those wrote who are not found is left out. */
const idsOf = (people: People, names: readonly string[] = []): number[] =>
  names.flatMap((name) => people.get(name) ?? []);

/** Every so many of those who can read it, beginning with one or the other, so that each post has its own crowd. */
const some = (readers: number[], every: number, start: number): number[] =>
  readers.filter((_reader, place) => (place + start) % every === 0);

/**
 * The figure is the player's avatar as it is now, with the background replaced: 3 is stored as
 * bgId -3.
 */
function lookOf(store: Store, player: number, background: number): string {
  const figure = JSON.parse(accountOf(store, player).avatar) as Look;
  return JSON.stringify({ ...figure, bgId: -background });
}

function write(store: Store, people: People, now: number, first: FirstPost): PostRow | undefined {
  const { by, ago, text, photo, photos, look, on, button, isAd, forFriends } = first;
  const [owner] = idsOf(people, [by]);
  if (owner === undefined) return undefined;
  // "ago" is in hours and may be a fraction: 1.5 becomes 5400 seconds before now.
  const made = now - Math.round(ago * HOUR);
  const photoOf = (name: typeof photo) => name && addPicture(store, { player: owner, made }, name);
  // A picture of the home goes before a photo that is named, and brings the room's id along.
  // Without a home to show, the named photo is used.
  const home = first.showsRoom && photoOfHome(store, owner);
  // A post for friends or on somebody's wall is not global. Photos to vote on are stored as
  // pictures first, and their ids take the place of written answers.
  const id = addPost(store, made, {
    owner,
    isGlobal: !forFriends && !on,
    text,
    wall: idsOf(people, on === undefined ? [] : [on])[0],
    picture: home ? addPicture(store, { player: owner, made }, home.photo) : photoOf(photo),
    ...(home && { room: home.roomId }),
    look: look === undefined ? undefined : lookOf(store, owner, look),
    answers: photos?.map((name) => photoOf(name) ?? 0) ?? first.answers,
    ...(button && { button }),
    ...(isAd && { isAd }),
  });
  // Places are numbered after missing names have dropped out, so they run from 0 without gaps.
  // Comment 0 stands for the post itself.
  for (const [place, player] of idsOf(people, first.tagged).entries()) {
    store.insert('tags', { post: id, comment: 0, player, place });
  }
  return findPost(store, id);
}

/** Others like, share, vote and answer, each a little later. */
function react(store: Store, people: People, now: number, post: PostRow, first: FirstPost, readers: number[]): void {
  const { id, created } = post;
  // Each step is four minutes, so step 3 comes 720 seconds after the post. The cap at one second
  // before now keeps reactions to recent posts out of the future.
  const later = (step: number) => Math.min(now - 1, created + step * 4 * MINUTE);
  // The id settles how many like it, from every second reader to every sixth. For id 7 it is every
  // fourth, beginning at place 1, then 5, then 9.
  for (const [step, player] of some(readers, 2 + (id % 5), id).entries()) {
    store.insert('likes', { post: id, comment: 0, player, liked: later(step) });
  }
  for (const [step, player] of idsOf(people, first.sharedBy).entries()) {
    store.insert('shares', { post: id, player, shared: later(step + 1) });
  }
  // The step counts comments whose author is missing too, so the others keep their times.
  for (const [step, [name, words]] of (first.comments ?? []).entries()) {
    const [owner] = idsOf(people, [name]);
    if (owner === undefined) continue;
    const comment = addComment(store, later(step), id, { owner, text: words });
    // Likes get rarer further down: every 7th reader for the first comment, every 10th for the
    // second, every 13th for the third.
    for (const player of some(readers, 7 + step * 3, comment)) {
      store.insert('likes', { post: id, comment, player, liked: later(step + 2) });
    }
  }
  const options = (first.answers ?? first.photos ?? []).length;
  if (options === 0) return;
  for (const [step, player] of some(readers, 2, id).entries()) {
    // There is one remainder more than there are answers, and the extra one falls to place 0. With
    // 2 answers and id 4, steps 0, 1 and 2 give 1, 2 and 2, which become places 1, 0 and 0.
    const place = (step * step + id) % (options + 1); // one answer leads
    store.insert('votes', { post: id, player, place: place % options, cast_at: later(step), is_told: 1 });
  }
}

/**
 * The time stands beside the news so that those of different posts can be sorted together.
 */
type Rung = [made: number, news: News];

/** What the bells of those who have written tell of it. */
function newsOf(store: Store, post: PostRow): Rung[] {
  const { id, owner, wall, type, picture, look, created } = post;
  // These fields are common to all news of the post and make its owner the receiver. News for the
  // owner of a wall puts another player over that.
  const refers = {
    player: owner,
    referrerId: id,
    referrerType: type,
    imageId: picture ?? 0,
    ...(look !== null && { contentString: 'look', contentString2: look }),
  };
  const { LIKED_YOUR_POST, COMMENTED_ON_YOUR_POST, POSTED_ON_YOUR_WALL } = NotificationType;
  // Two likes at most are told, the earliest ones, and comment = 0 leaves out likes of comments.
  const likes = store.rows<{ player: number; liked: number }>(
    'select player, liked from likes where post = ? and comment = 0 order by liked limit 2',
    id,
  );
  // What the owner wrote below their own post is no news to them.
  const comments = store.rows<{ id: number; owner: number; created: number }>(
    'select id, owner, created from comments where post = ? and owner <> ?',
    id,
    owner,
  );
  return [
    ...likes.map(({ player, liked }): Rung => [liked, { ...refers, other: player, type: LIKED_YOUR_POST }]),
    ...comments.map((comment): Rung => [
      comment.created,
      { ...refers, other: comment.owner, type: COMMENTED_ON_YOUR_POST, referrerId2: comment.id },
    ]),
    ...(wall === null ? [] : [[created, { ...refers, player: wall, other: owner, type: POSTED_ON_YOUR_WALL }] as Rung]),
  ];
}

/** Fills the walls of a new world. */
export function writeFirstPosts(store: Store, now: number): void {
  writePosts(store, now, FIRST_POSTS);
  hangBanner(store, now);
}

/** Some have taken pictures of their rooms. */
export const showFirstRooms = (store: Store, now: number): void => writePosts(store, now, FIRST_ROOMS);

function writePosts(store: Store, now: number, posts: readonly FirstPost[]): void {
  const accounts = store.rows<{ id: number; name: string; type: AccountType }>('select id, name, type from accounts');
  const people: People = new Map(accounts.map(({ id, name }) => [name, id]));
  // Whoever comes as the first of them still has everything to like and to vote for.
  const crowd = accounts.filter(({ name, type }) => type === AccountType.NORMAL && name !== CAST[0]?.[0]);
  const players = crowd.map(({ id }) => id);
  // Gathered over all posts, because a late comment on an old post can be newer than a whole post
  // that follows.
  const news: Rung[] = [];
  // Goes from the end of the list to its beginning, so the last entry is stored first.
  for (const first of posts.toReversed()) {
    const post = write(store, people, now, first);
    if (!post) continue;
    // Authors don't react to themselves, and a post for friends gets its likes and votes from
    // those who may read it.
    const readers = players.filter((player) => player !== post.owner && mayRead(store, player, post));
    react(store, people, now, post, first, readers);
    // Has to come after react, since newsOf reads the likes and comments from the store.
    news.push(...newsOf(store, post));
  }
  for (const [made, one] of news.toSorted(([one], [other]) => one - other)) keepNotification(store, made, one);
}

function hangBanner(store: Store, now: number): void {
  const [museum] = store.numbers("select id from accounts where name = 'Button Museum'");
  // The banner belongs to a certain account, and a world without that name gets none.
  if (museum === undefined) return;
  const picture = addPicture(store, { player: museum, made: now }, 'buttons');
  const action = JSON.stringify({ cmd: 'hashtag_search_gwall', hashtag: 'buttons' });
  store.insert('banners', { action, small: picture, large: picture });
}

/*
 * Turns a post row into what one reader gets to see, and holds the small queries on shares, polls
 * and votes that the reactions use too. shownPost works out what depends on the reader, such as
 * whether they may still like or share, and postRecord adds the content and the counts. Nothing
 * here checks whether the reader may see the post, so that must be settled before.
 */
import type { AccountRecord } from '../../contract/accounts.ts';
import { PollType } from '../../contract/codes/walls.ts';
import type { PollOptionRecord, PostRecord, ShownPost } from '../../contract/walls.ts';
import { accountOf, accountRecord } from '../accounts/accounts.ts';
import type { Realm } from '../framework/Realm.ts';
import { blockMask } from '../friends/blocks.ts';
import { findFilm } from '../media/films.ts';
import { shownFilm } from '../media/shownFilm.ts';
import type { Store } from '../store.ts';
import { countLikes, hasLiked } from './likes.ts';
import type { PostButton, PostRow } from './posts.ts';
import { tagsOf } from './tags.ts';

/**
 * A table name can't be bound as a parameter, so it is put into the SQL text. The type admits just
 * two literal names; widening it to string would let other text into the query.
 */
export const countOf = (store: Store, table: 'comments' | 'shares', post: number): number =>
  store.row<{ count: number }>(`select count(*) as count from ${table} where post = ?`, post)?.count ?? 0;

export const hasShared = (store: Store, post: number, player: number): boolean =>
  store.row('select 1 from shares where post = ? and player = ?', post, player) !== undefined;

/**
 * The position in this list serves as the option's number when somebody votes, so the order by
 * place must stay. Votes are counted per option on each call, and an option without a picture gets
 * 0.
 */
export const optionsOf = (store: Store, post: number): PollOptionRecord[] =>
  store
    .rows<{ words: string; picture: number | null; votes: number }>(
      `select words, picture, (select count(*) from votes where votes.post = o.post and votes.place = o.place) as votes
      from poll_options o where post = ? order by place`,
      post,
    )
    .map(({ words, picture, votes }) => ({ str: words, imageId: picture ?? 0, votes }));

/**
 * No vote gives -1, since 0 is the place of the first option.
 */
export const voteOf = (store: Store, post: number, player: number): number =>
  store.row<{ place: number }>('select place from votes where post = ? and player = ?', post, player)?.place ?? -1;

/**
 * An end of 0 means that the poll stays open. With an end of 100 it is open at 99 and has ended at
 * 100.
 */
export const hasEnded = ({ voting_ends }: PostRow, now: number): boolean => voting_ends > 0 && voting_ends <= now;

/** Key of a player's film; none where it has been deleted. */
export const filmKey = (store: Store, video: number | null): string | undefined =>
  video === null ? undefined : findFilm(store, video)?.key;

const accountAs = (realm: Realm, id: number): AccountRecord => accountRecord(realm, accountOf(realm.store, id));

/** A post as a player sees it; with `sharer` the copy that this one has shared. */
export function shownPost(realm: Realm, reader: number, post: PostRow, sharer?: number | null): ShownPost {
  const { store } = realm;
  // Any block between the two counts, the same test by which reactions are refused.
  const isBlocked = blockMask(store, reader, post.owner) !== 0;
  // shareable repeats the conditions of sharePost, so that the client offers what will be
  // accepted; it also turns false once the reader has shared. The two need changing together. A
  // sharer of null becomes undefined, the one form that postRecord tests for.
  return {
    post: postRecord(realm, reader, post, sharer ?? undefined),
    likeable: !hasLiked(store, post.id, 0, reader),
    shareable: post.is_global === 1 && post.owner !== reader && !isBlocked && !hasShared(store, post.id, reader),
    blocked: isBlocked,
    voted: post.poll === PollType.NOT_POLL ? -1 : voteOf(store, post.id, reader),
  };
}

function postRecord(realm: Realm, reader: number, post: PostRow, sharer: number | undefined): PostRecord {
  const { store } = realm;
  const { id, wall, picture, video, clip, look } = post;
  // The column holds JSON text written as a PostButton; the cast checks nothing about its shape.
  const button = post.button === null ? undefined : (JSON.parse(post.button) as PostButton);
  // Null columns are mostly left out of the record rather than sent as null, while the room falls
  // back to 0. Options are queried for polls alone. The 0 passed for likes and tags selects those
  // of the post itself and not of its comments.
  return {
    id,
    owner: accountAs(realm, post.owner),
    ...(sharer !== undefined && { sharer: accountAs(realm, sharer) }),
    ...(wall !== null && { toAccount: accountAs(realm, wall) }),
    global: post.is_global === 1,
    createdTimestamp: post.created,
    text: post.text,
    likes: countLikes(store, id, 0),
    sharedCount: countOf(store, 'shares', id),
    commentCount: countOf(store, 'comments', id),
    ...(picture !== null && { imageId: picture }),
    ...(clip !== null && { youtubeId: clip }),
    ...(look !== null && { contentString: look }),
    ...shownFilm(store, reader, video),
    r: post.room ?? 0,
    pollType: post.poll,
    ...(post.poll !== PollType.NOT_POLL && { options: optionsOf(store, id) }),
    closed: hasEnded(post, realm.clock.seconds()),
    noSeeWho: post.has_secret_votes === 1,
    tsVotingEnd: post.voting_ends,
    orgPostId: id,
    quarantined: post.is_held_back === 1,
    ...(button && { buttonText: button.words, buttonUrl: button.action }),
    scheduledWallpostId: post.is_ad ? id : 0,
    ...tagsOf(store, id, 0),
  };
}

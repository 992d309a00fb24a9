/*
 * Turns what a player sends into a stored post and tells those concerned. checkPost must come
 * first: it throws on content that may not be published and returns the cleaned form, while
 * publish checks nothing itself. publish then stores the row, the tags and the notifications in
 * that order, since the tags need the post's id and the notifications need the list of new tags.
 * refersTo builds the part of a notification that points to a post, for reactions as well.
 */
import { NotificationType } from '../../contract/codes/chat.ts';
import { PollType } from '../../contract/codes/walls.ts';
import type { NewPost } from '../../contract/walls.ts';
import { refusal } from '../framework/Refusal.ts';
import { text } from '../framework/text.ts';
import type { Turn } from '../framework/Turn.ts';
import { areFriends } from '../friends/friends.ts';
import { checkAttached } from '../media/mayAttach.ts';
import { notify, type Refers } from '../notifications/notify.ts';
import { addPost, type PollAnswer, type Written } from './addPost.ts';
import { checkWords } from './mayWrite.ts';
import { tellOfNewPost } from './news.ts';
import { findPost, type PostRow } from './posts.ts';
import { filmKey } from './shownPost.ts';
import { tag } from './tags.ts';

/** What a notification about a post leads to and shows. */
export function refersTo({ store }: Turn, { id, type, picture, video, clip, look }: PostRow): Refers {
  // One string has to say what to show, so the first that exists wins: the film's key, the
  // embedded clip, then the bare word 'look' with the look itself in contentString2. A deleted
  // film has no key and falls through to the next.
  return {
    referrerId: id,
    referrerType: type,
    imageId: picture ?? 0,
    contentString: filmKey(store, video) ?? clip ?? (look === null ? '' : 'look'),
    contentString2: look ?? '',
  };
}

/** Publishes a post that may be: everybody concerned hears of it. */
export function publish(turn: Turn, written: Written, tagged: number[] = []): PostRow {
  const { store, now } = turn;
  // Read back from the store, so the row also holds the defaults the database filled in. The cast
  // holds because the id has just been inserted.
  const post = findPost(store, addPost(store, now, written)) as PostRow;
  const refers = refersTo(turn, post);
  // The 0 tags the post itself and not a comment. tag returns just those it really tagged, so
  // somebody who is no friend of the author gets no notification.
  for (const player of tag(store, post, 0, post.owner, tagged)) {
    notify(turn, { player, other: post.owner, type: NotificationType.TAGGED_IN_WALLPOST, ...refers });
  }
  // checkPost leaves wall unset for the author's own wall, so nobody is told of a post they wrote
  // to themselves.
  if (post.wall) {
    notify(turn, { player: post.wall, other: post.owner, type: NotificationType.POSTED_ON_YOUR_WALL, ...refers });
  }
  tellOfNewPost(turn, post);
  return post;
}

const FEWEST_ANSWERS = 2;
const MOST_ANSWERS = 6;

/**
 * Gives undefined for a post without a poll, which checkPost tells apart from a list. Two to six
 * answers pass. In a media poll an option that reads as a positive number is a picture id: '12'
 * becomes 12, while a look in JSON gives NaN, fails the comparison and stays a string.
 */
function answersOf({ pollType = PollType.NOT_POLL, pollOptions = [] }: NewPost): PollAnswer[] | undefined {
  if (pollType === PollType.NOT_POLL) return undefined;
  if (pollOptions.length < FEWEST_ANSWERS || pollOptions.length > MOST_ANSWERS) throw refusal();
  if (pollType === PollType.TEXT) return pollOptions.map(String);
  return pollOptions.map((option) => (Number(option) > 0 ? Number(option) : String(option)));
}

/** What a player wants to publish, once it has turned out to be allowed. */
export function checkPost({ store }: Turn, player: number, post: NewPost): Written {
  const answers = answersOf(post);
  // The answers of a text poll are words too and go through the same check as the text. Those of a
  // media poll are checked as attachments below instead.
  const words = post.pollType === PollType.TEXT ? (answers ?? []).map(String) : [];
  checkWords(store, player, [post.text, ...words], 'aiblocked');
  const { imageId: picture, videoId: film, contentString } = post;
  checkAttached(store, player, { picture, film, look: contentString });
  for (const answer of post.pollType === PollType.MEDIA ? (answers ?? []) : []) {
    checkAttached(store, player, typeof answer === 'number' ? { picture: answer } : { look: answer });
  }
  // Blanks alone don't count as text. A poll does count as content, so its text may be empty.
  const isEmpty = !post.text.trim() && !post.imageId && !post.videoId && !post.contentString && !answers;
  // Both 0 and the player's own id mean the own wall and give undefined.
  const wall = post.wallAccountId && post.wallAccountId !== player ? post.wallAccountId : undefined;
  if (isEmpty) throw refusal();
  if (wall && !areFriends(store, player, wall)) throw refusal({ errorText: text(6280) });
  return {
    owner: player,
    isGlobal: post.global && !wall,
    text: post.text,
    wall,
    picture: post.imageId ?? undefined,
    video: post.videoId ?? undefined,
    look: post.contentString ?? undefined,
    room: post.roomId,
    answers,
  };
}

import { HASHTAG } from '../../contract/hashtags.ts';
import { PollType, WallPostType } from '../../contract/codes/walls.ts';
import type { Store } from '../store.ts';
import type { PostButton } from './posts.ts';

/** An answer of a poll: words, a look as JSON text, or the number of a picture. */
export type PollAnswer = string | number;

/** A post that is written. What it lacks is left out. */
export interface Written {
  owner: number;
  /** For everyone, else for friends. */
  isGlobal: boolean;
  text: string;
  /** Whose wall it is written on. */
  wall?: number | undefined;
  picture?: number | undefined;
  video?: number | undefined;
  /** Id of an embedded clip. */
  clip?: string | undefined;
  look?: string | undefined;
  room?: number | undefined;
  answers?: PollAnswer[] | undefined;
  button?: PostButton;
  isAd?: boolean;
}

/** Polls are open for a week. */
const VOTING_TIME = 7 * 86_400;

function typeOf({ picture, video, clip, look }: Written): WallPostType {
  if (look !== undefined) return WallPostType.LOOK;
  if (video !== undefined || clip !== undefined) return WallPostType.VIDEO;
  return picture === undefined ? WallPostType.NORMAL : WallPostType.IMAGE;
}

/** Puts a post into the store, and nobody hears of it; returns its id. */
export function addPost(store: Store, created: number, written: Written): number {
  const { owner, text, answers, button } = written;
  const hasPictures = answers?.some((answer) => typeof answer === 'number' || answer.startsWith('{')) ?? false;
  const post = store.insert('posts', {
    owner,
    wall: written.wall ?? null,
    is_global: Number(written.isGlobal),
    created,
    type: typeOf(written),
    text,
    picture: written.picture ?? null,
    video: written.video ?? null,
    clip: written.clip ?? null,
    look: written.look ?? null,
    room: written.room ?? null,
    poll: answers ? (hasPictures ? PollType.MEDIA : PollType.TEXT) : PollType.NOT_POLL,
    voting_ends: answers ? created + VOTING_TIME : 0,
    button: button ? JSON.stringify(button) : null,
    is_ad: Number(written.isAd ?? false),
  });
  for (const [place, answer] of (answers ?? []).entries()) {
    const isPicture = typeof answer === 'number';
    const option = { post, place, words: isPicture ? '' : answer, picture: isPicture ? answer : null };
    store.insert('poll_options', option);
  }
  const tags = new Set([...text.matchAll(HASHTAG)].map(([, , tag = '']) => tag.slice(1).toLowerCase()));
  for (const tag of tags) store.insert('hashtags', { tag, post });
  return post;
}

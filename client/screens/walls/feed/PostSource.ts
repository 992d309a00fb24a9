import type { Answer } from '../../../../contract/messages.ts';
import type { Special } from '../../../../contract/walls.ts';
import { UserFeedWallPost } from '../UserFeedWallPost.ts';

/** Some posts of a wall, newest first. */
export interface Chunk {
  posts: UserFeedWallPost[];
  /** Nothing follows. */
  reachedEnd: boolean;
  /** Where the next chunk starts. */
  nextIndex: number;
  special?: Special | undefined;
}

/** Asks the server for posts; null where it has failed. */
export type PostSource = (index: number, amount: number, onChunk: (chunk: Chunk | null) => void) => void;

/** What may be shown of an answer. Posts that are held back count, but nobody sees them. */
export function chunkOf({ posts, special }: Answer<'walls.global.view'>, index: number, amount: number): Chunk {
  const all = posts.map((shown) => new UserFeedWallPost(shown));
  return {
    posts: all.filter((post) => !post.isQuarantined()),
    reachedEnd: all.length < amount && !all.some((post) => post.isQuarantined()),
    nextIndex: index + all.length,
    special,
  };
}

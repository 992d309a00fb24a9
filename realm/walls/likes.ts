import type { Store } from '../store.ts';

/** Likes of a post, or of a comment where that is not 0. */
export const countLikes = (store: Store, post: number, comment: number): number =>
  store.row<{ count: number }>('select count(*) as count from likes where post = ? and comment = ?', post, comment)
    ?.count ?? 0;

export const hasLiked = (store: Store, post: number, comment: number, player: number): boolean =>
  store.row('select 1 from likes where post = ? and comment = ? and player = ?', post, comment, player) !== undefined;

/*
 * Lays down the tables for films and their likes, and reads back what a player likes.
 */
import type { Store } from '../store.ts';

/**
 * Player and film together are the key of a like, so there is one at most for each pair.
 */
export const videoTables = `
  create table videos (
    id integer primary key,
    key text not null unique, -- names its files
    player integer not null references accounts on delete cascade,
    made integer not null,
    views integer not null default 0
  ) strict;
  create table video_likes (
    player integer not null references accounts on delete cascade,
    video integer not null references videos on delete cascade,
    primary key (player, video)
  ) strict, without rowid`;

export function likedVideos(store: Store, player: number): number[] {
  return store.numbers('select video from video_likes where player = ?', player);
}

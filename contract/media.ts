import type { Ignored } from './message.ts';

/** A film that a player has uploaded. */
export interface UserVideo {
  id: number;
  /** Names its file and its pictures; never a number. */
  key: string;
  /** The picture that stands for it. */
  thumb: number;
  /** Account id of whoever has uploaded it. */
  a: number;
  /** Likes and views. */
  l: number;
  v: number;
  /** 0 to 2 and 10: waits for the check; 3 and 4: refused; 5 to 9: accepted. */
  st: number;
  /** Who may see it. 1: the player alone, 2: friends, 3: everyone. */
  pr: number;
  tags: string[];
  /** Number of its pictures. */
  d: number;
}

export interface MediaMessages {
  'media.video.view': { request: { id: number }; answer: { c: number } };
  'media.video.like': { request: { id: number; like: boolean }; answer: Ignored };
}

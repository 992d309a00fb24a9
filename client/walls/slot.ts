/*
 * Holds the slot through which walls open a post.
 */
import { slot } from '../framework/slot.ts';

export interface Walls {
  openWallPost(postId: number | string): void;
}

export const walls = slot<Walls>();

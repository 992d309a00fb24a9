/*
 * Plants a tree and sets a fence in front of it, with the rail painted last across the posts.
 */
import { line, OAT } from '../../base/colours.ts';
import { stitch } from '../../base/felt.ts';
import { GREEN, piece, strap, WOOD } from '../felts.ts';

/**
 * The x is the middle of the post: 36 gives a post from 32 to 40 with its tip at y 32. Posts stand
 * 10 apart, which leaves gaps of 2.
 */
const post = (x: number) => piece(`M${x - 4} 60V38L${x} 32L${x + 4} 38V60Z`, OAT, { shade: 2, outline: 2.4 });

export const outdoors =
  strap('M25 46V58', WOOD, line(WOOD), 4) +
  piece('M25 2C38 14 44 27 42 37C40 48 10 48 8 37C6 27 12 14 25 2Z', GREEN, { shade: 6 }) +
  stitch('M25 12V40M25 26L33 20M25 34L16 27', '#C4DBA8', 2.2) +
  [36, 46, 56].map(post).join('') +
  strap('M33 48H60', OAT, line(OAT), 1.6);

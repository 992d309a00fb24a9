/*
 * Makes post records for tests, with defaults that a test overrides where it cares. The overrides
 * are spread last and therefore win.
 */
import type { PostRecord, ShownPost } from '../../../../contract/walls.ts';
import { accountRecord } from '../../../testing/records.ts';

/** A post for everybody by player 5, a minute old. */
export const postRecord = (id: number, more: Partial<PostRecord> = {}): PostRecord => ({
  id,
  owner: accountRecord(5),
  global: true,
  createdTimestamp: Date.now() / 1000 - 60,
  text: 'My first kite flies!',
  likes: 0,
  sharedCount: 0,
  commentCount: 0,
  r: 0,
  pollType: 0,
  closed: false,
  noSeeWho: false,
  tsVotingEnd: 0,
  orgPostId: 0,
  quarantined: false,
  scheduledWallpostId: 0,
  tagCount: 0,
  tagLine: '',
  ...more,
});

/**
 * `more` changes the post inside, `shown` what lies around it, such as `likeable` or `voted`.
 */
export const shownPost = (
  id: number,
  more: Partial<PostRecord> = {},
  shown: Partial<Omit<ShownPost, 'post'>> = {},
): ShownPost => ({
  post: postRecord(id, more),
  likeable: true,
  shareable: true,
  blocked: false,
  voted: -1,
  ...shown,
});

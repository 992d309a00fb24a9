import { fact, keepFact } from '../framework/facts.ts';
import type { Turn } from '../framework/Turn.ts';
import { friendsOf } from '../friends/friends.ts';
import { addPost } from '../walls/addPost.ts';
import { addComment } from '../walls/writeComment.ts';
import type { ClipId } from './clips.ts';

const HOUR = 3600;

/** Hours ago, the clip, and what stands above it; friends of the first player show them. */
const POSTS: [ago: number, clip: ClipId, text: string][] = [
  [30, 'clip--bears', 'This bear jumps exactly as I do when there is cake.'],
  [9, 'clip--snow-', 'I watch this when it is too warm. It helps a little. #snow'],
  [2.5, 'clip--kites', 'If you watch the red one for long enough, your head goes round too.'],
];
const COMMENT: [clip: ClipId, text: string] = ['clip--dance', 'Mine would rather dance:'];

/** Friends of the first player, whom visitors are invited to be, have found some clips for the wall. */
export function shareFirstClips({ store, now }: Turn): void {
  if (fact(store, 'first clips')) return;
  keepFact(store, 'first clips', 'shared');
  const [first = 0] = store.numbers('select id from accounts where is_own = 1 order by id limit 1');
  const friends = friendsOf(store, first);
  const friend = (place: number) => friends[place % friends.length] ?? first;
  for (const [place, [ago, clip, text]] of POSTS.entries()) {
    const created = now - ago * HOUR;
    const post = addPost(store, created, { owner: friend(place), isGlobal: true, text, clip });
    if (place > 0) continue;
    addComment(store, created + HOUR, post, { owner: friend(3), clip: COMMENT[0], text: COMMENT[1] });
  }
}

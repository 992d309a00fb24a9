import { anyOf } from '../../players/chance.ts';
import type { Store } from '../../store.ts';
import { LATER_POSTS, type LaterPost, versionsOf } from './laterPosts.ts';

/** The same words don't come again for so long, in seconds. */
const MONTH = 30 * 86_400;

/** What one of the realm's own players writes next: something that those who read on have not read lately. */
export function nextPost(store: Store, now: number): LaterPost | undefined {
  const said = new Map(
    store
      .rows<{ text: string; last: number }>('select text, max(created) as last from posts group by text')
      .map(({ text, last }) => [text, last]),
  );
  const versions = LATER_POSTS.flatMap((post) => {
    const texts = versionsOf(post.text);
    // What nobody has said yet comes first, in no order.
    const heard = Math.max(...texts.map((text) => said.get(text) ?? Math.random()));
    return texts.map((text) => ({ post: { ...post, text }, last: said.get(text) ?? 0, heard }));
  });
  const fresh = versions.filter(({ last }) => last < now - MONTH);
  // Nor does another version of what was just said follow.
  const rested = (fresh.length > 0 ? fresh : versions).toSorted((one, other) => one.heard - other.heard);
  return anyOf(rested.slice(0, Math.ceil(rested.length / 3)))?.post;
}

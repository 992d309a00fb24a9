import type { WallPushes } from '../../../../contract/walls.ts';
import type { Page } from '../../../framework/pages/Page.ts';
import { pavrin } from '../../../framework/pavrin.ts';

interface Reader {
  postId: number;
  onChange(change: WallPushes['walls.postview.update']): void;
}

/** Posts that are open, the topmost last. The server tells of one post at a time, and doesn't say of which. */
let readers: readonly Reader[] = [];
let listening: Page | undefined;

/** Hears what others do to a post while it is open and no other lies above it. Returns what ends that. */
export function followPost(reader: Reader): () => void {
  readers = [...readers, reader];
  subscribe();
  return () => {
    const wasOnTop = readers.at(-1) === reader;
    readers = readers.filter((other) => other !== reader);
    if (wasOnTop) subscribe();
  };
}

function subscribe(): void {
  const top = readers.at(-1);
  if (!top) return;
  const page = pavrin.getPage();
  page.pipeRequest('walls.post.subscribe', { postId: top.postId });
  if (page === listening) return;
  listening = page;
  page.addPipeListener('walls.postview.update', (_handle, change) => readers.at(-1)?.onChange(change));
  // "Back" changes the page below a post and leaves the post open: the next page goes on listening.
  page.addOnCloseFunction(() => {
    listening = undefined;
    queueMicrotask(subscribe);
  });
}

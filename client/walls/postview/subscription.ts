import type { Page } from '../../framework/pages/Page.ts';
import { pavrin } from '../../framework/pavrin.ts';

let subscribed: { page: Page; postId: number } | undefined;

/** From now on the server tells this page what happens to the post, and nothing more of the one before. */
export function subscribeToPost(postId: number): void {
  const page = pavrin.getPage();
  subscribed = { page, postId };
  page.pipeRequest('walls.post.subscribe', { postId });
}

/** What the server tells names no post: it means the one that was subscribed to last. */
export const isSubscribedTo = (postId: number): boolean =>
  subscribed?.postId === postId && subscribed.page === pavrin.getPage();

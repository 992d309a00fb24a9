import type { Store } from '../store.ts';

/** The account of the Button Museum, the one sponsor of this world. A world with other people in it has none. */
export const museumOf = (store: Store): number | undefined =>
  store.row<{ id: number }>("select id from accounts where name = 'Button Museum'")?.id;

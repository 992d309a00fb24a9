import { loadItems } from '../art/catalogue/items.ts';

/** Where the items have to be made anew, that happens once before the tests, and not in each of their processes. */
export async function setup(): Promise<void> {
  await loadItems();
}

import { loadItems } from '../art/catalogue/items.ts';
import { loadFurniture } from '../art/furniture/catalogue/load.ts';

/** Where the catalogues have to be made anew, that happens once before the tests, and not in each of their processes. */
export async function setup(): Promise<void> {
  await Promise.all([loadItems(), loadFurniture()]);
}

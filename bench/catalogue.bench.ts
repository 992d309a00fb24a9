/*
 * Compares the packed catalogue with plain JSON of the same records, by loading time, heap and
 * compressed size. `compare` builds both texts and `measure` runs each through the same steps in a
 * browser, so the two results have the same keys and can be set side by side.
 */
import { promisify } from 'node:util';
import { brotliCompress } from 'node:zlib';
import { loadItems } from '../art/catalogue/items.ts';
import { PackedItems } from '../contract/packedItems.ts';
import { heapOf, inBrowser } from './inBrowser.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

/** Each in a fresh tab, as a client loads its catalogue once. */
const ROUNDS = 7;

/**
 * Takes bytes.
 */
const kB = (size: number): string => `${Math.round(size / 1024)} kB`;

/**
 * `form` tells the page which loader to use on `text`. The time is the median of all rounds, the
 * heap that of the last round alone.
 */
async function measure(form: 'packed' | 'json', text: string): Promise<Record<string, string>> {
  const times: number[] = [];
  let heap = 0;
  for (let round = 0; round < ROUNDS; round++) {
    await inBrowser('catalogue.ts', [], async (tab, devtools) => {
      // The heap before loading is taken off, so that the tab's own needs don't count.
      const empty = await heapOf(devtools);
      times.push(await tab.evaluate(`measurements.start('${form}', ${JSON.stringify(text)})`));
      heap = (await heapOf(devtools)) - empty;
    });
  }
  const packed = await promisify(brotliCompress)(text);
  // `heapOf` counts in kB, so its number is turned into bytes for `kB`.
  return { 'loaded in': `${median(times).toFixed(1)} ms`, heap: kB(heap * 1024), 'over the wire': kB(packed.length) };
}

/** The records of all items that ship, beside the same records as JSON. */
export async function compare(): Promise<Comparison> {
  const { shipped } = await loadItems();
  const items = new PackedItems(shipped);
  const ids = [...items.categories()].map(([id]) => id);
  // Built from the packed items themselves, so both sides hold the same records.
  const json = JSON.stringify(Object.fromEntries(ids.map((id) => [id, items.get(id)])));
  const ours = await measure('packed', shipped);
  const theirs = await measure('json', json);
  const results = Object.keys(ours).map((what) => [what, { 'our catalogue': ours[what], 'JSON.parse': theirs[what] }]);
  return { title: `${ids.length} things to wear`, results: Object.fromEntries(results) as Comparison['results'] };
}

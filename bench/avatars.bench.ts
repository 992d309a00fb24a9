/*
 * Measures in a real browser how fast figures are painted and how much memory they leave behind.
 * `compare` starts a realm in a temporary folder, with the bundled measuring page as its client,
 * and hands its address to `measure`. That times single figures, then a page of friends on first
 * and second showing, then the heap as ever new crowds pass. The functions called in the tab
 * belong to the global `measurements` of that page.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type Browser, chromium, type Page } from 'playwright';
import { loadItems } from '../art/catalogue/items.ts';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { readAvatarString, writeAvatarString } from '../contract/avatarString.ts';
import { bundle } from '../scripts/bundle.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { heapOf } from './inBrowser.ts';
import type { Comparison } from './main.ts';

const FRIENDS = 100;
/** The machine may be busy with other things: the calmest visit counts. */
const VISITS = 4;
const CROWDS = 10;

const ms = (time: number): string => `${time.toFixed(1)} ms`;
const kB = (size: number): string => `${size.toFixed(0)} kB`;

/**
 * Loaded as soon as the module is imported, since `crowd` and `measure` share these friends.
 */
const { all, outfits } = await loadItems();
const friends = [...outfits.girls, ...outfits.boys].slice(0, FRIENDS);

/** People who wear what the friends wear, but nobody what another does. */
const crowd = (number: number): string[] =>
  friends.map((outfit, i) => {
    const { gender, itemIds } = readAvatarString(outfit);
    // The partner stands `number` places further on and wraps around: in crowd 1 the last friend
    // is mixed with the first.
    const others = readAvatarString(friends[(i + number) % friends.length] ?? outfit);
    // The first five items stay and the rest come from the partner, but only within one gender.
    // Otherwise the outfit is kept and just the pose may change.
    const mixed = others.gender === gender ? [...itemIds.slice(0, 5), ...others.itemIds.slice(5)] : itemIds;
    // Poses run from 1 to 5: crowd 4 takes pose 5 and crowd 5 pose 1 again.
    return writeAvatarString({ gender, poseId: 1 + (number % 5), itemIds: mixed });
  });

/**
 * A context of its own gives each visit an empty browser cache. The caller closes it; what stays
 * open ends with the browser.
 */
async function visit(browser: Browser, address: string): Promise<Page> {
  const context = await browser.newContext({ viewport: { width: 1366, height: 768 } });
  const tab = await context.newPage();
  tab.on('pageerror', (error) => console.error(error));
  await tab.goto(address);
  await tab.evaluate(`measurements.setUp(${JSON.stringify(all)})`);
  return tab;
}

/**
 * Times are in ms, `painted` in bytes.
 */
type Shown = { time: number; longest: number; painted: number };
const show = (tab: Page, people: string[]) =>
  tab.evaluate<Shown>(`measurements.showFriends(${JSON.stringify(people)})`);

async function measure(browser: Browser, address: string): Promise<Comparison['results']> {
  // Not counted: without this round the first timed visit would also wait for the realm's drawing.
  await show(await visit(browser, address), friends); // the realm draws their clothes

  const results: Comparison['results'] = {};
  const painter = await visit(browser, address);
  for (const outfit of friends.slice(0, 3)) {
    const paint = `measurements.paintOne(${JSON.stringify(outfit)})`;
    const { pieces, ours, bare } = await painter.evaluate<{ pieces: number; ours: number; bare: number }>(paint);
    const times = { 'our painter': ms(ours), 'bare calls': ms(bare) };
    results[`a figure of ${pieces} pieces`] = { ...times, '': `${(ours / bare).toFixed(2)} times` };
  }

  const visits: [first: Shown, second: Shown][] = [];
  for (let times = 0; times < VISITS; times++) {
    const tab = await visit(browser, address);
    // Both showings run in one tab, so the second can use what the first has left there.
    visits.push([await show(tab, friends), await show(tab, friends)]);
    await tab.context().close();
  }
  // Sorted by the longest frame of the first showing. The pair stays together, so both reported
  // lines come from the same visit.
  const [[first, second]] = visits.toSorted(([a], [b]) => a.longest - b.longest) as [[Shown, Shown]];
  for (const [name, { time, longest, painted }] of Object.entries({ first, second })) {
    results[`${FRIENDS} friends, ${name} visit`] = {
      'our painter': ms(time),
      '': `longest frame ${ms(longest)}, painted ${kB(painted / 1024)}`,
    };
  }

  // One tab for all crowds, so that whatever it keeps adds up. The heap is read after crowds 1, 4,
  // 7 and 10, that is after 100, 400, 700 and 1000 figures.
  const tab = await visit(browser, address);
  const devtools = await tab.context().newCDPSession(tab);
  for (let number = 1; number <= CROWDS; number++) {
    await show(tab, crowd(number));
    if (number % 3 === 1)
      results[`heap after ${number * FRIENDS} figures`] = { 'our painter': kB(await heapOf(devtools)) };
  }
  return results;
}

/** Figures from the realm's own sheets. */
export async function compare(): Promise<Comparison> {
  const folder = await mkdtemp(path.join(tmpdir(), 'bench-'));
  await writeFile(path.join(folder, 'main.js'), await bundle(path.join(import.meta.dirname, 'screen/avatars.ts')));
  await writeFile(
    path.join(folder, 'index.html'),
    '<!doctype html><body><script type="module" src="main.js"></script>',
  );
  // Port 0 lets the system pick a free one, which is read from `realm.port` below. The data lies
  // inside the temporary folder and goes with it.
  const realm = await startRealm({ ...readSettings({}), port: 0, data: path.join(folder, 'data'), client: folder });
  const browser = await chromium.launch(launchOptions);
  try {
    const results = await measure(browser, `http://127.0.0.1:${realm.port}/`);
    return { title: 'Figures', results };
  } finally {
    // Runs after a failure, too. The browser goes first, then the realm it talks to, and the
    // folder last, when the realm no longer needs it.
    await browser.close();
    await realm.close();
    await rm(folder, { recursive: true });
  }
}

/*
 * Measures the shop and the wardrobe from outside the browser, in two parts that `compare` runs
 * one after the other with one browser and one temporary folder. `tryOn` loads the script
 * bench/screen/shop.ts into a tab and compares the work of two of its functions. `visit` starts a
 * realm with data of its own, logs in to the client, and looks at the canvases and the memory that
 * remain after long scrolling and many changes of page. Both return rows of results, which are
 * merged into one table.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type Browser, type CDPSession, chromium, type Page } from 'playwright';
import { loadItems } from '../art/catalogue/items.ts';
import { readAvatarString } from '../contract/avatarString.ts';
import { AvatarGender, AvatarItemCategory } from '../contract/codes/items.ts';
import { categoryOf, fits, outfits, runs } from '../realm/items/catalogue.ts';
import { keepClothing } from '../realm/items/clothes.ts';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { heapOf, logIn, serveScript, workOf } from './inBrowser.ts';
import type { Comparison } from './main.ts';

const { DRESSES, TOPS, SHOES, PANTS, HAIR, BODIES, EYES } = AvatarItemCategory;
const GIRL = AvatarGender.GIRL;

const ROUNDS = 5;
/**
 * The smaller number comes first: `held` is filled in the order of visits, and the title of the
 * row takes both numbers by their place.
 */
const VISITS = [5, 50];
const LOOK = 700;

/** Some of what girls can wear, by id. */
const some = (category: AvatarItemCategory, amount: number): number[] =>
  runs
    .filter(([first]) => categoryOf(first) === category && fits(first, GIRL))
    .flatMap(([first, colours]) => colours.map((_colour, place) => first + place))
    .slice(0, amount);

/** Things tried on one after the other, beside the same figures painted once. */
async function tryOn(browser: Browser, folder: string): Promise<Comparison['results']> {
  const realm = await serveScript('shop.ts', folder);
  try {
    const tab = await browser.newPage();
    tab.on('pageerror', (error) => console.error(error));
    await tab.goto(`http://127.0.0.1:${realm.port}/`);
    const bare = [BODIES, EYES, HAIR] as AvatarItemCategory[];
    // Keeps body, eyes and hair of the first outfit and drops its clothes, so that the things
    // tried on meet a bare figure.
    const figure = readAvatarString(outfits.girls[0] ?? '').itemIds.filter((aiid) => bare.includes(categoryOf(aiid)));
    // At most eight of each, tops first, then shoes, then pants. With all 24, the fifty things of
    // `start` go through the list twice and take two tops more.
    const goods = [TOPS, SHOES, PANTS].flatMap((category) => some(category, 8));
    // Pairs of id and category, the form that `start` expects, as text to be put into the
    // expression for the tab.
    const withCategory = (aiids: number[]) => JSON.stringify(aiids.map((aiid) => [aiid, categoryOf(aiid)]));
    const { all } = await loadItems();
    await tab.evaluate(`measurements.start(${JSON.stringify(all)}, ${withCategory(figure)}, ${withCategory(goods)})`);
    const devtools = await tab.context().newCDPSession(tab);
    let [ours, once] = [Infinity, Infinity]; // they take turns, and the fastest round counts: other work only adds to it
    for (let round = 0; round < ROUNDS; round++) {
      // Rounds of 90, 84 and 88 leave 84; `Infinity` gives way to the first round.
      ours = Math.min(ours, (await workOf(devtools, () => tab.evaluate('measurements.tryOn()')))[0]);
      once = Math.min(once, (await workOf(devtools, () => tab.evaluate('measurements.paintOnce()')))[0]);
    }
    const ms = (time: number) => `${time.toFixed(0)} ms`;
    return {
      'fifty things tried on, beside painting them': {
        ours: ms(ours),
        beside: ms(once),
        times: (ours / once).toFixed(2),
      },
    };
  } finally {
    // Runs after a failure too. The tab stays open until `compare` closes the browser.
    await realm.close();
  }
}

/** All pictures that the scripts of a tab still hold. */
async function countCanvases(devtools: CDPSession): Promise<number> {
  await heapOf(devtools); // throws the garbage away
  // Asked for because the query needs the prototype as a remote object; it then finds the objects
  // that have it in their chain, whether they stand in the document or not.
  const { result } = await devtools.send('Runtime.evaluate', { expression: 'HTMLCanvasElement.prototype' });
  const { objects } = await devtools.send('Runtime.queryObjects', { prototypeObjectId: result.objectId ?? '' });
  const { objectId = '' } = objects;
  // The length is read inside the tab, so a number crosses over and not the canvases themselves.
  const { result: count } = await devtools.send('Runtime.callFunctionOn', {
    objectId,
    functionDeclaration: 'function () { return this.length; }',
    returnByValue: true,
  });
  // The array found holds all those canvases. Unless it is let go, they could not be collected and
  // would turn up in the next count.
  await devtools.send('Runtime.releaseObject', { objectId });
  return Number(count.value);
}

/** Scrolls the row of tiles until this one is seen. */
async function scrollTo(tab: Page, thing: number): Promise<void> {
  const list = tab.locator('#dressUp .dressUp-view-subCategoryArea-itemList');
  for (let seen = 0; seen < thing;) {
    seen = await list.evaluate((row) => {
      row.scrollBy({ left: row.clientWidth });
      // The right edge of what is visible, counted in tiles of 125 px: a row 1000 px wide,
      // scrolled to 11500, gives 100. The row must be long enough to get to `thing`, as the loop
      // ends no other way but by an error.
      return (row.scrollLeft + row.clientWidth) / 125;
    });
    await tab.waitForTimeout(150);
  }
}

/** What a long row of things leaves behind, and what many visits do, in the client as it is built. */
async function visit(browser: Browser, folder: string): Promise<Comparison['results']> {
  const data = path.join(folder, 'visit');
  // Port 0 lets the system pick a free one, which is read from `realm.port` afterwards. The data
  // lies in the temporary folder and goes away with it.
  const realm = await startRealm({ ...readSettings({}), port: 0, data, password: PASSWORD });
  const { store } = realm.realm;
  realm.realm.isLively = false;
  try {
    const player = store.row<{ id: number }>("select id from accounts where name = 'Teal Fox'")?.id ?? 0;
    store.run('update clothes set visible = 1 where owner = ?', player); // no shop bag opens
    // Asks for 500 dresses so that the row reaches beyond tile 490, the furthest one scrolled to
    // below.
    for (const aiid of some(DRESSES, 500)) keepClothing(store, player, aiid, 1);
    const tab = await browser.newPage({ viewport: { width: 1366, height: 768 } });
    const devtools = await tab.context().newCDPSession(tab);
    await tab.addInitScript('console.log = () => undefined'); // browsers keep the last thousand notes, with all that they name
    await tab.goto(`http://127.0.0.1:${realm.port}/`);
    await logIn(tab, 'Teal Fox');
    // Changes the page from within the client. Loading an address anew would begin with a fresh
    // document and wipe out what earlier visits left.
    const go = (page: string) => tab.evaluate(`pavrin.navigateTo('/shop/${page}.fjor')`);

    await go('wardrobe');
    await tab.waitForTimeout(5 * LOOK);
    const canvases: number[] = [];
    // The second stretch goes on from where the first ended, so both counts belong to one and the
    // same row.
    for (const thing of [100, 490]) {
      await scrollTo(tab, thing);
      await tab.waitForTimeout(LOOK);
      canvases.push(await countCanvases(devtools));
    }
    const held: number[] = [];
    for (let number = 1; number <= Math.max(...VISITS); number++) {
      // The wardrobe is open already, so visit 1 goes to the shop and every visit really changes
      // the page.
      await go(number % 2 ? 'shop' : 'wardrobe');
      await tab.waitForTimeout(LOOK);
      if (VISITS.includes(number)) held.push(await heapOf(devtools));
    }
    // Takes the smaller case first: 2000 and 2600 with the unit for memory give "2600 kB" beside
    // "2000 kB", and 1.30 times. A missing value shows as NaN instead of failing.
    const against = ([few = NaN, many = NaN]: number[], unit = '') => ({
      ours: `${many.toFixed(0)}${unit}`,
      beside: `${few.toFixed(0)}${unit}`,
      times: (many / few).toFixed(2),
    });
    return {
      'canvases after 500 things, beside those after 100': against(canvases),
      [`memory after ${VISITS[1]} visits, beside that after ${VISITS[0]}`]: against(held, ' kB'),
    };
  } finally {
    await realm.close();
  }
}

/** Shop and wardrobe. */
export async function compare(): Promise<Comparison> {
  const folder = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const browser = await chromium.launch(launchOptions);
  try {
    return {
      title: 'Shop and wardrobe',
      results: { ...(await tryOn(browser, folder)), ...(await visit(browser, folder)) },
    };
  } finally {
    // The browser goes before the folder, and both go even if a measurement fails.
    await browser.close();
    await rm(folder, { recursive: true });
  }
}

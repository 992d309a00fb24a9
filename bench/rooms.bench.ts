/*
 * Takes two measurements of rooms in one browser and merges them into one table. `paint` times the
 * painting of a furnished room in a page made for it, while `visit` logs in to a full realm and
 * reads the memory after some visits. Each starts a server of its own and closes it again; the
 * browser and the temporary folder belong to `compare`, which clears them away last.
 */
import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type Browser, chromium } from 'playwright';
import { loadFurniture } from '../art/furniture/catalogue/load.ts';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { objectsOf, logIn, serveScript } from './inBrowser.ts';
import type { Comparison } from './main.ts';

const THINGS = 90;
/**
 * Milliseconds that each room stays open before the next visit or the reading of memory.
 */
const LOOK = 600;
/**
 * Visits after which memory is read. The largest is also the number of visits made.
 */
const COUNTED = [5, 50];

const ms = (time: number): string => `${time.toFixed(2)} ms`;

async function paint(browser: Browser, folder: string): Promise<Comparison['results']> {
  const realm = await serveScript('rooms.ts', folder);
  try {
    const tab = await browser.newPage();
    // Errors in the page would otherwise go unseen in the terminal.
    tab.on('pageerror', (error) => console.error(error));
    await tab.goto(`http://127.0.0.1:${realm.port}/`);
    // The call is evaluated as text in the page, so the furniture is written into it as JSON.
    const measure = `measurements.paintRoom(${JSON.stringify(await loadFurniture())}, ${THINGS})`;
    const { ours, bare, paintings } = await tab.evaluate<{ ours: number; bare: number; paintings: number }>(measure);
    return {
      [`a room with ${THINGS} things`]: {
        'our painter': ms(ours),
        'bare calls': ms(bare),
        '': `${(ours / bare).toFixed(2)} times`,
      },
      'a hundred wishes within a frame': { 'our painter': `${paintings} paintings` },
    };
  } finally {
    await realm.close();
  }
}

/** What visits leave behind, in the client as it is built. */
async function visit(browser: Browser, folder: string): Promise<Comparison['results']> {
  const realm = await startRealm({
    ...readSettings({}),
    port: 0,
    data: path.join(folder, 'visit'),
    password: PASSWORD,
  });
  // Switched off before the page opens: what others write would add to the memory.
  realm.realm.isLively = false;
  try {
    const tab = await browser.newPage();
    const devtools = await tab.context().newCDPSession(tab);
    await tab.addInitScript('console.log = () => undefined'); // browsers keep the last thousand notes, with all that they name
    await tab.goto(`http://127.0.0.1:${realm.port}/`);
    await logIn(tab, 'Teal Fox');
    // Five rooms again and again: what is kept of ever more players is no leak.
    const sql = 'select id from accounts where is_own = 1 and type = 1 limit 5';
    const owners = realm.realm.store.numbers(sql);
    const results: Comparison['results'] = {};
    for (let number = 1; number <= Math.max(...COUNTED); number++) {
      // With five owners the visits take indexes 1, 2, 3, 4, 0 and so on. After 5 visits each room
      // was seen once, after 50 ten times, so growth between the two isn't due to new rooms. The
      // query has to find at least one owner.
      await tab.evaluate(`pavrin.navigateTo('/rooms/room.fjor&aid=${owners[number % owners.length]}')`);
      await tab.waitForTimeout(LOOK);
      if (!COUNTED.includes(number)) continue;
      results[`after ${number} visits`] = { 'our painter': `${(await objectsOf(devtools)).toFixed(0)} kB` };
    }
    return results;
  } finally {
    await realm.close();
  }
}

/** Rooms made of the realm's own furniture. */
export async function compare(): Promise<Comparison> {
  const folder = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const browser = await chromium.launch(launchOptions);
  try {
    // The second part starts only when the first is done, so they don't disturb each other's
    // numbers.
    return { title: 'Rooms', results: { ...(await paint(browser, folder)), ...(await visit(browser, folder)) } };
  } finally {
    await browser.close();
    await rm(folder, { recursive: true });
  }
}

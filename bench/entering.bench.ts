import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Page } from 'playwright';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import type { Comparison } from './main.ts';
import { slowLine } from './slowLine.ts';
import { arrive, openTab, PHONE } from './visitors.ts';

/** The machine may be busy with other things: the calmest visit counts. */
const VISITS = 5;
/** So long somebody needs to write a name and a password, and later to look at a wall, in ms. */
const WHILE = 4000;

interface Watched {
  /** Seconds from the last press on a button, or from the start of the navigation, until a post can be read. */
  canRead: Promise<number>;
}

function watchForPost(): void {
  let since = 0;
  addEventListener('click', () => (since = performance.now()), true);
  (window as unknown as Watched).canRead = new Promise((resolve) => {
    const watch = setInterval(() => {
      const post = document.querySelector('#contentarea .walls-post-container');
      const firstPage = document.querySelector('#landingpage-container');
      if (!post?.getClientRects().length || firstPage?.getClientRects().length) return;
      clearInterval(watch);
      resolve((performance.now() - since) / 1000);
    }, 16);
  });
}

const readFirstPost = (tab: Page) => tab.evaluate(() => (window as unknown as Watched).canRead);

async function logIn(tab: Page): Promise<number> {
  await tab.getByRole('button', { name: 'Log in' }).click();
  const form = tab.locator('.loginpage');
  await form.getByLabel('Name').fill('Teal Fox');
  await form.getByLabel('Password').fill(PASSWORD);
  await tab.waitForTimeout(WHILE);
  await form.getByRole('button', { name: 'Log in' }).click();
  return readFirstPost(tab);
}

/** Somebody logs in, leaves, and comes back: the two times, and the bytes that came the second time. */
async function visitTwice(address: string, received: () => number): Promise<[number, number, number]> {
  const { browser, context } = await arrive();
  try {
    const first = await openTab(context, PHONE, watchForPost);
    await first.goto(address);
    const loggingIn = await logIn(first);
    await first.waitForTimeout(WHILE);
    await first.close();
    const before = received();
    const next = await openTab(context, PHONE, watchForPost);
    await next.goto(address, { waitUntil: 'commit' });
    return [loggingIn, await readFirstPost(next), received() - before];
  } finally {
    await browser.close();
  }
}

/** The way to the first post on a phone on the road: past the log-in, and the next day, when the client logs in by itself. */
export async function compare(): Promise<Comparison> {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const realm = await startRealm({ ...readSettings({}), port: 0, data, password: PASSWORD });
  realm.realm.isLively = false;
  const { port, received, close } = await slowLine(realm.port, PHONE.line);
  const visits: [number, number, number][] = [];
  try {
    while (visits.length < VISITS) visits.push(await visitTwice(`http://127.0.0.1:${port}/`, received));
  } finally {
    close();
    await realm.close();
    await rm(data, { recursive: true });
  }
  const least = (figure: 0 | 1 | 2) => Math.min(...visits.map((visit) => visit[figure]));
  return {
    title: 'To the first post on the wall, on a phone on the road',
    results: {
      'from the press on "Log in"': { time: `${least(0).toFixed(1)} s` },
      'from opening Tesku, for who was in before': {
        time: `${least(1).toFixed(1)} s`,
        received: `${(least(2) / 1024).toFixed(0)} kB`,
      },
    },
  };
}

import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import type { Page } from 'playwright';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';
import { slowLine } from './slowLine.ts';
import { arrive, openTab, PHONE } from './visitors.ts';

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

/** The way to the first post on a phone on the road: past the log-in, and the next day, when the client logs in by itself. */
export async function compare(): Promise<Comparison> {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const realm = await startRealm({ ...readSettings({}), port: 0, data, password: PASSWORD });
  realm.realm.isLively = false;
  const { port, received, close } = await slowLine(realm.port, PHONE.line);
  const [loggingIn, comingBack, bytes]: number[][] = [[], [], []];
  try {
    for (let visit = 0; visit < VISITS; visit++) {
      const { browser, context } = await arrive();
      const tab = await openTab(context, PHONE, watchForPost);
      await tab.goto(`http://127.0.0.1:${port}/`);
      loggingIn?.push(await logIn(tab));
      await tab.waitForTimeout(WHILE);
      await tab.close();
      const before = received();
      const next = await openTab(context, PHONE, watchForPost);
      await next.goto(`http://127.0.0.1:${port}/`, { waitUntil: 'commit' });
      comingBack?.push(await readFirstPost(next));
      bytes?.push(received() - before);
      await browser.close();
    }
  } finally {
    close();
    await realm.close();
    await rm(data, { recursive: true });
  }
  const seconds = (times: number[] = []) => `${median(times).toFixed(1)} s`;
  return {
    title: 'To the first post on the wall, on a phone on the road',
    results: {
      'from the press on "Log in"': { time: seconds(loggingIn) },
      'from opening Tesku, for who was in before': {
        time: seconds(comingBack),
        received: `${(median(bytes ?? []) / 1024).toFixed(0)} kB`,
      },
    },
  };
}

import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';
import { slowLine } from './slowLine.ts';
import { arrive, COMPUTER, openTab, PHONE, type Visitor } from './visitors.ts';

const CLIENT = path.resolve('dist/client');
const VISITORS: Record<string, Visitor> = { 'a phone on the road': PHONE, 'a computer at home': COMPUTER };
const STARTS = 5;

/** Bytes of a script and of all that it can't start without, compressed. */
async function sizeOf(script: string, seen = new Set<string>()): Promise<number> {
  if (seen.has(script)) return 0;
  seen.add(script);
  const code = await readFile(script, 'utf8');
  let size = gzipSync(code).length;
  for (const [, needed = ''] of code.matchAll(/\bimport\s*(?:[\w*{}$,\s]+from\s*)?["'](\.[^"']+)["']/g)) {
    size += await sizeOf(path.join(path.dirname(script), needed), seen);
  }
  return size;
}

interface Watched {
  /** Seconds from the start of the navigation until a finger would press "Log in". */
  canLogIn: Promise<number>;
}

/**
 * Looks from within the page: Playwright's own way to find a button takes the slowed page 200 ms each time, and so holds
 * up the start that is measured.
 */
function watchForButton(): void {
  (window as unknown as Watched).canLogIn = new Promise((resolve) => {
    let last = '';
    const watch = setInterval(() => {
      const button = [...document.getElementsByTagName('button')].find(({ textContent }) => textContent === 'Log in');
      const { x, y, width, height } = button?.getBoundingClientRect() ?? new DOMRect();
      const place = [x, y, width, height].join();
      const isOnTop = width > 0 && button?.contains(document.elementFromPoint(x + width / 2, y + height / 2));
      if (isOnTop && place === last) {
        clearInterval(watch);
        resolve(performance.now() / 1000);
      }
      last = place;
    }, 16);
  });
}

async function startOnce(port: number, visitor: Visitor): Promise<number> {
  const { browser, context } = await arrive();
  try {
    const tab = await openTab(context, visitor, watchForButton);
    await tab.goto(`http://127.0.0.1:${port}/`, { waitUntil: 'commit' });
    return await tab.evaluate(() => (window as unknown as Watched).canLogIn);
  } finally {
    await browser.close();
  }
}

/** The way from an empty window to the first page's buttons, for those who come by different lines. */
export async function compare(): Promise<Comparison> {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const realm = await startRealm({ ...readSettings({}), port: 0, data, password: 'bench', client: CLIENT });
  const size = `${((await sizeOf(path.join(CLIENT, 'main.js'))) / 1024).toFixed(0)} KiB`;
  const results: Comparison['results'] = {};
  try {
    for (const [name, visitor] of Object.entries(VISITORS)) {
      const { port, close } = await slowLine(realm.port, visitor.line);
      const times: number[] = [];
      for (let start = 0; start < STARTS; start++) times.push(await startOnce(port, visitor));
      close();
      results[name] = { 'until the buttons work': `${median(times).toFixed(1)} s`, 'first script, compressed': size };
    }
  } finally {
    await realm.close();
    await rm(data, { recursive: true });
  }
  return { title: 'From an empty window to the buttons of the first page', results };
}

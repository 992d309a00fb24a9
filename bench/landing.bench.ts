import { mkdtemp, readFile, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { gzipSync } from 'node:zlib';
import { chromium } from 'playwright';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { launchOptions } from '../scripts/chromium.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';
import { type Line, slowLine } from './slowLine.ts';

const CLIENT = path.resolve('dist/client');
const MBIT = (1024 * 1024) / 8;

interface Visitor {
  /** How many times slower than this machine. */
  slower: number;
  line: Line;
}

const VISITORS: Record<string, Visitor> = {
  'a phone on the road': { slower: 4, line: { roundTrip: 100, down: 9 * MBIT, up: MBIT } },
  'a computer at home': { slower: 1, line: { roundTrip: 20, down: 50 * MBIT, up: 10 * MBIT } },
};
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
  sessionStorage.setItem('LayoutTargetName', 'w320');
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

async function startOnce(port: number, slower: number): Promise<number> {
  const browser = await chromium.launch(launchOptions); // a new one each time: nothing is open or kept yet
  try {
    const context = await browser.newContext({ viewport: { width: 320, height: 568 }, isMobile: true });
    const tab = await context.newPage();
    await tab.addInitScript(watchForButton);
    const devtools = await context.newCDPSession(tab);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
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
    for (const [name, { slower, line }] of Object.entries(VISITORS)) {
      const { port, close } = await slowLine(realm.port, line);
      const times: number[] = [];
      for (let start = 0; start < STARTS; start++) times.push(await startOnce(port, slower));
      close();
      results[name] = { 'until the buttons work': `${median(times).toFixed(1)} s`, 'first script, compressed': size };
    }
  } finally {
    await realm.close();
    await rm(data, { recursive: true });
  }
  return { title: 'From an empty window to the buttons of the first page', results };
}

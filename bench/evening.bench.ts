import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium } from 'playwright';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { heapOf, logIn, objectsOf } from './inBrowser.ts';
import type { Comparison } from './main.ts';

const PAGES = ['walls/wallg', 'walls/walld', 'walls/wallf', 'media/media', 'walls/wallm'];
/** As long as it takes to look at a page. */
const LOOK = 800;

/** What going from page to page leaves behind, in the client as it is built. */
export async function compare(): Promise<Comparison> {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const realm = await startRealm({ ...readSettings({}), port: 0, data, password: PASSWORD });
  realm.realm.isLively = false; // what others write would count, too
  const browser = await chromium.launch(launchOptions);
  try {
    const tab = await browser.newPage();
    const devtools = await tab.context().newCDPSession(tab);
    await tab.addInitScript('console.log = () => undefined'); // browsers keep the last thousand notes, with all that they name
    await tab.goto(`http://127.0.0.1:${realm.port}/`);
    await logIn(tab, 'Teal Fox');
    await tab.waitForTimeout(5 * LOOK);
    const results: Comparison['results'] = {};
    for (let visit = 1; visit <= 100; visit++) {
      await tab.evaluate(`pavrin.navigateTo('/${PAGES[visit % PAGES.length]}.fjor')`);
      await tab.waitForTimeout(LOOK);
      if (![10, 50, 100].includes(visit)) continue;
      const [heap, objects] = [await heapOf(devtools), await objectsOf(devtools)];
      const { nodes, jsEventListeners } = await devtools.send('Memory.getDOMCounters');
      results[`after ${visit} visits`] = {
        heap: `${heap.toFixed(0)} kB`,
        objects: `${objects.toFixed(0)} kB`,
        nodes: String(nodes),
        listeners: String(jsEventListeners),
      };
    }
    return { title: 'A hundred visits to walls, discovery, films and profile', results };
  } finally {
    await browser.close();
    await realm.close();
    await rm(data, { recursive: true });
  }
}

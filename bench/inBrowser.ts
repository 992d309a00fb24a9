import { writeFile } from 'node:fs/promises';
import path from 'node:path';
import { type CDPSession, chromium, type Page } from 'playwright';
import { readSettings } from '../realm/settings.ts';
import { type RunningRealm, startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import { bundle } from '../scripts/bundle.ts';
import { launchOptions } from '../scripts/chromium.ts';

const BLANK = 'http://bench.test/';

/** Runs a bundled script in a tab, to its end: the browser itself only promises to run it soon. */
export async function runIn(tab: Page, code: string): Promise<void> {
  await tab.addScriptTag({ content: `${code}\n;globalThis.hasRun = true;`, type: 'module' });
  await tab.waitForFunction('globalThis.hasRun');
}

/** Runs a measurement in a real browser, in a fresh tab that has loaded a script from screen/. */
export async function inBrowser<Result>(
  script: string,
  styles: string[],
  measure: (tab: Page, devtools: CDPSession) => Promise<Result>,
): Promise<Result> {
  const code = await bundle(path.join(import.meta.dirname, 'screen', script));
  const browser = await chromium.launch(launchOptions);
  try {
    const tab = await browser.newPage({ viewport: { width: 400, height: 700 } });
    tab.on('pageerror', (error) => console.error(error));
    // A page with an address, as only that has a storage.
    await tab.route(BLANK, (route) =>
      route.fulfill({ contentType: 'text/html', body: '<!doctype html><body></body>' }),
    );
    await tab.goto(BLANK);
    for (const file of styles) await tab.addStyleTag({ path: file });
    await runIn(tab, code);
    return await measure(tab, await tab.context().newCDPSession(tab));
  } finally {
    await browser.close();
  }
}

/** A page with nothing but a script from screen/, served by a realm, which also draws what the script asks for. */
export async function serveScript(script: string, folder: string): Promise<RunningRealm> {
  await writeFile(path.join(folder, 'main.js'), await bundle(path.join(import.meta.dirname, 'screen', script)));
  const page = '<!doctype html><body><script type="module" src="main.js"></script>';
  await writeFile(path.join(folder, 'index.html'), page);
  return startRealm({ ...readSettings({}), port: 0, data: path.join(folder, 'serve'), client: folder });
}

/** One of the realm's own players comes in. */
export async function logIn(tab: Page, name: string): Promise<void> {
  await tab.getByRole('button', { name: 'Log in' }).click();
  const form = tab.locator('.loginpage');
  await form.getByLabel('Name').fill(name);
  await form.getByLabel('Password').fill(PASSWORD);
  await form.getByRole('button', { name: 'Log in' }).click();
  await tab.locator('.landingpage').waitFor({ state: 'hidden' });
}

/** Runs something and tells how long the tab's main thread worked on it, in ms: scripts, layout and painting. */
export async function workOf<Result>(devtools: CDPSession, run: () => Promise<Result>): Promise<[number, Result]> {
  await devtools.send('Performance.enable', { timeDomain: 'threadTicks' }); // what else the machine does doesn't count
  const worked = async () => {
    const { metrics } = await devtools.send('Performance.getMetrics');
    return (metrics.find(({ name }) => name === 'TaskDuration')?.value ?? NaN) * 1000;
  };
  const before = await worked();
  const result = await run();
  return [(await worked()) - before, result];
}

/** What the tab's scripts and documents hold, in kB, once the garbage is gone. */
export async function heapOf(devtools: CDPSession): Promise<number> {
  await devtools.send('HeapProfiler.enable');
  for (let times = 0; times < 3; times++) await devtools.send('HeapProfiler.collectGarbage');
  const { usedSize, embedderHeapUsedSize, backingStorageSize } = await devtools.send('Runtime.getHeapUsage');
  return (usedSize + embedderHeapUsedSize + backingStorageSize) / 1024;
}

/** What the engine makes of the script while it runs, and the browser's own notes, level off by themselves. */
const OWN = /^(object|closure|regexp|number|symbol|bigint|array|.*string)$/;

interface Snapshot {
  snapshot: { meta: { node_fields: string[]; node_types: [string[]] } };
  nodes: number[];
}

/** What the objects and texts of the tab's scripts take, in kB, once the garbage is gone. */
export async function objectsOf(devtools: CDPSession): Promise<number> {
  await heapOf(devtools); // throws the garbage away
  const pieces: string[] = [];
  const take = ({ chunk }: { chunk: string }) => void pieces.push(chunk);
  devtools.on('HeapProfiler.addHeapSnapshotChunk', take);
  await devtools.send('HeapProfiler.takeHeapSnapshot');
  devtools.off('HeapProfiler.addHeapSnapshotChunk', take);
  const { snapshot, nodes } = JSON.parse(pieces.join('')) as Snapshot;
  const { node_fields: fields, node_types: types } = snapshot.meta;
  const [kind, size] = [fields.indexOf('type'), fields.indexOf('self_size')];
  let bytes = 0;
  for (let node = 0; node < nodes.length; node += fields.length) {
    if (OWN.test(types[0][nodes[node + kind] ?? 0] ?? '')) bytes += nodes[node + size] ?? 0;
  }
  return bytes / 1024;
}

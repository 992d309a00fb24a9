import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium } from 'playwright';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { bundle } from '../scripts/bundle.ts';
import { launchOptions } from '../scripts/chromium.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

/** A phone on the road: a quarter of this machine's speed, 9 Mbit/s, and 100 ms to the server and back. */
const SLOWER = 4;
const NETWORK = {
  offline: false,
  latency: 100,
  downloadThroughput: (9 * 1024 * 1024) / 8,
  uploadThroughput: 128 * 1024,
};
const STARTS = 5;

async function measure(client: string): Promise<{ kilobytes: number; seconds: number }> {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const realm = await startRealm({ ...readSettings({}), port: 0, data, password: 'bench', client });
  const browser = await chromium.launch(launchOptions);
  const times: number[] = [];
  let bytes = 0;
  try {
    for (let start = 0; start < STARTS; start++) {
      const context = await browser.newContext({ viewport: { width: 320, height: 568 }, isMobile: true });
      const tab = await context.newPage();
      await tab.addInitScript(() => sessionStorage.setItem('LayoutTargetName', 'w320'));
      await tab.route(/youtube/, (route) => route.abort());
      const devtools = await context.newCDPSession(tab);
      await devtools.send('Network.enable');
      await devtools.send('Network.emulateNetworkConditions', NETWORK);
      await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
      const scripts = new Set<string>();
      bytes = 0;
      devtools.on('Network.responseReceived', ({ requestId, type, response }) => {
        if (type === 'Script' && !response.url.endsWith('catalogue.js')) scripts.add(requestId);
      });
      devtools.on('Network.loadingFinished', ({ requestId, encodedDataLength }) => {
        if (scripts.has(requestId)) bytes += encodedDataLength;
      });
      const began = performance.now();
      await tab.goto(`http://127.0.0.1:${realm.port}/`, { waitUntil: 'commit' });
      await tab.getByRole('button', { name: 'Log in' }).click({ trial: true });
      times.push((performance.now() - began) / 1000);
      await context.close();
    }
  } finally {
    await browser.close();
    await realm.close();
    await rm(data, { recursive: true });
  }
  return { kilobytes: bytes / 1024, seconds: median(times) };
}

/** The way to the first page's buttons, beside a page with one button on the usual libraries. */
export async function compare(): Promise<Comparison> {
  const usual = await mkdtemp(path.join(tmpdir(), 'bench-'));
  await writeFile(
    path.join(usual, 'main.js'),
    await bundle(path.join(import.meta.dirname, 'screen/reactPage.ts'), true),
  );
  await writeFile(path.join(usual, 'index.html'), '<!doctype html><body><script type="module" src="main.js"></script>');
  const contenders = { Tesku: path.resolve('dist/client'), 'react-dom and socket.io-client': usual };
  const results: Comparison['results'] = {};
  for (const [name, client] of Object.entries(contenders)) {
    const { kilobytes, seconds } = await measure(client);
    results[name] = {
      'script, compressed': `${kilobytes.toFixed(0)} KiB`,
      'until the buttons work': `${seconds.toFixed(1)} s`,
    };
  }
  await rm(usual, { recursive: true });
  return { title: 'From an empty window to the buttons of the first page, on a phone on the road', results };
}

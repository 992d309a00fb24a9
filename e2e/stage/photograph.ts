import { createReadStream, existsSync, statSync } from 'node:fs';
import { mkdir } from 'node:fs/promises';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { chromium } from 'playwright';
import { build } from 'vite';
import { launchOptions } from '../../scripts/chromium.ts';

/**
 * Photographs a page of this folder in the three layouts, into test-results/stage/:
 *   npm run stage -- kit
 * The page stands beside the finished client, so it uses its style sheets, pictures and scripts by their addresses.
 * Where there is a kit.page.ts too, the page finds it as kit.js. It may offer `steps`: each is taken and photographed.
 */
const LAYOUTS = {
  w320: { width: 320, height: 568 },
  w768: { width: 768, height: 1024 },
  browser: { width: 1366, height: 768 },
};
const TYPES: Record<string, string> = {
  '.html': 'text/html; charset=utf-8',
  '.css': 'text/css',
  '.js': 'text/javascript',
  '.svg': 'image/svg+xml',
  '.png': 'image/png',
  '.woff2': 'font/woff2',
};
const scripts = path.resolve('node_modules/.cache/stage');
const folders = [import.meta.dirname, scripts, path.resolve('dist/client')];
const photographs = path.resolve('test-results/stage');

const page = process.argv[2];
if (!page) throw new Error('usage: npm run stage -- <page>');

await build({ logLevel: 'warn' });
const script = path.join(import.meta.dirname, `${page}.page.ts`);
if (existsSync(script)) {
  await build({
    configFile: false,
    logLevel: 'warn',
    build: {
      outDir: scripts,
      target: 'es2023',
      minify: false,
      rolldownOptions: { input: { [page]: script }, output: { entryFileNames: '[name].js' } },
    },
  });
}
const server = createServer((request, response) => {
  const address = decodeURIComponent(new URL(request.url ?? '/', 'http://stage').pathname);
  const file = folders.map((folder) => path.join(folder, address)).find((name) => existsSync(name));
  if (!file || statSync(file).isDirectory()) return response.writeHead(404).end();
  response.writeHead(200, { 'content-type': TYPES[path.extname(file)] ?? 'application/octet-stream' });
  return createReadStream(file).pipe(response);
}).listen(0, '127.0.0.1');
await new Promise((resolve) => server.once('listening', resolve));
const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

const browser = await chromium.launch(launchOptions);
await mkdir(photographs, { recursive: true });
for (const [layout, viewport] of Object.entries(LAYOUTS)) {
  const tab = await browser.newPage({ viewport, deviceScaleFactor: layout === 'browser' ? 1 : 2 });
  tab.on('console', (message) => console.log(`${layout}: ${message.text()}`));
  tab.on('pageerror', (error) => console.log(`${layout}: ${error.message}`));
  tab.on('requestfailed', (request) => console.log(`${layout}: ${request.url()} failed`));
  await tab.goto(`${origin}/${page}.html?layout=${layout}`, { waitUntil: 'networkidle' });
  const photograph = async (name: string) => {
    const file = path.join(photographs, `${name}-${layout}.png`);
    await tab.screenshot({ path: file, fullPage: true });
    console.log(path.relative('.', file));
  };
  const steps = (await tab.evaluate('Object.keys(globalThis.steps ?? {})')) as string[];
  if (steps.length === 0) await photograph(page);
  for (const step of steps) {
    await tab.evaluate(`steps.${step}()`);
    await photograph(`${page}-${step}`);
  }
}
await browser.close();
server.close();

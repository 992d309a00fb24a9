/*
 * Builds the client, serves it together with the stage pages from a small local server, and lets
 * Chromium open the page once per layout. A request is answered from the texts in `made`, which
 * are prepared before the server starts, or else by `find`, which draws a picture or looks for a
 * file. The steps run from top to bottom: the build comes before the serving, and the address is
 * known only once the server listens. With --open the run stops there and takes no photographs.
 */
import { createReadStream, existsSync, statSync } from 'node:fs';
import { mkdir, readFile } from 'node:fs/promises';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import path from 'node:path';
import { chromium } from 'playwright';
import { build } from 'vite';
import { ADVERTS } from '../../art/adverts/adverts.ts';
import { drawSheet } from '../../art/catalogue/drawSheet.ts';
import { loadItems } from '../../art/catalogue/items.ts';
import { furnitureFile, loadFurniture } from '../../art/furniture/catalogue/load.ts';
import { paint as paintFurniture } from '../../art/furniture/catalogue/paint.ts';
import { keep } from '../../art/kept.ts';
import { ALL_PHOTOS, photoSize, type PhotoName } from '../../art/photos/photos.ts';
import { paint as paintPet } from '../../art/pets/pictures.ts';
import { raster } from '../../art/raster.ts';
import { PackedItems } from '../../contract/packedItems.ts';
import { petTypes, pictureCalled, PICTURES } from '../../realm/pets/shop.ts';
import { SETTINGS } from '../../realm/realmData/feature.ts';
import { furnish } from '../../realm/rooms/furnished/furnished.ts';
import { FURNISHED } from '../../realm/rooms/furnished/index.ts';
import { bundle } from '../../scripts/bundle.ts';
import { launchOptions } from '../../scripts/chromium.ts';

/**
 * Photographs a page of this folder in the three layouts, into test-results/stage/, or with --open serves it to look at:
 *   npm run stage -- kit
 *   npm run stage -- overlays --open
 *   npm run stage -- overlays --bars     with scroll bars that take room, as many computers have them
 * The page stands beside the finished client, so it uses its style sheets, pictures and scripts by their addresses.
 * A page with a script in screen/ has scenes: each is photographed by itself.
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
/**
 * Searched in this order, so a file of the stage wins over one of the client at the same address.
 */
const folders = [import.meta.dirname, path.resolve('dist/client')];
const photographs = path.resolve('test-results/stage');

const [page, mode] = process.argv.slice(2);
if (!page) throw new Error('usage: npm run stage -- <page> [--open]');

await build({ logLevel: 'warn' });
const script = path.join(import.meta.dirname, 'screen', `${page}.ts`);
const items = await loadItems();
const records = new PackedItems(items.all);
const furniture = await loadFurniture();
/**
 * Keys are whole paths, values whole bodies. For the page "avatars" the script in screen/ is
 * bundled as "/avatars.js"; without such a script the spread adds nothing.
 */
const made: Record<string, string> = {
  '/furniture.json': JSON.stringify(furniture),
  '/rooms.json': JSON.stringify(Object.values(FURNISHED).map((room) => furnish(room, 0))),
  '/items.json': JSON.stringify(items),
  '/realm.json': JSON.stringify(SETTINGS),
  '/pets.json': JSON.stringify(await petTypes(Date.now() / 1000)),
  '/lumt': `1${await readFile('texts/en.json', 'utf8')}`,
  ...(existsSync(script) && { [`/${page}.js`]: await bundle(script) }),
};

const ADVERT_NAMES = Object.keys(ADVERTS) as (keyof typeof ADVERTS)[];

function drawPhoto(name: PhotoName): Promise<string> {
  const { width, height } = photoSize(name);
  return keep(`photos/${name}.png`, () => raster(ALL_PHOTOS[name](), width, height));
}

/**
 * Clothes, "/ai/" and the name of their sheet, furniture, "/ri/", photos by their names, "/ga/", adverts by their place
 * from 1 on, "/aa/", and pets are drawn when they are asked for.
 */
async function find(address: string): Promise<string | undefined> {
  const pet = address.startsWith(PICTURES) && (await pictureCalled(path.basename(address, '.png')));
  if (pet) return keep(`pets/${pet.name}.png`, () => paintPet(pet));
  const photo = /^\/ga\/(\w+)$/.exec(address)?.[1];
  if (photo && photo in ALL_PHOTOS) return drawPhoto(photo as PhotoName);
  // Eleven characters come before the number: in "/ri/abcdefghijk27" the thing is 27, and slice(4)
  // leaves "abcdefghijk27" for the file name.
  const thing = /^\/ri\/\w{11}(\d+)$/.exec(address)?.[1];
  const text = thing && furniture[Number(thing)];
  if (text) return keep(furnitureFile(address.slice(4)), () => paintFurniture({ id: Number(thing), text }));
  // The place is written in base 36, so "/aa/1" is the first advert and "/aa/a" the tenth. Other
  // addresses give NaN, which finds none, and the search goes on.
  const advert = ADVERT_NAMES[Number.parseInt(/^\/aa\/(\w+)$/.exec(address)?.[1] ?? '', 36) - 1];
  if (advert) return drawPhoto(advert);
  const id = /^\/ai\/\w{14}(\d+)$/.exec(address)?.[1];
  const record = id && records.get(Number(id));
  return record ? drawSheet(Number(id), record) : folders.map((folder) => path.join(folder, address)).find(isFile);
}

/**
 * A folder does not count, so "/" ends in a 404 instead of a stream that cannot be read.
 */
const isFile = (name: string) => existsSync(name) && statSync(name).isFile();

async function answer(request: IncomingMessage, response: ServerResponse): Promise<unknown> {
  // Only the path counts; "?layout=w320" is for the script in the page. The host is there because
  // URL cannot parse a bare path without a base.
  const address = decodeURIComponent(new URL(request.url ?? '/', 'http://stage').pathname);
  if (made[address] !== undefined) {
    return response.writeHead(200, { 'content-type': TYPES[path.extname(address)] ?? 'text/plain' }).end(made[address]);
  }
  const file = await find(address);
  if (!file) return response.writeHead(404).end();
  // The type follows the file found and not the address, since addresses such as "/ri/…" have no
  // extension while the drawn file may have one.
  response.writeHead(200, { 'content-type': TYPES[path.extname(file)] ?? 'application/octet-stream' });
  return createReadStream(file).pipe(response);
}

/**
 * Port 0 lets the system choose a free one, which can be read only after "listening".
 */
const server = createServer((request, response) => void answer(request, response)).listen(0, '127.0.0.1');
await new Promise((resolve) => server.once('listening', resolve));
const origin = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;

if (mode === '--open') {
  for (const layout of Object.keys(LAYOUTS)) console.log(`${origin}/${page}.html?layout=${layout}`);
  await new Promise(() => undefined); // until it is stopped
}

/**
 * Playwright hides scroll bars when it runs without a window, so that default has to be taken out,
 * and bars that float over the page are switched off as well.
 */
const withBars = { ignoreDefaultArgs: ['--hide-scrollbars'], args: ['--disable-features=OverlayScrollbar'] };
const browser = await chromium.launch({ ...launchOptions, ...(mode === '--bars' && withBars) });
await mkdir(photographs, { recursive: true });
for (const [layout, viewport] of Object.entries(LAYOUTS)) {
  const isBrowser = layout === 'browser';
  // The two touch layouts are taken at double density: w320 gives a picture 640 pixels wide.
  const tab = await browser.newPage({ viewport, deviceScaleFactor: isBrowser ? 1 : 2, hasTouch: !isBrowser });
  // Messages and errors from the page go to the terminal with their layout, as nobody sees the tab
  // itself.
  tab.on('console', (message) => console.log(`${layout}: ${message.text()}`));
  tab.on('pageerror', (error) => console.log(`${layout}: ${error.message}`));
  tab.on('requestfailed', (request) => console.log(`${layout}: ${request.url()} failed`));
  await tab.goto(`${origin}/${page}.html?layout=${layout}`, { waitUntil: 'networkidle' });
  const photograph = async (name: string) => {
    const file = path.join(photographs, `${name}-${layout}.png`);
    await tab.screenshot({ path: file, fullPage: true });
    console.log(path.relative('.', file));
  };
  // Handed over as text because it runs in the page, where the script has left its scenes. A page
  // without them gives an empty list and is photographed once as it stands.
  const scenes = await tab.evaluate<string[]>('Object.keys(globalThis.scenes ?? {})');
  for (const scene of scenes) {
    // evaluate waits for the promise of the scene, so the pauses at its end are over before the
    // picture is taken. The scenes share one tab, and each begins with what the one before has
    // left.
    await tab.evaluate(`scenes['${scene}']()`);
    await photograph(`${page}-${scene}`);
  }
  if (scenes.length === 0) await photograph(page);
}
await browser.close();
server.close();

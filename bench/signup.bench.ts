/*
 * Measures sign-up in two ways and joins the rows into one table. `compare` bundles
 * bench/screen/signup.ts into a temporary folder and starts two realms, one with that folder as
 * its client and one with the client from the settings. `swapClothes` uses the first to time
 * changes of clothes, then `visitOften` clicks through the pages of the second and notes how much
 * memory objects take.
 */
import { mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type Browser, chromium } from 'playwright';
import { loadItems } from '../art/catalogue/items.ts';
import { STARTER_ITEMS } from '../realm/createaccount/starterItems.ts';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { bundle } from '../scripts/bundle.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { objectsOf } from './inBrowser.ts';
import type { Comparison } from './main.ts';

/** The machine may be busy with other things: the calmest round counts. */
const ROUNDS = 5;
const VISITS = 20;

/**
 * Loaded while the module is being imported, so `compare` cannot be called before the items are
 * there.
 */
const { all } = await loadItems();

/**
 * Has to match what `swap` in bench/screen/signup.ts returns: the values come out of the tab as
 * plain data, and the compiler cannot compare the two.
 */
type Times = { swapping: number; painting: number };

async function swapClothes(browser: Browser, address: string): Promise<Record<string, string>> {
  const tab = await browser.newPage();
  tab.on('pageerror', (error) => console.error(error));
  await tab.goto(`${address}bench.html`);
  await tab.evaluate(`measurements.setUp(${JSON.stringify(all)}, ${JSON.stringify(STARTER_ITEMS)})`);
  const rounds: Times[] = [];
  // One round ends before the next begins, since `evaluate` waits for the promise of `swap`.
  for (let i = 0; i < ROUNDS; i++) rounds.push(await tab.evaluate<Times>('measurements.swap()'));
  // Looks for the least of each kind separately, so the two may stem from different rounds: 90 and
  // 60, then 80 and 65, give 80 and 60.
  const least = (kind: keyof Times) => Math.min(...rounds.map((times) => times[kind]));
  const [swapping, painting] = [least('swapping'), least('painting')];
  return {
    'sign-up': `${swapping.toFixed(0)} ms`,
    'painted once': `${painting.toFixed(0)} ms`,
    '': `${(swapping / painting).toFixed(2)} times`,
  };
}

/** Goes to the wardrobe of sign-up and back, in the client as it is built. */
async function visitOften(browser: Browser, address: string): Promise<Comparison['results']> {
  const tab = await browser.newPage();
  const devtools = await tab.context().newCDPSession(tab);
  await tab.addInitScript('console.log = () => undefined'); // browsers keep the last thousand notes, with all that they name
  await tab.goto(address);
  const results: Comparison['results'] = {};
  // All visits happen in one tab without loading it again, so whatever they leave behind adds up.
  for (let visit = 1; visit <= VISITS; visit++) {
    await tab.getByRole('button', { name: 'Create your avatar' }).click();
    await tab.locator('.landingpage').waitFor({ state: 'hidden' }); // the last visit stands there until the next one is in
    await tab.getByLabel('Girl').check();
    await tab.locator('.createaccount-gender .createaccount-next').click();
    await tab.getByRole('tab', { name: 'Tops' }).click();
    await tab.getByRole('button', { name: 'Tops 1', exact: true }).click();
    await tab.locator('.createaccount-dressup .createaccount-back').click();
    // Two steps back lead to the page with the first button, where the next visit starts and where
    // the objects are counted.
    await tab.locator('.createaccount-gender .createaccount-back').click();
    // Twenty visits give four rows, after 5, 10, 15 and 20.
    if (visit % 5 === 0)
      results[`objects after ${visit} visits`] = { 'sign-up': `${(await objectsOf(devtools)).toFixed(0)} kB` };
  }
  return results;
}

/** Sign-up: what a change of clothes costs, and what visits leave behind. Needs the built client. */
export async function compare(): Promise<Comparison> {
  const folder = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const settings = readSettings({});
  // The name must be the one that the script tag in bench.html asks for.
  await writeFile(path.join(folder, 'main.js'), await bundle(path.join(import.meta.dirname, 'screen/signup.ts')));
  await writeFile(
    path.join(folder, 'bench.html'),
    '<!doctype html><body><script type="module" src="main.js"></script>',
  );
  // Either realm gets a data folder of its own and a free port chosen by the system.
  const open = (data: string, client: string) =>
    startRealm({ ...settings, port: 0, data: path.join(folder, data), client });
  // The order matters: the next statement takes the addresses by position, the bench page first
  // and the built client second.
  const realms = [await open('one', folder), await open('two', settings.client)];
  const [bench = '', built = ''] = realms.map(({ port }) => `http://127.0.0.1:${port}/`);
  const browser = await chromium.launch(launchOptions);
  try {
    const swaps = await swapClothes(browser, bench);
    return { title: 'Sign-up', results: { 'fifty swaps of clothes': swaps, ...(await visitOften(browser, built)) } };
  } finally {
    await browser.close();
    // The realms are closed before the folder is removed, because their data lies in it.
    for (const realm of realms) await realm.close();
    await rm(folder, { recursive: true });
  }
}

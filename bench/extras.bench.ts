import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type CDPSession, chromium, type Page } from 'playwright';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { heapOf, logIn } from './inBrowser.ts';
import type { Comparison } from './main.ts';

/** In each round one plays once, and looks into Extras twice. */
const ROUNDS = 20;
const FEW = 4;
/** Two presses within a second open Extras once. */
const PAUSE = 1100;
/** A phone is about that much slower than the machine that measures. */
const SLOWER = 4;
const WATCHED = 12_000;

/** How long a frame takes on average, in ms. */
const FRAMES = `new Promise((resolve) => {
  const start = performance.now();
  let frames = 0;
  requestAnimationFrame(function step() {
    const time = performance.now() - start;
    if (time > ${WATCHED}) resolve(time / frames);
    else requestAnimationFrame(step);
    frames++;
  });
})`;

async function press(tab: Page, selector: string): Promise<void> {
  await tab.waitForTimeout(PAUSE);
  await tab.locator(selector).first().click();
}

/** A free game, from the egg to the eggs behind it. Returns how long frames take while the house stands still, and later. */
async function play(tab: Page, devtools?: CDPSession): Promise<number[]> {
  await press(tab, '.mainmenu-egg');
  await press(tab, '#overlayContainer .dialog-buttons > :last-child');
  await tab.locator('#overlayContainer .mole1').waitFor();
  const times: number[] = [];
  const watch = async () => {
    if (!devtools) return;
    await tab.waitForTimeout(PAUSE);
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
    times.push(await tab.evaluate<number>(FRAMES));
    await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  };
  await watch();
  for (const mole of ['1', '2']) await press(tab, `#overlayContainer .mole${mole}`);
  await watch();
  await tab.evaluate('timeShift += 90_000'); // as far as memory goes, short games are as good as long ones
  await tab.locator('#overlayContainer .dailyGiftGame-ok').click();
  await press(tab, '#overlayContainer .dailyGift-close');
  return times;
}

async function visitExtras(tab: Page): Promise<void> {
  await press(tab, '.topbarContainer .currencyBar');
  await press(tab, '#overlayContainer .fixedSizeOverlayCloseBtn');
}

/** What the game with the birds asks of a phone, and what it and Extras leave behind, in the client as it is built. */
export async function compare(): Promise<Comparison> {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const { realm, port, close } = await startRealm({ ...readSettings({}), port: 0, data, password: PASSWORD });
  realm.isLively = false; // what others write would count, too
  realm.store.run('update daily_eggs set games = 99');
  const browser = await chromium.launch(launchOptions);
  try {
    const tab = await browser.newPage({ viewport: { width: 1366, height: 768 } });
    const devtools = await tab.context().newCDPSession(tab);
    await tab.addInitScript(`console.log = () => undefined; // browsers keep the last thousand notes, with all that they name
      globalThis.timeShift = 0;
      const now = performance.now.bind(performance);
      performance.now = () => now() + timeShift;`);
    await tab.goto(`http://127.0.0.1:${port}/`);
    await logIn(tab, 'Teal Fox');
    const [still = NaN, playing = NaN] = await play(tab, devtools);
    const frame = { 'house stands still': `${still.toFixed(1)} ms`, 'in the game': `${playing.toFixed(1)} ms` };
    const results: Comparison['results'] = { 'a frame': { ...frame, '': `${(playing / still).toFixed(2)} times` } };
    for (let round = 1; round <= ROUNDS; round++) {
      await play(tab);
      await visitExtras(tab);
      await visitExtras(tab);
      if (round !== FEW && round !== ROUNDS) continue;
      const { nodes, jsEventListeners } = await devtools.send('Memory.getDOMCounters');
      const heap = `${(await heapOf(devtools)).toFixed(0)} kB`;
      results[`after ${round} games, ${2 * round} visits`] = {
        heap,
        nodes: String(nodes),
        listeners: String(jsEventListeners),
      };
    }
    return { title: `Games with the birds, on a machine made ${SLOWER} times slower, and Extras`, results };
  } finally {
    await browser.close();
    await close();
    await rm(data, { recursive: true });
  }
}

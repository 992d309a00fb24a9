import { type Browser, type BrowserContext, chromium, type Page } from 'playwright';
import { launchOptions } from '../scripts/chromium.ts';
import type { Line } from './slowLine.ts';

const MBIT = (1024 * 1024) / 8;

export interface Visitor {
  /** How many times slower than this machine. */
  slower: number;
  line: Line;
}

export const PHONE: Visitor = { slower: 4, line: { roundTrip: 100, down: 9 * MBIT, up: MBIT } };
export const COMPUTER: Visitor = { slower: 1, line: { roundTrip: 20, down: 50 * MBIT, up: 10 * MBIT } };

/** A browser of its own for each visitor: nothing is open or kept yet. */
export async function arrive(): Promise<{ browser: Browser; context: BrowserContext }> {
  const browser = await chromium.launch(launchOptions);
  return { browser, context: await browser.newContext({ viewport: { width: 320, height: 568 }, isMobile: true }) };
}

/** A tab in the phone layout. `watch` runs in it before anything else. */
export async function openTab(context: BrowserContext, { slower }: Visitor, watch: () => void): Promise<Page> {
  const tab = await context.newPage();
  await tab.addInitScript("sessionStorage.setItem('LayoutTargetName', 'w320')");
  await tab.addInitScript(watch);
  const devtools = await context.newCDPSession(tab);
  await devtools.send('Network.enable');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: slower });
  return tab;
}

/*
 * Measures how long the main thread works while the same text is typed into our composer and into
 * a React field. One bundled script serves both, and `start` is called with a name before each
 * typing. The two alternate within a round, and the medians and their ratio are returned.
 */
import path from 'node:path';
import { chromium } from 'playwright';
import { bundle } from '../scripts/bundle.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { runIn, workOf } from './inBrowser.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

const ROUNDS = 5;
const SENTENCE = 'My fox can fly a kite! :D Come up the hill at four, I bring cocoa. ';
/**
 * The sentence has 67 characters, so nine of them make 603, just enough to cut 600 from.
 */
const WORDS = SENTENCE.repeat(9).slice(0, 600);

/** Typing 600 characters into the composer, beside a React field that does the same. */
export async function compare(): Promise<Comparison> {
  const code = await bundle(path.join(import.meta.dirname, 'screen/composer.ts'), true);
  const browser = await chromium.launch(launchOptions);
  try {
    const tab = await browser.newPage({ viewport: { width: 400, height: 700 } });
    tab.on('pageerror', (error) => console.error(error));
    // Answers each request with an empty page, so no server is needed. It has to be in place
    // before `goto`.
    await tab.route('**/*', (route) => route.fulfill({ contentType: 'text/html', body: '<!doctype html><body>' }));
    await tab.goto('http://localhost/'); // drafts need an origin
    await tab.addStyleTag({ path: 'client/screens/composer/composer.css' });
    await runIn(tab, code);
    const devtools = await tab.context().newCDPSession(tab);
    const times: Record<'ours' | 'react', number[]> = { ours: [], react: [] };
    for (let round = 0; round < ROUNDS; round++) {
      for (const name of ['ours', 'react'] as const) {
        // Stays outside `workOf`, so setting up the field isn't counted as typing.
        await tab.evaluate(`start('${name}')`);
        const [work] = await workOf(devtools, () => tab.keyboard.type(WORDS));
        times[name].push(work);
      }
    }
    const [ours, react] = [median(times.ours), median(times.react)];
    const results = {
      ours: `${ours.toFixed(0)} ms`,
      React: `${react.toFixed(0)} ms`,
      times: (ours / react).toFixed(2),
    };
    return { title: 'Typing', results: { '600 characters': results } };
  } finally {
    await browser.close();
  }
}

import { mkdtemp, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { type Browser, type CDPSession, chromium, type Locator, type Page } from 'playwright';
import { control } from '../e2e/control.ts';
import { readSettings } from '../realm/settings.ts';
import { startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import { TestClient } from '../realm/testing/TestClient.ts';
import { CLIP_IDS } from '../realm/videoplayer/clips.ts';
import { addPost } from '../realm/walls/addPost.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { objectsOf, logIn } from './inBrowser.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

const NAME = 'Teal Fox';
const ROUNDS = 5;
const BIRDS = 3;
/** Clips watched, most of them after an ad. */
const [FEW, MANY] = [2, 20];
/** There are more of them, so that the wall doesn't grow meanwhile. */
const CLIPS = 40;
/** A phone of some years ago. */
const SLOWER = 4;

/** Mean ms of a frame while somebody scrolls for three seconds. */
const scroll = (tab: Page): Promise<number> =>
  tab.evaluate(
    () =>
      new Promise<number>((resolve) => {
        const list = [...document.querySelectorAll('#contentarea *')].find(
          (one) => one.scrollHeight > one.clientHeight + 500,
        );
        const began = performance.now();
        let frames = 0;
        const step = (now: number) => {
          list?.scrollBy({ top: frames % 200 < 100 ? 6 : -6 });
          if (now - began > 3000) resolve((now - began) / frames);
          else requestAnimationFrame(step);
          frames++;
        };
        requestAnimationFrame(step);
      }),
  );

/** Scrolling alone, and with birds in the air, in turns. */
async function scrollWithBirds(tab: Page, devtools: CDPSession, origin: string): Promise<[number, number]> {
  const [alone, below]: [number[], number[]] = [[], []];
  const birds = tab.locator('#aniventContainer .anivent');
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWER });
  for (let round = 0; round < ROUNDS; round++) {
    alone.push(await scroll(tab));
    for (let bird = 0; bird < BIRDS; bird++) await control(origin, 'bird', { who: NAME, brings: 'diamonds' });
    await birds.nth(BIRDS - 1).waitFor();
    below.push(await scroll(tab));
    await birds.first().waitFor({ state: 'detached' });
    await tab.waitForTimeout(1000);
  }
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return [median(alone), median(below)];
}

/** Sees a clip begin, and before it an ad to its end, if there is one. Tells whether there was. */
async function watch(clip: Locator): Promise<boolean> {
  await clip.scrollIntoViewIfNeeded();
  await clip.getByRole('button', { name: 'Play' }).click();
  const ad = clip.locator('.playerWrapper video');
  const player = clip.locator('iframe');
  await ad.or(player).first().waitFor();
  const hasAd = (await ad.count()) > 0;
  if (hasAd) {
    await ad.evaluate(
      (film: HTMLVideoElement) =>
        new Promise<void>((resolve) => {
          const skip = () => {
            if (film.currentTime === 0) return;
            film.removeEventListener('timeupdate', skip);
            film.currentTime = film.duration - 0.2;
            resolve();
          };
          film.addEventListener('timeupdate', skip);
        }),
    );
  }
  await player.waitFor();
  await clip.page().waitForTimeout(1500);
  return hasAd;
}

/** What the page holds after a few clips and after many, in kB, and how many ads there were. */
async function watchClips(tab: Page, devtools: CDPSession): Promise<[few: number, many: number, ads: number]> {
  const clipOf = (number: number) =>
    tab.locator('.walls-post-container', { hasText: `Clip ${number}.` }).locator('.clip');
  while ((await clipOf(CLIPS).count()) === 0) {
    await tab.locator('#contentarea .clip').last().scrollIntoViewIfNeeded(); // brings more of the wall
    await tab.waitForTimeout(300);
  }
  const held: number[] = [];
  let ads = 0;
  for (let watched = 1; watched <= MANY; watched++) {
    if (await watch(clipOf(watched))) ads++;
    if (watched === FEW || watched === MANY) held.push(await objectsOf(devtools));
  }
  return [held[0] ?? NaN, held[1] ?? NaN, ads];
}

async function measure(browser: Browser, data: string): Promise<Comparison['results']> {
  const { port, realm, close } = await startRealm({
    ...readSettings({}),
    port: 0,
    data,
    password: PASSWORD,
    hasControl: true,
  });
  realm.isLively = false;
  try {
    realm.act(({ store, now }) => {
      const owner = store.row<{ id: number }>("select id from accounts where name = 'Pocket Owl'")?.id ?? 0;
      for (let number = CLIPS; number > 0; number--) {
        const clip = CLIP_IDS.at(-1 - (number % 5));
        addPost(store, now - number, { owner, isGlobal: true, text: `Clip ${number}.`, clip });
      }
    });
    const player = await TestClient.play(port);
    await player.ask('account.change.consent.cookies', { c: true }); // so that partners have ads, too
    player.cut();
    const origin = `http://127.0.0.1:${port}/`;
    const tab = await browser.newPage({ viewport: { width: 768, height: 1024 } });
    const devtools = await tab.context().newCDPSession(tab);
    await tab.addInitScript('console.log = () => undefined'); // browsers keep the last thousand notes, with all that they name
    await tab.addInitScript('globalThis.__name = (one) => one'); // functions that are sent to the tab ask for it
    await tab.goto(origin);
    await logIn(tab, NAME);
    await tab.locator('.kivo').waitFor(); // by then birds and films are there
    await tab.locator('.kivo').waitFor({ state: 'detached' });
    await tab.evaluate("pavrin.navigateTo('/walls/wallg.fjor')");
    await tab.waitForTimeout(3000);
    const [alone, below] = await scrollWithBirds(tab, devtools, origin);
    const [few, many, ads] = await watchClips(tab, devtools);
    return {
      [`a frame below ${BIRDS} birds, beside one without`]: {
        ours: `${below.toFixed(1)} ms`,
        beside: `${alone.toFixed(1)} ms`,
        times: (below / alone).toFixed(2),
      },
      [`memory after ${MANY} clips and ${ads} ads, beside that after ${FEW}`]: {
        ours: `${many.toFixed(0)} kB`,
        beside: `${few.toFixed(0)} kB`,
        times: (many / few).toFixed(2),
      },
    };
  } finally {
    await close();
  }
}

/** What birds and clips cost. */
export async function compare(): Promise<Comparison> {
  const folder = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const browser = await chromium.launch(launchOptions);
  try {
    return { title: 'Birds and clips', results: await measure(browser, path.join(folder, 'realm')) };
  } finally {
    await browser.close();
    await rm(folder, { recursive: true });
  }
}

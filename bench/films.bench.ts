/*
 * Measures films on one running realm, from sending to watching. A made-up film is encoded alone
 * and sent to the realm in alternating rounds, while a second player keeps asking questions. After
 * that the same film is put into the realm many times over and watched in a browser, with the heap
 * read early and at the end. `compare` sets each figure beside its usual counterpart.
 */
import { copyFile, mkdir, mkdtemp, rm, writeFile } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import path from 'node:path';
import { chromium } from 'playwright';
import { control, label } from '../e2e/control.ts';
import { Encoder } from '../realm/media/workshop/Encoder.ts';
import { options, PLAYABLE } from '../realm/media/workshop/convertFilm.ts';
import { readSettings } from '../realm/settings.ts';
import { type RunningRealm, startRealm } from '../realm/startRealm.ts';
import { PASSWORD } from '../realm/testing/password.ts';
import { TestClient } from '../realm/testing/TestClient.ts';
import { launchOptions } from '../scripts/chromium.ts';
import { heapOf } from './inBrowser.ts';
import type { Comparison } from './main.ts';
import { median } from './median.ts';

const ROUNDS = 3;
const QUESTIONS = 150;
const FILMS = 50;
const FIRST_FILMS = 5;
/** Two presses within half a second count once. */
const PAUSE = 650;

/** What a phone films in six seconds. */
async function filmOfPhone(): Promise<Uint8Array> {
  const encoder = await Encoder.load();
  // A moving test picture of 1280x720 at 30 frames a second and a plain tone, so no recording has
  // to be kept for this.
  const source = '-f lavfi -i testsrc2=size=1280x720:rate=30:duration=6 -f lavfi -i sine=duration=6';
  encoder.run(options(`${source} -c:v libx264 -preset ultrafast -pix_fmt yuv420p -c:a aac film.mp4`));
  return encoder.take('film.mp4') ?? new Uint8Array();
}

/** Seconds that the encoder needs alone, from its start to the film. */
async function encodeAlone(file: Uint8Array): Promise<number> {
  // The clock starts before the encoder is loaded, so loading is part of the time.
  const began = performance.now();
  const encoder = await Encoder.load();
  encoder.write('sent', file);
  encoder.run(options(`-i sent -vf scale=960:540 ${PLAYABLE} -preset ultrafast -crf 25 film.mp4`));
  return (performance.now() - began) / 1000;
}

/** Median ms of an answer. */
async function answerTime(client: TestClient): Promise<number> {
  const times: number[] = [];
  // Each question waits for the answer to the one before, so the times are single round trips and
  // don't queue behind each other.
  for (let i = 0; i < QUESTIONS; i++) {
    const began = performance.now();
    await client.ask('walls.global.view', { index: 0, amount: 10, hashTag: null });
    times.push(performance.now() - began);
  }
  return median(times);
}

/** Seconds until a film that is sent is ready, and how long others waited for an answer before and meanwhile. */
async function sendFilm({ port, realm }: RunningRealm, file: Uint8Array): Promise<[number, number, number]> {
  // One player sends and another asks, so the answers timed are those that somebody uninvolved
  // gets.
  const [cat, fox] = [await TestClient.play(port, 'Thread Cat'), await TestClient.play(port)];
  // The upload is a plain request outside the client's connection, so the form has to carry the id
  // of the sender's session.
  const { id = '' } = [...realm.sessions.ofPlayer(cat.player)][0] ?? {};
  const usual = await answerTime(fox);
  const form = new FormData();
  form.append('data', new Blob([new Uint8Array(file)]));
  form.append('JSESSIONID', id);
  const began = performance.now();
  await fetch(`http://127.0.0.1:${port}/videoupload`, { method: 'POST', body: form });
  // Asked once the upload has been answered and before waiting for the film, so that the questions
  // fall into its preparation for as long as that lasts.
  const meanwhile = await answerTime(fox);
  await cat.until(() => cat.pushes('video.processing.complete')[0]);
  const ready = (performance.now() - began) / 1000;
  for (const client of [cat, fox]) client.cut();
  // `compare` picks these by position: 0 is the film, 1 and 2 are the answers before and
  // meanwhile.
  return [ready, usual, meanwhile];
}

/** What the page holds after a few films and after many, in kB. */
async function watchFilms({ port, realm }: RunningRealm, file: Uint8Array): Promise<[number, number]> {
  const folder = path.join(realm.folder, 'videos');
  await mkdir(folder, { recursive: true });
  await writeFile(path.join(folder, 'bench0.mp4'), file);
  // Counts from 0 to 50, which makes 51 films, one more than are watched below. The file of the
  // first is already there, so copying starts at 1. Views fall from 1000 to 950, which gives each
  // film a different count.
  for (let i = 0; i <= FILMS; i++) {
    if (i > 0) await copyFile(path.join(folder, 'bench0.mp4'), path.join(folder, `bench${i}.mp4`));
    realm.store.insert('videos', { key: `bench${i}`, player: 1, made: i, views: 1000 - i });
  }
  const origin = `http://127.0.0.1:${port}`;
  const browser = await chromium.launch(launchOptions);
  try {
    const context = await browser.newContext({ viewport: { width: 1366, height: 768 } });
    await label(context, origin, 'bench');
    const tab = await context.newPage();
    // Runs before the page's own scripts, so the entry is there when the client starts.
    await tab.addInitScript(() => sessionStorage.setItem('LayoutTargetName', 'browser'));
    await tab.goto(origin);
    await tab.getByRole('button', { name: 'Log in' }).click();
    const form = tab.locator('.loginpage');
    await form.getByLabel('Name').fill('Teal Fox');
    await form.getByLabel('Password').fill(PASSWORD);
    await form.getByRole('button', { name: 'Log in' }).click();
    await tab.locator('#contentarea').waitFor();
    await control(origin, 'life', { isLively: false });
    await tab.evaluate("pavrin.navigateTo('/media/media.fjor')");
    const list = tab.locator('#mediapage .mediapage-list');
    // Goes to the end again and again, with a pause in which the list can grow, and then back up
    // to start from the first film.
    for (let i = 0; i < 12; i++) {
      await list.evaluate((element) => element.scrollTo({ top: element.scrollHeight }));
      await tab.waitForTimeout(PAUSE);
    }
    await list.evaluate((element) => element.scrollTo({ top: 0 }));
    await tab.locator('#mediapage .video-list-play').first().click();
    const devtools = await context.newCDPSession(tab);
    const held: number[] = [];
    for (let watched = 1; watched <= FILMS; watched++) {
      // Waits until a film really plays, so none is skipped and the heap is read in the same state
      // both times.
      await tab.locator('.film-player .playing').waitFor();
      // Read after film 5 and film 50, so the difference is what 45 more films leave behind.
      if (watched === FIRST_FILMS || watched === FILMS) held.push(await heapOf(devtools));
      await tab.waitForTimeout(PAUSE);
      if (watched < FILMS) await tab.getByRole('button', { name: 'Next video' }).click();
    }
    return [held[0] ?? NaN, held[1] ?? NaN];
  } finally {
    await browser.close();
  }
}

/** Films: how soon they are ready, what others notice of that, and what watching leaves behind. */
export async function compare(): Promise<Comparison> {
  const data = await mkdtemp(path.join(tmpdir(), 'bench-'));
  const settings = { ...readSettings({}), port: 0, data, password: PASSWORD, hasControl: true };
  const running = await startRealm(settings);
  running.realm.isLively = false;
  try {
    const file = await filmOfPhone();
    const alone: number[] = [];
    const sent: [number, number, number][] = [];
    // Both encodings happen in the same round but one after the other, so they don't slow each
    // other down.
    for (let round = 0; round < ROUNDS; round++) {
      alone.push(await encodeAlone(file));
      sent.push(await sendFilm(running, file));
    }
    const of = (which: 0 | 1 | 2) => median(sent.map((one) => one[which]));
    const [few, many] = await watchFilms(running, file);
    // For example, 10 and 25 seconds become "10.0 s", "25.0 s" and a `times` of 2.50.
    const against = (usual: number, ours: number, unit: string, digits = 1) => ({
      usual: `${usual.toFixed(digits)} ${unit}`,
      ours: `${ours.toFixed(digits)} ${unit}`,
      times: (ours / usual).toFixed(2),
    });
    return {
      title: 'Films',
      results: {
        'ready after, beside the encoder alone': against(median(alone), of(0), 's'),
        'answers to others while one is prepared': against(of(1), of(2), 'ms', 2),
        [`memory after ${FILMS} films, beside that after ${FIRST_FILMS}`]: against(few, many, 'kB', 0),
      },
    };
  } finally {
    // The realm is closed first, as it works in the folder that is removed next.
    await running.close();
    await rm(data, { recursive: true });
  }
}

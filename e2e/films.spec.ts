/*
 * Watches films found by a tag and sends a new one. The first test searches, plays a film until
 * its time and its views go up, and moves on to the next by button or by finger, depending on the
 * layout. The second makes a short film with the realm's own encoder, hands it to the file chooser
 * and then gives it tags in its settings. openFilms needs a player who is already in.
 */
import type { Page } from '@playwright/test';
import { control } from './control.ts';
import { expect, press, test } from './player.ts';
import { options } from '../realm/media/workshop/convertFilm.ts';
import { Encoder } from '../realm/media/workshop/Encoder.ts';

const openFilms = (page: Page) => page.evaluate("pavrin.navigateTo('/media/media.fjor')");

/**
 * Playwright's own touchscreen only taps, so the swipe is sent to Chromium over a CDP session. The
 * finger goes from 400 up to 200 in steps of 50, so that the page sees a movement and not a jump.
 */
async function swipeUp(page: Page): Promise<void> {
  const finger = await page.context().newCDPSession(page);
  // Each y becomes one finger. touchEnd is given none, and its empty list of points says that the
  // finger has been lifted.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...ys: number[]) =>
    finger.send('Input.dispatchTouchEvent', { type, touchPoints: ys.map((y) => ({ x: 160, y })) });
  await touch('touchStart', 400);
  for (const y of [350, 300, 250, 200]) await touch('touchMove', y);
  await touch('touchEnd');
}

test.describe.configure({ timeout: 150_000 });

for (const layout of ['w320', 'browser'] as const) {
  test(`films are found by their tags, and one leads to the next: ${layout}`, async ({ player }) => {
    const page = await player.sitDown(layout);
    await page.goto('/');
    await player.logIn(layout === 'w320' ? 'Pocket Owl' : 'Plum Comet');
    await player.expectToBeIn();
    await openFilms(page);
    const list = page.locator('#mediapage');
    await list.getByRole('searchbox', { name: 'Search' }).fill('#kites');
    await press(list.getByRole('button', { name: 'Search' }));
    const films = list.locator('.video-list-item');
    await expect(films).toHaveCount(3);

    const views = films.first().locator('.video-views');
    // Read before playing, because the check below wants a larger number than this, not a certain
    // one: others may watch as well.
    const before = Number(await views.textContent());
    await page.waitForTimeout(600); // of two quick presses one counts
    await press(films.first().getByRole('button', { name: /^Play/ }));
    const film = page.locator('.film-player video');
    await expect(film).toBeVisible({ timeout: 60_000 }); // it may have to be drawn first
    const seen = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
    // A visible video may still be standing; a time above 0 shows that it plays.
    await expect.poll(seen, { timeout: 30_000 }).toBeGreaterThan(0);
    await expect.poll(async () => Number(await views.textContent())).toBeGreaterThan(before);

    const source = () => film.locator('source').last().getAttribute('src');
    // The address of the source tells one film from the next, as the video element is looked up in
    // the same place for both.
    const first = await source();
    await page.waitForTimeout(600);
    if (layout === 'browser') {
      await press(page.getByRole('button', { name: 'Next video' }));
    } else {
      await swipeUp(page);
    }
    await expect.poll(source, { timeout: 60_000 }).not.toBe(first);
    await press(page.locator('.film-player').getByRole('button', { name: 'Close' }));
    await expect(film).toBeHidden();
  });
}

test('a film is sent, gets a tag, and waits for its check', async ({ player }) => {
  test.slow(); // in a new world the first films are still being shot
  const { origin, who } = player;
  const page = await player.sitDown('w768');
  await page.goto('/');
  await player.logIn('Thread Cat');
  await player.expectToBeIn();
  await openFilms(page);
  await press(page.getByRole('tab', { name: 'My videos' }));
  // Set before the button is pressed, so that the request made ahead of an upload already gets
  // this answer.
  await control(origin, 'change', { who, name: 'media.before.upload', fields: { ok: true } });

  const encoder = await Encoder.load();
  // Two seconds of a test picture at 10 frames a second make a film of 20 frames, small enough to
  // be converted quickly.
  encoder.run(options('-f lavfi -i testsrc=size=320x240:rate=10:duration=2 -c:v mpeg4 film.mp4'));
  const chooser = page.waitForEvent('filechooser');
  await press(page.getByRole('button', { name: 'Send a video' }));
  const buffer = Buffer.from(encoder.take('film.mp4') ?? []);
  await (await chooser).setFiles({ name: 'film.mp4', mimeType: 'video/mp4', buffer });
  await expect(page.getByRole('alert')).toContainText('It is ready!', { timeout: 60_000 });
  await press(page.getByRole('button', { name: 'OK' }));

  const newest = page.locator('#mediapage .video-list-item').first();
  await press(newest.getByRole('button', { name: 'Settings' }));
  await expect(page.locator('.video-check')).toHaveText('Waiting');
  await page.getByRole('textbox', { name: 'Tags' }).fill('#test, <b>');
  await page.keyboard.press('Enter');
  await press(page.locator('.fixedSizeOverlayCloseBtn'));
  await expect(page.locator('.video-check')).toBeHidden();
  await press(newest.getByRole('button', { name: 'Settings' }));
  // The typed "#test, <b>" has become two tags, without the hash and the angle brackets, and they
  // are still there when the settings are opened again.
  await expect(page.locator('.chip')).toHaveText(['test', 'b']);
});

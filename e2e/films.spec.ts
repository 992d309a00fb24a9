import type { Page } from '@playwright/test';
import { control } from './control.ts';
import { expect, test } from './player.ts';
import { options } from '../realm/media/workshop/convertFilm.ts';
import { Encoder } from '../realm/media/workshop/Encoder.ts';

const openFilms = (page: Page) => page.evaluate("pavrin.navigateTo('/media/media.fjor')");

test.describe.configure({ timeout: 150_000 });

for (const layout of ['w320', 'browser'] as const) {
  test(`films are found by their tags, and one leads to the next: ${layout}`, async ({ player }) => {
    const { page } = player;
    await player.sitDown(layout);
    await page.goto('/');
    await player.logIn(layout === 'w320' ? 'Pocket Owl' : 'Plum Comet');
    await player.expectToBeIn();
    await openFilms(page);
    const list = page.locator('#mediapage');
    await list.getByRole('searchbox', { name: 'Search' }).fill('#kites');
    await list.getByRole('button', { name: 'Search' }).click();
    const films = list.locator('.video-list-item');
    await expect(films).toHaveCount(3);

    const views = films.first().locator('.video-views');
    const before = Number(await views.textContent());
    await page.waitForTimeout(600); // of two quick presses one counts
    await films.first().getByRole('button', { name: /^Play/ }).click();
    const film = page.locator('.film-player video');
    await expect(film).toBeVisible({ timeout: 60_000 }); // it may have to be drawn first
    const seen = () => film.evaluate((video: HTMLVideoElement) => video.currentTime);
    await expect.poll(seen, { timeout: 30_000 }).toBeGreaterThan(0);
    await expect.poll(async () => Number(await views.textContent())).toBeGreaterThan(before);

    const source = () => film.locator('source').last().getAttribute('src');
    const first = await source();
    await page.waitForTimeout(600);
    if (layout === 'browser') {
      await page.getByRole('button', { name: 'Next video' }).click();
    } else {
      await page.mouse.move(160, 400);
      await page.mouse.down();
      await page.mouse.move(160, 200);
      await page.mouse.up();
    }
    await expect.poll(source, { timeout: 60_000 }).not.toBe(first);
    await page.locator('.film-player').getByRole('button', { name: 'Close' }).click();
    await expect(film).toBeHidden();
  });
}

test('a film is sent, gets a tag, and waits for its check', async ({ player }) => {
  test.slow(); // in a new world the first films are still being shot
  const { page, origin, who } = player;
  await player.sitDown('w768');
  await page.goto('/');
  await player.logIn('Thread Cat');
  await player.expectToBeIn();
  await openFilms(page);
  await page.getByRole('tab', { name: 'My videos' }).click();
  await control(origin, 'change', { who, name: 'media.before.upload', fields: { ok: true } });

  const encoder = await Encoder.load();
  encoder.run(options('-f lavfi -i testsrc=size=320x240:rate=10:duration=2 -c:v mpeg4 film.mp4'));
  const chooser = page.waitForEvent('filechooser');
  await page.getByRole('button', { name: 'Send a video' }).click();
  const buffer = Buffer.from(encoder.take('film.mp4') ?? []);
  await (await chooser).setFiles({ name: 'film.mp4', mimeType: 'video/mp4', buffer });
  await expect(page.getByRole('alert')).toContainText('It is ready!', { timeout: 60_000 });
  await page.getByRole('button', { name: 'OK' }).click();

  const newest = page.locator('#mediapage .video-list-item').first();
  await newest.getByRole('button', { name: 'Settings' }).click();
  await expect(page.locator('.video-check')).toHaveText('Waiting');
  await page.getByRole('textbox', { name: 'Tags' }).fill('#test, <b>');
  await page.keyboard.press('Enter');
  await page.locator('.fixedSizeOverlayCloseBtn').click();
  await expect(page.locator('.video-check')).toBeHidden();
  await newest.getByRole('button', { name: 'Settings' }).click();
  await expect(page.locator('.chip')).toHaveText(['test', 'b']);
});

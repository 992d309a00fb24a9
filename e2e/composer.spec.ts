/*
 * Writes a post in the wall's composer, once per layout, with a refused picture, a second one and
 * a reload before it is sent. openWall brings the player to the field, choosePicture hands over a
 * file made by photo, and composer and post find the window and the button that sends. The control
 * commands come before the steps they disturb, and the draft has to outlive all of it until one
 * post stands on the wall.
 */
import type { Page } from '@playwright/test';
import sharp from 'sharp';
import { control } from './control.ts';
import { expect, type Player, press, pressTwice, test } from './player.ts';

/**
 * Orientation 6 tells a viewer to turn the picture by a quarter, so 300 by 200 stored pixels are
 * meant to be seen as 200 by 300. The check that the thumbnail is higher than wide rests on this.
 */
const photo = (width: number, height: number) =>
  sharp({ create: { width, height, channels: 3, background: 'teal' } }).withMetadata({ orientation: 6 });

async function openWall({ page }: Player): Promise<void> {
  await page.evaluate("pavrin.navigateTo('/walls/wallg.fjor')");
  await expect(page.locator('.create-post-field')).toBeVisible({ timeout: 15_000 });
}

const composer = (page: Page) => page.locator('.create-content-overlay');
const post = (page: Page) => page.locator('.create-post-field').getByRole('button', { name: 'Post' });

async function choosePicture(page: Page, buffer: Buffer): Promise<void> {
  // Listening starts before the press and without await: the chooser may open during the press,
  // and its event would then be missed.
  const chooser = page.waitForEvent('filechooser');
  await press(composer(page).getByRole('button', { name: 'Picture', exact: true }));
  await (await chooser).setFiles({ name: 'kite.jpg', mimeType: 'image/jpeg', buffer });
}

for (const layout of ['w320', 'browser'] as const) {
  test(`what was begun waits, a refused picture makes room for another, and the post is on the wall: ${layout}`, async ({
    player,
  }) => {
    test.setTimeout(150_000);
    const { origin, who } = player;
    const page = await player.sitDown(layout);
    await page.goto('/');
    await player.logIn(layout === 'w320' ? 'Zigzag' : 'Marble Bee');
    await player.expectToBeIn();
    await openWall(player);

    await press(page.locator('.create-post-field').getByRole('button', { name: 'What did you make today?' }));
    await composer(page).getByRole('textbox').pressSequentially(`<b>Kite</b> of ${layout} :D`);
    await press(composer(page).getByRole('button', { name: 'Add something' }));
    await control(origin, 'change', { who, name: 'image.get.overlay', fields: { overlay: 0 }, times: 2 });
    await control(origin, 'refuse', { who, name: '/upload', fields: { status: 403 } });
    await choosePicture(page, await photo(300, 200).jpeg().toBuffer());
    await expect(composer(page).getByRole('alert')).toContainText('Our filter stopped this picture');
    // On a slow line the next one comes after the composer has closed.
    await control(origin, 'hold', { who, name: 'image.get.overlay' });
    await choosePicture(page, await photo(300, 200).jpeg().toBuffer());
    await page.keyboard.press('Escape');
    const field = page.locator('.create-post-field');
    await expect(field).toContainText('Your picture is on its way.');
    await expect(post(page)).toBeHidden();
    await control(origin, 'release', { who });
    const picture = field.locator('img.create-content-thumbnail');
    await expect(picture).toBeVisible();
    expect(await picture.evaluate((image: HTMLImageElement) => image.naturalHeight > image.naturalWidth)).toBe(true);

    await page.reload();
    await player.expectToBeIn();
    await openWall(player);
    // The draft has outlived the reload, with the typed :D turned into an emoji and the tags still
    // plain text.
    await expect(page.locator('.create-post-field')).toContainText(`<b>Kite</b> of ${layout} 😃`);
    await pressTwice(post(page));
    const posts = page.locator('.walls-post-container', { hasText: `<b>Kite</b> of ${layout} 😃` });
    await expect(posts).toHaveCount(1);
    await expect(posts.getByRole('button', { name: 'Show the picture large' })).toBeVisible();
    await expect(post(page)).toBeHidden();
  });
}

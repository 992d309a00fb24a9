import { control } from './control.ts';
import { expect, test } from './player.ts';

test('a guide tells what the server announces, and goes at a key', async ({ player }) => {
  const { page, origin } = player;
  await player.sitDown('w768');
  await page.goto('/');
  await player.logIn('Velvet Frog');
  await player.expectToBeIn();
  const fields = { systemMessage: { text: 'Tesku sleeps from nine.' } };
  await control(origin, 'push', { who: 'Velvet Frog', name: 'system.message', fields });
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Tesku sleeps from nine.');
  await expect(dialog.locator('.special-char-overlay-avatar')).toHaveCSS('background-image', /^url\("data:image\/png/);
  await page.keyboard.press('Tab');
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(dialog).toBeHidden();
});

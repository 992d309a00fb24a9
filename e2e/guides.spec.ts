/*
 * Has the realm push a system message to a logged-in player, then checks its words, the moving
 * figure beside them and that the keyboard alone can close the dialog.
 */
import { control } from './control.ts';
import { expect, test } from './player.ts';

test('a guide tells what the server announces, and goes at a key', async ({ player }) => {
  const { origin } = player;
  const page = await player.sitDown('w768');
  await page.goto('/');
  await player.logIn('Velvet Frog');
  await player.expectToBeIn();
  const fields = { systemMessage: { text: 'Tesku sleeps from nine.' } };
  await control(origin, 'push', { who: 'Velvet Frog', name: 'system.message', fields });
  const dialog = page.getByRole('dialog');
  await expect(dialog).toContainText('Tesku sleeps from nine.');
  // She stands there, and blinks sooner or later.
  const looks = new Set<string>();
  // The set keeps each different picture once, so its size tells how many have been seen. A figure
  // that never moved would stay at 1, and the test wants at least 3.
  const look = async () => {
    looks.add(await dialog.locator('canvas').evaluate((canvas: HTMLCanvasElement) => canvas.toDataURL()));
    return looks.size;
  };
  await expect.poll(look, { intervals: [100], timeout: 15_000 }).toBeGreaterThan(2);
  await page.keyboard.press('Tab');
  await expect(dialog.getByRole('button', { name: 'Close' })).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(dialog).toBeHidden();
});

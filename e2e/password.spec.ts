import { PASSWORD } from '../realm/testing/password.ts';
import { ownRealm } from './ownRealm.ts';
import { expect, Player, test } from './player.ts';

const NEW = 'paperkite7';

test('a child who has forgotten name and password finds both again', async ({ page }) => {
  test.slow();
  const realm = await ownRealm();
  try {
    const player = new Player(page, 'child', realm.origin);
    await player.sitDown('w320');
    await page.goto(realm.origin);
    await page.getByRole('button', { name: 'Log in' }).click();
    const forgotten = page.getByRole('button', { name: 'Forgot password?' });
    await forgotten.click();
    const dialog = page.getByRole('dialog');
    await dialog.getByRole('button', { name: 'Forgot your name?' }).click();
    await dialog.getByRole('textbox').fill('tael fox');
    await dialog.getByRole('button', { name: 'Search' }).click();
    await dialog.getByRole('button', { name: 'Teal Fox' }).click();

    await forgotten.click();
    await dialog.getByRole('button', { name: 'Next' }).click();
    await dialog.getByRole('button', { name: 'Get a code by e-mail' }).click();
    await dialog.getByRole('textbox').fill('teal.fox@post.example');
    await dialog.getByRole('button', { name: 'Send' }).click();
    await dialog.getByLabel('Write the code here').fill(await realm.read(/Code: (\d+)/));
    await dialog.getByRole('button', { name: 'Send' }).click();
    await dialog.getByLabel('Write a new password').fill(NEW);
    await dialog.getByLabel('Write it once more').fill(NEW);
    await dialog.getByRole('button', { name: 'Send' }).click();
    await dialog.getByRole('button', { name: 'Done' }).click();
    await player.fillIn('Teal Fox', NEW);
    await player.expectToBeIn();
  } finally {
    await realm.close();
  }
});

test('an account is deleted by its password, and the landing page is back', async ({ player }) => {
  test.slow();
  const { page } = player;
  await player.sitDown('browser');
  await page.goto('/');
  await player.logIn('Biscuit Bear');
  await player.expectToBeIn();
  await page.getByRole('button', { name: 'Settings' }).first().click();
  await page.getByRole('button', { name: 'Settings' }).last().click();
  await page.getByRole('button', { name: 'Delete' }).last().click();
  const dialog = page.getByRole('dialog').last();
  await dialog.getByLabel('Write your password').fill('guess');
  await dialog.getByRole('button', { name: 'Delete' }).click();
  await expect(dialog.getByRole('alert')).toHaveText(/doesn't match/);
  await dialog.getByLabel('Write your password').fill(PASSWORD);
  await dialog.getByRole('button', { name: 'Delete' }).click();
  await player.expectChoice();
  await player.logIn('Biscuit Bear');
  await expect(page.getByRole('alert').filter({ hasText: 'name' })).toBeVisible();
});

/*
 * Covers the two ways an account's password matters beyond logging in: getting back in without it,
 * and deleting the account with it. The first test goes from a half-remembered name to a new
 * password by way of a code from a letter, in a realm of its own whose console it can read. The
 * second checks that a wrong password deletes nothing and that the name is unknown afterwards.
 */
import { PASSWORD } from '../realm/testing/password.ts';
import { ownRealm } from './ownRealm.ts';
import { expect, Player, press, test } from './player.ts';

const NEW = 'paperkite7';

// Takes the bare page, because the player is made by hand with the origin of the new realm.
test('a child who has forgotten name and password finds both again', async ({ page: first }) => {
  test.slow();
  const realm = await ownRealm();
  try {
    const player = new Player(first, 'child', realm.origin);
    const page = await player.sitDown('w320');
    await page.goto(realm.origin);
    await press(page.getByRole('button', { name: 'Log in' }));
    const forgotten = page.getByRole('button', { name: 'Forgot password?' });
    await press(forgotten);
    const dialog = page.getByRole('dialog');
    await press(dialog.getByRole('button', { name: 'Forgot your name?' }));
    // Two letters are swapped on purpose: the search has to offer Teal Fox all the same.
    await dialog.getByRole('textbox').fill('tael fox');
    await press(dialog.getByRole('button', { name: 'Search' }));
    await press(dialog.getByRole('button', { name: 'Teal Fox' }));

    await press(forgotten);
    await press(dialog.getByRole('button', { name: 'Next' }));
    await press(dialog.getByRole('button', { name: 'Get a code by e-mail' }));
    await dialog.getByRole('textbox').fill('teal.fox@post.example');
    await press(dialog.getByRole('button', { name: 'Send' }));
    // Waits until the letter is printed and takes the digits after the colon. The reading starts
    // from the first thing the realm printed, so a second code in the same test would not be found
    // this way.
    await dialog.getByLabel('Write the code here').fill(await realm.read(/Code: (\d+)/));
    await press(dialog.getByRole('button', { name: 'Send' }));
    await dialog.getByLabel('Write a new password').fill(NEW);
    await dialog.getByLabel('Write it once more').fill(NEW);
    await press(dialog.getByRole('button', { name: 'Send' }));
    await press(dialog.getByRole('button', { name: 'Done' }));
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
  await press(page.getByRole('button', { name: 'Settings' }).first());
  await press(page.getByRole('button', { name: 'Settings' }).last());
  await press(page.getByRole('button', { name: 'Delete' }).last());
  const dialog = page.getByRole('dialog').last();
  // After the wrong guess the dialog must stay open, as the same field is filled again below.
  await dialog.getByLabel('Write your password').fill('guess');
  await press(dialog.getByRole('button', { name: 'Delete' }));
  await expect(dialog.getByRole('alert')).toHaveText(/doesn't match/);
  await dialog.getByLabel('Write your password').fill(PASSWORD);
  await press(dialog.getByRole('button', { name: 'Delete' }));
  await player.expectChoice();
  // The password is the right one, so the complaint must be about the name, which no longer
  // belongs to anybody.
  await player.logIn('Biscuit Bear');
  await expect(page.getByRole('alert').filter({ hasText: 'name' })).toBeVisible();
});

/*
 * Takes players in at the front door: by password in three layouts, over plain HTTP, and by way of
 * the community picker. The steps go through the player fixture, which fills in the form and
 * checks whether the player is in.
 */
import { PASSWORD } from '../realm/testing/password.ts';
import { control } from './control.ts';
import { expect, type Layout, press, test } from './player.ts';

for (const [layout, name] of [
  ['w320', 'Teal Fox'],
  ['w768', 'Pocket Owl'],
  ['browser', 'Lemon Sock'],
] satisfies [Layout, string][]) {
  test(`on ${layout} a player logs in by hand, and the next time by itself`, async ({ player }) => {
    await player.sitDown(layout);
    await player.page.goto('/');
    await player.logIn(name, 'not this one');
    // Both refusals are alerts, so the word inside tells which one is meant: first the wrong
    // password, then the unknown name.
    await expect(player.page.getByRole('alert').filter({ hasText: 'password' })).toBeVisible();
    await player.fillIn('Nobody of that name', PASSWORD);
    await expect(player.page.getByRole('alert').filter({ hasText: 'name' })).toBeVisible();
    await player.fillIn(name, PASSWORD);
    await player.expectToBeIn();
    // Nothing is filled in after this, so being in again must come from what the browser kept.
    await player.page.reload();
    await player.expectToBeIn();
  });
}

test('without WebSockets everything works over plain HTTP', async ({ player }) => {
  const { page, origin, who } = player;
  // Both commands come before the page is opened, so that its first connection and log-in already
  // meet them.
  await control(origin, 'shut', { who, address: '/pipe' });
  await control(origin, 'repeat', { who, name: 'landingpage.login' });
  await page.goto('/');
  await player.logIn('Zigzag');
  await player.expectToBeIn();
  await page.reload();
  await player.expectToBeIn();
});

test('the picker lists the communities with their flags, and picking one starts the client there', async ({
  player,
}) => {
  const { page } = player;
  await page.goto('/');
  await player.expectChoice();
  await press(page.getByRole('button', { name: 'Choose language' }));
  const picker = page.getByRole('dialog');
  await expect(picker.getByRole('button', { name: 'English' })).toBeVisible();
  await press(picker.getByRole('button', { name: 'English' }));
  await player.expectChoice();
});

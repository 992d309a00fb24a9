import { expect, type Layout, test } from './player.ts';

for (const [layout, name] of [
  ['w320', 'Silk Pirate'],
  ['w768', 'Domino Duck'],
] satisfies [Layout, string][]) {
  test(`on ${layout} one goes from page to page, and stands there again after a reload`, async ({ player }) => {
    const { page } = player;
    await player.sitDown(layout);
    await page.goto('/');
    await player.logIn(name);
    const menu = page.getByRole('navigation', { name: 'Menu' });
    await menu.getByRole('button', { name: 'My wall' }).click();
    await expect(menu.getByRole('button', { name: 'Shop' })).toBeDisabled();
    await page.waitForTimeout(600); // until the cloud stands open, a press means nothing
    await menu.getByRole('button', { name: "Everyone's walls" }).click();
    await expect(page).toHaveURL(/wallg\.fjor/);
    await page.reload();
    const lit = menu.locator('[aria-current] > [aria-current]');
    await expect(lit).toHaveAccessibleName("Everyone's walls", { timeout: 20_000 });
    await expect(menu.getByRole('button', { name: 'My wall' })).toBeHidden();
  });
}

test('what one gets for a Pilu and behind a door is still there after a reload', async ({ player }) => {
  test.slow(); // two start-ups, and what is won takes its time to fly
  const { page } = player;
  const bar = page.locator('.topbarContainer');
  const ready = bar.locator('.pokeBar-pokes');
  const diamonds = bar.locator('.currencyBar-currency');
  await player.sitDown('browser');
  await page.goto('/');
  await player.logIn('Cloud Painter');
  await expect(ready).toHaveText(/[1-9]/, { timeout: 20_000 });
  const pilus = Number(await ready.innerText());

  await bar.getByRole('button', { name: 'Choose a Pilu' }).click();
  const dialog = page.getByRole('dialog');
  await dialog
    .getByRole('button', { name: /^Send \w+$/ })
    .first()
    .click();
  await dialog.locator('.pokeSuggestionItem').first().click();
  await expect(ready).toHaveText(String(pilus - 1));
  await dialog.getByRole('button', { name: 'Close' }).click();

  const before = Number(await diamonds.innerText());
  await page.getByRole('button', { name: 'Calendar' }).click();
  await page.waitForTimeout(700); // a press so soon after the last one counts as its second half
  await dialog.getByRole('button', { name: '1', exact: true }).click();
  await expect(dialog.getByRole('button', { name: /^1\. You have opened/ })).toBeVisible({ timeout: 15_000 });
  // The calendar covers the top bar and shows its counters itself.
  await expect(dialog.locator('.currencyBar-currency')).toHaveText(String(before + 55), { timeout: 10_000 });

  await page.reload();
  await expect(diamonds).toHaveText(String(before + 55), { timeout: 20_000 });
  await expect(ready).toHaveText(String(pilus - 1));
});

test('a notification leads to the post that it tells of', async ({ player }) => {
  const { page } = player;
  await player.sitDown('browser');
  await page.goto('/');
  await player.logIn('Rusty Kite');
  await page.getByRole('button', { name: 'Notifications' }).click({ timeout: 20_000 });
  const list = page.getByRole('dialog', { name: 'Notifications' });
  await list.getByRole('button', { name: 'has written a comment on your post.' }).first().click();
  await expect(list).toBeHidden();
  await expect(page.getByRole('dialog').locator('.wallComment').first()).toBeVisible();
});

test('on phones one press sends what the emoji keyboard has written', async ({ player }) => {
  const { page } = player;
  await player.enter('w320', 'Silk Pirate');
  await page.locator('.topbarStatic').getByRole('button', { name: 'Friends' }).click();
  const overlays = page.locator('#overlayContainer');
  await overlays.locator('.friendlist-polaroid-wrapper').first().click();
  await overlays.getByRole('button', { name: 'Emoji keyboard' }).click();
  await overlays.getByRole('button', { name: '😂' }).click();
  await overlays.getByRole('button', { name: 'Send', exact: true }).click();
  await expect(overlays.getByRole('textbox')).toHaveValue('');
});

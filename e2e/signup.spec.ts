/*
 * Plays the way of a newcomer through a real page, from the landing page to being logged in. The
 * tests share two steps: makeAvatar goes as far as the question for the age, and tellAge answers
 * it, so it has to follow at once. What comes after the age depends on the country and the number
 * given, and there the tests part. The first three use the page of a `player`, the last builds a
 * realm of its own and closes it again.
 */
import type { Page } from '@playwright/test';
import { control } from './control.ts';
import { ownRealm } from './ownRealm.ts';
import { expect, type Layout, Player, press, test } from './player.ts';
import { tapInFlight } from './tapInFlight.ts';

const PASSWORD = 'paperkite7';

/** From the landing page to the question for the age. */
async function makeAvatar(page: Page, figure: 'Girl' | 'Boy', name: string): Promise<void> {
  await press(page.getByRole('button', { name: 'Create your avatar' }));
  await press(page.getByLabel(figure));
  await press(page.locator('.createaccount-gender .createaccount-next'));
  // One piece from each shelf is put on. The names are matched exactly, because "Tops 1" would
  // otherwise also fit "Tops 10", and the wait for the pressed state keeps the next shelf from
  // opening before the choice has taken effect.
  for (const shelf of ['Tops', 'Trousers', 'Shoes']) {
    await press(page.getByRole('tab', { name: shelf }));
    await press(page.getByRole('button', { name: `${shelf} 1`, exact: true }));
    await expect(page.getByRole('button', { name: `${shelf} 1`, pressed: true, exact: true })).toBeVisible();
  }
  await press(page.locator('.createaccount-dressup .createaccount-next'));
  const form = page.locator('.createaccount-form');
  // A name that is refused goes in first. Waiting for the alert proves the refusal, and the second
  // fill replaces the whole text, so only `name` is sent.
  await form.getByLabel('Name').fill('Teal Fox');
  await form.getByLabel('Password').fill(PASSWORD);
  await expect(form.getByRole('alert').filter({ hasText: 'taken' })).toBeVisible();
  await form.getByLabel('Name').fill(name);
  await press(form.getByRole('button', { name: 'Done' }));
  await press(page.getByRole('dialog').getByRole('button', { name: 'Yes' }));
}

async function tellAge(page: Page, age: string): Promise<void> {
  await page.getByRole('dialog').getByRole('combobox').selectOption(age);
  await press(page.getByRole('dialog').getByRole('button', { name: 'Done' }));
}

test.describe('in Britain', () => {
  // The locale decides what follows the age: here a child of 11 can skip straight in, while the
  // last test, outside this block, has to name a parent.
  test.use({ locale: 'en-GB' });

  for (const [layout, figure, name] of [
    ['w320', 'Girl', 'Mira Moon'],
    ['w768', 'Boy', 'Paper Kite 7'],
    ['browser', 'Girl', 'Button Soup'],
  ] satisfies [Layout, 'Girl' | 'Boy', string][]) {
    test(`on ${layout} a child of 11 makes an avatar, comes in at once and stays`, async ({ player, browser }) => {
      test.slow();
      const { origin } = player;
      const page = await player.sitDown(layout);
      await page.goto('/');
      await makeAvatar(page, figure, name);
      await tellAge(page, '11');
      await press(page.getByRole('dialog').getByRole('button', { name: 'Skip' }));
      await player.expectToBeIn();
      // The figure chosen decides who says hello: the Boy of the w768 row is met by Toben, the two
      // girls by Marel.
      await expect(page.getByText(`Hi, I'm ${figure === 'Girl' ? 'Marel' : 'Toben'}!`)).toBeVisible({
        timeout: 15_000,
      });
      await page.reload();
      await player.expectToBeIn();

      // A page made by the browser itself has its own context and shares no cookies with the first
      // one, so this log-in rests on the name and password alone.
      const tablet = new Player(await browser.newPage({ baseURL: origin }), 'tablet', origin);
      await tablet.page.goto('/');
      await tablet.logIn(name, PASSWORD);
      await tablet.expectToBeIn();
      await tablet.page.close();
    });
  }

  test('two birds bring a newcomer diamonds, a guide leads to the shop, and what was bought hangs in the wardrobe', async ({
    player,
  }) => {
    test.setTimeout(120_000);
    const page = await player.sitDown('w320');
    await page.goto('/');
    await makeAvatar(page, 'Girl', 'Apple Boat');
    await tellAge(page, '9');
    // A locator is looked up anew at each use, so this one constant means whichever dialog is last
    // in the page at that moment, through the whole test.
    const dialog = page.getByRole('dialog').last();
    await press(dialog.getByRole('button', { name: 'Skip' }));
    await press(dialog.getByRole('button', { name: 'Close' }));
    // A flying bird can be missed, so tap and check are repeated together. After the first catch
    // the count is not yet 2000, the check fails after 3 seconds, and the next round taps a bird
    // that is still unclaimed.
    await expect(async () => {
      await tapInFlight(player, page.locator('.welcome-bird:not(.claimed)').first());
      await expect(page.locator('.welcome-count')).toHaveText('2000', { timeout: 3000 });
    }).toPass({ timeout: 60_000 });
    const menu = page.getByRole('navigation', { name: 'Menu' });
    await expect(page.getByText('Tap here to open the menu.')).toBeVisible();
    await press(menu.getByRole('button', { name: 'My wall' }));
    await expect(page.getByText('And this is the shop.')).toBeVisible();
    await press(menu.getByRole('button', { name: 'Shop' }));
    await press(dialog.getByRole('button', { name: 'Close' }));

    const shop = page.locator('#dressUp');
    const dress = shop.locator('.dressUp-item').first();
    // Read before buying, as the balance is checked against it: a price of 300 would have to leave
    // 1700.
    const price = Number(await dress.innerText());
    await press(dress);
    await press(shop.getByRole('button', { name: 'Your basket' }));
    await press(dialog.getByRole('button', { name: 'Buy' }));
    await expect(page.locator('.currencyBar-currency:visible')).toHaveText(String(2000 - price));
    await press(shop.getByRole('button', { name: 'My wardrobe' }));
    for (const _ of ['the new things', 'the guide']) await press(dialog.getByRole('button', { name: 'Close' }));
    await expect(shop.locator('.dressUp-item').filter({ hasText: 'New' })).toHaveCount(1);
  });
});

test('whoever reloads while the account is being made logs in with the new name', async ({ player }) => {
  const { page, origin, who } = player;
  await page.goto('/');
  await makeAvatar(page, 'Boy', 'Late Train');
  // Set before the dialogs that lead to the creating, so that the reload below meets the page
  // while it is still in that state.
  await control(origin, 'hold', { who, name: 'account.create.submit' });
  await tellAge(page, '17');
  // At 17 there is one more question before Skip than at 9 or 11.
  await page.getByRole('dialog').getByRole('button', { name: 'Yes' }).click();
  await page.getByRole('dialog').getByRole('button', { name: 'Skip' }).click();
  await expect(page.locator('.createaccount.isCreating')).toBeVisible();
  await page.reload();
  const form = page.locator('.loginpage');
  await expect(form.getByLabel('Name')).toHaveValue('Late Train');
  await form.getByLabel('Password').fill(PASSWORD);
  await form.getByRole('button', { name: 'Log in' }).click();
  await player.expectToBeIn();
});

test('a child of 11 in the US names a parent, who reads what Tesku is, and whose yes opens the padlocks without a reload', async ({
  page,
}) => {
  test.slow();
  const realm = await ownRealm();
  try {
    const player = new Player(page, 'child', realm.origin);
    await page.goto(realm.origin);
    // The wait starts before the press and is awaited after it. Begun later, it could miss the new
    // tab; awaited here, it would block the press that opens it.
    const guide = page.context().waitForEvent('page');
    await press(page.getByRole('button', { name: 'For parents' }));
    await expect((await guide).getByRole('heading', { name: 'What a yes means' })).toBeVisible();
    await makeAvatar(page, 'Girl', 'Mira Moon');
    await tellAge(page, '11');
    const dialog = page.getByRole('dialog');
    await dialog.getByLabel('E-mail address of your parent').fill('papa@post.example');
    await dialog.getByLabel('The same address once more').fill('papa@post.example');
    await press(dialog.getByRole('button', { name: 'Send' }));
    await press(dialog.getByRole('button', { name: 'Skip' }));
    await player.expectToBeIn();
    await expect(page.getByText("Hi, I'm Marel!")).toBeVisible({ timeout: 15_000 });
    const parent = await page.context().newPage();
    // The pattern catches the unbroken run of characters after "Open: ", and the parent's tab goes
    // there.
    await parent.goto(await realm.read(/Open: (\S+)/));
    await parent.getByRole('button', { name: 'Yes' }).click();
    await expect(parent.getByRole('heading')).toContainText('All of Tesku is open to Mira Moon');
    // The child's page has not been loaded again since the log-in, so this heading must have
    // reached it while it stood open.
    await expect(page.getByRole('heading', { name: 'Your parent said yes' })).toBeVisible();
  } finally {
    await realm.close();
  }
});

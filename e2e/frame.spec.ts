/*
 * Walks through what surrounds the pages: menu, top bar, calendar, notifications and the phone's
 * overlays. Several tests do something, reload, and look for the same state again, so that it
 * cannot have lived in the page alone. Where the realm's own life or another window would get in
 * the way, control commands clear it away before the page is opened.
 */
import { control } from './control.ts';
import { expect, type Layout, press, test } from './player.ts';
import { outOfReach } from './reach.ts';

for (const [layout, name] of [
  ['w320', 'Silk Pirate'],
  ['w768', 'Domino Duck'],
] satisfies [Layout, string][]) {
  test(`on ${layout} one goes from page to page, and stands there again after a reload`, async ({ player }) => {
    const page = await player.sitDown(layout);
    await page.goto('/');
    await player.logIn(name);
    const menu = page.getByRole('navigation', { name: 'Menu' });
    await press(menu.getByRole('button', { name: 'My wall' }));
    await page.waitForTimeout(600); // until the cloud stands open, a press means nothing
    await press(menu.getByRole('button', { name: "Everyone's walls" }));
    await expect(page).toHaveURL(/wallg\.fjor/);
    await page.reload();
    // Looks for a marked element directly inside another marked one, which is the entry within its
    // opened group and not the group itself.
    const lit = menu.locator('[aria-current] > [aria-current]');
    await expect(lit).toHaveAccessibleName("Everyone's walls", { timeout: 20_000 });
    await expect(menu.getByRole('button', { name: 'My wall' })).toBeHidden();
  });
}

test('what one gets for a Pilu and behind a door is still there after a reload', async ({ player }) => {
  test.slow(); // two start-ups, and what is won takes its time to fly
  const { page } = player;
  const bar = page.locator('.topbarContainer');
  // Locators are looked up anew at each use, so these can be made before the log-in and still
  // serve after the reload.
  const ready = bar.locator('.pokeBar-pokes');
  const diamonds = bar.locator('.currencyBar-currency');
  await player.sitDown('browser');
  const { origin, who } = player;
  await control(origin, 'life', { isLively: false }); // nobody buys anything from the player meanwhile
  // The calendar waits behind today's egg.
  await control(origin, 'change', { who, name: 'dailygift.get.state', fields: { no_gift: true } });
  // In its place would stand the way back to a room chat, where one of the realm's own players has just been.
  await control(origin, 'refuse', { who, name: 'room.chat.mainmenu.request' });
  await page.goto('/');
  await player.logIn('Cloud Painter');
  await expect(ready).toHaveText(/[1-9]/, { timeout: 20_000 });
  // Read once the figure has left 0; the checks before and after the reload both count from here.
  const pilus = Number(await ready.innerText());

  await press(bar.getByRole('button', { name: 'Choose a Pilu' }));
  const dialog = page.getByRole('dialog');
  // The names of the Pilus may differ, so the pattern takes any button with one word after "Send".
  // The anchors keep out a plain "Send" and longer labels.
  await press(dialog.getByRole('button', { name: /^Send \w+$/ }).first());
  await press(dialog.locator('.pokeSuggestionItem').first());
  await expect(ready).toHaveText(String(pilus - 1));
  // dialog stands for whatever dialog is open, so this one has to go before the calendar is looked
  // for under the same locator.
  await press(dialog.getByRole('button', { name: 'Close' }));

  const before = Number(await diamonds.innerText());
  await press(page.getByRole('button', { name: 'Calendar' }));
  await page.waitForTimeout(700); // a press so soon after the last one counts as its second half
  // Without exact the name "1" would also match the doors 10, 11 and so on.
  await press(dialog.getByRole('button', { name: '1', exact: true }));
  await expect(dialog.getByRole('button', { name: /^1\. You have opened/ })).toBeVisible({ timeout: 15_000 });
  // The door brings 55 diamonds: from 200 the counter in the calendar has to climb to 255, and the
  // top bar must show the same after the reload.
  await expect(page.locator('.calendar-counters .currencyBar-currency')).toHaveText(String(before + 55), {
    timeout: 10_000,
  });

  await page.reload();
  await expect(diamonds).toHaveText(String(before + 55), { timeout: 20_000 });
  await expect(ready).toHaveText(String(pilus - 1));
  await control(origin, 'life', { isLively: true });
});

test('a notification leads to the post that it tells of', async ({ player }) => {
  const { page } = player;
  await player.sitDown('browser');
  await page.goto('/');
  await player.logIn('Rusty Kite');
  // The longer timeout covers the start of the client, as nothing before this line waits for the
  // player to be in.
  await press(page.getByRole('button', { name: 'Notifications' }), { timeout: 20_000 });
  const list = page.getByRole('dialog', { name: 'Notifications' });
  await press(list.getByRole('button', { name: 'has written a comment on your post.' }).first());
  // The list has to close by itself and make way for the post, whose comments show that the right
  // kind of window has opened.
  await expect(list).toBeHidden();
  await expect(page.getByRole('dialog').locator('.wallComment').first()).toBeVisible();
});

test('on phones one press sends what the emoji keyboard has written', async ({ player }) => {
  await player.enter('w320', 'Silk Pirate');
  const { page } = player;
  await press(page.locator('.topbarStatic').getByRole('button', { name: 'Friends' }));
  const overlays = page.locator('#overlayContainer');
  await press(overlays.locator('.friendlist-polaroid-wrapper').first());
  await press(overlays.getByRole('button', { name: 'Emoji keyboard' }));
  await press(overlays.getByRole('button', { name: '😂' }));
  await press(overlays.getByRole('button', { name: 'Send', exact: true }));
  // An empty textbox after a single press shows that the message has left; were the press used up
  // on closing the keyboard, the emoji would still stand here.
  await expect(overlays.getByRole('textbox')).toHaveValue('');
});

test('on phones the counters come down for what is won, and lie over no way out', async ({ player }) => {
  await player.enter('w320', 'Silk Pirate');
  const { page, origin } = player;
  await press(page.locator('.topbarStatic').getByRole('button', { name: 'Friends' }));
  await press(page.locator('#overlayContainer .friendlist-polaroid-wrapper').first());
  await page.locator('#overlayContainer .phoneChat').waitFor();
  // The chat has to be open before the diamonds arrive, since the test is about the counters
  // coming down over it.
  await control(origin, 'give', { who: 'Silk Pirate', diamonds: 5 });
  await expect(page.locator('.topbarContainer .currencyBar')).toBeVisible();
  // An empty list means that the counters cover nothing that has to be pressed. It is asked for
  // while they are visible, or it would prove nothing.
  expect(await outOfReach(page)).toEqual([]);
});

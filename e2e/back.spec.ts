/*
 * Walks through room, shop and chat on a narrow layout, and checks what each step back in the
 * browser's history takes away and what it leaves. The order of visits matters, since it builds
 * the history that the later steps go back through.
 */
import type { Page } from '@playwright/test';
import { openChat } from './openChat.ts';
import { expect, press, test } from './player.ts';

/**
 * Opens the menu by its current entry and then picks the name, so no caller has to say which page
 * it starts from.
 */
async function goTo(page: Page, name: string): Promise<void> {
  const menu = page.getByRole('navigation', { name: 'Menu' });
  await press(menu.locator('button[aria-current]'));
  await page.waitForTimeout(600); // until the cloud stands open, a press means nothing
  await press(menu.getByRole('button', { name }));
}

test('"Back" closes what lies over room and shop before it leaves them, and nobody loses a Fenby, a basket or the menu', async ({
  player,
}) => {
  test.slow();
  await player.enter('w320', 'Teal Fox');
  const { page } = player;
  const wall = page.locator('.wall');
  // The match is exact because "Play" would also find "Play: Memory doors".
  const over = (name: string) => page.locator('#overlayContainer').getByRole('button', { name, exact: true }).last();

  await goTo(page, 'My room');
  const fenby = page.locator('.room-tab-content .pet-item-picture').first();
  const card = page.locator('#overlayContainer .pet-overlay');
  await press(page.getByRole('tab', { name: 'Fenbys' }));
  await press(fenby);
  await press(over('Play'));
  await press(over('Play: Memory doors'));
  await expect(over('Start')).toBeVisible();
  // Three steps back take off one layer each: the game, the Fenby's card, and at last the room.
  await page.goBack();
  await expect(over('Start')).toHaveCount(0);
  await expect(card).toBeVisible();
  await page.goBack();
  await expect(card).toHaveCount(0);
  await expect(fenby).toBeVisible();
  await page.goBack();
  await expect(wall).toBeVisible();

  await goTo(page, 'Shop');
  const thing = page.locator('#dressUp .dressUp-item').first();
  const basket = page.locator('#dressUp').getByRole('button', { name: 'Your basket' });
  await press(thing);
  await press(basket);
  await expect(over('Buy')).toBeVisible();
  await page.goBack();
  await expect(over('Buy')).toHaveCount(0);
  await page.goBack();
  // With a thing in the basket, leaving the shop brings up a question first. Cancel stays, and the
  // basket must still count 1.
  await press(over('Cancel'));
  await expect(basket).toContainText('1');
  await press(basket);
  await expect(over('Buy')).toBeVisible();
  // Both steps are asked for in one go, before the page can react to the first.
  await page.evaluate('history.back(), history.back()'); // quicker than the browser
  await expect(wall).toBeVisible();
  await page.goForward();
  await expect(thing).toBeVisible();
});

test('what "Back" brings below a chat stands there whole when the chat closes', async ({ player }) => {
  await player.enter('w320', 'Teal Fox');
  const { page } = player;
  // From the wall, the first step back leads to the room and the second to the shop, as the two
  // rounds below expect.
  for (const place of ['Shop', 'My room', 'My wall']) await goTo(page, place);
  const leaveBelowChat = async () => {
    await openChat(player, 'Marel');
    await expect(page.locator('#contentarea')).toBeHidden();
    await page.goBack();
    await press(page.getByRole('button', { name: 'Back', exact: true }));
  };
  await leaveBelowChat();
  await expect(page.locator('#roomCanvas')).toBeVisible();
  await leaveBelowChat();
  await expect(page.locator('#dressUp .dressUp-item').first()).toBeVisible();
  // A trial does all checks of a tap without tapping, so it fails if something covers the button.
  await page.getByRole('button', { name: 'Diamonds and sapphires' }).tap({ trial: true }); // the row stays down there
});

/*
 * Plays in rooms with real browsers: a sofa is dragged while a friend watches and chats, and a
 * lamp is bought and set up. The room is one canvas without elements to press, so `over` turns
 * cells into points of the window, `drag` moves a finger between them, and a change shows by
 * comparing pictures of the canvas. What must stay is looked at after a reload. In the first test
 * the order counts: the sofa is saved before the chat begins, and the chat is ended before the
 * second drag.
 */
import type { Page } from '@playwright/test';
import { GUIDES } from '../realm/accounts/guides.ts';
import { expect, type Player, press, test } from './player.ts';

/** The first who has moved in after the guides. */
const TEAL_FOX = Math.max(...Object.values(GUIDES)) + 1;

/** A point of the window over a cell of the floor, wherever the room has been moved. */
const over = (page: Page, x: number, y: number): Promise<[x: number, y: number]> =>
  page.evaluate(
    ([cellX, cellY]) => {
      const { left, top, width } = document.querySelector('#roomCanvas')!.getBoundingClientRect();
      const scale = width / 1140;
      // A step in x goes 40 right and 20 down, a step in y 40 left and 20 down, and the + 1 goes
      // down half a cell. On a canvas 1140 wide at the window's corner, cell (1, 7) gives 570 -
      // 240 = 330 and 368 + 180 = 548; at half that width both are halved.
      return [left + (570 + (cellX - cellY) * 40) * scale, top + (368 + (cellX + cellY + 1) * 20) * scale];
    },
    [x, y] as const,
  );

async function drag(
  { page, context }: Player,
  from: [x: number, y: number],
  to: [x: number, y: number],
): Promise<void> {
  // Playwright's own touchscreen can tap but not drag, so the touches go through the DevTools
  // protocol, which needs a Chromium browser.
  const devtools = await context.newCDPSession(page);
  const [[startX, startY], [endX, endY]] = [await over(page, ...from), await over(page, ...to)];
  // `share` is the part of the way gone, from 0 to 1: from 330 to 530, a share of 0.25 is at 380.
  // Without it the list of fingers is empty, as the protocol wants it for `touchEnd`.
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', share?: number) =>
    devtools.send('Input.dispatchTouchEvent', {
      type,
      touchPoints:
        share === undefined ? [] : [{ x: startX + (endX - startX) * share, y: startY + (endY - startY) * share }],
    });
  await touch('touchStart', 0);
  for (const share of [0.25, 0.5, 0.75, 1]) await touch('touchMove', share);
  await touch('touchEnd');
}

/** The first line of the week comes after the rules. */
async function say({ page }: Player, words: string): Promise<void> {
  await page.getByPlaceholder('Write to the room').fill(words);
  await press(page.getByRole('button', { name: 'Send' }));
  // The press waits for the dialog, so this suits the first line of a player; a second one, with
  // no question asked, would end in a timeout.
  await press(page.getByRole('dialog').getByRole('button', { name: 'Yes' }));
}

/**
 * The whole picture as one string, so that a single changed pixel makes it differ.
 */
const pictureOf = (page: Page): Promise<string> =>
  page.evaluate(() => (document.querySelector('#roomCanvas') as HTMLCanvasElement).toDataURL());

test('a child moves the sofa with a finger; a friend sees it, comes in and talks, and there it stays', async ({
  player,
}) => {
  test.slow(); // two start-ups
  await player.enter('w768', 'Teal Fox');
  const { page } = player;
  const menu = page.getByRole('navigation', { name: 'Menu' });
  await press(menu.getByRole('button', { name: 'My wall' }));
  await page.waitForTimeout(600); // until the cloud stands open, a press means nothing
  await press(menu.getByRole('button', { name: 'My room' }));
  const furnish = page.getByRole('button', { name: 'Furnish' });
  await expect(furnish).toBeVisible({ timeout: 20_000 });

  const friend = await player.invite('browser', 'Pocket Owl');
  await friend.page.evaluate(`pavrin.navigateTo('/rooms/room.fjor&aid=${TEAL_FOX}')`);
  await expect(friend.page.locator('.room-menu-nameplate')).toHaveText('Teal Fox');
  // A room still loading changes by itself, and then a different picture would prove nothing about
  // the sofa.
  await expect(friend.page.locator('.room-progress')).toHaveText('100%');
  const before = await pictureOf(friend.page);

  await press(furnish);
  // Five cells along x: on a canvas of full width, 200 px to the right and 100 down.
  await drag(player, [1, 7], [6, 7]);
  const save = page.getByRole('button', { name: 'Save' });
  await expect(save).not.toHaveClass(/disabled/);
  await press(save);
  // The friend's page is not loaded anew, so the change must reach it while it is open.
  await expect.poll(() => pictureOf(friend.page)).not.toBe(before);
  await press(page.getByRole('button', { name: 'Stop furnishing' }));

  await press(page.getByRole('button', { name: 'Start chat' }));
  await press(page.getByRole('button', { name: 'For friends' }));
  // The number in the name makes this wait until the player is in the chat.
  await press(friend.page.getByRole('button', { name: 'In the chat now: 1' }));
  await press(friend.page.getByRole('button', { name: 'Join chat' }));
  await say(player, 'Look, the sofa!');
  const log = (who: Player) => who.page.getByRole('log');
  await expect(log(friend)).toContainText('Look, the sofa!');
  await say(friend, 'So cosy <3');
  await expect(log(player)).toContainText('Pocket Owl\u00A0So cosy ❤');

  // A room with a chat in it would be in the way of whoever comes home next.
  await press(page.locator('.room-chat-container').getByRole('button', { name: 'Settings' }));
  await press(page.getByRole('button', { name: 'End chat' }));
  await expect(friend.page.getByRole('dialog')).toContainText('Chat ended');

  // The sofa stands where it was put: whoever takes it there and leaves is asked, and No brings it back.
  // On a slow line nothing stands there before it works.
  await page.route(/RoomPageController/, async (route) => {
    await page.waitForTimeout(1500);
    await route.continue();
  });
  // A route catches what is requested after it is set, so the reload follows it.
  await page.reload();
  await expect(furnish).toBeVisible({ timeout: 20_000 });
  await press(furnish);
  // This takes hold of the sofa at its new cell. Had it not stayed there, nothing would move and
  // the question below would not come.
  await drag(player, [6, 7], [9, 9]);
  await press(page.getByRole('button', { name: 'Stop furnishing' }));
  await press(page.getByRole('dialog').getByRole('button', { name: 'No', exact: true }));
  await expect(furnish).toBeVisible();
});

test('a child buys a lamp with vouchers and puts it into the room, and there it stays', async ({ player }) => {
  await player.enter('w320', 'Teal Fox');
  const { page } = player;
  const LAMPS = 9;
  await page.evaluate(`pavrin.navigateTo('/rooms/room.fjor&roomshop&cat=${LAMPS}')`);
  const cells = page.locator('.room-things .room-item-image');
  const vouchers = page.locator('.room-menu-vouchers > .number');
  // The test counts on a purse of exactly 25, so that any other number later shows that the lamp
  // was paid for.
  await expect(vouchers).toHaveText('25');
  // Things priced in sapphire are left out, as the vouchers are what is counted.
  await press(cells.filter({ has: page.locator('.room-item-price:not(.sapphire)') }).first());
  // A locator looks anew at each use, so it can be named before the close-up opens; its going is
  // the sign that the purchase is through.
  const closeUp = page.getByRole('button', { name: 'Turn' });
  await press(page.getByRole('button', { name: 'Buy', exact: true }));
  await expect(closeUp).toBeHidden();
  await expect(vouchers).not.toHaveText('25');

  const openLamps = async () => {
    await press(page.getByRole('tab', { name: 'My furniture' }));
    await press(page.getByRole('button', { name: 'Lamps and more' }));
  };
  await openLamps();
  await press(cells.first());
  await press(page.getByRole('button', { name: 'Put in room' }));
  await expect(closeUp).toBeHidden();
  // Counted in px from the upper left corner of the canvas, not in cells.
  await press(page.locator('#roomCanvas'), { position: { x: 100, y: 100 } });
  await press(page.getByRole('button', { name: 'Save' }));
  // The class comes back once the change is saved; leaving earlier could bring up the question
  // about unsaved changes.
  await expect(page.getByRole('button', { name: 'Save' })).toHaveClass(/disabled/);
  await press(page.getByRole('button', { name: 'Stop furnishing' }));

  await page.reload();
  await openLamps();
  await expect(cells.first().locator('.room-item-in-use')).toBeVisible();
});

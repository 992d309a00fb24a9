import type { Browser } from '@playwright/test';
import { control, label } from './control.ts';
import { expect, type Layout, Player, test } from './player.ts';

async function enter(player: Player, layout: Layout, name: string): Promise<void> {
  await player.sitDown(layout);
  await player.page.goto(player.origin);
  await player.logIn(name);
  await player.expectToBeIn();
}

/** Sits somebody down at a browser of their own, logged in. */
async function sit(browser: Browser, origin: string, layout: Layout, name: string): Promise<Player> {
  const context = await browser.newContext();
  await label(context, origin, `chat-${name}`);
  const player = new Player(await context.newPage(), `chat-${name}`, origin);
  await enter(player, layout, name);
  return player;
}

const overlay = ({ page }: Player) => page.locator('#overlayContainer');
const message = (player: Player, words: string) => overlay(player).locator('.one2one-chatMsg', { hasText: words });

async function openChat(player: Player, name: string): Promise<void> {
  const { page } = player;
  const bar = page.locator('.friendBtn:visible'); // phones keep the friends behind a button
  if ((await page.locator('#frame_friendbar').count()) === 0) await bar.click();
  await page.locator('.friendlist .friendlist-polaroid-wrapper:visible', { hasText: name }).click();
  await expect(overlay(player).getByRole('textbox', { name: `Write to ${name}` })).toBeEnabled();
}

async function write(player: Player, words: string): Promise<void> {
  await overlay(player).locator('.chatTextArea').fill(words);
  await player.page.keyboard.press('Enter');
}

test.slow(); // two browsers log in

test('two friends write to each other, on a phone and beside it, and nothing that they write is more than words', async ({
  player: fox,
  browser,
}) => {
  await enter(fox, 'browser', 'Teal Fox');
  const owl = await sit(browser, fox.origin, 'w320', 'Pocket Owl');
  await openChat(fox, 'Pocket Owl');
  await openChat(owl, 'Teal Fox');
  const trick = '<b>x</b> & <img src=x onerror=alert(1)>';
  await write(fox, trick);
  await expect(message(owl, trick)).toBeVisible();
  await write(owl, 'Haha :D');
  await expect(message(fox, 'Haha 😃')).toBeVisible();

  await control(fox.origin, 'refuse', { who: fox.who, name: 'one2one.chatmsg.send', fields: { errorText: 'Not now' } });
  const told = fox.page.waitForEvent('dialog').then(async (dialog) => {
    const words = dialog.message();
    await dialog.accept();
    return words;
  });
  await write(fox, 'One more');
  expect(await told).toBe('Not now');
  await expect(message(fox, 'One more')).toContainText('Not sent');
  await owl.context.close();
});

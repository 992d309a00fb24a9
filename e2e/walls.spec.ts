import type { Locator } from '@playwright/test';
import { expect, type Player, test } from './player.ts';

const openWall = async ({ page }: Player): Promise<void> => {
  await page.evaluate("pavrin.navigateTo('/walls/wallg.fjor')");
  await expect(page.getByRole('article').first()).toBeVisible({ timeout: 30_000 });
};
const post = ({ page }: Player, words: string): Locator => page.getByRole('article').filter({ hasText: words });

test('two players see what the other does on the wall as it happens', async ({ player }) => {
  test.slow();
  await player.enter('w768', 'Zigzag');
  await openWall(player);
  const friend = await player.invite('w320', 'Lemon Sock');
  await openWall(friend);

  const words = 'My kite has <b>two</b> tails! #twotails';
  await player.page.getByRole('button', { name: 'What did you make today?' }).click();
  await player.page.getByRole('dialog').getByRole('textbox').fill(words);
  await player.page.getByRole('dialog').getByRole('button', { name: 'Post', exact: true }).click();
  await expect(post(player, words)).toBeVisible();

  await friend.page.getByRole('button', { name: /^\d+ new$/ }).click(); // the realm's own players write, too
  const theirs = post(friend, words);
  await theirs.getByRole('button', { name: 'Like', exact: true }).click();
  // The realm's own players like posts, too.
  await post(player, words)
    .getByRole('button', { name: /^\d+ likes?$/ })
    .click();
  const likers = player.page.getByRole('dialog');
  await expect(likers.getByText('Lemon Sock')).toBeVisible();
  await player.page.keyboard.press('Escape');
  await expect(likers).toHaveCount(0);

  // On phones the field for comments lies over the opened post, and must leave its buttons free.
  await theirs.getByRole('button', { name: 'Comments', exact: true }).click();
  const dialogs = friend.page.getByRole('dialog');
  await dialogs.getByRole('button', { name: 'Share', exact: true }).click();
  await dialogs.last().getByRole('button', { name: 'Share', exact: true }).click();
  await expect(dialogs).toHaveCount(1);
  await friend.page.keyboard.press('Escape');
  await expect(
    post(player, words)
      .first()
      .getByRole('button', { name: /^\d+ shares?$/ }),
  ).toBeVisible();

  await post(player, words).first().getByRole('button', { name: 'Delete' }).click();
  await player.page.getByRole('dialog').getByRole('button', { name: 'Delete' }).click();
  await expect(post(player, words)).toHaveCount(0);
  await friend.context.close();
});

test('a vote shows who leads, and the next start opens the wall that was visited last', async ({ player }) => {
  test.slow();
  await player.enter('browser', 'Sunday Hat');
  await openWall(player);
  const { page } = player;
  await page.getByRole('search').getByRole('searchbox').fill('#poll and more');
  await page.getByRole('search').getByRole('button', { name: 'Search' }).click();
  // Other players have voted here and there before.
  const open = page.getByRole('article').filter({ has: page.getByRole('radio') });
  const poll = post(player, await open.first().locator('.walls-post-text').innerText());
  await poll.getByRole('radio').first().check();
  await poll.getByRole('button', { name: 'Vote' }).click();
  await expect(poll.getByRole('button', { name: /\d+ votes$/ }).first()).toBeVisible();
  await expect(poll.getByRole('radio')).toHaveCount(0);

  await page.getByRole('navigation').getByRole('button', { name: 'Friends' }).click();
  const friendWall = page.getByRole('heading', { name: 'What your friends post' });
  await expect(friendWall).toBeVisible({ timeout: 30_000 });
  await page.reload();
  await player.expectToBeIn();
  await expect(friendWall).toBeVisible({ timeout: 30_000 });
});
